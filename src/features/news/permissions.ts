/**
 * Maps the names used in code to the codenames that a role's permissions carry.
 */
export const NewsPermissions = {
  CAN_CREATE_NEWS: 'add_news',
  CAN_EDIT_ALL_NEWS: 'edit_news_all',
  CAN_SHOW_COMMENTS_NEWS: 'show_news_comments',
  share_new: 'share_new',
  CAN_ADD_PDF_IN_NEWS: 'can_add_pdf_in_news',
  can_share_outside_news: 'can_share_outside_news',
} as const;
