/*
 * Draws the quoted message inside the answer's bubble: the name, the beginning of the body and any
 * document. Props other than `message` go straight on to Attachment.
 */
import { StyleSheet, Text, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { Attachment } from './Attachment';

export interface RepliedMessage {
  id: Id;
  name?: string;
  /**
   * Body and document are tested separately, so a quote may show either, both or just the name.
   */
  body?: string | null;
  document?: string | null;
}

/**
 * `address` and `color` are left out because they are set here, from the quoted document and the
 * grey background.
 */
type Props = Omit<Parameters<typeof Attachment>[0], 'address' | 'color'> & {
  message: RepliedMessage;
};

/**
 * A body of 40 letters stays whole; one of 41 becomes 40 and "...".
 */
const MOST = 40;

/** The message that another one answers. */
export const ReplyPreview = ({ message: { name, body, document }, ...attachment }: Props) => (
  <View style={styles.reply}>
    <Text style={[styles.text, GlobalStyles.fw_bold]}>{name}:</Text>
    {Boolean(body) && <Text style={styles.text}>{shorten(body!, MOST)}</Text>}
    {Boolean(document) && (
      <Attachment {...attachment} address={cdn(document!)} color={ThemeColors.white} />
    )}
  </View>
);

const styles = StyleSheet.create({
  reply: {
    marginBottom: 8,
    padding: 8,
    borderRadius: 10,
    borderBottomRightRadius: 0,
    backgroundColor: ThemeColors.grayDark7,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
