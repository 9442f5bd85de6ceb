import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  ref?: Ref<ScrollView>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scroll area for forms: the keyboard never covers the field in use. */
export const KeyboardScroll = ({ ref, contentStyle, children }: Props) => (
  <ScrollView
    ref={ref}
    automaticallyAdjustKeyboardInsets
    bounces={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={contentStyle}
  >
    {children}
  </ScrollView>
);
