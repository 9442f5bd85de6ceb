/*
 * Draws one permission for the school's staff, with the student, the date and the parent who
 * asked, and lets them confirm an active one. The press posts the permission's id and useBusy
 * keeps the button busy until the answer is handled. The card holds no copy of the permission:
 * what it shows follows from its prop, so a new status reaches it through the list that renders
 * it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { FactLine } from '@/ui/cards/FactLine';
import { useBusy } from '@/ui/hooks/useBusy';

import * as PermissionActions from '../requests';
import type { StudentPermission } from '../requests';

/** A permission as the school sees it; an active one can be received. */
export function PermissionCard({ permission }: { permission: StudentPermission }) {
  // The date is renamed to asked and tested before it is formatted, because dayjs(undefined) means
  // the present moment and would show today's date for a permission without one.
  const { id, student, parent, created_date: asked, permission_status: status } = permission;
  const { postStudentPermissionAdminGroupsPermissionsReceived } = useActions(PermissionActions);
  // The title falls back to an empty name when the student is missing. The failure text goes along
  // with the answer to succeeded, whose result is not needed here because nothing follows a
  // success.
  const [busy, receive] = useBusy(async () => {
    const answer = await postStudentPermissionAdminGroupsPermissionsReceived(id);
    const title = `Permiso de ${student?.first_name ?? ''}`;
    succeeded(answer, title, 'No se ha podido recibir el permiso');
  });
  // Name and group are joined after empty parts are dropped: 'Ana' in '3B' gives 'Ana - 3B', and
  // without a group just 'Ana', with no dangling dash.
  const group = student?.group?.name;
  return (
    <View style={styles.card}>
      <Text style={styles.state}>{status?.name}</Text>
      <Text style={styles.name}>{[fullName(student), group].filter(Boolean).join(' - ')}</Text>
      <FactLine label="Fecha del permiso" value={asked && dayjs(asked).format('DD/MM/YYYY')} />
      <View style={styles.parent}>
        <FactLine label="Solicitado por" value={fullName(parent)} />
      </View>
      {sameId(status?.id, AppConstants.STUDENTS_PERMISSION_STATUS.ACTIVE) && (
        <PillButton
          label="CONFIRMAR"
          color={ThemeColors.accent}
          busy={busy}
          onPress={receive}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The base is spread first in each style below, so that later keys win: name replaces the size 12
 * with 14 and the grey with the accent colour.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, gap: 6, marginHorizontal: 15, marginBottom: 12, padding: 15 },
  state: { ...text, ...GlobalStyles.text_right },
  name: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  parent: { ...GlobalStyles.border_top, paddingTop: 8 },
  button: { marginTop: 6, marginHorizontal: 0 },
});
