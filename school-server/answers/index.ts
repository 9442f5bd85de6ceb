// One line for each feature; the server offers everything that is exported here.
export { accounts } from './accounts.ts';
export { audience } from './audience.ts';
export { checks } from './checks.ts';
export { home } from './home.ts';
export { identity } from './identity.ts';
export { media } from './media.ts';
export { menus } from './menus.ts';
export { notifications } from './notifications.ts';
export { popups } from './popups.ts';
export { reports } from './reports.ts';
export { school } from './school.ts';
export { session } from './session.ts';
export { social } from './social.ts';
