import type { RouteTable } from '@/core/navigation';

/** Routes whose feature is still to come open one plain screen. */
export const pending = (...routes: string[]): RouteTable =>
  Object.fromEntries(
    routes.map((route) => [route, () => require('./screens/NoContentScreen').NoContentScreen]),
  );
