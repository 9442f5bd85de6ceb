import type { MenuItem } from '../seed/menus.ts';
import { type Answers, type Ask, headquarter } from '../table.ts';

/** What a user sees of the menu at the selected headquarter. */
function menuOf({ school, user, headquarter: place }: Ask) {
  const membership = user.profile.member.find(({ headquarters }) => headquarters.id === place?.id);
  const roles = membership?.roles.map(({ name }) => name) ?? [];
  return school.menus.filter(
    (item) =>
      (place ? item.headquarters.includes(place.id) : ['Home', 'Profile'].includes(item.route)) &&
      (!item.roles || item.roles.some((role) => roles.includes(role))),
  );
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
  cover_image:
    item.cover_image && origin + (featured ? `/media/scenes/${item.route}.svg` : item.cover_image),
});

export const menus: Answers = {
  'GET /es/api/v1/structure/menus/?featured?&footer?': headquarter((ask) => {
    const { featured, footer } = ask.query;
    return menuOf(ask)
      .filter((item) => !footer || item.order_in_tabs !== null)
      .filter((item) => featured !== '1' || item.featured)
      .map((item) => sent(item, ask.origin, featured === '1'));
  }),
};
