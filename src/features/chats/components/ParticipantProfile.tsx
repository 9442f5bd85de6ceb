/*
 * Draws a person's details, from the picture down to the links to social networks. Nearly
 * everything below the picture depends on its data being there, so a sparse profile gives a
 * shorter page instead of empty lines. It holds no state; the call button hands the shown number
 * to call.
 */
import { StyleSheet, Text, View } from 'react-native';

import { call } from '@/core/alerts';
import { ChatPermissions } from '@/core/constants';
import { hoursText, timeOfDay } from '@/core/dates';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { hasNetworks, NetworkLinks } from '@/ui/cards/NetworkLinks';
import { useMay } from '@/ui/hooks/useMay';

import type { ChatParticipant } from '../requests';

interface Props {
  participant: ChatParticipant;
  /** Administers the chat. */
  isAdministrator?: boolean;
}

/** Other lengths are no phone numbers. */
const isPhone = ({ length }: string) => length >= 7 && length <= 13;

/** Who a person is, and how to reach him. */
export function ParticipantProfile({ participant, isAdministrator }: Props) {
  // This permission takes away instead of granting: whoever holds it sees neither the phone number
  // nor the call button.
  const hide_directory_chat = useMay(ChatPermissions.HIDE_DIRECTORY_CHAT);
  const { first_name, user_bio, email } = participant;
  // The empty object stands in for a missing profile, so that the destructuring and the check for
  // networks need no further tests.
  const profile = participant.profile ?? {};
  // The default lets filter and map run when the hours are undefined. Entries without time_start
  // are left out, and time_start also serves as the key of each line.
  const { avatar, extension, scheduleAttention = [] } = profile;
  // The phone number is read from location. Only its length is checked, spaces and signs included:
  // ten digits with three spaces make 13 and pass, while a fourth space makes 14 and no phone line
  // is drawn.
  const phone = profile.location ?? '';
  return (
    <View style={styles.page}>
      <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.picture} />
      {Boolean(first_name) && (
        <Text style={[styles.text, styles.name]}>{fullName(participant)}</Text>
      )}
      {Boolean(user_bio) && <Text style={styles.text}>{user_bio}</Text>}
      {isAdministrator && <Text style={[styles.text, GlobalStyles.fw_bold]}>Administrador</Text>}
      {Boolean(email) && <Line label="Email:" value={email!} />}
      {isPhone(phone) && !hide_directory_chat && (
        <>
          <Line label="Teléfono:" value={phone} />
          <PillButton
            label="Llamar"
            icon="phone"
            color={ThemeColors.accent}
            onPress={() => call(phone)}
            style={styles.call}
          />
        </>
      )}
      {isPhone(phone) && Boolean(extension) && <Line label="Extensión:" value={extension!} />}
      {scheduleAttention
        .filter(({ time_start }) => time_start)
        .map(({ time_start, time_end }) => (
          <Line
            key={time_start}
            label="Horario:"
            value={hoursText(time_start, time_end, timeOfDay)}
          />
        ))}
      {hasNetworks(profile, networks) && <NetworkLinks pages={profile} networks={networks} />}
    </View>
  );
}

/**
 * The label is nested in the outer text, so that both flow and wrap as one sentence.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <Text style={styles.text}>
    <Text style={GlobalStyles.fw_bold}>{label}</Text> {value}
  </Text>
);

/**
 * The check and the links use this same list, so they cannot disagree about which networks count.
 * The literal types come from "as const"; without it the names would widen to string.
 */
const networks = ['twitter', 'facebook', 'pinterest', 'instagram', 'linkedin'] as const;

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 6, padding: 15 },
  picture: { width: 100, height: 100, marginBottom: 5, borderRadius: 50 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
  name: { ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold },
  call: { paddingHorizontal: 25 },
});
