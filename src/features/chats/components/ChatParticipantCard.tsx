/*
 * Shows one participant of a chat on a card with two tabs, the profile and the awards. The awards
 * tab depends on the participant's menu and on a permission, and the card begins with the profile.
 * Pressing an award opens one of two pages, according to whether the participant may be a student.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ChatPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { AwardTile } from '@/ui/cards/AwardTile';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import type { ChatParticipant } from '../requests';

import { ParticipantProfile } from './ParticipantProfile';

interface Props {
  participant: ChatParticipant;
  /** There are others, so the panel says who administers the chat. */
  isOneOfMany: boolean;
}

/** One person of a chat: the profile and, where the school has them, the awards. */
export function ChatParticipantCard({ participant, isOneOfMany }: Props) {
  const [showsAwards, setShowsAwards] = useState(false);
  const { name_plural } = useMenuNames(RouteNames.AWARDS);
  const see_badges = useMay(ChatPermissions.CAN_SEE_MY_BADGES);
  // Missing badges count as an empty list, so the awards tab can show its text for none instead of
  // failing.
  const { badges = [], menu_awards_enable } = participant;

  const { awardsOpenSelected, userHasPermissionUser } = useActions();
  /** A student's award is shown for itself, others with the person in the directory. */
  const goToAward = (award_id: Id) => {
    // The permission is looked up for the participant on the card, not for the user who is looking
    // at it.
    if (userHasPermissionUser(ChatPermissions.CAN_BE_STUDENT, participant)) {
      // The award is marked as selected before the page opens, so the selection is already made
      // when the detail screen mounts.
      awardsOpenSelected(award_id);
      navigateTo(RouteNames.AWARDS_DETAIL, { id: award_id });
    } else {
      // The names of these constants are the names of the route's parameters: the award, the
      // person who holds it, and the plural from the menu as the title.
      const grant_to = participant.id;
      const title = name_plural;
      navigateTo(RouteNames.DIRECTORY_AWARD, { award_id, grant_to, title });
    }
  };

  // A plain function called while rendering, not a component, so it must not use hooks. The
  // selected state is given both to the style and to the accessibility state.
  const tab = (label: string, selected: boolean, onPress: () => void) => (
    <Tap
      role="tab"
      state={{ selected }}
      onPress={onPress}
      style={[styles.tab, selected && styles.selected]}
    >
      <Text style={styles.tabText}>{label}</Text>
    </Tap>
  );

  // The profile tab is there in any case; the second needs both the participant's
  // menu_awards_enable and see_badges. Only one of the two bodies is mounted at a time. Being the
  // creator is passed on only if the card is one of several.
  return (
    <View style={styles.card}>
      <View accessibilityRole="tablist" style={GlobalStyles.fd_row}>
        {tab('Perfil', !showsAwards, () => setShowsAwards(false))}
        {menu_awards_enable &&
          see_badges &&
          tab(name_plural, showsAwards, () => setShowsAwards(true))}
      </View>
      {!showsAwards && (
        <ParticipantProfile
          participant={participant}
          isAdministrator={isOneOfMany && participant.is_creator}
        />
      )}
      {showsAwards && (
        <View style={styles.awards}>
          {badges.map(({ id, name, image }) => (
            <View key={id} style={styles.award}>
              <AwardTile title={name} image={pictureOf(image)} onPress={() => goToAward(id)} />
            </View>
          ))}
          {badges.length === 0 && <Text style={styles.text}>No hay {name_plural}</Text>}
        </View>
      )}
    </View>
  );
}

/**
 * The common base for both text styles below. It is declared first because the style sheet spreads
 * it as soon as the module loads.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13 };

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: ThemeColors.white },
  tab: {
    ...GlobalStyles.xy_center,
    flex: 1,
    minHeight: 44,
    backgroundColor: ThemeColors.grayDark3,
  },
  selected: { backgroundColor: ThemeColors.accent },
  tabText: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.white },
  awards: { flexDirection: 'row', flexWrap: 'wrap', padding: 15 },
  award: { width: '33.33%' },
  text: { ...text, color: ThemeColors.grayDark2 },
});
