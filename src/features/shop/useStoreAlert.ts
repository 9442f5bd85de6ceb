import { useState } from 'react';

const nothing = () => {};

/** A message that a store screen shows in a `StoreAlertModal`; the follow-up runs when it is closed. */
export function useStoreAlert() {
  const [alert, setAlert] = useState({ isOpen: false, title: '', text: '', followUp: nothing });
  return {
    ...alert,
    show: (title: string, text: string, followUp = nothing) =>
      setAlert({ isOpen: true, title, text, followUp }),
    close: () => {
      setAlert({ ...alert, isOpen: false });
      alert.followUp();
    },
  };
}

export type StoreAlert = ReturnType<typeof useStoreAlert>;
