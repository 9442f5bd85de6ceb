/*
 * Drives the select field as a user would, finding it by its spoken name, which holds the label
 * and the current choice. One test covers a single choice, the other several choices with a start
 * set through the ref.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';

import { SelectMenuLabel, type SelectMenuHandle } from './SelectMenuLabel';

/**
 * The ids are 0, 1 and 2, so a valid id can be falsy.
 */
const items = ['Uno', 'Dos', 'Tres'].map((label, id) => ({ id, label }));
/**
 * Gives one string for each call of `onChange`, with the labels in the order of the selection.
 */
const labelsIn = (onChange: jest.Mock) =>
  onChange.mock.calls.map(([chosen]) => chosen.map(({ label }: { label: string }) => label).join());

const choose = (label: string) => fireEvent.press(screen.getByLabelText(label));

async function show(select: ReactElement) {
  render(select);
  // The icons' font comes later than the text.
  await act(async () => {});
}

test('a single choice closes the list and stays when it is tapped again', async () => {
  const onChange = jest.fn();
  await show(<SelectMenuLabel label="Estado" items={items} onChange={onChange} />);
  expect(screen.queryByText('Estado')).toBeNull();
  choose('Estado: Seleccione');
  choose('Dos');
  expect(screen.queryByRole('radio')).toBeNull();
  choose('Estado: Dos');
  choose('Dos');
  // The second tap on "Dos" is reported again instead of clearing it.
  expect(labelsIn(onChange)).toEqual(['Dos', 'Dos']);
});

test('several choices, some of them from the start', async () => {
  const onChange = jest.fn();
  const select = createRef<SelectMenuHandle>();
  await show(
    <SelectMenuLabel ref={select} multi autoClose={false} items={items} onChange={onChange} />,
  );
  act(() => select.current?.setSelectedInitialize([2, 9, 0]));
  choose('Sin título: Tres, Uno');
  choose('Dos');
  choose('Tres');
  // Id 9 matches no entry and causes no call; 2 and 0 cause one each, and the two taps add "Dos"
  // and remove "Tres".
  expect(labelsIn(onChange)).toEqual(['Tres', 'Tres,Uno', 'Tres,Uno,Dos', 'Uno,Dos']);
});
