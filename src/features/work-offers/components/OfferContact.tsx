/*
 * Names the person behind an offer and opens a chat about it. The receiver of messages goes before
 * the author both in the name and in the chat, but each is chosen by its own rule. A press passes
 * through `membersOnly` before `ask` runs, and `opening` keeps the button busy meanwhile.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { PillButton } from '@/ui/base/PillButton';
import { useMembersOnly } from '@/ui/hooks/useMembersOnly';
import { useOpenChat } from '@/ui/hooks/useOpenChat';

import type { OpenWorkOffer } from '../slice';

interface Props {
  offer: OpenWorkOffer;
  /** What the school calls one offer. */
  name_singular: string;
  /** By how much the user has enlarged the text, in points. */
  extra: number;
}

/** Who offers something, and the way to ask about it. */
export function OfferContact({ offer, name_singular, extra }: Props) {
  const { title, user_receiving_message: contact, created_by: author } = offer;
  // Takes the first of the two who has a first name, so a contact without one gives way to the
  // author. If neither has one, the line with the name is left out.
  const named = [contact, author].find((person) => person?.first_name);
  const { getChat } = useActions();
  const membersOnly = useMembersOnly();

  const [opening, openChat] = useOpenChat();
  const ask = () => {
    // A contact is identified by `pk`, an author by `id`. With neither of them the press does
    // nothing; the comparison with undefined would still let an id of 0 through.
    const user = contact ? contact.pk : author?.id;
    if (user !== undefined) void openChat(() => getChat(user), `${name_singular}:${title}`);
  };

  return (
    <View style={styles.contact}>
      {named && (
        <Text style={[styles.name, { fontSize: normalizeSize(12 + extra) }]}>
          {`Creado por: ${fullName(named)}`}
        </Text>
      )}
      <PillButton
        label="Enviar mensaje"
        busy={opening}
        onPress={() => membersOnly(ask)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  contact: { gap: 10, marginVertical: 10 },
  button: { marginHorizontal: 0 },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
});
