/*
 * Checks how a message is forwarded from the picker to users and groups, and what the user is told
 * about the outcome. A small host component stands in for the conversation, a fake server decides
 * each answer from the posted form, and the dialogs are collected instead of shown. Reading the
 * posts by group or the dialogs also empties their list, so each check sees only what is new since
 * the last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import type { ChatMessage } from './types';
import { useForwarding } from './useForwarding';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const message = (more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: 50,
  group_chat: 7,
  body: 'hola',
  created_at: '2026-03-04T10:00:00Z',
  created_by: { id: 2 },
  ...more,
});

const found = (...results: object[]) => ({
  body: { data: { results, count: results.length, pageCurrent: 1, hasNextPage: false } },
});

const diffusion = { is_diffusion: true, data: { results: [] } };

const leave = jest.fn();

/**
 * Shows the picker while there is one, and the opener otherwise; seeing "Abrir" again therefore
 * means that the picker has closed.
 */
function Conversation({ sent }: { sent: ChatMessage }) {
  const [forward, picker] = useForwarding(leave);
  return picker ?? <Opener onOpen={() => forward(sent)} />;
}

const Opener = ({ onOpen }: { onOpen: () => void }) => <Text onPress={onOpen}>Abrir</Text>;

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
async function press(...names: string[]) {
  for (const name of names) {
    // Each press settles before the next name is looked up, as a name may appear only after an
    // answer has come.
    fireEvent.press(screen.getByText(name));
    await settle();
  }
}

type Parts = [string, unknown][];

/** Ana and two groups can be chosen; the answers to what is sent are decided by its parts. */
async function openPicker(answerTo: (parts: Parts) => object, sent = message()) {
  const posted: Parts[] = [];
  serving(({ address, parts }) => {
    if (address.includes('accounts/users')) return found({ id: 1, first_name: 'Ana' });
    if (address.includes('search')) return found({ id: 8, name: 'Uno' }, { id: 9, name: 'Dos' });
    posted.push(parts);
    return answerTo(parts);
  });
  render(
    <Provider store={signedIn() as never}>
      <Conversation sent={sent} />
    </Provider>,
  );
  await press('Abrir');
  // A form without a group part counts as the diffusion.
  const groups = () =>
    posted.splice(0).map((parts) => Object.fromEntries(parts).group ?? 'diffusion');
  return { posted, groups };
}

const alerts = () =>
  jest
    .mocked(dialog)
    .mock.calls.splice(0)
    .map(([title, text, [button]]) => ({
      title,
      text,
      // Presses the first button of the dialog, on which the next step may depend.
      close: () => act(() => button?.onPress?.()),
    }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('what a group refuses is no success, and only that is sent again', async () => {
  // Read anew at each post, so emptying it later lets group 9 accept the message.
  const refused = [9];
  const { groups } = await openPicker((parts) =>
    refused.some((id) => parts.some(([name, value]) => name === 'group' && value === String(id)))
      ? { status: 500, body: {} }
      : { body: parts.some(([name]) => name === 'group') ? { id: 8 } : diffusion },
  );
  await press('Ana', 'Uno', 'Dos', 'REENVIAR');
  expect(alerts()).toMatchObject([{ title: 'Reenvio', text: expect.stringContaining('error') }]);
  expect(groups()).toEqual(['diffusion', '8', '9']);
  expect(screen.getByText('Seleccionados(1)')).toBeTruthy();

  refused.pop();
  await press('REENVIAR');
  const [done, ...others] = alerts();
  expect(done).toMatchObject({ title: 'Reenvio', text: 'El mensaje fue enviado con éxito' });
  expect(others).toEqual([]);
  // Group 8 took the message in the first round and is not posted to again; 9 is.
  expect(groups()).toEqual(['diffusion', '9']);
  done!.close();
  expect(screen.getByText('Abrir')).toBeTruthy();
});

test('a group that may have the message goes before one that refused it', async () => {
  await openPicker((parts) => {
    const { group } = Object.fromEntries(parts);
    // Group 8 refuses with 403, while 9 gives no answer and may have the message. The single
    // dialog must speak of the uncertain one, though the refusal is there too.
    return group === '9' ? { status: 0 } : { status: group ? 403 : 200, body: diffusion };
  });
  await press('Uno', 'Dos', 'REENVIAR');
  expect(alerts()).toMatchObject([{ text: expect.stringContaining('Puede que ya se haya') }]);
});

test('who is outside the hours is named, and the conversation closes after it', async () => {
  const { posted } = await openPicker(
    () => ({ body: { ...diffusion, no_in_schedule: ['Ana Paz', 'Luis Gil'] } }),
    message({ document: '/media/foto.png' }),
  );
  await press('Ana', 'REENVIAR');
  const [hours] = alerts();
  expect(hours!.text).toMatch(/: Ana Paz, Luis Gil$/);
  hours!.close();
  // The first reading emptied the list, so this dialog was opened by closing the one with the
  // names. Only after it is closed too is leave checked.
  alerts()[0]!.close();
  expect(leave).toHaveBeenCalled();
  expect(Object.fromEntries(posted[0]!)).toMatchObject({
    receiver: '1',
    diffusion: 'true',
    forward_message: '50',
    body: 'hola',
    document: expect.anything(),
  });
});

test('a user with whom there is a chat already stays chosen', async () => {
  // The refusal has its own error_type, which leads to its own text; the user is still counted as
  // selected afterwards.
  await openPicker(() => ({ status: 400, body: { error_type: 'SINGLE_CHAT_ALREADY_EXIST' } }));
  await press('Ana', 'REENVIAR');
  expect(alerts()[0]!.text).toMatch(/^Ya Tienes una conversación/);
  expect(screen.getByText('Seleccionados(1)')).toBeTruthy();
});
