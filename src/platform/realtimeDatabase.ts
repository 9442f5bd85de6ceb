import { getApps, initializeApp } from 'firebase/app';
import { getDatabase, onValue, ref } from 'firebase/database';

/** Watches a place of a Firebase database; gives back the step that ends it. */
export function watchDatabase(database: string, place: string, onChange: () => void) {
  const [app = initializeApp({ databaseURL: database })] = getApps();
  return onValue(ref(getDatabase(app), place), () => onChange());
}
