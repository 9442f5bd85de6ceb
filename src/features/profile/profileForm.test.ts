/*
 * Checks that a profile put through formOf and then sentForm, without an edit in between, comes
 * out with the expected networks and birthday.
 */
import { formOf, sentForm } from './profileForm';

const page = (network: string, name: string) => `https://${network}.example/${name}`;

// Each row holds the profile, the text that the form shows and the text that is sent.
test.each([
  [{ twitter: page('twitter', 'ana') }, '@ana', 'ana'],
  [{ twitter: null }, '', ''],
  [{ pinterest: 'undefined' }, '', ''],
  [{ linkedin: page('linkedin', 'in/ana') }, '@ana', page('linkedin', 'in/ana')],
  [
    { linkedin: 'https://otra.example/ana' },
    'https://otra.example/ana',
    'https://otra.example/ana',
  ],
])('an untouched network stays what it was: %j', (profile, shown, sent) => {
  // Each profile above has a single key, which is the network under test. The cast to linkedin
  // only satisfies the index type.
  const [network] = Object.keys(profile) as ['linkedin'];
  const form = formOf({ profile });
  expect(form[network]).toBe(shown);
  expect(sentForm(form)[network]).toBe(sent);
});

test.each([
  ['2012-03-04', '2012-03-04'],
  [null, ''],
])('the birthday %s is sent as the same day', (birth_date, sent) => {
  expect(sentForm(formOf({ profile: { birth_date } })).birth_date).toBe(sent);
});
