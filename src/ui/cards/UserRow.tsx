import { StyleSheet, Text, View } from 'react-native';

import { fullName, initials } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { TickIcon } from '../fields/TickRow';

interface Props {
  user: FoundUser;
  isChosen: (user: FoundUser) => boolean;
  onPress: (user: FoundUser) => void;
  /** Listed under the user, each to be chosen like him. */
  parents?: FoundUser[];
}

/** A found user with a tick box. */
export const UserRow = ({ user, isChosen, onPress, parents = [] }: Props) => (
  <View style={styles.entry}>
    <Person user={user} checked={isChosen(user)} onPress={onPress} initials={initials(user)} />
    {parents.length > 0 && (
      <View style={styles.parents}>
        <Text style={styles.detail}>Padres de: {fullName(user)}</Text>
        {parents.map((parent) => (
          <Person key={parent.id} user={parent} checked={isChosen(parent)} onPress={onPress} />
        ))}
      </View>
    )}
  </View>
);

interface PersonProps extends Pick<Props, 'user' | 'onPress'> {
  checked: boolean;
  /** Stand for the picture of whoever has none. */
  initials?: string;
}

function Person({ user, checked, onPress, initials }: PersonProps) {
  const avatar = user.profile?.avatar;
  return (
    <Tap
      label={fullName(user)}
      role="checkbox"
      state={{ checked }}
      onPress={() => onPress(user)}
      style={styles.person}
    >
      <CachedImage
        source={pictureOf(avatar)}
        style={[styles.avatar, !avatar && initials !== undefined && styles.noPicture]}
      >
        {!avatar && <Text style={styles.initials}>{initials}</Text>}
      </CachedImage>
      <View style={GlobalStyles.container}>
        <Text style={styles.name}>{fullName(user)}</Text>
        <Text numberOfLines={1} style={styles.detail}>
          {user.email}
        </Text>
      </View>
      <TickIcon checked={checked} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  entry: GlobalStyles.hr_xs,
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  parents: { paddingLeft: 30 },
  avatar: { ...GlobalStyles.xy_center, width: 40, height: 40, borderRadius: 20 },
  noPicture: { backgroundColor: ThemeColors.grayDark7 },
  initials: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.white },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  detail: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
