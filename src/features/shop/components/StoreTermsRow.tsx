/*
 * Puts a round tick mark beside a link with the text of the terms. They are two separate targets:
 * the circle toggles the mark, the text opens the terms, so reading them does not tick anything.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import { Link } from './texts';

/** Accepts the store's terms, and leads to them. The sample store lets everybody in all the same. */
export function StoreTermsRow({ text }: { text: string }) {
  // Starts unticked and stays inside this row: the parent is not told of it.
  const [checked, setChecked] = useState(false);
  return (
    <View style={styles.row}>
      <Tap
        label={text}
        role="checkbox"
        state={{ checked }}
        onPress={() => setChecked(!checked)}
        style={styles.toggle}
      >
        <FontAwesome
          name="circle"
          size={20}
          color={checked ? ThemeColors.green : ThemeColors.grayDark8}
        />
      </Tap>
      <Link onPress={() => navigateTo(RouteNames.TERMS_AND_CONDITIONS_STORE)}>{text}</Link>
    </View>
  );
}

/**
 * The icon is 20 wide, but the area around it that takes the tap is 44 by 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  toggle: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
