import { type Audience, receiversForm } from '@/core/audience';

import type { AlbumForm } from './requests';

/** What the author has entered so far; the tags are one text, with commas between them. */
export type AlbumEntries = Pick<
  AlbumForm,
  'name' | 'description' | 'location' | 'cover_image' | 'home_image'
> & { tags: string };

export const noEntries: AlbumEntries = {
  name: '',
  description: '',
  location: '',
  tags: '',
  cover_image: null,
  home_image: null,
};

/** The publish step adds when the album appears. */
export function finished(entries: AlbumEntries, audience: Audience): AlbumForm {
  const { globals, routes_transport, groups_free_asociation } = receiversForm(audience);
  const groups = [...audience.groups, ...audience.users];
  return {
    ...entries,
    tags: entries.tags ? entries.tags.split(',') : [],
    cover_image_add: Boolean(entries.cover_image),
    home_image_add: Boolean(entries.home_image),
    publication_date: '',
    published: false,
    post_on_facebook: false,
    post_on_twitter: false,
    sent_notification: false,
    globals,
    routes_transport,
    groups_receiver: groups.length > 0 ? JSON.stringify({ groups }) : undefined,
    groups_free_asociation_receiver:
      audience.freeGroups.length > 0 ? groups_free_asociation : undefined,
  };
}
