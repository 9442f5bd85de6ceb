/*
 * Shows a page of tiles, one for each membership in the user's profile, and reports the one that
 * is tapped. The list comes from the store, while visibility belongs to the parent. Neither
 * closing nor choosing changes anything here: both only call back, and the parent decides when the
 * modal goes.
 */
import { Modal, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/addresses';
import type { Membership } from '@/core/session/types';
import type { CoreState } from '@/core/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/CachedImage';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { Tap } from '@/ui/Tap';

interface Props {
  visible: boolean;
  /**
   * Called by the arrow and, through onRequestClose, by Android's back button; the page stays
   * until visible turns false.
   */
  onClose: () => void;
  /**
   * Gets the whole membership, not only its headquarters.
   */
  onChoose: (member: Membership) => void;
}

/** Lets a user who belongs to several headquarters choose the one to see. */
export function CampusPicker({ visible, onClose, onChoose }: Props) {
  // Without a member list the page opens with its header and no tiles.
  const memberships = useSelector((state: CoreState) => state.user.profile.member ?? []);
  return (
    <Modal visible={visible} onRequestClose={onClose} animationType="slide">
      <View style={styles.page}>
        <View style={GlobalStyles.navbar_wrapper}>
          <Tap label="Volver" onPress={onClose} style={GlobalStyles.navbar_section_left}>
            <FontAwesome name="angle-left" size={35} color={ThemeColors.grayDark2} />
          </Tap>
          <View style={GlobalStyles.navbar_section_center}>
            <Text accessibilityRole="header" style={styles.title}>
              Seleccionar Campus
            </Text>
          </View>
          <View style={GlobalStyles.navbar_section_right} />
        </View>
        <ScrollView contentContainerStyle={styles.tiles}>
          {memberships.map((member, index) => (
            <CampusTile key={index} member={member} onPress={() => onChoose(member)} />
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
}

/**
 * A membership without headquarters still gives a tile: no name, the school logo and the green
 * background.
 */
function CampusTile({ member, onPress }: { member: Membership; onPress: () => void }) {
  const { name, avatar, school } = member.headquarters ?? {};
  const backgroundColor = school?.primary_color ?? ThemeColors.green;
  return (
    <View style={styles.place}>
      <Tap onPress={onPress} style={[styles.tile, { backgroundColor }]}>
        <CachedImage
          source={avatar ? pictureOf(avatar) : require('../../assets/imgs/school_logo.png')}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text style={styles.name}>{name}</Text>
      </Tap>
    </View>
  );
}

/**
 * Half-width places with 5 of padding give two tiles a row; with the container's own 5, the gap is
 * 10 at the edges and 10 between tiles.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 5 },
  place: { width: '50%', padding: 5 },
  tile: {
    minHeight: 230,
    borderRadius: 20,
    padding: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 100, height: 100 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    marginTop: 15,
    color: ThemeColors.white,
    fontWeight: '700',
    textAlign: 'center',
  },
});
