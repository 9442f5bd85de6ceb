import { type ComponentProps, useContext } from 'react';
import { TextInput } from 'react-native';

import { Standstill } from './Standstill';

/** A field of a form. */
export function Input({
  editable = true,
  onChangeText,
  ...input
}: ComponentProps<typeof TextInput>) {
  const standsStill = useContext(Standstill);
  // As the keyboard goes an iPhone still corrects the last word, which is on its way already.
  const isSent = standsStill && input.value !== undefined;
  return (
    <TextInput
      {...input}
      editable={editable && !standsStill}
      onChangeText={isSent ? undefined : onChangeText}
    />
  );
}
