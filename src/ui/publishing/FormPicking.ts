import { createContext } from 'react';

/** Tells the page of a form that a file is being chosen and made ready, and that this is over. */
export const FormPicking = createContext<(isPicking: boolean) => void>(() => {});
