import { type ComponentProps, useContext } from 'react';

import { PillButton } from '../base/PillButton';

import { FormPicking } from './FormPicking';

/** Sends the form in which it stands, but not while a file of it is being chosen and made ready. */
export function SendButton({ busy, ...button }: ComponentProps<typeof PillButton>) {
  const { isPicking } = useContext(FormPicking);
  return <PillButton {...button} busy={busy || isPicking} />;
}
