/*
 * Draws one recent publication with the row component of its kind and connects it to opening,
 * liking and highlighting. The item's model selects the row, and the props that the rows share are
 * gathered once and spread into each. The actions come from usePublications, while the caller's
 * reload serves as the onSeen of an opened item and follows a bookmarked work offer.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { GalleryPermissions } from '@/core/constants';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { CoreState } from '@/core/store/store';
import { textCapitalize } from '@/core/text';
import { CardGallery } from '@/ui/cards/CardGallery';
import { CoffeeshopRow } from '@/ui/cards/CoffeeshopRow';
import { EventRow } from '@/ui/cards/EventRow';
import { NewsRow } from '@/ui/cards/NewsRow';
import { WorkOfferRow } from '@/ui/cards/WorkOfferRow';
import { useMay } from '@/ui/hooks/useMay';

import type { RecentItem } from '../slice';

import type { useNamesOfRecents } from './useNames';
import { usePublications } from './usePublications';

interface Props {
  item: RecentItem;
  names: ReturnType<typeof useNamesOfRecents>;
  /** The marks of the other publications reach the list by themselves. */
  reload: () => void;
}

/** A new publication in the form that its own board gives it. */
export function RecentCard({ item, names, reload }: Props) {
  const { open, like, highlight } = usePublications(names);
  // The id that the row hands over is ignored, since the closure already holds the whole item;
  // only the wish to land on the comments is passed on.
  const openItem = (_: Id, set_to_comments?: boolean) =>
    open(item, { set_to_comments, onSeen: reload });
  const mark = () => void highlight(item);
  const {
    name_plural: module_name,
    name_singular,
    complement_title = '',
  } = names[item.model] ?? {};
  // Spread ahead of a row's own message_share, so that work offers and coffeeshops can replace the
  // sentence with their own; a prop given later wins in JSX.
  const shown = {
    module_name,
    message_share: `La ${name_singular} fue compartida`,
    open: openItem,
  };

  // Switching on the model also narrows the item's type, so that each row receives the fields it
  // expects without a cast.
  switch (item.model) {
    case 'news':
      return (
        <NewsRow
          {...shown}
          item={item}
          like={(id, wanted) => void like('news', id, wanted)}
          highlight={mark}
        />
      );
    case 'event':
      return <EventRow {...shown} event={item} highlight={mark} />;
    case 'album':
      return (
        <AlbumCard
          {...shown}
          album={item}
          like={(id, wanted) => void like('album', id, wanted)}
          highlight={mark}
        />
      );
    case 'workoffer':
      return (
        <View style={styles.offer}>
          <WorkOfferRow
            height
            {...shown}
            offer={item}
            message_share={`La ${module_name} fue compartida`}
            highlight={async () => {
              // The home's reducer has no entry for the bookmarks of work offers, so the new mark
              // shows only after the list is fetched again. A falsy answer leaves the list as it
              // is.
              if (await highlight(item)) reload();
            }}
          />
        </View>
      );
    case 'coffeeshop':
      return (
        <CoffeeshopRow
          {...shown}
          menu={item}
          message_share={`${textCapitalize(complement_title)} ${name_singular} fue compartido`}
          like={(id, wanted) => void like('coffeeshop', id, wanted)}
          highlight={mark}
        />
      );
    default:
      // The types name five models, but the reducer stores the server's list without checking it,
      // so an item of another model draws nothing here.
      return null;
  }
}

interface AlbumProps {
  album: Extract<RecentItem, { model: 'album' }>;
  module_name: string;
  message_share: string;
  open: (id: Id, toComments?: boolean) => void;
  like: (id: Id, wanted: boolean) => void;
  highlight: (id: Id) => void;
}

/**
 * A component of its own because of its hooks: called inside the switch they would run for albums
 * only, and React needs the same hooks on each render of a component. The gallery card takes
 * separate props instead of the whole item, so the album is spread first and the renamed fields
 * follow, such as name as title. A like asks for the opposite of the present mark: with `liked`
 * false or missing, wanted is true.
 */
function AlbumCard({ album, open, like, highlight, ...naming }: AlbumProps) {
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.gallery);
  const can_share = useMay(GalleryPermissions.SHARE_ALBUM);
  const external_share = useMay(GalleryPermissions.can_share_outside_gallery);
  return (
    <View style={styles.row}>
      <CardGallery
        {...album}
        is_home
        title={album.name}
        banner={pictureOf(album.home_image || album.cover_image)}
        photos_count={album.photos_in_album}
        highlight={album.highlighted}
        can_comment={hidesComments}
        can_share={can_share}
        external_share={external_share}
        selectGallery={open}
        likeAction={() => like(album.id, !album.liked)}
        highlightGallery={highlight}
        {...naming}
      />
    </View>
  );
}

/**
 * The offer's negative top margin is made up by an equal bottom one: -10 + 10 = 0, so the row
 * moves up by 10 while the space it takes stays the same.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15 },
  /** As far from the others as these are from each other. */
  offer: { marginTop: -10, marginBottom: 10, paddingHorizontal: 10 },
});
