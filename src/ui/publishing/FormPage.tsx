import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { NavbarInternal } from '../frame/NavbarInternal';

import { useFormBack } from './useFormBack';
import type { Sending } from './useSending';

interface Props {
  title: string;
  /** What the form leads to; without it the page has a button of its own. */
  done?: string;
  onDone?: () => void;
  /** How the form is sent, when that is what it leads to. */
  sending?: Sending;
  /** Stays at the bottom while the page scrolls. */
  foot?: ReactNode;
  children: ReactNode;
}

/** The page on which a publication is written; its cross drops what was written. */
export const FormPage = ({ title, done, onDone, sending, foot, children }: Props) => (
  <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
    <NavbarInternal
      title={title}
      closes
      onPressLeft={useFormBack({ sending, holdsForm: true })}
      item_right={done}
      onPressRight={onDone}
      loading={sending?.busy}
    />
    <KeyboardScroll contentStyle={styles.content}>{children}</KeyboardScroll>
    {foot}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20, paddingTop: 10, paddingBottom: 40 },
});
