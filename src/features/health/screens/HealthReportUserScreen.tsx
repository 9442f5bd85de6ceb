/*
 * Shows how one person and his children stand with their health reports. The person comes either
 * with the route, as `user`, or from the server when the route carries a `user_id`. Both ways end
 * in `person`, which `Report` turns into a name, the roles and a card of facts for each one
 * concerned. Until there is a person, nothing but the bar and the state of the loading is drawn.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppConstants, HealthReportPermissions } from '@/core/constants';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { rolesText } from '@/core/roles';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import { FactsCard } from '../components/FactsCard';
import * as HealthActions from '../requests';
import type { HealthReportPerson } from '../requests';

const { COVID_REPORT, COVID_REPORT_REPORTS_DETAIL } = RouteNames;

/** How somebody and his children stand, for those who follow the reports. */
export function HealthReportUserScreen() {
  const { user, user_id } = useParams(COVID_REPORT_REPORTS_DETAIL);
  const { name_plural } = useModuleNames(COVID_REPORT);
  const { getReportPerson } = useActions(HealthActions);
  // An id goes before a `user` that came along: with both, `user` is not shown, not even while the
  // request runs or after it has failed.
  const isAsked = user_id !== undefined;
  // The `!` holds because `ask` is handed on just when there is an id.
  const ask = useCallback(() => getReportPerson(user_id!), [getReportPerson, user_id]);
  // Hooks must run in every render, so without an id `useAnswer` is still called, with
  // `nothingAsked` in place of a request.
  const { data, loading, failed, reload } = useAnswer(isAsked ? ask : nothingAsked);
  const person = isAsked ? data : user;

  // One stray press must not close what is being read at the gate.
  const wasPressed = useRef(false);
  // The first press of the hardware button only sets the flag and the second goes back, however
  // long after. The arrow in the bar leaves at once.
  useHardwareBack(() => {
    // Tested before it is set; the other way round the first press would already leave.
    if (wasPressed.current) navigateToBack();
    wasPressed.current = true;
  });

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_gLight4]}>
      <NavbarInternal title={name_plural} center_title onPressLeft={navigateToBack} />
      <KeyboardScroll contentStyle={styles.page}>
        <ConnectionErrorView loading={isAsked && loading} show={failed} action={reload} />
        {person && <Report person={person} />}
      </KeyboardScroll>
    </View>
  );
}

function Report({ person }: { person: HealthReportPerson }) {
  const { member = [], childrens = [] } = person;
  // Permissions are joined over all roles of all memberships: one role with x and y and another
  // with z give [x, y, z]. Duplicates do no harm, as the list is only searched.
  const codenames = member
    .flatMap(({ roles = [] }) => roles)
    .flatMap(({ permissions = [] }) => permissions.map(({ codename }) => codename));
  const isStudent = codenames.includes(AppConstants.PERMISSIONS_GLOBAL.can_be_student);
  const isCollaborator = codenames.includes(HealthReportPermissions.CAN_FILL_AS_COLLABORATOR);
  // A person with neither permission gets no card of his own, so a parent can appear with his
  // children's cards alone. The line of roles reads the first membership only, unlike the
  // permissions.
  return (
    <>
      <Text accessibilityRole="header" style={styles.name}>
        {fullName(person)}
      </Text>
      <Text style={[styles.text, GlobalStyles.text_center]}>{rolesText(member[0]?.roles)}</Text>
      {(isStudent || isCollaborator) && (
        <>
          <Text style={styles.label}>Perfil</Text>
          <FactsCard person={person} isStudent={isStudent} />
        </>
      )}
      {childrens.length > 0 && <Text style={styles.label}>Mis Hijos</Text>}
      {childrens.map((child, index) => (
        <FactsCard key={index} person={child} isChild />
      ))}
    </>
  );
}

/**
 * Stays a plain object so that it can be spread into `name` and `label`, where it comes first and
 * the later sizes win.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  page: { gap: 10, padding: 15, paddingBottom: 40 },
  name: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold, ...GlobalStyles.text_center },
  label: { ...text, ...GlobalStyles.fz_15, ...GlobalStyles.fw_bold, marginTop: 10 },
  text,
});
