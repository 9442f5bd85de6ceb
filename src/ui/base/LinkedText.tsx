/*
 * Splits a text at its web and e-mail addresses and draws those parts as pressable, underlined
 * text that goes through openLink.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { openLink } from '@/core/alerts';

const EMAIL = String.raw`[\w.+-]{1,64}@[\w-]+(?:\.[\w-]+)+`;
const PAGE = String.raw`(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,:;!?)\]}]`;
/**
 * Exactly one capturing group: split then puts links at odd positions, which the drawing relies
 * on. A second group would shift them.
 */
const LINK = new RegExp(`(${PAGE}|${EMAIL})`, 'gi');

/**
 * Expects a match of LINK: what starts with neither http(s) nor www can only be an e-mail address.
 */
function addressOf(link: string) {
  if (/^https?:/i.test(link)) return link;
  return /^www\./i.test(link) ? `https://${link}` : `mailto:${link}`;
}

interface Props {
  text: string;
  style?: StyleProp<TextStyle>;
  selectable?: boolean;
}

/** A text in which web and e-mail addresses can be opened. */
export const LinkedText = ({ text, ...rest }: Props) => (
  <Text {...rest}>
    {text.split(LINK).map((part, position) =>
      position % 2 ? (
        <Text
          key={position}
          accessibilityRole="link"
          onPress={() => openLink(addressOf(part))}
          style={styles.link}
        >
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
