import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  ref?: Ref<ScrollView>;
  /** Called when the content has grown or shrunk. */
  onContentSizeChange?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scroll area for forms: the keyboard never covers the field in use. */
export const KeyboardScroll = ({ contentStyle, children, ...scroll }: Props) => (
  <ScrollView
    {...scroll}
    automaticallyAdjustKeyboardInsets
    bounces={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={contentStyle}
  >
    {children}
  </ScrollView>
);
