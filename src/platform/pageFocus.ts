import type { View } from 'react-native';

/** Screen readers on phones find a new page by themselves. */
export const enterPage = (_page: View | null) => {};
export const leavePage = (_page: View | null, _isCovered: boolean) => {};
