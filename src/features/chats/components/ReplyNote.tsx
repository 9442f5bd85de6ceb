/*
 * Shows the author of the answered message and a short form of its content, in a note that can be
 * closed. Text wins over a document: a message with both shows its text, one with a document alone
 * shows the file summary, and one with neither shows just the author.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { cdn } from '@/core/server/addresses';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import type { ChatMessage } from '../types';

import { ComposerNote } from './ComposerNote';
import { FileSummary } from './FileSummary';

const MOST = 80;

interface Props {
  message: ChatMessage;
  onClose: () => void;
}

/** The message that is being answered. */
export const ReplyNote = ({ message, onClose }: Props) => (
  <ComposerNote closeLabel="No responder" onClose={onClose}>
    <Text style={styles.author}>{fullName(message.created_by)}:</Text>
    {message.body ? (
      <Text style={styles.text}>{shorten(message.body, MOST)}</Text>
    ) : (
      message.document && (
        <View style={styles.file}>
          <FileSummary address={cdn(message.document)} name={message.document_name} />
        </View>
      )
    )}
  </ComposerNote>
);

/**
 * Without "as const" the width would widen to string, which the style types refuse.
 */
const text = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.fz_12,
  width: '100%',
  color: ThemeColors.grayDark2,
} as const;

const styles = StyleSheet.create({
  author: { ...text, ...GlobalStyles.fw_bold },
  text,
  file: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
