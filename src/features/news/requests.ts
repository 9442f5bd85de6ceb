import { RouteNames } from '@/core/navigation/routeNames';
import {
  audienceParts,
  pickedPart,
  publicationOf,
  publicationsOf,
  receiverParts,
  sharingParts,
} from '@/core/publications/requests';
import type { FormMedia, PublicationItem, PublishOptions } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import { uploadOf } from '@/core/server/files';
import type { FormParts, Id } from '@/core/server/http';
import { request } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';
import type { LocalFile } from '@/platform/upload';

const { NEWS } = APIRoutes;

export interface NewsItem extends PublicationItem {
  quote?: string;
  tags?: string[];
  category_id?: Id | null;
  cover_image?: string | null;
  /** A smaller picture for the card. */
  thumbnail?: string | null;
  /** An uploaded video. */
  file?: string | null;
  /** The link of a video on another site. */
  video_embebed?: string | null;
  /** An attached document. */
  document2?: string | null;
  created_by?: Id;
  /** Still waits for its moment to appear. */
  programmed?: boolean;
  /** Stands first on the board. */
  featured?: boolean;
  private?: boolean;
  post_on_facebook?: boolean;
  post_on_twitter?: boolean;
  sent_notification?: boolean;
  /** Users may comment it. */
  comment_news?: boolean;
}

interface BoardQuestion {
  page: number;
  search: string;
  instance: ModuleInstance;
  signal?: AbortSignal;
}

/** A page of one board, as its list shows it. */
export const getNewsBoard = request(
  'NEWS',
  ({ page, search, instance, signal }: BoardQuestion) => ({
    get:
      `${NEWS}?page=${page}` +
      (instance === null ? '' : `&news_instance=${instance}`) +
      (search && `&search_text=${encodeURIComponent(search)}`),
    timed: true,
    take: publicationsOf<NewsItem>,
    context: { instance },
    latest: true,
    signal,
  }),
);

const pageRequest = (operation: 'NEWS' | 'NEWS_HOME') =>
  request(operation, (page: number, limit?: number) => ({
    get: `${NEWS}?${limit ? `limit=${limit}` : `page=${page}`}`,
    take: publicationsOf<NewsItem>,
  }));

const getNewsPage = pageRequest('NEWS');
const getNewsHome = pageRequest('NEWS_HOME');

const HOME = 2;

/**
 * The school's newest items, of whichever board; variant 2 keeps them apart in `news_home`. No screen
 * calls it yet, and a feature that is modelled on this one does without: the list asks with
 * `getNewsBoard`, and the home has requests of its own.
 */
export const getNews = (page = 1, variant = 1, limit?: number) =>
  (variant === HOME ? getNewsHome : getNewsPage)(page, limit);

export const getNewsDetail = request('NEWS_DETAIL', (id: Id) => ({
  get: `${NEWS}${id}/`,
  take: publicationOf<NewsItem>,
  latest: true,
}));

export const deleteNews = request('NEWS_DELETE', (id: Id) => ({
  delete: `${NEWS}${id}/`,
  changes: RouteNames.NEWS,
  json: {},
  context: { id },
}));

/** A news item as its author has written it. */
export interface NewsRecord extends PublishOptions {
  title: string;
  tags: string[];
  body: string;
  quote: string;
  description: string;
  cover_image: FormMedia | null;
  cover_image_add: boolean;
  file: FormMedia | null;
  file_video_add: boolean;
  video_embebed: string;
  thumbnail: FormMedia | null;
  thumbnail_add: boolean;
  private: boolean;
  category_id: Id | null;
  featured: boolean;
  document2: LocalFile | null;
}

const textParts = (form: NewsRecord): FormParts => [
  ['title', form.title],
  ['tags', JSON.stringify(form.tags)],
  ['description', form.description],
  ['quote', form.quote],
  ['category_id', String(form.category_id)],
  ['publication_date', form.publication_date],
  ['body', form.body],
  ['published', form.published],
  ...sharingParts(form),
  ['private', form.private],
  ...audienceParts(form),
  ['featured', form.featured],
];

/** Not every picker tells the type of a document. */
const attachmentPart = (document: LocalFile): FormParts => [
  ['document2', document.type ? document : uploadOf(document.uri)],
];

const coverParts = (form: NewsRecord): FormParts => [
  ...(form.document2 ? attachmentPart(form.document2) : []),
  ...pickedPart('cover_image', form.cover_image, form.cover_image_add),
];

const thumbnailPart = (form: NewsRecord) =>
  pickedPart('thumbnail', form.thumbnail, form.thumbnail_add);

export const postNewsCreate = request(
  'NEWS_NEW',
  (form: NewsRecord, news_instance: ModuleInstance, signal?: AbortSignal) => ({
    post: NEWS,
    changes: RouteNames.NEWS,
    signal,
    form: [
      ...receiverParts(form.receivers),
      ...textParts(form),
      ['news_instance', String(news_instance)],
      ...coverParts(form),
      ...pickedPart('file', form.file, form.file_video_add),
      ['video_embebed', form.video_embebed],
      ...thumbnailPart(form),
    ],
    take: publicationOf<NewsItem>,
  }),
);

/** Leaves the item on its board, and its video as it is. */
export const putNewsCreate = request(
  'NEWS_UPDATE',
  (id: Id, form: NewsRecord, signal?: AbortSignal) => ({
    put: `${NEWS}${id}/`,
    changes: RouteNames.NEWS,
    signal,
    form: [...textParts(form), ...coverParts(form), ...thumbnailPart(form)],
    take: publicationOf<NewsItem>,
  }),
);
