import type { ReactNode } from 'react';

/** Lets lists in a window scroll, though the window stands in a list. Phones do so by themselves. */
export const OwnScroll = ({ children }: { children: ReactNode }) => children;
