/*
 * Ties the celebration routes to their screens, which are loaded only when a route asks for them.
 * Birthdays and anniversaries have separate routes but share their screen modules.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The id of the person who celebrates. */
    [R.ANNIVERSARY_DETAIL]: { id: Id };
    /**
     * Must keep the same shape as the birthday entry, because CelebrantRow opens kind.detail with
     * an id for either kind.
     */
    [R.ANNIVERSARY_DETAIL_ANNIVERSARY]: { id: Id };
  }
}

/**
 * Each module exports a screen for both kinds. A repeated import gives the module already loaded,
 * so the second kind costs no new load.
 */
const details = () => import('./screens/CelebrationDetailScreen');
const boards = () => import('./screens/MonthBoardScreen');
const lists = () => import('./screens/MonthListScreen');

export const anniversaryRoutes: RouteTable = {
  [R.ANNIVERSARY]: () =>
    import('./screens/AnniversaryHomeScreen').then((file) => file.AnniversaryHomeScreen),
  [R.ANNIVERSARY_DETAIL]: namedBy(['id'], () =>
    details().then((file) => file.BirthdayDetailScreen),
  ),
  [R.ANNIVERSARY_DETAIL_ANNIVERSARY]: namedBy(['id'], () =>
    details().then((file) => file.AnniversaryDetailScreen),
  ),
  [R.ANNIVERSARY_BIRTHDAY]: () => boards().then((file) => file.BirthdayMonthBoardScreen),
  // The board of the anniversaries kind names this route, as that of birthdays names the one
  // above.
  [R.ANNIVERSARY_BIRTHDAY_FIVE_YEAR]: () =>
    boards().then((file) => file.AnniversaryMonthBoardScreen),
  [R.ANNIVERSARY_MONTH]: () => lists().then((file) => file.BirthdayMonthListScreen),
  [R.ANNIVERSARY_MONTH_ANNIVERSARY]: () => lists().then((file) => file.AnniversaryMonthListScreen),
};
