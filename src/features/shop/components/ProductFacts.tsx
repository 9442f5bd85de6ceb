/*
 * Shows a product's picture and price with a quantity field and a buy button. It keeps no state:
 * the typed quantity goes up through `setQuantity` and comes back down as `quantity`, so the
 * caller owns the value.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';

import type { StoreProduct } from '../requests';

import { StorePicture } from './StorePicture';
import { Ends, Heading, Line } from './texts';

/**
 * The quantity is a string, exactly as typed, so the field can be empty while the user edits.
 * `inputMode` asks for a number keyboard but does not filter the text; whoever calculates with it
 * has to convert it.
 */
interface QuantityProps {
  value: string;
  onChange: (quantity: string) => void;
}

export const Quantity = ({ value, onChange }: QuantityProps) => (
  <View style={styles.quantity}>
    <Line>Cantidad</Line>
    <TextInput
      accessibilityLabel="Cantidad"
      inputMode="numeric"
      value={value}
      onChangeText={onChange}
      style={styles.input}
    />
    <Line>Unidad</Line>
  </View>
);

/**
 * `onBuy` gets no arguments, so the caller has to take the product and the quantity from what it
 * already holds.
 */
interface Props {
  product: StoreProduct;
  quantity: string;
  setQuantity: (quantity: string) => void;
  onBuy: () => void;
}

/** What a customer has to know before he buys a product. */
export const ProductFacts = ({ product, quantity, setQuantity, onBuy }: Props) => (
  <>
    <Ends>
      <Line style={{ flexShrink: 1 }}>Envio Gratis - Otros detalles</Line>
      <Line>SKU 487347563</Line>
    </Ends>
    <StorePicture bookmark image={product.image} />
    <Ends>
      <Heading>{`$ ${product.price}`}</Heading>
      <Line bold style={{ color: ThemeColors.accent }}>
        % DCTO
      </Line>
    </Ends>
    <Quantity value={quantity} onChange={setQuantity} />
    <PillButton label="COMPRAR AHORA" onPress={onBuy} />
  </>
);

const styles = StyleSheet.create({
  quantity: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 15,
  },
  input: { ...GlobalStyles.input_line, ...GlobalStyles.text_center, ...GlobalStyles.outlined },
});
