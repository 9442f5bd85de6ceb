/** What the server keeps for a status that has only a picture. */
export const NO_TEXT = 'null';

export const shownText = (state = '') => (state === NO_TEXT ? '' : state);
