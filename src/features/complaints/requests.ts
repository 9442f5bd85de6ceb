import { RouteNames } from '@/core/navigation/routeNames';
import { dataOf, listOf, pageOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { uploadOf } from '@/core/server/files';
import type { FormParts, Id } from '@/core/server/http';
import type { OnProgress } from '@/core/server/progress';
import { lookUp, request } from '@/core/server/request';
import type { LocalFile } from '@/platform/upload';

const { COMPLAINTS } = APIRoutes;
const OWN = `${COMPLAINTS}me/`;

export interface Complaint {
  id: Id;
  title?: string;
  created_on?: string;
  /** Where the school stands with it, in the school's own words. */
  status_choices?: { id: Id; name?: string };
}

export interface OpenComplaint extends Omit<Complaint, 'id'> {
  description?: string;
  documents?: { document: string }[];
}

export interface ComplaintComment {
  id: Id;
  body?: string;
  file?: string | null;
  /** The user has written it. */
  is_owner?: boolean;
  created_date?: string;
  /** The school waits for an answer to it. */
  require_response?: boolean;
}

/** The complaints that the user has filed. */
export const getComplaints = request('COMPLAINTS', (page = 1, signal?: AbortSignal) => ({
  get: `${OWN}?page=${page}`,
  take: pageOf<Complaint>,
  signal,
}));

export const getComplaintsDetail = request('COMPLAINTS_DETAIL', (id: Id) => ({
  get: `${OWN}${id}/?detail=true`,
  // A page of HTML is none, nor is an empty record; some have no state yet.
  take: (answer) => {
    const complaint = recordOf<OpenComplaint>(answer);
    return complaint && Object.keys(complaint).length > 0 ? complaint : undefined;
  },
  latest: true,
}));

export const getComplaintsComments = request('COMPLAINTS_COMMENTS', (id: Id) => ({
  get: `${COMPLAINTS}${id}/comments/`,
  take: dataOf(recordWith<{ results: ComplaintComment[] }>({ results: listOf })),
  context: { complaint: id },
  latest: String(id),
}));

export interface ComplaintForm {
  name: string;
  body: string;
  location: string;
  /** "YYYY-MM-DD" and "HH:mm" */
  date: string;
  time: string;
  anonymous: boolean;
  documents: LocalFile[];
}

export const postComplaintsCreate = request(
  'COMPLAINTS_CREATE',
  (form: ComplaintForm, signal?: AbortSignal, onProgress?: OnProgress) => ({
    post: OWN,
    changes: RouteNames.COMPLAINTS,
    form: [
      ['title', form.name],
      ['description', form.body],
      ['location', form.location],
      ['date', form.date],
      ['time', form.time],
      ['anonymous', form.anonymous],
      ...form.documents.map(({ uri, type }): FormParts[number] => [
        'documents_file',
        uploadOf(uri, type),
      ]),
    ],
    signal,
    onProgress,
  }),
);

/** What the school wants to say to whoever has just filed a complaint. */
export const getCreationMessages = (signal?: AbortSignal) =>
  lookUp(`${COMPLAINTS}message/`, { take: listOf<{ body: string }>, as: 'user', signal });
