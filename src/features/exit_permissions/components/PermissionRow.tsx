/*
 * Shows a parent one exit permission and a menu with the single action that its status allows. The
 * status picks the action, the action goes through one shared runner, and the runner waits for the
 * answer and reports the outcome under the student's name. While it runs, a spinner stands in for
 * the menu, so that no second change can be started from this row.
 */
import { StyleSheet, Text, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { FactLine } from '@/ui/cards/FactLine';
import { useBusy } from '@/ui/hooks/useBusy';
import { MenuTools } from '@/ui/menu/MenuTools';

import * as PermissionActions from '../requests';
import type { StudentPermission } from '../requests';

const { ACTIVE, CANCELED, PENDING } = AppConstants.STUDENTS_PERMISSION_STATUS;

/**
 * Takes no arguments: the id and the new status are already bound in, so the runner can treat
 * changing a status and sending an email alike.
 */
type Change = () => Promise<Outcome<unknown>>;

/** A permission of one of the user's children, with what its state still allows. */
export function PermissionRow({ permission }: { permission: StudentPermission }) {
  // The permission's date can be missing; the test before formatting keeps dayjs from reading
  // undefined as today.
  const { id, student, special_permission_date: date, permission_status: status } = permission;
  const { putStudentPermissionParent, postStudentPermissionParentToken } =
    useActions(PermissionActions);

  // The request is handed over as a function and started in here, so that the busy state covers it
  // from the beginning. The done text is shown only after succeeded accepts the answer; otherwise
  // the failed text has been passed on to it.
  const [busy, run] = useBusy(async (change: Change, done: string, failed: string) => {
    const answer = await change();
    const title = `Permiso de ${student?.first_name ?? ''}`;
    if (succeeded(answer, title, failed)) showAlert(title, done);
  });
  // Takes the status first and returns the press handler, so filling the table below sends
  // nothing. The request leaves when the menu item is pressed.
  const setStatus = (next: number) => () =>
    void run(
      () => putStudentPermissionParent(id, next),
      'Se ha cambiado el estado del permiso correctamente',
      'No se ha podido cambiar el estado del permiso',
    );
  const sendAgain = () =>
    void run(
      () => postStudentPermissionParentToken(id),
      'Se ha enviado un nuevo correo de confirmación',
      'No se ha podido enviar el correo de confirmación',
    );
  // A lookup by status: an ACTIVE permission yields 'Cancelar', whose press sends CANCELED, and a
  // CANCELED one the reverse. The id goes through Number so that text and numbers find the same
  // key. A missing status becomes NaN, which matches no key, so option is undefined and the row
  // has no menu.
  const option = {
    [ACTIVE]: { title: 'Cancelar', onPress: setStatus(CANCELED) },
    [CANCELED]: { title: 'Activar', onPress: setStatus(ACTIVE) },
    [PENDING]: { title: 'Reenviar permiso', onPress: sendAgain },
  }[Number(status?.id)];

  const avatar = student?.profile?.avatar;
  return (
    <View style={styles.row}>
      <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.picture} />
      <View style={styles.facts}>
        <Text style={styles.name}>{`#${id} -  ${fullName(student)}`}</Text>
        <FactLine label="Fecha del permiso" value={date && dayjs(date).format('YYYY-MM-DD')} />
        <FactLine label="Comentario" value={permission.comments} />
        <FactLine label="Estado" value={status?.name} />
        <FactLine label="Recibido" value={permission.received ? 'SI' : 'NO'} />
      </View>
      {busy ? <Spinner style={styles.wait} /> : option && <MenuTools items={[option]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, gap: 12, marginHorizontal: 15 },
  picture: { width: 40, height: 40, borderRadius: 20 },
  facts: { flex: 1, gap: 4, paddingVertical: 12 },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  wait: { width: 44 },
});
