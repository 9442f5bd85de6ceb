import { flagOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id } from '../server/http';
import { request, when } from '../server/request';

import { interactionRequest, likeRequest } from './requests';

/*
 * The likes and bookmarks that users give to publications, in their own boards and wherever else the
 * publications are shown.
 */

const { COFFEESHOPS, GALLERY, NEWS, SOCIAL_INTERACTION, WORKOFFERS } = APIRoutes;

export const likeNews = likeRequest('NEWS_LIKE', NEWS, 'new');
/** The server keeps offers as news. */
export const likeWorkOffer = likeRequest('NEWS_LIKE', NEWS, 'new', (id) => `${WORKOFFERS}${id}/`);
export const likeCoffeeShops = likeRequest('COFFEESHOPS_LIKE', COFFEESHOPS, 'coffeeshop');
export const likeAlbum = likeRequest('GALLERY_ALBUM_LIKE', GALLERY, 'album');

export const postInteractionSocialNews = interactionRequest('NEWS_INTERACTION_SOCIAL', 'news');
export const postInteractionSocialEvents = interactionRequest('EVENTS_INTERACTION_SOCIAL', 'event');
export const postInteractionSocialNote = interactionRequest('NOTES_INTERACTION_SOCIAL', 'note');

export const postInteractionSocialWorkOffer = interactionRequest(
  'WORKOFFERS_INTERACTION_SOCIAL',
  'news',
);

export const postInteractionSocialCoffeshops = interactionRequest(
  'COFFESHOPS_INTERACTION_SOCIAL',
  'coffeeshop',
);

/** For albums; a photo or video is marked as "media". */
export const postInteractionSocialGallery = interactionRequest(
  'GALLERY_INTERACTION_SOCIAL',
  'album',
);

/** Tells the server what the user did with a circular; it answers with the mark that this left. */
export const postInteractionSocialMailShot = request(
  'MAILSHOTS_INTERACTION_SOCIAL',
  (receiver_id: Id, interaction: 'HIGHLIGHTED' | 'VIEWED' | 'READ' = 'HIGHLIGHTED') => ({
    post: SOCIAL_INTERACTION,
    form: [
      ...when(interaction === 'VIEWED', ['value', true]),
      ['interaction', interaction],
      ['receiver', 'note'],
      ['receiver_id', receiver_id],
    ],
    take: recordWith<{ value: boolean }>({ value: flagOf }),
    context: { params: { interaction, receiver: 'note', receiver_id } },
  }),
);
