/*
 * Searches places by text and reports the chosen one to the owner of the form, which holds the
 * value. A choice is reported twice: at once with its description, then again with coordinates
 * when the lookup has answered. The typed text alone never becomes the place.
 */
import { StyleSheet, Text, View } from 'react-native';

import {
  type ChosenPlace,
  locatePlace,
  suggestPlaces,
  type Suggestion,
} from '@/core/server/places';
import { onlyPage } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

interface Props {
  place: ChosenPlace | null;
  /**
   * Passes a function of the current place instead of a value, because the coordinates arrive
   * after the user may have changed the place again.
   */
  onChange: (change: (place: ChosenPlace | null) => ChosenPlace | null) => void;
}

const ask: AskPage<Suggestion> = async (text, _, signal) => {
  // Blank text gives an empty list without a request. The page number is ignored, since the
  // suggestions are wrapped as a single page.
  const { data } = text.trim() ? await suggestPlaces(text, signal) : { data: [] };
  return data && onlyPage(data);
};

/** Looks up where people meet; only a place that was chosen counts. */
export function PlaceField({ place, onChange }: Props) {
  const places = usePages(ask, { wait: SEARCH_PAUSE });
  const choose = async ({ place_id, description }: Suggestion) => {
    // This very object marks the choice; its identity is compared below, so it must be passed on
    // uncopied.
    const chosen = { description };
    // Emptying the search hides the suggestions, which are drawn only while there is search text.
    places.change('', 0);
    onChange(() => chosen);
    const { data } = await locatePlace(place_id);
    // If the lookup fails, the place stays chosen with its description and no coordinates.
    if (data) {
      const located = { ...chosen, latitude: data.lat, longitude: data.lng };
      // Suppose A is chosen, then B before A is located: the current place is B's object, so A's
      // coordinates are dropped. A place removed meanwhile stays null in the same way.
      onChange((now) => (now === chosen ? located : now));
    }
  };
  return (
    <View>
      <FieldCaption>Lugar:</FieldCaption>
      {place && (
        <View style={styles.row}>
          <FontAwesome name="map-marker" size={20} color={ThemeColors.accent} />
          <Text style={styles.text}>{place.description}</Text>
          <Tap label="Quitar lugar" onPress={() => onChange(() => null)} style={styles.remove}>
            <FontAwesome name="close" size={18} color={ThemeColors.grayDark7} />
          </Tap>
        </View>
      )}
      <PagesSearch label="Buscar lugar" pages={places} />
      {places.search !== '' &&
        places.items.map((suggestion) => (
          <Tap
            key={suggestion.place_id}
            onPress={() => choose(suggestion)}
            style={[styles.row, GlobalStyles.hr_xs]}
          >
            <Text style={styles.text}>{suggestion.description}</Text>
          </Tap>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, flex: 1, color: ThemeColors.grayDark2 },
  remove: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
