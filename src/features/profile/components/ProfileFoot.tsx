/*
 * Ends the profile with up to two links: the terms with a date, and the way to the account's
 * deletion. last_login decides whether the terms appear and also supplies the date; the school's
 * settings decide what their link opens. The second link depends on a permission.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { ProfilePermissions } from '@/core/constants';
import { dayjs } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { profileTexts } from '@/ui/cards/profileTexts';
import { useMay } from '@/ui/hooks/useMay';

/** The terms that the user has accepted, and the way to the deletion of the account. */
export function ProfileFoot({ last_login }: { last_login?: string | null }) {
  // The selector returns the school object itself. A new object with just the two fields would
  // differ on each call and cause a render after every action.
  const { has_terms_and_conditions, link_tyc } = useSelector(({ school }: CoreState) => school);
  const mayLeave = useMay(ProfilePermissions.CAN_DISABLE_USER);
  // The app's own terms page wins when the school has both that and link_tyc. With neither, a
  // press does nothing.
  const openTerms = () => {
    if (has_terms_and_conditions)
      navigateTo(RouteNames.TERMS_AND_CONDITIONS, { from_profile: true });
    else if (link_tyc) void openLink(link_tyc);
  };
  return (
    <View style={styles.foot}>
      {last_login && (
        <View style={styles.terms}>
          <Tap role="link" onPress={openTerms} style={styles.link}>
            <Text style={styles.linkText}>Términos y Condiciones</Text>
          </Tap>
          <Text style={[profileTexts.line, GlobalStyles.fz_11]}>
            {`Fecha de Aceptación ${dayjs(last_login).format('DD-MM-YYYY')}`}
          </Text>
        </View>
      )}
      {mayLeave && (
        <Tap role="link" onPress={() => navigateTo(RouteNames.DISABLE_USER)} style={styles.link}>
          <Text style={styles.linkText}>Acerca de tarvine</Text>
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingHorizontal: 15 },
  terms: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 15,
  },
  link: { justifyContent: 'center', minHeight: 44 },
  linkText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.accent },
});
