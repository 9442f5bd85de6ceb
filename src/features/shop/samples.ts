/*
 * Holds the fixed data that the store shows in place of a server's answers. Small helpers build
 * most of it: numbers makes a count, named turns names into rows, and pageOf wraps rows as a page.
 * It is all built once, when the module loads, and shared by whoever imports it, so users must
 * copy a row before changing it. The types come from requests through a type-only import, which
 * vanishes at run time and so makes no import cycle.
 */
import { pictures } from './pictures';
import type { SamplePage, StoreBrand, StoreCategory, StoreProduct, StoreUser } from './requests';

const pageOf = <Item>(results: Item[]): SamplePage<Item> => ({
  pageCurrent: 1,
  hasNextPage: true,
  results,
});

/**
 * Ids follow the position, from 1, so they are unique within one list but repeat between lists.
 * Reordering the names changes their ids.
 */
const named = (names: string[], image: string) =>
  names.map((name, index) => ({ id: index + 1, name, image }));

/**
 * Counts from 1 up to and including last: numbers(3) gives 1, 2, 3 and numbers(0) an empty array.
 */
const numbers = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

export const categories: SamplePage<StoreCategory> = pageOf(
  named(
    numbers(6).map((number) => `Nombre Categoria ${number}`),
    pictures.bag,
  ),
);

export const brands: SamplePage<StoreBrand> = pageOf(
  named(['Andarela', 'Miravento', 'Quirambo', 'Tolvanera'], pictures.bag),
);

const highlight = (id: number, name: string, price: number, discount: string, image: string) => ({
  id,
  name,
  short_description: 'Descripción corta',
  price,
  discount,
  others_details: 'Otros detalles',
  image,
});

export const highlighted: SamplePage<StoreProduct> = pageOf([
  highlight(1, 'Teléfono Brisa', 2000000, '20%', pictures.phone),
  highlight(2, 'Portátil Cordillera', 5000000, '10%', pictures.computer),
  highlight(3, 'Tableta Laguna', 3500000, '35%', pictures.phone),
]);

const place = { department: 'Antioquia', city: 'Medellín' };

/**
 * The first address is the default one, so the delivery step starts with id 1 chosen.
 */
export const customer: StoreUser = {
  username: 'user',
  first_name: 'Elena',
  last_name: 'Montoya',
  locations: [
    { id: 1, address: 'Calle 10 # 20 - 30', ...place, default_location: true },
    { id: 2, address: 'Carrera 45 # 67 - 89', ...place, default_location: false },
  ],
};

export const subcategories: StoreCategory[] = named(
  numbers(5).map((number) => `sub ${number}`),
  pictures.phone,
);

/**
 * Takes ids and pictures from the five subcategories, which gives Brisa 1 to Brisa 5.
 */
export const listedProducts = subcategories.map(({ id, image }) => ({
  id,
  name: `Brisa ${id}`,
  price: 1200000,
  image,
}));

/** What the detail adds to a product of the list. */
export const productDetails = {
  price: 120000,
  short_description: 'Descripción Corta',
  brand: { id: 1, name: 'Andarela' },
  related_products: [101, 102, 103].map((id) => ({
    id,
    name: 'Portátil Sendero',
    price: 1300000,
    image: pictures.computer,
  })),
};

/**
 * The cart screen finds, edits and deletes lines by these ids, so they must stay distinct.
 */
export const cartItems = ['Cordillera', 'Cordillera 2', 'Cordillera 3'].map((name, index) => ({
  id: index + 1,
  name,
  price: 120000,
  image: pictures.computer,
}));

export const FILLER =
  'Este es un texto de ejemplo. Muestra cuánto espacio ocupa una descripción completa y cómo se lee en la pantalla del teléfono.';
