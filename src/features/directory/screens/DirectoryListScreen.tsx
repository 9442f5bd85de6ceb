/*
 * Shows the searchable list of people, with the filter as its banner and a link to the user's
 * agenda for those who may ask for appointments. The ticked roles go into the people hook, which
 * turns them into filters of its requests. The same ticks go to the filter component, where they
 * are changed. The pages that come back feed both the list and the search field.
 */
import { StyleSheet, Text } from 'react-native';

import { AppConstants, DirectoryPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMay } from '@/ui/hooks/useMay';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { PeopleFilter } from '../components/PeopleFilter';
import { PersonItem } from '../components/PersonItem';
import { usePeople, useRoles } from '../usePeople';

const { DIRECTORY, DIRECTORY_APPOINTMENT_LIST } = RouteNames;

/** The people of the headquarter, and the way to the user's own agenda. */
export function DirectoryListScreen() {
  // Must come before the people, whose requests are narrowed by the roles ticked here.
  const roles = useRoles();
  const people = usePeople(roles);
  // Ties the pages of people to the board of this route; it is given the same `pages` object that
  // the list draws.
  useFreshBoard(DIRECTORY, people.pages);
  // The same permission that gives each person a button for an appointment also shows the link to
  // the agenda.
  const mayMeet = useMay(DirectoryPermissions.CAN_ADD_APPOINTMENT_REQUEST);
  // Decides only whether the filter offers roles. They are loaded for everybody, since a hook
  // can't be called on a condition; other users get `undefined`, and the filter then leaves that
  // fold out.
  const isRector = useMay(AppConstants.PERMISSIONS_GLOBAL.can_be_rector);
  const popup = useSchoolPopup(DIRECTORY);
  return (
    <ModuleFrame
      title={people.name_plural}
      actions={
        mayMeet && (
          <Tap
            onPress={() => navigateTo(DIRECTORY_APPOINTMENT_LIST, { fromDirectory: true })}
            style={styles.agenda}
          >
            <Text style={styles.link}>Mi Agenda</Text>
          </Tap>
        )
      }
      tab={{ route: DIRECTORY }}
    >
      <BoardList
        pages={people.pages}
        items={people.pages.items}
        keyOf={({ user_id }) => String(user_id)}
        renderItem={({ item }) => <PersonItem person={item} />}
        banner={<PeopleFilter people={people} roles={isRector ? roles : undefined} />}
        empty={<NoContent text="No hubo resultados" />}
      />
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  agenda: { ...GlobalStyles.xy_center, minHeight: 44 },
  link: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
