// One line for each feature; the server offers everything that is exported here.
export { accounts } from './accounts.ts';
export { audience } from './audience.ts';
export { chats } from './chats.ts';
export { checks } from './checks.ts';
export { coffeeshops } from './coffeeshops.ts';
export { home } from './home.ts';
export { identity } from './identity.ts';
export { media } from './media.ts';
export { menus } from './menus.ts';
export { news } from './news.ts';
export { notifications } from './notifications.ts';
export { offers } from './offers.ts';
export { popups } from './popups.ts';
export { reports } from './reports.ts';
export { school } from './school.ts';
export { session } from './session.ts';
export { social } from './social.ts';
