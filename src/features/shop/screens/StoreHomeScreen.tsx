/*
 * Draws the store's home page from top to bottom: shortcuts, banners, an invitation to sign in,
 * then categories, highlighted products and brands. The shortcuts and banners are constants here,
 * while the lists and the user come from useCatalogue, so the page redraws as those change. The
 * links beside the headings open the full screens for the same lists, and pressing a category
 * hands it to openCategory.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import { CardStrip } from '../components/CardStrip';
import { CategoryGrid } from '../components/CategoryGrid';
import { StorePage } from '../components/StorePage';
import { StorePicture } from '../components/StorePicture';
import { Ends, Heading, Line, Link, Rule } from '../components/texts';
import { openCategory } from '../openCategory';
import { pictures } from '../pictures';
import { useCatalogue } from '../useCatalogue';

const { LOGIN_STORE, STORE_BRANDS, STORE_CATEGORIES, STORE_FEATURED_PRODUCTS } = RouteNames;

/**
 * The const assertion keeps the icons as literal names, which the icon component's typed name prop
 * calls for, where plain strings would be too wide. It also makes the list readonly, which is why
 * the strip is given a spread copy.
 */
const SHORTCUTS = [
  { id: 1, icon: 'star', label: 'Destacado' },
  { id: 2, icon: 'list', label: 'Categorias' },
  { id: 3, icon: 'ticket', label: 'Cupones' },
] as const;

/**
 * The banner renderer ignores its item, so these entries only set how many equal banners appear:
 * three ids, three cards. A fourth id would add a fourth.
 */
const BANNERS = [{ id: 1 }, { id: 2 }, { id: 3 }];

/** What the store offers. Its shortcuts, banners and cards lead nowhere yet. */
export function StoreHomeScreen() {
  // A missing or empty username shows the invitation to sign in; once the sample customer arrives
  // with the username 'user', it goes away. The highlighted cards put short_description and
  // others_details straight into template strings, so products in that list need both, although
  // the type makes them optional. The first sample reads "Teléfono Brisa Descripción corta", with
  // $2000000 and 20% below it.
  const { categories, highlighted, brands, user } = useCatalogue();
  return (
    <StorePage>
      <CardStrip
        items={[...SHORTCUTS]}
        width={180}
        renderItem={({ icon, label }) => (
          <Tap style={styles.shortcut}>
            <FontAwesome name={icon} size={20} color={ThemeColors.green} />
            <Line>{label}</Line>
          </Tap>
        )}
      />
      <CardStrip
        items={BANNERS}
        width={300}
        renderItem={() => (
          <CachedImage source={{ uri: pictures.banner }} style={styles.banner}>
            <Heading style={{ color: ThemeColors.white }}>Banner</Heading>
            <Tap style={styles.more}>
              <Line bold>VER MÁS</Line>
            </Tap>
          </CachedImage>
        )}
      />
      {!user.username && (
        <View style={styles.invitation}>
          <Line>Vive una mejor experencia ingresando a tu cuenta</Line>
          <PillButton label="Ingresar" onPress={() => navigateTo(LOGIN_STORE)} />
        </View>
      )}
      <Ends>
        <Heading>Categorias</Heading>
        <Link onPress={() => navigateTo(STORE_CATEGORIES)}>Ver todas</Link>
      </Ends>
      <CategoryGrid items={categories} onPress={openCategory} />
      <Rule />
      <Ends>
        <Heading>Lo más destacado</Heading>
        <Link onPress={() => navigateTo(STORE_FEATURED_PRODUCTS)}>Ver más</Link>
      </Ends>
      <CardStrip
        items={highlighted}
        width={300}
        renderItem={({ image, name, short_description, price, discount, others_details }) => (
          <>
            <StorePicture bookmark image={image} />
            <Line bold>{`${name} ${short_description}`}</Line>
            <Ends>
              <Line>{`$${price}`}</Line>
              <Line>{discount}</Line>
            </Ends>
            <Line>{`Envio gratis - ${others_details}`}</Line>
          </>
        )}
      />
      <Rule />
      <Ends>
        <Heading>Marcas</Heading>
        <Link onPress={() => navigateTo(STORE_BRANDS)}>Ver más</Link>
      </Ends>
      <CardStrip
        items={brands}
        width={300}
        renderItem={({ image, name }) => (
          <>
            <StorePicture image={image} />
            <Line style={GlobalStyles.text_center}>{name}</Line>
          </>
        )}
      />
      <Rule />
    </StorePage>
  );
}

/**
 * The shared centring style is spread first, so the keys written after it win where both set the
 * same one. Each radius of the shortcut and the white button is half the height, 24 of 48 and 22
 * of 44, which rounds the ends fully; change the two together.
 */
const styles = StyleSheet.create({
  shortcut: {
    ...GlobalStyles.xy_center,
    flexDirection: 'row',
    gap: 10,
    height: 48,
    borderRadius: 24,
    backgroundColor: ThemeColors.grayLight4,
  },
  banner: { justifyContent: 'flex-end', gap: 10, height: 160, padding: 15, borderRadius: 15 },
  more: {
    ...GlobalStyles.xy_center,
    alignSelf: 'flex-start',
    height: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
  },
  invitation: {
    gap: 12,
    padding: 15,
    borderRadius: 15,
    backgroundColor: ThemeColors.grayLight4,
  },
});
