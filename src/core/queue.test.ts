/*
 * Checks that work handed to one queue runs in the order it came, and that a failure reaches both
 * its caller and the reporter without stopping what follows.
 */
import { createQueue } from './queue';

test('one that fails is reported, and the next has its turn', async () => {
  const report = jest.fn();
  const inTurn = createQueue(report);
  const done: string[] = [];
  const work = (name: string) => inTurn(async () => void done.push(name));
  const lost = inTurn(async () => {
    await Promise.resolve();
    done.push('lost');
    throw new Error('full');
  });
  await Promise.all([expect(lost).rejects.toThrow('full'), work('next'), work('last')]);
  expect(done).toEqual(['lost', 'next', 'last']);
  expect(report).toHaveBeenCalledTimes(1);
});
