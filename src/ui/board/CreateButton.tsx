import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import type { TitleSearch } from '../frame/TitleSearch';

interface Props {
  label: string;
  icon?: ComponentProps<typeof FontAwesome>['name'];
  /** The school's secondary colour by default. */
  color?: string;
  /** The search beside it: the author comes back to the whole list, with what is new in it. */
  search?: TitleSearch;
  onPress: () => void;
}

/** The round button for what a list is there to begin: mostly a new publication. */
export function CreateButton({ icon = 'plus', color, search, onPress, ...tap }: Props) {
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);
  const press = () => {
    if (search?.enabled) search.close();
    onPress();
  };
  return (
    <Tap {...tap} onPress={press} style={[styles.button, { backgroundColor: color ?? secondary }]}>
      <FontAwesome name={icon} size={25} color={ThemeColors.white} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: { ...GlobalStyles.btn_float_br, ...GlobalStyles.xy_center, right: 15, bottom: 15 },
});
