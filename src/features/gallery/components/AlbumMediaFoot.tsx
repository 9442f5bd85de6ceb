/*
 * Chooses what ends a media list: placeholders during loading, a notice for an empty album, or the
 * foot that loads more. Loading is tested first, so an album whose first page is still on its way
 * is not called empty.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { isWhole, type Pages } from '@/ui/hooks/usePages';
import { mediaCell } from '@/ui/media/MediaCell';

interface Props {
  pages: Pages;
  isEmpty: boolean;
}

/**
 * Positions 0 to 9, made once; they can serve as keys because their order never changes.
 */
const places = Array.from({ length: 10 }, (_, place) => place);

/** What stands under an album's photos and videos: more of them, or that there are none. */
export function AlbumMediaFoot({ pages, isEmpty }: Props) {
  if (pages.loading)
    return (
      <View style={styles.places}>
        {places.map((place) => (
          <View key={place} style={mediaCell.cell}>
            <View style={[mediaCell.picture, styles.place]}>
              <Text style={styles.text}>Cargando por favor espere</Text>
            </View>
          </View>
        ))}
      </View>
    );
  // An empty list is not enough for the notice: unless `isWhole` holds too, `PagesFoot` is drawn
  // even with nothing above it.
  if (isEmpty && isWhole(pages)) return <NoContent text="No hay contenido" />;
  return <PagesFoot pages={pages} more="Cargar más" />;
}

const styles = StyleSheet.create({
  places: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
  place: { backgroundColor: ThemeColors.grayLight3 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    padding: 10,
    color: ThemeColors.grayDark2,
  },
});
