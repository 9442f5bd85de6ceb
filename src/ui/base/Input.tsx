import { type ComponentProps, useContext } from 'react';
import { TextInput } from 'react-native';

import { Standstill } from './Standstill';

/** A field of a form. */
export function Input({ editable = true, ...input }: ComponentProps<typeof TextInput>) {
  const standsStill = useContext(Standstill);
  return <TextInput {...input} editable={editable && !standsStill} />;
}
