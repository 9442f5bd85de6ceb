/** How much of a name the headers of single circulars and folders show. */
export const TITLE_LENGTH = 12;
