import { pageOf, recordOf, recordWith, textOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

const { POLLS_FORMS } = APIRoutes;

/** A form that the school's server draws, and whose answers it takes. */
export interface FormItem {
  id: Id;
  title?: string;
}

export const getForms = (page: number, signal?: AbortSignal) =>
  lookUp(`${POLLS_FORMS}?page=${page}`, { take: pageOf<FormItem>, signal });

interface FormCheck {
  status?: number | string;
}

/** Asks whether the user has filled the form in already; an answer that does not say so opens it. */
export const checkForm = (id: Id) =>
  lookUp(`${POLLS_FORMS}${id}/validate_list/`, {
    take: (answer) => recordOf<FormCheck>(answer) ?? {},
  });

export const isFilledIn = (check?: FormCheck) => Number(check?.status) === 1;

/** Where the form's page is. */
export const getForm = (id: Id) =>
  lookUp(`${POLLS_FORMS}${id}/`, { take: recordWith<{ url: string }>({ url: textOf }) });

/** Has the server look whether the user has filled the form in. */
export const validateForm = (id: Id) => lookUp(`${POLLS_FORMS}${id}/validate/`);
