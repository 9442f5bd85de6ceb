/*
 * Draws a person as a photo with a count of awards on the left, and the name, course, role and a
 * profile button on the right. The word for the awards comes from the module's own names, so it
 * follows what useModuleNames gives for them. The card keeps no state: the button hands the id to
 * goToPerfil, and the caller does the navigation.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { properName } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { useModuleNames } from '../hooks/useModuleNames';

interface Props {
  id: Id;
  /**
   * Left out, it becomes nobodysPicture, which the image also gets as its `instead`.
   */
  photo?: Picture;
  name: string;
  course?: string;
  rol?: string;
  secondary_color?: string;
  goToPerfil: (id: Id) => void;
  /** How many awards the person has. */
  awards?: number;
}

/** A person in a list, with the way to the profile. */
export function ProfileRowCard({
  id,
  photo = nobodysPicture,
  name,
  course,
  rol,
  secondary_color = ThemeColors.green,
  goToPerfil,
  awards = 0,
}: Props) {
  const { name_singular, name_plural } = useModuleNames('Awards');
  // Exactly 1 takes the singular, and other counts, 0 included, take the plural: 1 gives "1 " with
  // the singular and 0 gives "0 " with the plural. The count hangs on this word, so an empty name
  // hides the number too.
  const awardsName = (awards === 1 ? name_singular : name_plural).toLowerCase();
  return (
    <View style={GlobalStyles.fd_row}>
      <View style={styles.left}>
        <CachedImage source={photo} instead={nobodysPicture} style={styles.photo} />
        {awardsName && <Text style={styles.awards}>{`${awards} ${awardsName}`}</Text>}
      </View>
      <View style={styles.right}>
        <Text style={[styles.text, styles.name]}>{properName(name)}</Text>
        {course && <Text style={styles.text}>{course}</Text>}
        {rol && <Text style={styles.text}>{rol}</Text>}
        <Tap
          onPress={() => goToPerfil(id)}
          label={`Ver Perfil de ${properName(name)}`}
          style={styles.press}
        >
          <View style={[styles.button, { borderColor: secondary_color }]}>
            <Text style={[styles.buttonText, { color: secondary_color }]}>Ver Perfil</Text>
          </View>
        </Tap>
      </View>
    </View>
  );
}

/**
 * The radii are half the sides, 45 of 90 for the photo and 14 of 28 for the button, so change them
 * together to keep the shapes round. The drawn button is 28 high, but `press` around it is at
 * least 44, which gives the finger more room than the eye sees.
 */
const styles = StyleSheet.create({
  left: { ...GlobalStyles.xy_center, width: 120 },
  photo: { width: 90, height: 90, borderRadius: 45 },
  awards: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
  right: { flex: 1, justifyContent: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_16, color: ThemeColors.grayDark7 },
  name: { color: ThemeColors.accent },
  press: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  button: {
    ...GlobalStyles.xy_center,
    width: 100,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
    backgroundColor: ThemeColors.white,
  },
  buttonText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 },
});
