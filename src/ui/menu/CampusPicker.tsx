/*
 * Shows the user's memberships as tiles and switches to the headquarters that is tapped. One
 * attempt runs at a time: `chosen` marks its tile and disables the whole grid, while an
 * AbortController lets the window be closed in the middle. Success closes the window; failure
 * leaves it open with an alert.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { pictureOf } from '@/core/server/addresses';
import type { Membership } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Spinner } from '../base/Spinner';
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
  // The alert after a failed change uses the name from the render in which the tile was pressed,
  // which is the place the user was trying to leave.
  const current = useSelector((state: CoreState) => state.user.member?.headquarters?.name);
  const { changeHeadquarter } = useActions();
  const [chosen, setChosen] = useState<Membership>();
  // A ref, since `close` has to reach the running attempt and nothing drawn depends on it.
  const change = useRef<AbortController>(undefined);

  // The controller is stored before the first wait, so that closing can cancel the request from
  // its very start.
  const choose = async (member: Membership) => {
    const attempt = new AbortController();
    change.current = attempt;
    setChosen(member);
    const changed = await changeHeadquarter(member, attempt.signal);
    // `close` has already reset the tile and called `onClose`. Going on here would close a second
    // time or show an alert over another page, and could clear the choice of a newer attempt.
    if (attempt.signal.aborted) return;
    setChosen(undefined);
    if (changed) onClose();
    else showAlert(title, `No se ha podido cambiar de sede. Sigues en ${current}.`);
  };
  // Used by both the navbar's button and the modal itself, so every way out that they report
  // cancels the attempt. Before any choice there is no controller and the abort is skipped.
  const close = () => {
    change.current?.abort();
    setChosen(undefined);
    onClose();
  };

  return (
    <PageModal label={title} visible={visible} onClose={close}>
      <NavbarInternal center_title title={title} onPressLeft={close} />
      <ScrollView contentContainerStyle={styles.tiles}>
        {memberships?.map((member, index) => (
          <CampusTile
            key={index}
            member={member}
            busy={member === chosen}
            disabled={chosen !== undefined}
            onPress={() => choose(member)}
          />
        ))}
      </ScrollView>
    </PageModal>
  );
}

interface TileProps {
  /**
   * Compared with `chosen` by identity, not by content, so two entries for the same place would
   * not both show the spinner.
   */
  member: Membership;
  /** The app is on its way there. */
  busy: boolean;
  disabled: boolean;
  onPress: () => void;
}

function CampusTile({ member, busy, disabled, onPress }: TileProps) {
  // A membership without headquarters still gets a tile, with no name, the green background and
  // the bundled logo. A missing school or avatar falls back in the same way, each by itself.
  const { name, avatar, school } = member.headquarters ?? {};
  const backgroundColor = school?.primary_color ?? ThemeColors.green;
  return (
    <View style={styles.place}>
      <Tap
        state={{ busy }}
        disabled={disabled}
        onPress={onPress}
        style={[styles.tile, { backgroundColor }]}
      >
        {busy ? (
          <Spinner size="large" color={ThemeColors.white} style={styles.picture} />
        ) : (
          <CachedImage
            source={avatar ? pictureOf(avatar) : require('@/assets/imgs/school_logo.png')}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        <Text style={styles.name}>{name}</Text>
      </Tap>
    </View>
  );
}

/**
 * Half of the width for each place puts two tiles in a row. The spinner takes the same 100 by 100
 * box as the picture, so a tile keeps its size when it becomes busy.
 */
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
