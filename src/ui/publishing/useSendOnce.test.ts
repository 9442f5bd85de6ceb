import { renderHook } from '@testing-library/react-native';

import { failure, type Outcome, success } from '@/core/server/request';
import { dialog } from '@/platform/dialog';

import { useSendOnce } from './useSendOnce';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const lost = failure('no answer', 'unsure');
const brokenOff = { status: 'late' } as const;
const offline = failure('offline');

test.each<[string, Outcome, Outcome<string[]>[], string[], string]>([
  ['was there after all', lost, [success(['old', 'new'])], ['send', 'ask'], 'success'],
  ['arrived before it was broken off', brokenOff, [success(['new'])], ['send', 'ask'], 'success'],
  ['never arrived', lost, [success(['old'])], ['send', 'ask', 'send'], 'success'],
  ['was refused', failure('no'), [], ['send', 'send'], 'success'],
  ['cannot be looked for, and is not sent again', lost, [offline], ['send', 'ask'], 'late'],
  ['cannot be looked for', lost, [offline], ['send', 'ask', 'send'], 'success'],
])('what %s', async (name, first, known, done, end) => {
  const answer = name.endsWith('not sent again') ? 'Cancel' : 'OK';
  jest
    .mocked(dialog)
    .mockImplementation((_title, _message, buttons) =>
      buttons.find(({ text }) => text === answer)?.onPress?.(),
    );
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

test('what was changed after a lost answer is sent, and not taken for the former', async () => {
  const { result } = renderHook(useSendOnce);
  const send = jest.fn(async (): Promise<Outcome<string>> => lost);
  const ask = jest.fn(async () => success('there'));
  const vote = (content: string) => result.current({ send, ask, find: (known) => known, content });
  await vote('Tomás');
  await vote('Valeria');
  expect(send).toHaveBeenCalledTimes(2);
  expect(ask).not.toHaveBeenCalled();
  expect(await vote('Valeria')).toEqual(success('there'));
});

test('whoever writes the same again later means something new', async () => {
  const { result } = renderHook(useSendOnce);
  const send = jest.fn<Promise<Outcome<string>>, []>();
  send.mockResolvedValueOnce(lost).mockResolvedValue(success('Gracias'));
  const ask = async () => success(['Gracias']);
  const comment = () => result.current({ send, ask, find: ([known]: string[]) => known });
  for (let times = 0; times < 3; times += 1) await comment();
  // The second time the first one was found.
  expect(send).toHaveBeenCalledTimes(2);
});
