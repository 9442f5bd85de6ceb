import { useRoute } from '@react-navigation/native';

import { useAskAnew } from './useAskAnew';

/**
 * Runs when the page is opened while it is open already: what a notification tells of is new on it.
 * Load quietly then, and keep what is being typed or was ticked.
 */
export const useOpenedAgain = (renew: () => unknown) => useAskAnew(useRoute().params, renew);
