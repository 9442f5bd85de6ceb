/*
 * Shows a row with the menu button, the place text and the cart, and a search field below. What
 * the two buttons do and how many things are in the cart come from the caller; only the typed
 * search text is held here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome, IcomoonIcon } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { SearchBar } from '@/ui/frame/SearchBar';

/**
 * The count appears twice: the cart's label always speaks it, even when it is 0, while the red
 * badge is drawn only above 0.
 */
interface Props {
  onPressLeft: () => void;
  goToShoppingCart: () => void;
  count_shopping_cart: number;
}

/** The header of every store screen. Its search finds nothing yet. */
export function StoreHeader({ onPressLeft, goToShoppingCart, count_shopping_cart }: Props) {
  // Kept in this component alone, so the text is gone when the header unmounts, and no other
  // screen sees it.
  const [search, setSearch] = useState('');
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Tap label="Menú" onPress={onPressLeft} style={styles.button}>
          <IcomoonIcon name="menu" size={16} color={ThemeColors.grayDark2} />
        </Tap>
        <FontAwesome name="map-marker" size={20} color={ThemeColors.green} />
        <Text style={styles.place}>Ingresa tu ubicación</Text>
        <Tap
          label={`Carrito: ${count_shopping_cart}`}
          onPress={goToShoppingCart}
          style={styles.button}
        >
          <FontAwesome name="shopping-cart" size={22} color={ThemeColors.grayDark2} />
          {count_shopping_cart > 0 && <Text style={styles.badge}>{count_shopping_cart}</Text>}
        </Tap>
      </View>
      <SearchBar
        label="Buscar en la tienda"
        placeholder="¿Que quieres comprar hoy?"
        value={search}
        onChangeText={setSearch}
      />
    </View>
  );
}

/**
 * `zIndex` keeps the header and its shadow above the content that follows it. In the row, `place`
 * takes the free width and so pushes the cart to the right edge. The badge is 18 high with a
 * radius of 9, so a single digit sits in a circle and a longer number widens it to a pill;
 * `overflow: 'hidden'` is there so that the rounded corners clip the background of a `Text` on
 * iOS.
 */
const styles = StyleSheet.create({
  header: {
    ...GlobalStyles.shadow_bottom,
    gap: 5,
    padding: 15,
    paddingTop: 5,
    zIndex: 1,
    backgroundColor: ThemeColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  badge: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    position: 'absolute',
    top: 2,
    right: 2,
    overflow: 'hidden',
    minWidth: 18,
    lineHeight: 18,
    borderRadius: 9,
    backgroundColor: ThemeColors.red_2,
    color: ThemeColors.white,
  },
  place: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
