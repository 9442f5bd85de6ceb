import { renderHook } from '@testing-library/react-native';

import { failure, type Outcome, success } from '@/core/server/request';

import { useSendOnce } from './useSendOnce';

const lost = failure('no answer', 'unsure');
const brokenOff = { status: 'late' } as const;
const offline = failure('offline');

test.each<[string, Outcome, Outcome<string[]>[], string[], string]>([
  ['was there after all', lost, [success(['old', 'new'])], ['send', 'ask'], 'success'],
  ['arrived before it was broken off', brokenOff, [success(['new'])], ['send', 'ask'], 'success'],
  ['never arrived', lost, [success(['old'])], ['send', 'ask', 'send'], 'success'],
  ['was refused', failure('no'), [], ['send', 'send'], 'success'],
  ['cannot be looked for yet', lost, [offline], ['send', 'ask'], 'fail'],
])('what %s', async (_, first, known, done, end) => {
  const { result } = renderHook(useSendOnce);
  const asked: string[] = [];
  const answers = [first, success('made')] as Outcome<string>[];
  const send = (held: string[]) =>
    result.current({
      send: async () => {
        asked.push('send');
        return answers.shift()!;
      },
      ask: async () => {
        asked.push('ask');
        return known.shift()!;
      },
      held,
      find: (items, before) => items.find((item) => !before.includes(item)),
    });
  await send(['old']);
  // By now the list can have come anew.
  expect((await send(['old', 'new'])).status).toBe(end);
  expect(asked).toEqual(done);
});
