/*
 * Shows the cart, lets the customer edit or delete its lines and leads on to the purchase. The
 * lines are held twice: local state feeds what is drawn and takes the edits, while the store is
 * refilled on opening and told of deletions. Quantity, coupon and note stay in local state and are
 * not dispatched.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { PillButton } from '@/ui/base/PillButton';
import { BodyField } from '@/ui/publishing/BodyField';

import { Quantity } from '../components/ProductFacts';
import { StorePage } from '../components/StorePage';
import { StorePicture } from '../components/StorePicture';
import { Ends, Line, Link, Rule } from '../components/texts';
import * as StoreActions from '../requests';
import { cartItems } from '../samples';

/**
 * Adds the fields the customer can edit, as text because they are bound to text inputs. The array
 * is made once, but edits copy the lines, so a new opening starts again from these values.
 */
const ordered = cartItems.map((item) => ({ ...item, quantity: '1', coupon: '', note: '' }));

/**
 * Derived from the sample lines, so a field added above is at once known to change.
 */
type StoreCartLine = (typeof ordered)[number];

/** What the customer is about to buy: the same samples at every opening. */
export function StoreCartScreen() {
  // The effect below depends on two of these functions and would empty and refill the cart again
  // if their identity changed.
  const { clearProductsShoppingChart, addProductToShoppingChart, removeProductShoppingChart } =
    useActions(StoreActions);
  const [products, setProducts] = useState(ordered);

  // Brings the store in line with the lines drawn here.
  useEffect(() => {
    // Must come before the adds; after them it would wipe what they had just put in.
    clearProductsShoppingChart();
    // Sends the plain sample items, without the quantity, coupon and note of the local lines.
    cartItems.forEach((item) => addProductToShoppingChart(item));
  }, [addProductToShoppingChart, clearProductsShoppingChart]);

  // Merges the news into the line with this id and keeps the others as they are. change(2, {
  // quantity: '3' }) touches the second line alone, and an id that is not there changes nothing.
  // Working from the current state keeps quick edits from overwriting one another.
  const change = (id: number, news: Partial<StoreCartLine>) =>
    setProducts((now) => now.map((line) => (line.id === id ? { ...line, ...news } : line)));
  // Removes the line from the store and from local state. Both are needed, since the screen draws
  // the local copy and would go on showing the line.
  const deleteProduct = (id: number) => {
    removeProductShoppingChart(id);
    setProducts((now) => now.filter((line) => line.id !== id));
  };
  // The starting 0 keeps reduce from throwing once the last line is deleted.
  const subtotal = products.reduce((sum, { price }) => sum + price, 0);

  return (
    <StorePage title="Carrito Compras">
      {products.map(({ id, image, name, price, quantity, coupon, note }) => (
        <View key={id} accessibilityLabel={name} style={styles.line}>
          <View style={{ alignItems: 'flex-end' }}>
            <Link onPress={() => deleteProduct(id)}>Eliminar</Link>
          </View>
          <View style={styles.product}>
            <View style={{ width: 150 }}>
              <StorePicture image={image} />
            </View>
            <View style={styles.facts}>
              <Line bold>{name}</Line>
              <Line>Envio Gratis - Otros Detalles</Line>
              <Line>SKU 874537654</Line>
            </View>
          </View>
          <Ends>
            <Line>Valor</Line>
            <Line bold>{`$ ${price}`}</Line>
          </Ends>
          <Quantity value={quantity} onChange={(text) => change(id, { quantity: text })} />
          <BodyField
            caption="Cupon"
            multiline={false}
            value={coupon}
            onChangeText={(text) => change(id, { coupon: text })}
          />
          <BodyField
            short
            caption="Agregar Nota"
            value={note}
            onChangeText={(text) => change(id, { note: text })}
          />
          <Rule />
        </View>
      ))}
      <Ends>
        <Line bold>Subtotal</Line>
        <Line bold>{`$ ${subtotal}`}</Line>
      </Ends>
      <Ends>
        <Line bold>Descuento</Line>
        <Line bold>$ 0</Line>
      </Ends>
      <PillButton
        label="CONTINUAR COMPRAR"
        onPress={() => navigateTo(RouteNames.STORE_CONFIRM_PURCHASE)}
      />
    </StorePage>
  );
}

const styles = StyleSheet.create({
  line: { gap: 12 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  facts: { flex: 1, gap: 8 },
});
