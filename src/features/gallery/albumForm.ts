/*
 * Turns what the author entered and the audience he chose into the `AlbumForm` that is sent. The
 * common fields come from `draftOf` and the audience's JSON texts from `receiversForm`.
 */
import { type Audience, receiversForm } from '@/core/audience';
import {
  type AlbumEntries as Entries,
  draftOf,
  noEntries as nothing,
} from '@/core/media/albumForm';

import type { AlbumForm } from './requests';

/** What the author has entered so far. */
export type AlbumEntries = Entries & Pick<AlbumForm, 'home_image'>;

export const noEntries: AlbumEntries = { ...nothing, home_image: null };

/** The publish step adds when the album appears. */
export function finished(entries: AlbumEntries, audience: Audience): AlbumForm {
  const { globals, routes_transport, groups_free_asociation } = receiversForm(audience);
  // Users travel in the same list, after the groups: group 3 and user 8 become `{"groups":[group
  // 3, user 8]}`. If both are empty, the field stays undefined.
  const groups = [...audience.groups, ...audience.users];
  return {
    ...draftOf(entries),
    home_image_add: Boolean(entries.home_image),
    globals,
    routes_transport,
    groups_receiver: groups.length > 0 ? JSON.stringify({ groups }) : undefined,
    groups_free_asociation_receiver:
      audience.freeGroups.length > 0 ? groups_free_asociation : undefined,
  };
}
