import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import type { Membership } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { NavbarInternal } from '../frame/NavbarInternal';
import { PageModal } from '../windows/PageModal';

interface Props {
  title: string;
  visible: boolean;
  onClose: () => void;
}

/** Lets a user who belongs to several headquarters go on at another one. */
export function CampusPicker({ title, visible, onClose }: Props) {
  const memberships = useSelector((state: CoreState) => state.user.profile.member);
  const { changeHeadquarter } = useActions();
  const [changing, setChanging] = useState(false);

  const choose = (member: Membership) => {
    setChanging(true);
    changeHeadquarter(member, () => {
      setChanging(false);
      onClose();
    });
  };

  return (
    <PageModal visible={visible} onClose={onClose}>
      <NavbarInternal center_title title={title} onPressLeft={onClose} />
      <ScrollView contentContainerStyle={styles.tiles}>
        {memberships?.map((member, index) => (
          <CampusTile
            key={index}
            member={member}
            disabled={changing}
            onPress={() => choose(member)}
          />
        ))}
      </ScrollView>
    </PageModal>
  );
}

interface TileProps {
  member: Membership;
  disabled: boolean;
  onPress: () => void;
}

function CampusTile({ member, disabled, onPress }: TileProps) {
  const { name, avatar, school } = member.headquarters ?? {};
  const backgroundColor = school?.primary_color ?? ThemeColors.green;
  return (
    <View style={styles.place}>
      <Tap disabled={disabled} onPress={onPress} style={[styles.tile, { backgroundColor }]}>
        <CachedImage
          source={avatar ? pictureOf(avatar) : require('@/assets/imgs/school_logo.png')}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text style={styles.name}>{name}</Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 5 },
  place: { width: '50%', padding: 5 },
  tile: { ...GlobalStyles.xy_center, minHeight: 230, borderRadius: 20, padding: 10 },
  picture: { width: 100, height: 100 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginTop: 15,
    color: ThemeColors.white,
  },
});
