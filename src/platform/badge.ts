import { setBadgeCountAsync } from 'expo-notifications';

/** The number on the app's icon. */
export const setBadge = (count: number) => void setBadgeCountAsync(count);
