/**
 * The features that the school's server answers for, one line each.
 *
 * A feature is a folder. Its `index.ts` exports `answers` and, where it has them, the other pieces
 * that `Feature` in `tools/feature.ts` names: its data, badges, permissions, items for the home. What
 * answers are made of lies in `tools/`: `table.ts` says who may ask and with which body, `content.ts`
 * gives an item its comments and likes, `publications.ts` is for boards with authors and an audience.
 * Everybody at the school is in `people/`; pictures are drawn on demand in `pictures/`.
 */
export * as academic from './academic/index.ts';
export * as accounts from './accounts/index.ts';
export * as appointments from './appointments/index.ts';
export * as attendance from './attendance/index.ts';
export * as audience from './audience/index.ts';
export * as awards from './awards/index.ts';
export * as celebrations from './celebrations/index.ts';
export * as chats from './chats/index.ts';
export * as checks from './checks/index.ts';
export * as circulars from './circulars/index.ts';
export * as coffeeshops from './coffeeshops/index.ts';
export * as complaints from './complaints/index.ts';
export * as contents from './contents/index.ts';
export * as dailyReports from './daily-reports/index.ts';
export * as directory from './directory/index.ts';
export * as events from './events/index.ts';
export * as exitPermissions from './exit-permissions/index.ts';
export * as favorites from './favorites/index.ts';
export * as forms from './forms/index.ts';
export * as gallery from './gallery/index.ts';
export * as health from './health/index.ts';
export * as home from './home/index.ts';
export * as hrRequests from './hr-requests/index.ts';
export * as identity from './identity/index.ts';
export * as links from './links/index.ts';
export * as locations from './locations/index.ts';
export * as media from './media/index.ts';
export * as menus from './menus/index.ts';
export * as messenger from './messenger/index.ts';
export * as news from './news/index.ts';
export * as notes from './notes/index.ts';
export * as notifications from './notifications/index.ts';
export * as payments from './payments/index.ts';
export * as polls from './polls/index.ts';
export * as popups from './popups/index.ts';
export * as profile from './profile/index.ts';
export * as reports from './reports/index.ts';
export * as reservations from './reservations/index.ts';
export * as safety from './safety/index.ts';
export * as school from './school/index.ts';
export * as session from './session/index.ts';
export * as social from './social/index.ts';
export * as statuses from './statuses/index.ts';
export * as timeline from './timeline/index.ts';
export * as transport from './transport/index.ts';
export * as votes from './votes/index.ts';
export * as workEnvironment from './work-environment/index.ts';
export * as workOffers from './work-offers/index.ts';
export * as yearbook from './yearbook/index.ts';
