/*
 * Lays out cards of one given width in a sideways scroller and leaves their content to
 * `renderItem`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * The `id` becomes the React key, so it must be unique within one strip.
 */
interface Item {
  id: number;
}

/**
 * `Card` is generic so that `renderItem` receives the caller's full item type and not just an
 * `id`.
 */
interface Props<Card extends Item> {
  items: Card[];
  width: number;
  renderItem: (item: Card) => ReactNode;
}

/** Cards in a row that the user moves sideways. */
export const CardStrip = <Card extends Item>({ items, width, renderItem }: Props<Card>) => (
  <ScrollView horizontal tabIndex={0} contentContainerStyle={styles.strip}>
    {items.map((item) => (
      <View key={item.id} style={[styles.card, { width }]}>
        {renderItem(item)}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ strip: { gap: 12 }, card: { gap: 6 } });
