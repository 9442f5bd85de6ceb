/*
 * Searches for an address while the user types and hands the result to the board that opened it.
 * The text is local state, whereas status and results come from the geocoder's part of the store,
 * which geocoderSearch fills. Choosing a place, or going back when nothing was found, ends in
 * geocoderSelected with followUp as the action type, and then the page closes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import type { Place } from '@/core/server/geocoder';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { Tap } from '../base/Tap';
import { SearchBar } from '../frame/SearchBar';

interface Props {
  /** What was searched the last time. */
  last: string;
  /** The type of the action that hands the chosen place to the board. */
  followUp: string;
}

const PLACEHOLDER = 'Añadir ubicación';

/** Looks an address up and keeps it for a board. */
export function PlaceSearch({ last, followUp }: Props) {
  const { geocoderSearch, geocoderSelected } = useActions();
  // The answer lives in the store rather than here, so it stays as it was until another search
  // changes it.
  const { status, results } = useSelector((state: CoreState) => state.google_geocoder.data);
  const [address, setAddress] = useState(last);
  // Without a setter this keeps the value of the first render, so the effect does not search again
  // when last changes later.
  const [begunWith] = useState(last);

  useEffect(() => {
    if (begunWith) void geocoderSearch(begunWith);
  }, [begunWith, geocoderSearch]);

  // Each change of a text that is not empty starts a search at once. An emptied field starts none,
  // so the former status and results remain.
  const search = (text: string) => {
    setAddress(text);
    if (text) void geocoderSearch(text);
  };
  // Hands over the text as it stands in the field together with the place. An empty place means
  // that only the text is known: leaving after searching 'Nada' without results keeps 'Nada' and
  // {}.
  const leaveWith = (place: Place) => {
    geocoderSelected(address, place, followUp);
    navigateToBack();
  };
  // Decides what going back does: with places found, the user has chosen none and the board is
  // told nothing; otherwise the typed text is kept. The rows also need a text in the field,
  // because the status outlasts emptying it.
  const found = status === 'OK';

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <View style={styles.bar}>
        <Tap
          label="Volver"
          onPress={() => (found ? navigateToBack() : leaveWith({}))}
          style={GlobalStyles.navbar_section_left}
        >
          <FontAwesome name="angle-left" size={35} color={ThemeColors.outline} />
        </Tap>
        <View style={styles.search}>
          <SearchBar
            label={PLACEHOLDER}
            placeholder={PLACEHOLDER}
            value={address}
            onChangeText={search}
          />
        </View>
      </View>
      <KeyboardScroll>
        {address !== '' &&
          found &&
          results.map((place, index) => (
            <Tap key={index} onPress={() => leaveWith(place)} style={styles.row}>
              <FontAwesome name="map-marker" size={20} color={ThemeColors.grayDark7} />
              <Text style={styles.text}>{String(place.formatted_address)}</Text>
            </Tap>
          ))}
      </KeyboardScroll>
    </View>
  );
}

/**
 * The bar's zIndex lifts it above the scrolled rows, so that its shadow falls on them.
 */
const styles = StyleSheet.create({
  bar: {
    ...GlobalStyles.navbar_wrapper,
    ...GlobalStyles.shadow_bottom,
    zIndex: 1,
    backgroundColor: ThemeColors.white,
  },
  search: { flex: 1, justifyContent: 'center', paddingRight: 15 },
  row: {
    ...GlobalStyles.list_row,
    minHeight: 50,
    paddingHorizontal: 20,
    paddingVertical: 10,
    gap: 15,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, flex: 1, color: ThemeColors.grayDark2 },
});
