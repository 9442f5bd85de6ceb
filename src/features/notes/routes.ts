/*
 * Maps the note routes to their screens and declares the parameter that the detail needs.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.NOTES_DETAIL]: { id: Id };
  }
}

export const notesRoutes: RouteTable = {
  // The import sits inside a function, so the screen's module is requested only when the function
  // is called.
  [R.NOTES]: () => import('./screens/NotesListScreen').then((file) => file.NotesListScreen),
  [R.NOTES_CREATE]: () =>
    import('./screens/NoteCreateScreen').then((file) => file.NoteCreateScreen),
  [R.NOTES_DETAIL]: () =>
    import('./screens/NoteDetailScreen').then((file) => file.NoteDetailScreen),
};
