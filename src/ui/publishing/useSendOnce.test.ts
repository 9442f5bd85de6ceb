/*
 * Drives the hook through a make-believe form whose sends, searches and dialog choice are all
 * scripted. Questions and sends are written into one list, so each test can check both what
 * happened and in which order. The table presses twice: the first press leaves some outcome
 * behind, the second shows what the hook makes of it. The two tests after it follow the memory of
 * a lost try over five presses, and a caller that puts its own reaction in place of the question.
 */
import { renderHook } from '@testing-library/react-native';

import { failure, type Outcome, success } from '@/core/server/request';
import { GLOBAL_STRS } from '@/core/strings';
import { dialog } from '@/platform/dialog';

import { useSendOnce } from './useSendOnce';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const { RESEMBLES, UNCHECKED } = GLOBAL_STRS;
const lost = failure('no answer', 'unsure');
const late = { status: 'late' } as const;
const overtaken = { ...late, overtaken: true } as const;
const offline = failure('offline');
const made = success('made');
const there = success(['Hola', 'Gracias']);

/** What every search finds, or the first ones in turn. */
type Known = Outcome<string[]> | Outcome<string[]>[];

/** A form that says "Gracias", and all that happens when its button is pressed. */
function form(answers: Outcome<string>[], known: Known, ifFound?: () => void) {
  // A single outcome and a list of them both become a list here. Only the outer list is flattened,
  // so the items inside `success([...])` stay as they are.
  const searches = [known].flat();
  const { result } = renderHook(useSendOnce);
  const steps: string[] = [];
  const press = (choice = 'OK') => {
    // Set anew on each press, because the button to choose belongs to that press. The message is
    // noted before the button answers, so a question stands in `steps` ahead of the send that it
    // allows.
    jest.mocked(dialog).mockImplementation((_title, message, buttons) => {
      steps.push(message);
      buttons.find(({ text }) => text === choice)?.onPress?.();
    });
    return result.current({
      send: async () => {
        steps.push('send');
        // Each send uses up one answer, so a test must give at least as many as it expects sends;
        // otherwise the hook would read the status of `undefined`.
        return answers.shift()!;
      },
      // The last search answer is repeated for ever. With `[overtaken, there]` the second search
      // finds the item, while a lone `overtaken` also meets the repeated search, which then counts
      // as failed and leads to UNCHECKED.
      ask: async () => (searches.length > 1 ? searches.shift() : searches[0])!,
      find: (items) => items.includes('Gracias'),
      ifFound,
    });
  };
  return { press, steps };
}

test.each<[string, Outcome<string>, Known, string, string[], Outcome]>([
  ['seems to be there', lost, there, 'Cancel', [RESEMBLES], late],
  ['seems to be there', lost, there, 'OK', [RESEMBLES, 'send'], made],
  ['seems to have arrived before it was broken off', late, there, 'Cancel', [RESEMBLES], late],
  ['never arrived', lost, success(['Hola']), 'Cancel', ['send'], made],
  ['was refused', failure('no'), there, 'Cancel', ['send'], made],
  ['cannot be looked for', lost, offline, 'Cancel', [UNCHECKED], late],
  ['cannot be looked for', lost, offline, 'OK', [UNCHECKED, 'send'], made],
  [
    'is looked for while its list loads again',
    lost,
    [overtaken, there],
    'Cancel',
    [RESEMBLES],
    late,
  ],
  ['is looked for while its list keeps loading', lost, overtaken, 'OK', [UNCHECKED, 'send'], made],
  ['is looked for by somebody who leaves', lost, [late, there], 'OK', [], late],
])('what %s (%#)', async (_, first, known, choice, done, end) => {
  const { press, steps } = form([first, made], known);
  await press();
  // In the row with `[late, there]` the choice "OK" is never used: a search that ends late stops
  // the press before any question.
  expect(await press(choice)).toEqual(end);
  expect(steps).toEqual(['send', ...done]);
});

test('a lost try is remembered over a "Cancel" and a refusal, until one has succeeded', async () => {
  const { press, steps } = form([lost, failure('no'), made, made], there);
  // Press by press: the first is lost; "Cancel" sends nothing; "OK" sends and is refused; the
  // fourth still asks, sends and succeeds; the fifth sends without a question.
  for (const choice of ['OK', 'Cancel', 'OK', 'OK', 'OK']) await press(choice);
  expect(steps).toEqual(['send', RESEMBLES, RESEMBLES, 'send', RESEMBLES, 'send', 'send']);
});

test('where there can be no second one, nothing is asked, sent or called a success', async () => {
  const tell = jest.fn();
  const { press, steps } = form([lost, made], there, tell);
  await press();
  // `tell` gives back `undefined`, and only `true` would have it sent, so the second answer `made`
  // is left over.
  expect(await press()).toEqual(late);
  expect(steps).toEqual(['send']);
  expect(tell).toHaveBeenCalledTimes(1);
});
