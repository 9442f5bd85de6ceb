import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scroll area for forms: the keyboard never covers the field in use. */
export const KeyboardScroll = ({ contentStyle, children }: Props) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    bounces={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={contentStyle}
  >
    {children}
  </ScrollView>
);
