/*
 * Checks that an upload is remembered when the save around it fails, so that the picture can still
 * be deleted later. Two saves run against a fake server, each with a newly rendered hook, so the
 * memory cannot rest in the state of one hook instance.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { entriesOf, finished, withoutPicture } from './offerForm';
import { useOfferUpdate } from './useOfferUpdate';

// The picture's uri names no real file, so appending it does nothing here; the test looks only at
// methods and addresses.
jest.mock('@/platform/upload', () => ({ appendFile: () => {} }));

const nobody = { groups: [], roles: [], routes: [], freeGroups: [], users: [] };
const publishing = {
  published: true,
  publication_date: '',
  post_on_facebook: true,
  post_on_twitter: false,
  sent_notification: true,
  work_offer_instance: null,
};

test('a picture that a failed try has uploaded goes when its author removes it', async () => {
  // Each PUT fails, while anything else succeeds with id 9, the id that the DELETE must name
  // later.
  const asked = serving(({ method }) =>
    method === 'PUT' ? { status: 500, body: {} } : { body: { status: 1, id: 9 } },
  );
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const save = async (entries: ReturnType<typeof entriesOf>) => {
    const form = finished(entries, nobody);
    const { result } = renderHook(() => useOfferUpdate(form), { wrapper });
    await result.current(1, { ...form, ...publishing }, new AbortController().signal);
  };

  const picture = { uri: 'file:///foto.jpg', size: 9 };
  const entries = { ...entriesOf({ id: 1 }), media: [picture] };
  await save(entries);
  await save(withoutPicture(entries, picture));
  expect(asked.map(({ method, address }) => `${method} ${address.split('/news/')[1]}`)).toEqual([
    'PUT work-offers/1/',
    'POST media/',
    'PUT work-offers/1/',
    'DELETE media/9/',
  ]);
});
