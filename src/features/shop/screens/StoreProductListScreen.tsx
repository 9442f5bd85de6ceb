/*
 * Lists the sample products under the name of the category the route gave, with a strip of
 * subcategories above them. The products are there from the first render, while the subcategories
 * arrive after a wait and go both to the strip and into the filter. Pressing a product passes it
 * on to the detail screen. The products drawn do not depend on the category or on the filter.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { wait } from '@/platform/wait';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import { CardStrip } from '../components/CardStrip';
import { StoreFilterModal } from '../components/StoreFilterModal';
import { StorePage } from '../components/StorePage';
import { Bookmark, StorePicture } from '../components/StorePicture';
import { Line, Link } from '../components/texts';
import { newFilter, withSubcategories } from '../productFilter';
import type { StoreCategory } from '../requests';
import * as samples from '../samples';

const { STORE_DETAIL_PRODUCT, STORE_LIST_PRODUCTS } = RouteNames;

const DELAY = 500;

/** The products of a category; its subcategories come a moment later. */
export function StoreProductListScreen() {
  // The type is optional; without it the title is an empty string and the same products are
  // listed.
  const { type } = useParams(STORE_LIST_PRODUCTS);
  // Empty until the wait is over, so the heading below the strip checks for a first entry before
  // reading its name.
  const [subcategories, setSubcategories] = useState<StoreCategory[]>([]);
  // Held here and not in the modal, so the choices outlast closing it.
  const [filter, setFilter] = useState(newFilter);
  const [showsFilter, setShowsFilter] = useState(false);

  // The empty dependency list makes this run on mount and not at later renders, so the filter is
  // not rebuilt while the customer uses it.
  useEffect(() => {
    void wait(DELAY).then(() => {
      setSubcategories(samples.subcategories);
      // Starts from the filter as it is when the wait ends. The modal can already be opened before
      // that, and a filter captured at mount would discard what was chosen meanwhile.
      setFilter((now) => withSubcategories(now, samples.subcategories));
    });
  }, []);

  return (
    <>
      <StorePage
        title={type?.obj.name ?? ''}
        tools={
          <View style={{ alignItems: 'flex-end' }}>
            <Link onPress={() => setShowsFilter(true)}>Filtrar</Link>
          </View>
        }
      >
        <CardStrip
          items={subcategories}
          width={150}
          renderItem={({ image, name }) => (
            <>
              <StorePicture image={image} />
              <Line style={GlobalStyles.text_center}>{name}</Line>
            </>
          )}
        />
        {subcategories[0] && <Line bold>{subcategories[0].name}</Line>}
        {samples.listedProducts.map((product) => (
          <Tap
            key={product.id}
            onPress={() => navigateTo(STORE_DETAIL_PRODUCT, { product })}
            style={styles.product}
          >
            <View style={{ width: '40%' }}>
              <StorePicture image={product.image} />
            </View>
            <View style={styles.facts}>
              <Line bold>{product.name}</Line>
              <Line>{`$ ${product.price}`}</Line>
              <Line>Envio Gratis - Otros detaller</Line>
            </View>
            <Bookmark />
          </Tap>
        ))}
      </StorePage>
      <StoreFilterModal
        show_filter={showsFilter}
        filter_state={filter}
        updateFilterState={setFilter}
        closeModal={() => setShowsFilter(false)}
      />
    </>
  );
}

/**
 * The facts take the width that the picture's 40%, the bookmark and the gaps leave over.
 */
const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  facts: { flex: 1, gap: 8 },
});
