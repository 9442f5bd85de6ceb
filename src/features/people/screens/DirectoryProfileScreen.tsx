/*
 * Shows a person's profile under a strip of tabs. `usePerson` turns the route's parameters into
 * the person, the awards, the titles and the loading state; this screen decides which tabs exist
 * and draws the chosen one. Person and awards are handled apart: a failed load is repeated by
 * `retry`, while pulling down reloads just the awards. The chosen tab is the only state kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DirectoryPermissions } from '@/core/constants';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Refreshable } from '@/ui/base/Refreshable';
import { Tap } from '@/ui/base/Tap';
import { ProfileStyles } from '@/ui/cards/ProfileStyles';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useMay } from '@/ui/hooks/useMay';

import { PersonAbout } from '../components/PersonAbout';
import { PersonAwards } from '../components/PersonAwards';
import { PersonData } from '../components/PersonData';
import { usePerson } from '../usePerson';

type Tab = 'PROFILE' | 'ABOUT_ME' | 'AWARDS';

/**
 * Taken out as a constant so that `typeof DIRECTORY_DETAIL` can name the route's parameters below.
 */
const { DIRECTORY_DETAIL } = RouteNames;

/** A member of the school, for the others; another one who is opened over it takes the place. */
export function DirectoryProfileScreen() {
  const params = useParams(DIRECTORY_DETAIL);
  // The key is the person's id, whether it came in a record or alone: `user.user_id` 5 and
  // `user_id` 5 both give "5". Another id mounts the profile afresh, which puts the tab back to
  // `PROFILE` and keeps one person's state from showing under another.
  return <DirectoryProfile key={String(params.user?.user_id ?? params.user_id)} {...params} />;
}

function DirectoryProfile(params: ParamsOf<typeof DIRECTORY_DETAIL>) {
  const { person, loading, failed, retry, awards, reloadAwards, title, awardsTitle } =
    usePerson(params);
  const [chosen, setChosen] = useState<Tab>('PROFILE');
  const seesAwards = useMay(DirectoryPermissions.CAN_SEE_MY_BADGES);

  // Built anew on each render, so tabs join the strip as their data arrives; the first is there
  // from the start, even while the person is loading.
  const tabs: [tab: Tab, label: string][] = [['PROFILE', 'Mi Perfil']];
  if (person?.bio) tabs.push(['ABOUT_ME', 'Sobre Mi']);
  // Needs awards as well as the permission, so an empty grid is not offered as a tab.
  if (awards.length > 0 && seesAwards) tabs.push(['AWARDS', awardsTitle]);

  // The first two panels wait for `person`, but the awards do not, since they need nothing from
  // that record.
  return (
    <InnerPage center_title title={title} onPressLeft={navigateToBack}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map(([tab, label]) => (
          <Tap
            key={tab}
            role="tab"
            state={{ selected: tab === chosen }}
            onPress={() => setChosen(tab)}
            style={[ProfileStyles.tab, tab === chosen && ProfileStyles.tab_active]}
          >
            <Text style={[styles.text, tab === chosen && styles.chosen]}>{label}</Text>
          </Tap>
        ))}
      </View>
      <Refreshable onRefresh={reloadAwards} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading} show={failed} action={retry} />
        {person && chosen === 'PROFILE' && <PersonData person={person} />}
        {person && chosen === 'ABOUT_ME' && <PersonAbout person={person} />}
        {chosen === 'AWARDS' && <PersonAwards awards={awards} reload={reloadAwards} />}
      </Refreshable>
    </InnerPage>
  );
}

/**
 * `chosen` is applied after `text` in the style array, so its weight and colour win for the
 * selected tab.
 */
const styles = StyleSheet.create({
  tabs: { ...ProfileStyles.tab_wrapper, ...GlobalStyles.border_bottom, marginHorizontal: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
  chosen: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  content: { padding: 15, paddingBottom: 40 },
});
