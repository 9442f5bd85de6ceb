/*
 * Shows the signed-in user's card from the store: photo, names, roles, labelled lines and a QR
 * picture. On mounting it asks for the QR profile, while the card is drawn at once from what the
 * store already holds. Whatever that request changes in the store reaches the card through the
 * selectors.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { roleNames } from '@/core/roles';
import { pictureOf } from '@/core/server/addresses';
import { recordOf } from '@/core/server/answers';
import { cardQrPicture } from '@/core/session/accessQr';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Card, CardText } from '@/ui/cards/Card';
import { profileTexts } from '@/ui/cards/profileTexts';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';

import { useHomeOnBack } from '../useHomeOnBack';

/** The school's identity card of the signed-in user. */
export function CarnetScreen() {
  const { profile, qr_token } = useSelector(({ user }: CoreState) => user);
  // The picture is drawn only once there is an address; until then the heading for the code stands
  // alone.
  const url_qr = useSelector(cardQrPicture);
  const { getQRProfile } = useActions();
  // void drops the promise, because an effect may return nothing but a cleanup function. The
  // answer is not read here, since the card takes its data from the store.
  useEffect(() => void getQRProfile(), [getQRProfile]);
  useHomeOnBack();

  const { avatar, bio } = profile.profile ?? {};
  // Only the first membership counts, and it gives both the campus and the roles. Without one,
  // fixed texts stand in for the two.
  const [membership] = profile.member ?? [];
  const info = recordOf<{ student_level?: string }>(qr_token?.info);
  // The order here is the order on the card. A line whose value is null or undefined is not drawn,
  // so a user without a grade gets no Grado line. Sede is kept in any case: a membership without a
  // headquarters name gives a single space, which is truthy, and no membership gives 'Sede
  // Principal'.
  const lines: [label: string, value: string | null | undefined][] = [
    ['Tipo de documento', profile.type_document?.initial],
    ['Identificación', profile.identification_id || '1.123.456.789'],
    ['Sede', membership ? (membership.headquarters?.name ?? ' ') : 'Sede Principal'],
    ['Nivel de estudio', info?.student_level],
    ['Grado', profile.grade],
    ['Grupo Academico', profile.group_info?.name],
    ['Cargo', bio],
  ];
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_gLight4]}>
      <NavbarInternal title="Carné" closes onPressLeft={navigateToBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Card styles={styles.card}>
          <Text style={profileTexts.heading}>Carné Oficial</Text>
          <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.photo} />
          <Text style={profileTexts.name}>{profile.first_name || 'Nombre Nombre'}</Text>
          <Text style={profileTexts.name}>{profile.last_name || 'Apellido'}</Text>
          <Text style={[profileTexts.line, styles.roles]}>
            {membership ? roleNames(membership.roles).join(',') : 'ROL Asignado'}
          </Text>
          {lines.map(
            ([label, value]) => value && <CardText key={label} label={label} value={value} />,
          )}
          <CardText noBorder noBottom label="Mi QR Code" value="" />
          {url_qr && (
            <CachedImage
              source={{ uri: url_qr }}
              alt="Mi código QR"
              resizeMode="contain"
              style={styles.code}
            />
          )}
        </Card>
      </ScrollView>
    </View>
  );
}

/**
 * The radius of the photo is half its side, 75 of 150, which makes it a circle. Change the three
 * numbers together.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: 20 },
  card: { width: '100%', maxWidth: 500, marginTop: 0 },
  photo: { alignSelf: 'center', width: 150, height: 150, marginVertical: 15, borderRadius: 75 },
  roles: { marginTop: 5, marginBottom: 20 },
  code: { alignSelf: 'center', width: 250, maxWidth: '100%', aspectRatio: 1 },
});
