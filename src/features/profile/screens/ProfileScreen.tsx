/*
 * Puts the user's own profile page together from the store: head, name, roles, buttons, tabs, the
 * content of the chosen tab and a foot. useProfileTabs supplies the tabs on offer and the chosen
 * one; ProfileTabs shows them and reports a press through setTab, which swaps the content. Three
 * permissions decide on one button each, while the edit button does not depend on any.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ProfilePermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { rolesText } from '@/core/roles';
import type { CoreState } from '@/core/store/store';
import { properName } from '@/core/text';
import { PillButton } from '@/ui/base/PillButton';
import { ProfileHead } from '@/ui/cards/ProfileHead';
import { profileTexts } from '@/ui/cards/profileTexts';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMay } from '@/ui/hooks/useMay';

import { Children } from '../components/Children';
import { OwnAwards } from '../components/OwnAwards';
import { OwnData } from '../components/OwnData';
import { ProfileFoot } from '../components/ProfileFoot';
import { ProfileTabs } from '../components/ProfileTabs';
import { useHomeOnBack } from '../useHomeOnBack';
import { useProfileStart } from '../useProfileStart';
import { useProfileTabs } from '../useProfileTabs';

/**
 * Holds one component for each tab, looked up by the current one. A new kind of tab needs an entry
 * here and in the faces of ProfileTabs. All three are drawn from one place with profile as their
 * single prop.
 */
const contents = { Profile: OwnData, Childs: Children, Awards: OwnAwards };

/** Who the signed-in user is. */
export function ProfileScreen() {
  // profile is the account, with names and last login; the data for the head lies one level
  // deeper, in profile.profile. The roles come from member, beside the account.
  const { profile, member } = useSelector(({ user }: CoreState) => user);
  const { offered, tab, setTab } = useProfileTabs();
  const hasCard = useMay(ProfilePermissions.show_option_license);
  // This decides only whether the certificate button is there. Where it leads depends on
  // profile.vaccine_covid: a record opens PROFILE_VACCINE, and none opens PROFILE_VACCINE_CREATE.
  const hasCertificate = useMay(ProfilePermissions.CAN_SET_VACCINATE);
  const hasAgenda = useMay(ProfilePermissions.CAN_ADD_APPOINTMENT);
  // The returned function is not called here but given to the tabs as onSeen, which run it when a
  // tab with a number is pressed.
  const viewMenu = useProfileStart();
  useHomeOnBack();

  // The capital letter matters, since JSX takes a lower-case tag for a built-in element and not
  // for a variable. Another tab means another component type, so React unmounts the old content
  // and its local state is lost.
  const Content = contents[tab];
  return (
    <ModuleFrame tab={{ route: RouteNames.PROFILE }}>
      <ScrollView contentContainerStyle={styles.content}>
        <ProfileHead profile={profile.profile} />
        <Text accessibilityRole="header" style={profileTexts.name}>
          {properName(fullName(profile))}
        </Text>
        <Text style={profileTexts.line}>{rolesText(member?.roles)}</Text>
        <View style={styles.buttons}>
          <PillButton
            label="Editar Perfil"
            onPress={() => navigateTo(RouteNames.PROFILE_EDIT)}
            style={styles.button}
          />
          {hasCard && (
            <PillButton
              outlined
              label="Carné"
              onPress={() => navigateTo(RouteNames.PROFILE_CARNET)}
              style={styles.button}
            />
          )}
          {hasCertificate && (
            <PillButton
              outlined
              label="Carné de Vacunación"
              onPress={() =>
                navigateTo(
                  profile.vaccine_covid
                    ? RouteNames.PROFILE_VACCINE
                    : RouteNames.PROFILE_VACCINE_CREATE,
                )
              }
              style={styles.button}
            />
          )}
        </View>
        <ProfileTabs offered={offered} active={tab} onChange={setTab} onSeen={viewMenu} />
        <Content profile={profile} />
        {hasAgenda && (
          <PillButton
            outlined
            label="Mi agenda "
            icon="calendar"
            onPress={() => navigateTo(RouteNames.DIRECTORY_APPOINTMENT_LIST)}
            style={styles.agenda}
          />
        )}
        <ProfileFoot last_login={profile.last_login} />
      </ScrollView>
    </ModuleFrame>
  );
}

/**
 * Up to three buttons share the row, so it wraps where the screen is narrow. The gap spaces them,
 * and the zero marginHorizontal of button keeps a side margin from adding to it.
 */
const styles = StyleSheet.create({
  content: { gap: 10, paddingBottom: 20 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 15,
    marginTop: 5,
  },
  button: { marginHorizontal: 0, paddingHorizontal: 20 },
  agenda: { marginHorizontal: 20 },
});
