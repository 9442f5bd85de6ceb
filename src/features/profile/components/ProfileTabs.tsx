/*
 * Draws a row of tabs from the list it is given and hands each press back to the parent, which
 * owns the active tab. The number of new notifications comes from the store and is shown on one
 * tab: on Childs when that is offered, else on Awards. Pressing a tab that has a number calls
 * onSeen first and onChange after it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CountBadge, nameWithBadge } from '@/ui/base/CountBadge';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { ProfileStyles } from '@/ui/cards/ProfileStyles';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import { COUNTER } from '../useProfileStart';
import type { ProfileTab } from '../useProfileTabs';

interface Props {
  offered: ProfileTab[];
  active: ProfileTab;
  onChange: (tab: ProfileTab) => void;
  /** The user opens the tab that bears the badge. */
  onSeen: () => void;
}

/** The parts of the own profile. What is new belongs to a parent's children, else to the user. */
export function ProfileTabs({ offered, active, onChange, onSeen }: Props) {
  // The list may have no entry for COUNTER, or one without a dcount. Both give 0, and then no
  // press leads to onSeen.
  const count = useSelector(
    ({ notifications_count }: CoreState) =>
      notifications_count.data.find(({ model }) => model === COUNTER)?.dcount ?? 0,
  );
  const { name_plural } = useMenuNames(RouteNames.AWARDS);
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);

  // With a count of 3 and Childs on offer, Childs gets 3 and Awards 0. Without Childs, Awards gets
  // the 3, so the same news is not shown twice.
  const faces: Record<ProfileTab, [label: string, unseen: number]> = {
    Profile: ['Mi perfil', 0],
    Childs: ['Mis hijos', count],
    Awards: [`Mis ${name_plural}`, offered.includes('Childs') ? 0 : count],
  };

  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {offered.map((tab) => {
        const [label, unseen] = faces[tab];
        return (
          <Tap
            key={tab}
            label={nameWithBadge(label, unseen)}
            role="tab"
            state={{ selected: tab === active }}
            onPress={() => {
              // A tab with 0 merely becomes the active one; the parent hears of news being seen
              // only when there was some.
              if (unseen > 0) onSeen();
              onChange(tab);
            }}
            style={[
              ProfileStyles.tab,
              styles.tab,
              tab === active && [ProfileStyles.tab_active, { borderColor: secondary }],
            ]}
          >
            <Text numberOfLines={1} style={[styles.text, tab === active && GlobalStyles.fw_bold]}>
              {label}
            </Text>
            <CountBadge count={unseen} size={20} />
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { ...ProfileStyles.tab_wrapper, ...GlobalStyles.border_bottom, marginHorizontal: 15 },
  tab: { flexDirection: 'row', gap: 5 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
});
