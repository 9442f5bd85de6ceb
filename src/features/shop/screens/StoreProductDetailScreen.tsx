/*
 * Shows one product and lets the customer set a quantity and go to the cart. The route supplies
 * the id, name and picture; everything else comes from the sample details. The same block of facts
 * appears on the page and in the window that opens after adding, and both work on one quantity
 * held here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { useIsGiven } from '@/ui/hooks/useIsGiven';

import { CardStrip } from '../components/CardStrip';
import { ProductFacts } from '../components/ProductFacts';
import { StorePage } from '../components/StorePage';
import { StorePicture } from '../components/StorePicture';
import { StoreWindow } from '../components/StoreWindow';
import { Heading, Line } from '../components/texts';
import type { StoreProduct } from '../requests';
import { FILLER, productDetails } from '../samples';

const { STORE_DETAIL_PRODUCT, STORE_SHOPPING_CART } = RouteNames;

/**
 * Checks the route parameter before drawing anything. The details sit in a component of their own
 * so that their state and hooks exist only when there is a product.
 */
export function StoreProductDetailScreen() {
  const { product } = useParams(STORE_DETAIL_PRODUCT);
  return useIsGiven(product) && <ProductDetail {...product} />;
}

function ProductDetail({ id, name, image }: Pick<StoreProduct, 'id' | 'name' | 'image'>) {
  // Kept as text, because the field hands back text.
  const [quantity, setQuantity] = useState('1');
  const [showsAdded, setShowsAdded] = useState(false);
  // For the first listed product this gives "Brisa 1 Descripción Corta", used for both the page
  // and the window.
  const title = `${name} ${productDetails.short_description}`;
  // One element placed in two spots, so a quantity changed in the window is also the one on the
  // page. The details are spread last and supply the price, 120000, whatever price the list
  // showed.
  const facts = (
    <ProductFacts
      product={{ id, name, image, ...productDetails }}
      quantity={quantity}
      setQuantity={setQuantity}
      onBuy={() => {
        // Closes the window before navigating, so it is not left open behind the cart. From the
        // page's own copy of the button this changes nothing, as the window is already closed.
        setShowsAdded(false);
        navigateTo(STORE_SHOPPING_CART);
      }}
    />
  );
  return (
    <>
      <StorePage title={title}>
        {facts}
        <PillButton outlined label="AGREGAR AL CARRITO" onPress={() => setShowsAdded(true)} />
        <Line bold>Descripción</Line>
        <Line>{FILLER}</Line>
        <Line bold>Ficha Técnica</Line>
        <View style={styles.sheet}>
          <FontAwesome name="plus-circle" size={30} color={ThemeColors.green} />
          <Line>Ficha Técnica PDF</Line>
        </View>
        <Line bold>Marca</Line>
        <Line>{productDetails.brand.name}</Line>
        <CardStrip
          items={productDetails.related_products}
          width={320}
          renderItem={(related) => (
            <>
              <StorePicture bookmark image={related.image} />
              <Line bold>{related.name}</Line>
              <Line>{`$ ${related.price}`}</Line>
              <Line>Envio Gratis - Otros detalles</Line>
            </>
          )}
        />
      </StorePage>
      <StoreWindow label={title} visible={showsAdded} onClose={() => setShowsAdded(false)}>
        <Heading>{title}</Heading>
        {facts}
        <PillButton outlined label="CONTINUAR COMPRANDO" onPress={() => setShowsAdded(false)} />
      </StoreWindow>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
