import { wait } from '@/platform/wait';

/** Waits until what is under way now, such as the drawing of a screen, has ended. */
export const nextTurn = () => wait(0);
