/*
 * Shows the signed-in person's picture, name and school under a title that comes from the
 * platform's names. It joins two parts of the store: name and school belong to the platform's
 * `teacher`, the picture to the app's own user profile. Nothing is requested here; the card
 * renders again as either part changes.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Card, CardText } from '@/ui/cards/Card';

import type { StateWithZunda } from '../slice';
import { usePlatformNames } from '../usePlatformNames';

import { Toolbar } from './Toolbar';

/** Who is signed in to the platform. */
export function TeacherCard() {
  const { name_singular } = usePlatformNames();
  const { nombre, colegio } = useSelector(({ zunda }: StateWithZunda) => zunda.teacher);
  // The inner profile can be missing, and then `pictureOf` receives undefined; `nobodysPicture` is
  // given as the substitute.
  const avatar = useSelector(({ user }: CoreState) => user.profile.profile?.avatar);
  return (
    <Card>
      <Toolbar isFirst border intoCard label={name_singular} />
      <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.picture} />
      <CardText
        label="Nombre"
        value={nombre || 'Nombre Apellido del Profesor'}
        customStyles={styles.name}
      />
      <CardText
        noBorder
        noBottom
        label="Institución Educativa"
        value={colegio || 'Nombre de la Instituciòn'}
      />
    </Card>
  );
}

/**
 * A radius of 100, half of the 200 side, makes the picture a circle.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 200, marginBottom: 15, borderRadius: 100 },
  name: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
