/*
 * Joins the access routes, the dashboard and the full-screen pages into one table of loaders, and
 * declares the parameters of three of these screens. A loader imports its module only when it is
 * called, and resolves to the component itself.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ModuleInstance } from '@/core/session/types';
import { accessRoutes } from '@/features/access/routes';

/**
 * Declaration merging adds these entries to the shared interface for type checks only; nothing of
 * it exists at run time.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [RouteNames.EXTERNAL_LINK]: { url_link: string; title?: string; instance?: ModuleInstance };
    [RouteNames.EXTERNAL_LINK_BLANK]: { instance?: ModuleInstance };
    [RouteNames.MEDIA_PREVIEW]: { media: { file?: string | null; description?: string | null } };
  }
}

/** The dashboard, and the screens that cover the whole of it; the app begins with the first one. */
export const rootRoutes: RouteTable = {
  ...accessRoutes,
  [RouteNames.DASHBOARD]: () => import('./DashboardDrawer').then((file) => file.DashboardDrawer),
  [RouteNames.EXTERNAL_LINK]: () =>
    import('./screens/ExternalLinkScreen').then((file) => file.ExternalLinkScreen),
  [RouteNames.EXTERNAL_LINK_BLANK]: () =>
    import('./screens/ExternalLinkBlankScreen').then((file) => file.ExternalLinkBlankScreen),
  [RouteNames.MEDIA_PREVIEW]: () =>
    import('./screens/MediaPreviewScreen').then((file) => file.MediaPreviewScreen),
};
