/*
 * Draws the card of a member whose code was accepted: photo, name, roles and labelled lines, and a
 * button for the next scan. The identification and the study level are asked for by id, the rest
 * comes with the member passed in. The card is drawn before that answer arrives, so nothing here
 * may rely on info.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { roleNames } from '@/core/roles';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { VerifiedProfile } from '@/core/session/requests';
import { useActions } from '@/core/store/actions';
import { plainName } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Separator } from '@/ui/base/Separator';
import { Card, CardText } from '@/ui/cards/Card';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as VerificationActions from '../requests';

interface Props {
  id: Id;
  member: NonNullable<VerifiedProfile['user_info']>;
  onNext: () => void;
}

/** Who has shown a legitimate code. */
export function MemberCard({ id, member, onNext }: Props) {
  const { getProfileInfo } = useActions(VerificationActions);
  // The callback stays the same while id does, so a mere rerender does not hand useAnswer a new
  // question.
  const { data: info } = useAnswer(useCallback(() => getProfileInfo(id), [getProfileInfo, id]));
  const { avatar } = member.profile ?? {};
  // The first membership alone supplies headquarters and roles; a missing or empty list leaves it
  // undefined, which the optional chaining below tolerates.
  const [membership] = member.member ?? [];
  // The keys are both labels and React keys, in the order shown. Identification and headquarters
  // keep their row even when empty, whereas a missing level or group spreads nothing and adds no
  // row.
  const lines = {
    Identificaciòn: info?.identification_id ?? '',
    Sede: membership?.headquarters?.name ?? '',
    ...(info?.student_level && { 'Nivel de Estudio': info.student_level }),
    ...(member.group_info && { 'Grupo Academico': member.group_info.name ?? '' }),
  };
  return (
    <ScrollView style={GlobalStyles.bg_gLight4} contentContainerStyle={styles.page}>
      <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.photo} />
      <Card styles={styles.card}>
        <Text accessibilityRole="header" style={styles.name}>
          {fullName(member)}
        </Text>
        <Text style={styles.roles}>{roleNames(membership?.roles).map(plainName).join(', ')}</Text>
        {Object.entries(lines).map(([label, value]) => (
          <CardText key={label} label={label} value={value} />
        ))}
      </Card>
      <Separator height={30} />
      <View style={styles.button}>
        <RoundedButton bold label="ESCANEAR OTRO CÓDIGO" handleClick={onNext} />
      </View>
      <Separator height={30} />
    </ScrollView>
  );
}

/**
 * The card slides up under the photo by half of this, 60, and pads its top by 60 + 15 = 75 so that
 * the name clears the picture.
 */
const PHOTO = 120;

const text = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.text_center,
  color: ThemeColors.grayDark2,
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 30, paddingHorizontal: 15 },
  photo: { zIndex: 1, width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  card: { width: '100%', maxWidth: 500, marginTop: -PHOTO / 2, paddingTop: PHOTO / 2 + 15 },
  name: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold },
  roles: { ...text, ...GlobalStyles.fz_14, marginTop: 5, marginBottom: 20 },
  button: { width: '100%', maxWidth: 500 },
});
