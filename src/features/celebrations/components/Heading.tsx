import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import type { Kind } from '../kinds';

interface Props {
  kind: Kind;
  text: string;
  onPress?: () => void;
  /** It stands by itself and not over a list. */
  framed?: boolean;
}

/** A line with the sign of its kind of celebrations. */
export function Heading({ kind, text, onPress, framed = false }: Props) {
  const line = (
    <>
      <View style={[styles.sign, framed && styles.largeSign]}>
        <FontAwesome5 name={kind.icon} size={framed ? 26 : 20} color={ThemeColors.green} />
      </View>
      <Text accessibilityRole={onPress ? undefined : 'header'} style={styles.text}>
        {text}
      </Text>
    </>
  );
  const look = [styles.line, framed && styles.framed];
  if (!onPress) return <View style={look}>{line}</View>;
  return (
    <Tap onPress={onPress} style={look}>
      {line}
    </Tap>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  framed: { ...GlobalStyles.white_card, gap: 15, padding: 15 },
  // The signs differ in width, the texts beside them begin in one line.
  sign: { alignItems: 'center', width: 22 },
  largeSign: { width: 28 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
