import { createContext } from 'react';

/** Whether a file of the form is being chosen and made ready; `tell` says that this begins or is over. */
export const FormPicking = createContext({
  isPicking: false,
  tell: (_isPicking: boolean) => {},
});
