import { createContext } from 'react';

/** What stands inside is being sent: until the answer is there, it takes nothing in. */
export const Standstill = createContext(false);
