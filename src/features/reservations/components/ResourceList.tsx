/*
 * Lists the resources that can be booked, under a banner with a search field, the highlighted
 * resources and a strip of categories. Items, search text and category come from the resources
 * prop, whose functions are called on typing and on choosing, while the highlights are read from
 * the store. Pressing a row or a highlighted card ends in the same open callback.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { SearchBar } from '@/ui/frame/SearchBar';

import type { ReservableResource } from '../requests';
import type { StateWithReservations } from '../slice';
import type { Resources } from '../useResources';

import { ResourceRow } from './ResourceRow';

interface Props {
  resources: Resources;
  /**
   * Replaces loadFirst of resources.pages, so a load of the first page that the list starts runs
   * the parent's refresh instead.
   */
  onRefresh: () => Promise<void>;
  open: (resource: ReservableResource) => void;
}

/** What can be booked. */
export function ResourceList({ resources, onRefresh, open }: Props) {
  // The category is compared with === to the ids of the strip, so both need the same type: a
  // category of "5" would not mark the id 5.
  const { pages, categories, category, choose, search } = resources;
  return (
    <BoardList
      pages={{ ...pages, loadFirst: onRefresh }}
      items={pages.items}
      keyOf={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ResourceRow title={item.title} image={item.image} onPress={() => open(item)}>
          <Text style={styles.book}>Reservar</Text>
        </ResourceRow>
      )}
      banner={
        <View style={styles.head}>
          <View style={styles.search}>
            <SearchBar
              label="Buscar espacios"
              placeholder="Buscar"
              value={pages.search}
              onChangeText={search}
            />
          </View>
          {!pages.search && <Highlights open={open} />}
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            accessibilityRole="radiogroup"
            accessibilityLabel="Categorías"
            contentContainerStyle={styles.strip}
          >
            {categories.map(({ id, name }) => (
              <Tap
                key={id}
                role="radio"
                state={{ checked: id === category }}
                onPress={() => choose(id)}
                style={styles.category}
              >
                <Text style={[styles.name, id === category && styles.chosen]}>{name}</Text>
              </Tap>
            ))}
          </ScrollView>
        </View>
      }
    />
  );
}

/**
 * Mounted while the search text is empty. Typing "sala" takes the whole strip away, and clearing
 * the field mounts it again.
 */
function Highlights({ open }: Pick<Props, 'open'>) {
  // Returns the store's own array rather than a new one, so useSelector renders again when that
  // array is replaced and not after unrelated changes.
  const top = useSelector(
    ({ reservations }: StateWithReservations) => reservations.top_reservations,
  );
  // Leaves out the heading too, which would otherwise stand over an empty strip.
  if (top.length === 0) return null;
  return (
    <View>
      <Text accessibilityRole="header" style={styles.heading}>
        Lo más destacado
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {top.map((resource) => (
          <Tap key={resource.id} onPress={() => open(resource)} style={styles.card}>
            <CachedImage source={pictureOf(resource.image)} style={styles.picture} />
            <Text numberOfLines={2} style={styles.title}>
              {resource.title}
            </Text>
            <Text style={styles.book}>Reservar</Text>
          </Tap>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Spread first in the styles below, so a key that follows wins: book replaces this gray with the
 * accent colour.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The field, the heading and the strips share an inset of 15 so that their left edges line up;
 * change them together. In a card the title's flex takes the spare height, which keeps "Reservar"
 * at the foot when a neighbour has a longer title.
 */
const styles = StyleSheet.create({
  head: { gap: 10 },
  search: { paddingHorizontal: 15 },
  strip: { gap: 12, paddingHorizontal: 15 },
  heading: {
    ...text,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginBottom: 10,
    marginLeft: 15,
  },
  card: {
    width: 150,
    paddingBottom: 10,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  picture: { height: 95, backgroundColor: ThemeColors.grayLight4 },
  title: { ...text, ...GlobalStyles.fz_13, flex: 1, marginHorizontal: 10, marginTop: 8 },
  book: {
    ...text,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    marginTop: 6,
    marginHorizontal: 10,
    color: ThemeColors.accent,
  },
  category: { justifyContent: 'center', minHeight: 44, paddingRight: 8 },
  name: { ...text, ...GlobalStyles.fz_14 },
  chosen: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
