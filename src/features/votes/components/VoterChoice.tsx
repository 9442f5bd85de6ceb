/*
 * Presents two radio cards, the signed-in user and a guest, and reports the pick through choose as
 * a boolean. The choice lives with the parent: invited comes back as a prop and decides which card
 * is checked.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  /** The name of the user who is signed in. */
  name: string;
  /** Whether a guest votes; nothing as long as neither is chosen. */
  invited?: boolean;
  /**
   * False stands for the user, true for a guest. Both cards compare invited strictly, so undefined
   * checks neither; a plain truth test would show 'Mi Usuario' as chosen before any answer.
   */
  choose: (invited: boolean) => void;
}

/** Asks for whom the ballot is. */
export const VoterChoice = ({ name, invited, choose }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel="Seleccionar" style={styles.choices}>
    <Choice
      title="Mi Usuario"
      detail={name}
      color={ThemeColors.green}
      checked={invited === false}
      onPress={() => choose(false)}
    />
    <Choice
      title="Usuario Invitado"
      color={ThemeColors.grayDark7}
      checked={invited === true}
      onPress={() => choose(true)}
    />
  </View>
);

interface ChoiceProps {
  title: string;
  /**
   * The guest's card has none. An empty name becomes false through Boolean, as a bare string does
   * not belong directly in a View.
   */
  detail?: string;
  color: string;
  checked: boolean;
  onPress: () => void;
}

/**
 * Defined below its use, which works because VoterChoice reads the constant when it renders, after
 * the module has loaded.
 */
const Choice = ({ title, detail, color, checked, onPress }: ChoiceProps) => (
  <Tap role="radio" state={{ checked }} onPress={onPress} style={styles.card}>
    <View style={[styles.tile, { backgroundColor: color }]}>
      <FontAwesome name="check" size={22} color={ThemeColors.white} />
    </View>
    <View style={styles.words}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>{title}</Text>
      {Boolean(detail) && <Text style={styles.text}>{detail}</Text>}
    </View>
    <Text style={styles.select}>Seleccionar</Text>
    <FontAwesome
      name={checked ? 'dot-circle-o' : 'circle-o'}
      size={20}
      color={checked ? ThemeColors.green : ThemeColors.outline}
    />
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  choices: { gap: 15 },
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
  },
  tile: { ...GlobalStyles.xy_center, width: 44, height: 44, borderRadius: 5 },
  words: { flex: 1, minWidth: 0, gap: 4 },
  text,
  select: { ...text, ...GlobalStyles.fz_12 },
});
