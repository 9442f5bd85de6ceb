/*
 * Turns an offer into the properties of the shared card. The row is memoized, so it is drawn again
 * only when a property changes; a parent that passes a new open or highlight function on each
 * render loses that gain.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/addresses';
import type { Id } from '@/core/http';
import { WorkOfferCard } from '@/ui/WorkOfferCard';

import type { WorkOffer } from '../requests';

interface Props {
  offer: WorkOffer;
  module_name: string;
  message_share: string;
  open: (id: Id) => void;
  highlight: (id: Id) => void;
}

/** An offer in the list. */
export const WorkOfferRow = memo(function WorkOfferRow({
  offer,
  open,
  highlight,
  ...naming
}: Props) {
  // The rest of the offer, from which the card gets its status, marks and url. An offer without an
  // author or profile gives pictureOf undefined.
  const { id, title, description, created_date, thumbnail, created_by, ...marks } = offer;
  return (
    <View style={styles.row}>
      <WorkOfferCard
        id={id}
        name={title}
        msg={description}
        date={created_date}
        thumbnail_image={thumbnail}
        avatar={pictureOf(created_by?.profile?.avatar)}
        status={marks.status}
        viewed={marks.viewed}
        highlighted={marks.highlighted}
        url={marks.url}
        onPress={open}
        highlighAction={() => highlight(id)}
        {...naming}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 5, paddingVertical: 10 } });
