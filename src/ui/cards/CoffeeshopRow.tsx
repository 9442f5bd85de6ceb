/*
 * Connects one menu of a list to CardCoffeeshop: it adds the user's permissions and ownership from
 * the store, turns the image into a picture source and works out whether publication is still to
 * come. The menu's fields are spread first and the derived props follow, so these win where names
 * coincide.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CoffeeshopPermissions } from '@/core/constants';
import { isToCome } from '@/core/dates';
import type { Author, PublicationItem } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';

import { useMay } from '../hooks/useMay';

import { CardCoffeeshop } from './CardCoffeeshop';

export interface ListedMenu extends PublicationItem {
  image?: string | null;
  created_by?: Pick<Author, 'id'>;
}

interface Props {
  menu: ListedMenu;
  module_name: string;
  message_share: string;
  open: (id: Id, toComments?: boolean) => void;
  /**
   * The second argument is the state to reach: a menu whose liked is false or undefined asks for
   * true.
   */
  like: (id: Id, wanted: boolean) => void;
  highlight: (id: Id) => void;
}

/** A menu in the list. */
export const CoffeeshopRow = memo(function CoffeeshopRow({
  menu,
  open,
  like,
  highlight,
  ...naming
}: Props) {
  // The row is memoized, so handlers created anew at each render of the list would make every row
  // render again.
  const show_share = useMay(CoffeeshopPermissions.SHARE_COFFEESHOP);
  const external_share = useMay(CoffeeshopPermissions.can_share_outside_coffeeshop);
  // The selector returns the outcome of the comparison and not the profile, so other changes to
  // the user do not render the row again.
  const owner = useSelector(({ user }: CoreState) => sameId(menu.created_by?.id, user.profile.id));
  return (
    <View style={styles.row}>
      <CardCoffeeshop
        {...menu}
        banner={pictureOf(menu.image)}
        programed={isToCome(menu.publication_date)}
        owner={owner}
        show_share={show_share}
        external_share={external_share}
        selectCoffeeshop={open}
        likeAction={() => like(menu.id, !menu.liked)}
        highlightAction={highlight}
        {...naming}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
