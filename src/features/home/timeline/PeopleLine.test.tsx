/*
 * Checks the line about an album's likes, both with more people than it names and with exactly as
 * many.
 */
import { render, screen } from '@testing-library/react-native';

import { PeopleLine } from './PeopleLine';

const likes = ['Ana', 'Eva', 'Luis', 'Juan', 'Sara'].map((first_name) => ({
  user: { first_name, last_name: 'Ríos' },
}));

// Of 5 likes three are named, which leaves 5 - 3 = 2 others.
test.each([
  [likes, 5, 'Le gustó a Ana Ríos, Eva Ríos, Luis Ríos, y 2 persona(s) más'],
  [likes.slice(0, 3), 3, 'Le gustó a Ana Ríos, Eva Ríos, Luis Ríos, '],
])('whoever is named does not count among the others', async (named, count_likes, text) => {
  await render(<PeopleLine item={{ id: 1, model: 'album', likes: named, count_likes }} />);
  expect(screen.getByRole('button')).toHaveTextContent(text);
});
