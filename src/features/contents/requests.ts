import { RouteNames } from '@/core/navigation/routeNames';
import { confirmation, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { mimeType, uploadOf } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import type { OnProgress } from '@/core/server/progress';
import { request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { MediaFile } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';

const { CONTENTS } = APIRoutes;

/** A file of the library. */
export interface ContentItem {
  id: Id;
  title?: string;
  description?: string;
  /** Where it lies: a path on the school's server or a full address. */
  file?: string;
  /** What the server calls its kind, such as "pdf". */
  extension?: string;
  created_date?: string;
  by?: { id: Id };
}

export interface ContentForm {
  title: string;
  description: string;
  archives_and_documents: {
    /** Photos and videos. */
    archives: MediaFile[];
    documents: LocalFile[];
  };
}

/** What the user wants to add, as the menu of new contents offers it. */
export interface ContentKind {
  id: '' | 'image' | 'video' | 'pdf';
  title: string;
}

export const getContents = request('CONTENTS', (signal?: AbortSignal) => ({
  get: CONTENTS,
  take: listOf<ContentItem>,
  signal,
}));

export const postContentsCreate = request(
  'CONTENTS_CREATE',
  (
    { title, description, archives_and_documents: { archives, documents } }: ContentForm,
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ) => ({
    post: `${CONTENTS}multiple/`,
    changes: RouteNames.CONTENTS,
    signal,
    onProgress,
    form: [
      ['title', title],
      ['description', description],
      ...documents.map(
        (file) => ['file', { ...file, type: file.type ?? mimeType(file.name) }] as const,
      ),
      ...archives.map(
        ({ uri, mime }) => ['file', { ...uploadOf(uri), ...(mime && { type: mime }) }] as const,
      ),
    ],
  }),
);

export const deleteContent = request('CONTENTS_DELETE', (id: Id) => ({
  delete: `${CONTENTS}${id}/`,
  take: confirmation,
  changes: RouteNames.CONTENTS,
  timed: true,
  json: {},
  as: 'user',
  context: { id },
}));

/** Chooses what the detail shows. */
export const contentsSelected = (selected: Id) => ({
  type: ActionTypes.CONTENTS_SELECTED,
  selected,
});

export const contentsMenuSelected = (menu_selected: ContentKind) => ({
  type: ActionTypes.CONTENTS_MENU_SELECTED,
  menu_selected,
});
