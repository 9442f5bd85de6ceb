/*
 * Two thin screens that each draw one list of the shared catalogue as a grid; a category opens on
 * a press, while brands get no press handler.
 */
import { CategoryGrid } from '../components/CategoryGrid';
import { StorePage } from '../components/StorePage';
import { Rule } from '../components/texts';
import { openCategory } from '../openCategory';
import { useCatalogue } from '../useCatalogue';

export const StoreCategoriesScreen = () => (
  <StorePage title="Categorias">
    <CategoryGrid items={useCatalogue().categories} onPress={openCategory} />
    <Rule />
  </StorePage>
);

export const StoreBrandsScreen = () => (
  <StorePage title="Marcas">
    <CategoryGrid items={useCatalogue().brands} />
    <Rule />
  </StorePage>
);
