import { type Answers, type Ask, headquarter } from '../../tools/table.ts';

import type { MenuItem } from './seed.ts';

export { seed } from './seed.ts';

/** What a user sees of the menu at the selected headquarter. */
function menuOf({ school, user, headquarter: place }: Ask) {
  const membership = user.profile.member.find(({ headquarters }) => headquarters.id === place?.id);
  const roles = membership?.roles.map(({ name }) => name) ?? [];
  const isFor = (item: Pick<MenuItem, 'roles'>) =>
    !item.roles || item.roles.some((role) => roles.includes(role));
  return school.menus
    .filter(
      (item) =>
        (place ? item.headquarters.includes(place.id) : ['Home', 'Profile'].includes(item.route)) &&
        isFor(item),
    )
    .map((item) => ({ ...item, sub_menus: item.sub_menus.filter(isFor) }));
}

/**
 * The app uses the addresses of menu pictures as they come, so they are sent in full. It writes the
 * titles of the featured items over their pictures, which therefore have no text.
 */
const sent = (item: MenuItem, origin: string, featured: boolean) => ({
  ...item,
  headquarters: undefined,
  roles: undefined,
  featured: undefined,
  counter: undefined,
  cover_image:
    item.cover_image && origin + (featured ? `/media/scenes/${item.route}.svg` : item.cover_image),
  sub_menus: item.sub_menus.map(({ cover_image, ...entry }) => ({
    ...entry,
    roles: undefined,
    cover_image: cover_image && origin + cover_image,
  })),
});

export const answers: Answers = {
  'GET /es/api/v1/structure/menus/?featured?&footer?': headquarter((ask) => {
    const { featured, footer } = ask.query;
    return menuOf(ask)
      .filter((item) => !footer || item.order_in_tabs !== null)
      .filter((item) => featured !== '1' || item.featured)
      .map((item) => sent(item, ask.origin, featured === '1'));
  }),
};
