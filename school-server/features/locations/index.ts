/*
 * Answers the searchable, paged list of a headquarter's places and takes the form that shares one
 * of them. Places are stored with the id of a contact, which is exchanged for a person when the
 * list is sent.
 */
import { type Permissions, staff } from '../../people/permissions.ts';
import { personOf, share, shareForm } from '../../tools/content.ts';
import { type Answers, headquarter, page } from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

export { seed } from './seed.ts';

export const permissions: Permissions = { can_share_outside_locations: staff };

export const answers: Answers = {
  'GET /es/api/v2/headquarters/:headquarter/location/?page&search_text?': headquarter((ask) => {
    const { school, headquarter: place, query } = ask;
    // Without a headquarter `place?.id` is undefined, which equals no stored number, so the list
    // is empty.
    const wanted = school.locations
      .filter((location) => location.headquarter === place?.id)
      .filter(({ title, description, address }) =>
        matches(`${title} ${description} ${address}`, query.search_text),
      )
      .map(({ headquarter: _, contact, ...location }) => ({
        ...location,
        user: contact === null ? null : personOf(school, contact),
      }));
    // Paging comes last, so that a search covers the whole list and not a single page.
    return { data: page(wanted, query) };
  }),
  // The place's own id stands where the other paths have the headquarter's.
  'POST /es/api/v1/headquarters/:id/location/share/': headquarter(shareForm, share),
};
