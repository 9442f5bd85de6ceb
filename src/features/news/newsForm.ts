import { type Audience, type ReceiversForm, receiversForm } from '@/core/audience';
import { mediaOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { NewsItem, NewsRecord } from './requests';

/** A finished news item; the publish step adds when it appears. */
export interface PublicationForm extends Omit<
  NewsRecord,
  'published' | 'post_on_facebook' | 'post_on_twitter'
> {
  /** The item that is edited. */
  id: Id | null;
}

/** What the author has entered so far; the tags are one text, with commas between them. */
export type NewsEntries = Omit<PublicationForm, keyof ReceiversForm | 'tags'> & { tags: string };

/** The entries of an item that is to be edited, or of a new one. */
export const entriesOf = (item: Partial<NewsItem> = {}): NewsEntries => ({
  id: item.id ?? null,
  title: item.title ?? '',
  description: item.description ?? '',
  quote: item.quote ?? '',
  cover_image: mediaOf(item.cover_image),
  cover_image_add: false,
  thumbnail: mediaOf(item.thumbnail),
  thumbnail_add: false,
  document2: null,
  tags: item.tags?.join(',') ?? '',
  body: item.body ?? '',
  publication_date: item.publication_date ?? '',
  sent_notification: item.sent_notification ?? false,
  category_id: item.category_id ?? null,
  private: item.private ?? false,
  file: mediaOf(item.file),
  file_video_add: false,
  video_embebed: item.video_embebed ?? '',
  featured: item.featured ?? false,
});

export const finished = (entries: NewsEntries, audience: Audience): PublicationForm => ({
  ...entries,
  ...receiversForm(audience),
  tags: entries.tags ? entries.tags.split(',') : [],
});

/** `name` is what the school calls one news item. */
export const requirements = (entries: NewsEntries, name: string): Requirement[] => [
  [entries.title, `Título del  ${name} es requerido`],
  [entries.description, 'Descripción es requerida'],
  [
    entries.cover_image || entries.file || entries.video_embebed,
    'La imagen de portada, video o link para la portada es requerido.',
  ],
  [!entries.file || entries.cover_image, 'La imagen de portada es obligatorio si subes un video'],
  [entries.thumbnail, 'La imagen miniatura es requerida'],
  [entries.tags, 'Las etiquetas son requeridas'],
  [entries.body, `El cuerpo de la ${name} es requerido`],
];
