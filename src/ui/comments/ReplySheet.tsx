/*
 * Draws a sheet at the bottom of the window: the answered comment in a scroll area, and under it
 * the field for the reply. `parent` alone opens and closes it. The text lives with the caller, and
 * comes in and goes out through the props that are handed on to `CommentField`.
 */
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { ScreenModal } from '../windows/ScreenModal';

import { CommentField } from './CommentField';
import { CommentLink } from './CommentLink';
import { CommentRow } from './CommentRow';
import type { CommentView } from './contentComments';

/**
 * Whatever is added here reaches `CommentField` through the rest spread, unless `ReplySheet` takes
 * it out by name as it does with `parent` and `onClose`.
 */
interface Props {
  /** The comment that is answered; without one the sheet is closed. */
  parent?: CommentView;
  value: string;
  onChangeText: (text: string) => void;
  onPublish: () => Promise<void>;
  onClose: () => void;
}

/** Shows a comment above the field in which the reply to it is written. */
export const ReplySheet = ({ parent, onClose, ...field }: Props) => (
  <ScreenModal
    transparent
    label="Responder"
    visible={Boolean(parent)}
    animationType="fade"
    onRequestClose={onClose}
  >
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <View style={styles.card}>
        <View style={styles.top}>
          <Text accessibilityRole="header" style={styles.title}>
            Responder a:
          </Text>
          <CommentLink text={GLOBAL_STRS.CLOSE} onPress={onClose} />
        </View>
        <ScrollView style={styles.parent}>{parent && <CommentRow comment={parent} />}</ScrollView>
        <CommentField {...field} />
      </View>
    </KeyboardAvoidingView>
  </ScreenModal>
);

/**
 * `maxHeight` keeps a strip of the dimmed window visible above the card. `flexGrow: 0` lets the
 * scroll area be as low as a short comment, since a `ScrollView` otherwise grows to fill its
 * parent.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: ThemeColors.black30 },
  card: {
    maxHeight: '90%',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: ThemeColors.white,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  parent: { flexGrow: 0, marginBottom: 10 },
});
