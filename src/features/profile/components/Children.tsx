/*
 * Draws a row for each child in the user's profile and opens that child's profile on a press. Gaps
 * in the data are filled at the row: nobodysPicture without an avatar and a fixed text without a
 * group name, while awards stays undefined without badges. A profile without childrens gives an
 * empty list.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { UserProfile } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { ProfileRowCard } from '@/ui/cards/ProfileRowCard';

/** The user's children, each with the way to a profile of its own. */
export function Children({ profile: { childrens = [] } }: { profile: UserProfile }) {
  // The colour is the same for all rows, so it is read once here and passed down.
  const secondary_color = useSelector(({ school }: CoreState) => school.secondary_color);
  const { selectedProfilePublic } = useActions();
  // Stores the selection before navigating, and gives the route the same id as user_id.
  const goToPerfil = (id: Id) => {
    selectedProfilePublic(id);
    navigateTo(RouteNames.PROFILE_DETAIL, { user_id: id });
  };
  return (
    <View style={styles.list}>
      {childrens.map((child) => (
        <View key={child.id} style={styles.child}>
          <ProfileRowCard
            id={child.id}
            photo={child.profile?.avatar ? pictureOf(child.profile.avatar) : nobodysPicture}
            name={fullName(child)}
            course={child.group?.name ?? 'No hay datos'}
            awards={child.badges?.length}
            secondary_color={secondary_color}
            goToPerfil={goToPerfil}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15 },
  child: { ...GlobalStyles.border_bottom, paddingVertical: 15 },
});
