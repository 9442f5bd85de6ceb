/*
 * Draws the rows of a list menu: an icon, a title and a count. The closing rows for changing
 * headquarters and logging out are built from the same row, so they line up with the entries above
 * them. Only their color comes from the store; what a press does is left to the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CountBadge } from '../base/CountBadge';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

interface Props {
  icon: ReactNode;
  title?: string;
  badge?: number;
  onPress: () => void;
}

/** An entry of a menu that is a list. */
export const MenuRow = ({ icon, title, badge = 0, onPress }: Props) => (
  <Tap onPress={onPress} style={[styles.row, GlobalStyles.hr_xs]}>
    <View style={styles.icon}>{icon}</View>
    <Text style={styles.title}>{title}</Text>
    <CountBadge count={badge} size={20} />
  </Tap>
);

interface SessionRowsProps {
  /** For users of several headquarters only. */
  onChangeCampus?: () => void;
  logoutTitle: string;
  onLogout: () => void;
  /**
   * Puts a spinner in place of the power icon while the logout runs; the title and the row's
   * height stay as they are.
   */
  leaving: boolean;
}

/** The last rows of a menu: on to another headquarter, and out. */
export function SessionRows(props: SessionRowsProps) {
  const { onChangeCampus, logoutTitle, onLogout, leaving } = props;
  // The school's color marks the headquarters row only. The logout icon has a fixed gray, the same
  // as its spinner.
  const color = useSelector(({ school }: CoreState) => school.secondary_color);
  return (
    <>
      {onChangeCampus && (
        <MenuRow
          icon={<FontAwesome name="exchange" size={20} color={color} />}
          title="Cambiar Sede"
          onPress={onChangeCampus}
        />
      )}
      <MenuRow
        icon={
          leaving ? (
            <Spinner color={ThemeColors.grayDark7} />
          ) : (
            <FontAwesome name="power-off" size={20} color={ThemeColors.grayDark7} />
          )
        }
        title={logoutTitle}
        onPress={onLogout}
      />
    </>
  );
}

/**
 * The icon column is 50 wide whatever the glyph measures, so the titles start at one line. The
 * title's `flex: 1` takes the remaining width and pushes the count to the right edge.
 */
const styles = StyleSheet.create({
  row: { height: 60, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  icon: { width: 50, alignItems: 'center' },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
