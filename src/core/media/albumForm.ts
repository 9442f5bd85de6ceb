import { pickedPart, sharingParts } from '../publications/requests';
import type { FormMedia, Outlets } from '../publications/types';
import type { FormParts } from '../server/http';

/** What the author of an album or a yearbook enters; the tags are one text, with commas between. */
export interface AlbumEntries {
  name: string;
  description: string;
  location: string;
  tags: string;
  cover_image: FormMedia | null;
}

export const noEntries: AlbumEntries = {
  name: '',
  description: '',
  location: '',
  tags: '',
  cover_image: null,
};

/** An album as its author has written it; the publish step says when it appears. */
export interface AlbumDraft extends Outlets, Omit<AlbumEntries, 'tags'> {
  tags: string[];
  cover_image_add: boolean;
  /** "YYYY-MM-DD HH:mm" */
  publication_date: string;
  published: boolean;
}

export const draftOf = <Entries extends AlbumEntries>({ tags, ...entries }: Entries) => ({
  ...entries,
  tags: tags ? tags.split(',') : [],
  cover_image_add: Boolean(entries.cover_image),
  publication_date: '',
  published: false,
  post_on_facebook: false,
  post_on_twitter: false,
  sent_notification: false,
});

/** A draft as the requests carry it. */
export const draftParts = (form: AlbumDraft, otherPictures: FormParts = []): FormParts => [
  ['name', form.name],
  ['description', form.description],
  ['location', form.location],
  ['tags', JSON.stringify(form.tags)],
  ...pickedPart('cover_image', form.cover_image, form.cover_image_add),
  ...otherPictures,
  ['publication_date', form.publication_date],
  ['published', form.published],
  ...sharingParts(form),
];
