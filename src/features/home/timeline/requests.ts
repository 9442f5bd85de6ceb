import { dataOf, itemOf, listOf, pageOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id, PageEnvelope, RequestFailure } from '@/core/server/http';
import { lookUp, type Outcome } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import type { Step } from '@/core/store/store';

import type { ActivityEntry, Celebration } from './activity';
import type { Follower, Model, TimelineItem } from './items';

const { COFFEESHOPS, EVENTS, GALLERY, NEWS, TIME_LINE } = APIRoutes;

const SOURCES: Record<Model, (page: number) => string> = {
  news: (page) => `news/?page=${page}&user_likes=true`,
  event: (page) => `event/?page=${page}`,
  album: (page) => `album/?page=${page}`,
  coffeeshop: (page) => `coffeshop/?page=${page}`,
};

export const getTimelinePage =
  (
    model: Model,
    page: number,
    signal: AbortSignal,
  ): Step<Promise<Outcome<PageEnvelope<TimelineItem>, RequestFailure>>> =>
  (dispatch, getState) => {
    const { headquarter } = sessionOf(getState());
    const path = `${TIME_LINE}${headquarter}/${SOURCES[model](page)}`;
    return dispatch(lookUp(path, { take: pageOf<TimelineItem>, signal }));
  };

/** One news item or event as it is now. */
export const getTimelineItem = (model: 'news' | 'event', id: Id, signal: AbortSignal) =>
  lookUp(`${model === 'news' ? NEWS : EVENTS}${id}/?user_likes=true`, {
    take: itemOf<TimelineItem>,
    signal,
  });

/** Who likes an album or a menu. */
export const getItemLikes = (model: 'album' | 'coffeeshop', id: Id, signal: AbortSignal) =>
  lookUp(`${model === 'album' ? GALLERY : COFFEESHOPS}${id}/like/`, {
    take: listOf<Follower>,
    signal,
  });

/** What the timeline calls the gallery. */
export const getGalleryName = () =>
  lookUp(`${TIME_LINE}name_modules/`, { take: recordOf<{ gallery?: string }> });

/** Who has a birthday or a work anniversary today. */
export const getCelebrations = (signal: AbortSignal) =>
  lookUp(`${TIME_LINE}interaction_birth-date_aniversary/`, {
    take: dataOf(listOf<Celebration>),
    signal,
  });

/** What other members did lately. */
export const getActivity = (signal: AbortSignal) =>
  lookUp(`${TIME_LINE}interactions/?update_app=true`, {
    take: dataOf(listOf<ActivityEntry>),
    signal,
  });

/** Tells the server that the user has seen an entry; its key says what kind of entry. */
export const addInteraction = (id_foreing_key: Id, foreing_key_name: string) =>
  lookUp(`${TIME_LINE}add_interaction/`, {
    json: { foreing_key_name, id_foreing_key },
    repeatable: true,
  });
