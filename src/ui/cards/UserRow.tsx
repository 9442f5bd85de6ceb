/*
 * Shows a found user as a row with a tick box and, if parents are given, an indented block with
 * such a row for each of them. The choice lives with the caller: isChosen is asked about each
 * person while rendering and a press reports that person through onPress, so a tick changes once
 * the caller renders this again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName, initials } from '@/core/person';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { PickRow } from './PickRow';

interface Props {
  user: FoundUser;
  isChosen: (user: FoundUser) => boolean;
  onPress: (user: FoundUser) => void;
  /** Listed under the user, each to be chosen like him. */
  parents?: FoundUser[];
}

/** A found user with a tick box. */
export function UserRow({ user, isChosen, onPress, parents = [] }: Props) {
  // Serves the user and the parents alike, so both go through the same two callbacks. As isChosen
  // returns a boolean, `checked` is never undefined, and PickRow therefore draws its tick box.
  const personProps = (person: FoundUser) => ({
    name: fullName(person),
    detail: person.email,
    picture: person.profile?.avatar,
    checked: isChosen(person),
    onPress: () => onPress(person),
  });
  return (
    <View style={GlobalStyles.hr_xs}>
      <PickRow {...personProps(user)} instead={initials(user)} />
      {parents.length > 0 && (
        <View style={styles.parents}>
          <Text style={styles.caption}>Padres de: {fullName(user)}</Text>
          {parents.map((parent) => (
            <PickRow key={parent.id} {...personProps(parent)} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parents: { paddingLeft: 30 },
  caption: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
