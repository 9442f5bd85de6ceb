import { type Audience, type ReceiversForm, receiversForm } from '@/core/audience';
import { isToCome } from '@/core/dates';
import type { PublishOptions } from '@/core/publications/types';
import { mediaOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { MediaFile } from '@/platform/gallery';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { WorkOffer, WorkOfferRecord } from './requests';

/** A picture of an offer: one that the server has, or one that the author has just picked. */
export type OfferPicture = NonNullable<WorkOffer['media']>[number] | MediaFile;

export const isNew = (picture: OfferPicture): picture is MediaFile => 'uri' in picture;

type OfferTexts = Omit<WorkOfferRecord, keyof PublishOptions | 'work_offer_instance'>;

/** A finished offer; the publish step adds when it appears. */
export interface PublicationForm extends OfferTexts, ReceiversForm {
  /** The offer that is edited. */
  id: Id | null;
  /** When it is to appear, if that is still to come. */
  scheduled?: string | null;
  media: OfferPicture[];
  /** The ids of the pictures that the server has and the author does not want any more. */
  mediaDelete: Id[];
  /** The new pictures that have reached the server, each with its id there. */
  added: Map<MediaFile, Id | undefined>;
  /** Those of which nobody knows whether they have reached it. */
  unsure: Set<MediaFile>;
  /** Those of `mediaDelete` that are gone. */
  removed: Set<Id>;
}

/** What the author has entered so far; the tags are one text, with commas between them. */
export type OfferEntries = Omit<PublicationForm, keyof ReceiversForm | 'tags'> & { tags: string };

/** The entries of an offer that is to be edited, or of a new one. */
export const entriesOf = (offer: Partial<WorkOffer> = {}): OfferEntries => ({
  id: offer.id ?? null,
  scheduled: isToCome(offer.publication_date) ? offer.publication_date : null,
  title: offer.title ?? '',
  description: offer.description ?? '',
  cover_image: mediaOf(offer.cover_image),
  cover_image_add: false,
  thumbnail: mediaOf(offer.thumbnail),
  thumbnail_add: false,
  tags: offer.tags?.join(',') ?? '',
  body: offer.body ?? '',
  category_id: offer.category_id ?? null,
  document: null,
  document_add: false,
  media: offer.media ?? [],
  mediaDelete: [],
  added: new Map(),
  unsure: new Set(),
  removed: new Set(),
});

/** The entries without one of the pictures, which can have reached the server in a failed try. */
export function withoutPicture(entries: OfferEntries, picture: OfferPicture): OfferEntries {
  const id = isNew(picture) ? entries.added.get(picture) : picture.id;
  return {
    ...entries,
    media: entries.media.filter((one) => one !== picture),
    mediaDelete: id === undefined ? entries.mediaDelete : [...entries.mediaDelete, id],
  };
}

export const finished = (entries: OfferEntries, audience: Audience): PublicationForm => ({
  ...entries,
  ...receiversForm(audience),
  tags: entries.tags ? entries.tags.split(',') : [],
});

/** `name` is what the school calls one offer. */
export const requirements = (entries: OfferEntries, name: string): Requirement[] => [
  [entries.title, 'Título es requerido'],
  [entries.description, 'descripción requerida'],
  [entries.cover_image, 'imagen de portada requerida'],
  [entries.tags, 'las etiquetas son requeridas'],
  [entries.body, `cuerpo del ${name} requerido`],
];
