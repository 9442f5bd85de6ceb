/*
 * Maps an offer from a list to the props of WorkOfferCard. Because of memo it renders again when a
 * prop differs by shallow comparison: the list should pass the same `open` and `highlight`
 * functions each time, and a new object for a changed offer, since a change inside the same object
 * goes unnoticed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Author, PublicationItem } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';

import { WorkOfferCard } from './WorkOfferCard';

export interface ListedOffer extends PublicationItem {
  thumbnail?: string | null;
  created_by?: Author;
  status?: number;
}

interface Props {
  offer: ListedOffer;
  module_name: string;
  message_share: string;
  /** A higher card. */
  height?: boolean;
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
  // A null or undefined date becomes an empty string, which keeps the card from putting in its own
  // default date. An undefined title or description does get the card's default. `naming` holds
  // the remaining props: module_name, message_share and height.
  return (
    <View style={styles.row}>
      <WorkOfferCard
        id={offer.id}
        name={offer.title}
        msg={offer.description}
        date={offer.created_date ?? ''}
        thumbnail_image={offer.thumbnail}
        avatar={pictureOf(offer.created_by?.profile?.avatar)}
        status={offer.status}
        viewed={offer.viewed}
        highlighted={offer.highlighted}
        url={offer.url}
        onPress={open}
        highlighAction={() => highlight(offer.id)}
        {...naming}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 5, paddingVertical: 10 } });
