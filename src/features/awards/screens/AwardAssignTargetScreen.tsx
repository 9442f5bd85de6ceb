/*
 * Asks whether an award goes to academic groups or to other users, and shows one card for each of
 * the two permissions that the user has. Both cards pass on the same award ids that this page was
 * given, so the choice changes the destination and not what is granted. Nothing is sent or stored
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { AwardPermissions } from '@/core/constants';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { NoContent } from '@/ui/base/NoContent';
import { BlockCard } from '@/ui/cards/BlockCard';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useMay } from '@/ui/hooks/useMay';

import { useGrantedAwards } from '../useGrantedAwards';

const { AWARDS_ASSIGN_GROUP, ASSIGN_OTHERS_GROUPS_AWARDS } = RouteNames;

/** Chooses the kind of people who get the award. */
export function AwardAssignTargetScreen() {
  const { badges, award } = useGrantedAwards();
  // The two permissions are independent: with both, two cards appear; with one, only its own; with
  // neither, NoContent takes their place so that the page isn't blank.
  const toGroups = useMay(AwardPermissions.grant_award_academics_groups);
  const toOthers = useMay(AwardPermissions.grant_award_others_groups);
  return (
    <InnerPage
      center_title
      title={award?.name}
      item_left={<FontAwesome name="chevron-circle-left" size={35} color={ThemeColors.outline} />}
      onPressLeft={navigateToBack}
    >
      <View style={styles.choices}>
        {toGroups && (
          <BlockCard
            strong
            title="Grupos Académicos"
            icon={<FontAwesome name="child" size={40} color={ThemeColors.white} />}
            onPress={() => navigateTo(AWARDS_ASSIGN_GROUP, { badges })}
          />
        )}
        {toOthers && (
          <BlockCard
            strong
            title="Otros Usuarios"
            icon={<FontAwesome name="users" size={40} color={ThemeColors.white} />}
            onPress={() => navigateTo(ASSIGN_OTHERS_GROUPS_AWARDS, { badges })}
          />
        )}
        {!toGroups && !toOthers && <NoContent />}
      </View>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ choices: { gap: 20, padding: 20 } });
