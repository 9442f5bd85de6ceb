/*
 * Ties the route names of the directory and its appointments to the params they take and to the
 * screens they open. The types extend the app's shared list of screen params, and the table gives
 * a loader for each route. A new page here needs an entry in the table, and one in the types if it
 * takes params.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';

/** The road began at a list or a page of people, and leads back there. */
interface FromDirectory {
  fromDirectory?: boolean;
}

/**
 * Only the id travels between pages; the appointment itself is not part of the params.
 */
interface OneAppointment {
  appointment_id: Id;
}

/**
 * Merges with the interface of the navigation module, so the params of these routes are checked at
 * compile time. For the attendees page the union allows two shapes: `is_create_appointment: true`
 * without an id, or an `appointment_id` with that flag false or left out.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.DIRECTORY_APPOINTMENT_CREATE]: FromDirectory & { invited_user: DirectoryPerson };
    [R.DIRECTORY_APPOINTMENT_DETAIL]: FromDirectory & OneAppointment;
    [R.DIRECTORY_APPOINTMENT_LIST]: FromDirectory;
    [R.DIRECTORY_APPOINTMENT_CONFIRM]: OneAppointment;
    [R.DIRECTORY_APPOINTMENT_ABSTRACT]: OneAppointment;
    /** Whom a new appointment is asked of, or who joins the one that is named. */
    [R.DIRECTORY_APPOINTMENT_ADD_ATTENDEES]:
      { is_create_appointment: true } | { is_create_appointment?: false; appointment_id: Id };
  }
}

/**
 * The imports stand inside functions, so a screen's module is loaded when its loader is called and
 * not with this table. Each loader picks the component out of the module, so the exported name
 * must match the one used here. Where `namedBy` is given keys, they are names of params declared
 * above.
 */
export const directoryRoutes: RouteTable = {
  [R.DIRECTORY]: () =>
    import('./screens/DirectoryListScreen').then((file) => file.DirectoryListScreen),
  [R.DIRECTORY_APPOINTMENT_CREATE]: namedBy(['invited_user'], () =>
    import('./screens/AppointmentCreateScreen').then((file) => file.AppointmentCreateScreen),
  ),
  [R.DIRECTORY_APPOINTMENT_DETAIL]: namedBy(['appointment_id'], () =>
    import('./screens/AppointmentSummaryScreen').then((file) => file.AppointmentSummaryScreen),
  ),
  [R.DIRECTORY_APPOINTMENT_LIST]: () =>
    import('./screens/AgendaScreen').then((file) => file.AgendaScreen),
  [R.DIRECTORY_APPOINTMENT_CONFIRM]: namedBy(['appointment_id'], () =>
    import('./screens/AppointmentConfirmScreen').then((file) => file.AppointmentConfirmScreen),
  ),
  [R.DIRECTORY_APPOINTMENT_ABSTRACT]: namedBy(['appointment_id'], () =>
    import('./screens/AppointmentAbstractScreen').then((file) => file.AppointmentAbstractScreen),
  ),
  [R.DIRECTORY_APPOINTMENT_ADD_ATTENDEES]: namedBy(
    ['is_create_appointment', 'appointment_id'],
    () =>
      import('./screens/AppointmentAttendeesScreen').then(
        (file) => file.AppointmentAttendeesScreen,
      ),
  ),
};
