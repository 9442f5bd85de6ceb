/*
 * Keeps the links of a headquarter and shows each user those meant for them. `written` turns the
 * posted form into the stored fields for both POST and PUT, resolving the chosen receivers into an
 * audience. `linksOf` reads that audience for the list and for finding the link to change, and
 * `sentLink` shapes what goes back.
 */
import { type Permissions, staff } from '../../people/permissions.ts';
import { receiversOf } from '../../tools/audience.ts';
import { share, shareForm } from '../../tools/content.ts';
import { allows, insist } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  found,
  headquarter,
  json,
  nextId,
  page,
  remove,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import type { Link } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/headquarters/:headquarter/links/';

export const permissions: Permissions = {
  add_link: staff,
  can_share_outside_links: staff,
  change_link: staff,
  delete_link: ['rector'],
};

/**
 * The audience and the headquarter stay on the server; they serve only to choose who sees the
 * link.
 */
const sentLink = ({ audience, headquarter: place, ...link }: Link) => link;

/** The links of the headquarter that are meant for the user, and to those who keep them all. */
const linksOf = (ask: Ask) =>
  ask.school.links.filter(
    (link) =>
      link.headquarter === ask.headquarter?.id &&
      (allows(ask, 'change_link') || (link.audience?.includes(ask.user.profile.id) ?? true)),
  );

const linkForm = json(
  'receivers',
  'name',
  'link',
  'description',
  'routes_transport',
  'groups_free_asociation',
  'globals',
);

function written(ask: Ask) {
  // `groups` collects the fields not named before it, here the three kinds of group that
  // `receiversOf` takes as text.
  const { name, link, description, receivers, ...groups } = ask.json;
  const readers = receiversOf(ask, {
    users: receivers as unknown[],
    globals: String(groups.globals),
    routes: String(groups.routes_transport),
    free: String(groups.groups_free_asociation),
  });
  // No readers is stored as null, which `linksOf` takes as open to everybody; an empty array would
  // hide the link from all but those who may change links.
  return {
    name: String(name),
    link: String(link),
    description: String(description),
    audience: readers.length > 0 ? readers : null,
  };
}

export const answers: Answers = {
  [`GET ${base}?page&search_text?`]: headquarter((ask) => {
    // The search covers name and description together and runs before paging, so pages count only
    // the matches.
    const wanted = linksOf(ask).filter(({ name, description }) =>
      matches(`${name} ${description}`, ask.query.search_text),
    );
    return { status: 'success', data: page(wanted.map(sentLink), ask.query) };
  }),
  [`POST ${base}`]: headquarter(linkForm, (ask) => {
    insist(allows(ask, 'add_link'));
    const { links } = ask.school;
    // A new link belongs to the headquarter in the path, not to one named in the body.
    const link: Link = {
      ...written(ask),
      id: nextId(links),
      headquarter: Number(ask.params.headquarter),
      open_link_app: false,
    };
    links.push(link);
    return created(sentLink(link));
  }),
  [`PUT ${base}:id/`]: headquarter(linkForm, (ask) => {
    insist(allows(ask, 'change_link'));
    // Changes the stored link in place. `written` returns no id, headquarter or `open_link_app`,
    // so those survive an edit, while the audience is worked out anew.
    return sentLink(Object.assign(found(linksOf(ask), ask.params.id), written(ask)));
  }),
  [`DELETE ${base}:id/`]: headquarter(json(), (ask) => {
    insist(allows(ask, 'delete_link'));
    return remove(ask.school.links, ask.params.id);
  }),
  // The link's own id stands where the other paths have the headquarter's.
  'POST /es/api/v1/headquarters/:id/links-share/': headquarter(shareForm, share),
};
