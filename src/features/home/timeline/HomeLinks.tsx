/*
 * Draws a row of up to two links, each with its own condition: a permission for the status, and
 * the caller's flag for the celebrations.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { useMay } from '@/ui/hooks/useMay';

import { TimelinePermissions } from './permissions';

/** Stands over what is new: the ways to the user's status and to who celebrates. */
export function HomeLinks({ withCelebrations }: { withCelebrations: boolean }) {
  const seesStatus = useMay(TimelinePermissions.CAN_SEE_MY_STATUS);
  // Returning null, not an empty row, leaves no view behind that a parent could put spacing
  // around.
  if (!seesStatus && !withCelebrations) return null;
  return (
    <View style={styles.row}>
      {seesStatus && (
        <Tap onPress={() => navigateTo(RouteNames.HOME_STATE)} style={styles.link}>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>Mi Estado</Text>
        </Tap>
      )}
      {withCelebrations && (
        <Tap onPress={() => navigateTo(RouteNames.ANNIVERSARY)} style={[styles.link, styles.atEnd]}>
          <Text style={styles.text}>
            {'Cumpleaños & '}
            <Text style={GlobalStyles.fw_bold}>Aniversarios</Text>
          </Text>
        </Tap>
      )}
    </View>
  );
}

/**
 * `space-between` parts the two links only when both are there. A lone child would sit at the
 * start, so atEnd adds an automatic left margin that keeps the celebrations on the right even
 * without the status link.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 15, paddingHorizontal: 15 },
  link: { justifyContent: 'center', minHeight: 44, flexShrink: 1 },
  atEnd: { marginLeft: 'auto' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
});
