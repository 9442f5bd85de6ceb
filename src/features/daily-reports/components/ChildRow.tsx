/*
 * Shows one child on a card with the buttons that lead to the reports. Pending reports add a
 * notice and a second button, but both buttons open the same screen with the same parameters. The
 * words for the reports come from the names the school gives the module.
 */
import { StyleSheet, Text } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Child } from '@/core/session/types';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { PhotoCard } from '@/ui/cards/PhotoCard';

interface Props {
  child: Child;
  names: ModuleDisplayName;
  /** There are reports that the user has not seen. */
  isPending: boolean;
  /**
   * Blocks both buttons at once; the card itself stays visible.
   */
  disabled: boolean;
}

/** A child of the user's, with the way to the reports. */
export function ChildRow({ child, names, isPending, disabled }: Props) {
  const { name_plural, name_singular } = names;
  // The route gets the id and also the whole child, so the next screen can have the child's data
  // without a request for it.
  const open = () =>
    navigateTo(RouteNames.DAILY_REPORTS_SHOW_REPORT, {
      child_id: child.id,
      show_calendar: true,
      student: child,
    });
  // The group in brackets shows only when it has a name. The history button is outside the pending
  // test, so past reports can be reached at any time.
  return (
    <PhotoCard avatar={child.profile?.avatar}>
      <Text style={styles.name}>
        {fullName(child)}
        {child.group?.name && `  (${child.group.name})`}
        {isPending && `(${name_singular} Pendiente Por Ver)`}
      </Text>
      {isPending && (
        <PillButton
          label={`Ver ${name_plural} Pendientes`}
          disabled={disabled}
          onPress={open}
          style={styles.button}
        />
      )}
      <PillButton
        outlined
        label="Ver Historial"
        disabled={disabled}
        onPress={open}
        style={styles.button}
      />
    </PhotoCard>
  );
}

const styles = StyleSheet.create({
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  button: { marginHorizontal: 0, marginTop: 4 },
});
