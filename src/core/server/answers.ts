import type { Id, PageEnvelope } from './http';

/*
 * A server that is being maintained, or a firewall before it, answers with a page of HTML and says
 * that all went well. So each request names what it asks for, and anything else is a failure. These
 * look at the kinds of things, not at every member: servers leave out what they do not know.
 */

/** Takes from an answer what was asked for; nothing means that the answer holds something else. */
export type Take<Data> = (answer: unknown) => Data | undefined;

export const recordOf = <Item extends object>(answer: unknown) =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer)
    ? (answer as Item)
    : undefined;

/** What is null in a list is left out. */
export const listOf = <Item extends object>(answer: unknown) => {
  if (!Array.isArray(answer)) return undefined;
  const items = answer.filter((item) => item !== null);
  return items.every(recordOf) ? (items as Item[]) : undefined;
};

/** A list whose items can lack what their pages need: `complete` puts something in its place. */
export const listWith =
  <Item extends object>(complete: (item: Item) => Item): Take<Item[]> =>
  (answer) =>
    listOf<Item>(answer)?.map(complete);

export const textOf = (answer: unknown) => (typeof answer === 'string' ? answer : undefined);

/** Other addresses than those of web pages are not for the app to open. */
export const webAddressOf = (answer: unknown) =>
  typeof answer === 'string' && /^https?:\/\//i.test(answer) ? answer : undefined;

export const flagOf = (answer: unknown) => (typeof answer === 'boolean' ? answer : undefined);

export const idOf = (answer: unknown): Id | undefined =>
  typeof answer === 'number' || typeof answer === 'string' ? answer : undefined;

/** A record that cannot do without some members: `recordWith<LoginAnswer>({ token: textOf })`. */
export const recordWith =
  <Item extends object>(needed: { [Name in keyof Item]?: Take<Item[Name]> }): Take<Item> =>
  (answer) => {
    const record = recordOf<Item>(answer);
    const members = Object.entries<Take<unknown>>(needed as never).map(
      ([name, take]) => [name, take(record?.[name as keyof Item])] as const,
    );
    const isWhole = record && members.every(([, member]) => member !== undefined);
    return isWhole ? { ...record, ...Object.fromEntries(members) } : undefined;
  };

/** A record with an id of its own. */
export const itemOf = <Item extends { id: Id }>(answer: unknown) =>
  recordWith<{ id: Id }>({ id: idOf })(answer) as Item | undefined;

/** What many answers wrap into a record's `data`. */
export const dataOf =
  <Data>(take: Take<Data>): Take<Data> =>
  (answer) =>
    take(recordOf<{ data?: unknown }>(answer)?.data);

/** The same for answers that say by themselves whether the server did what was asked. */
export const successOf =
  <Data>(take: Take<Data>): Take<Data> =>
  (answer) =>
    recordOf<{ status?: unknown }>(answer)?.status === 'success' ? dataOf(take)(answer) : undefined;

/** For changes: the server has made them even when it does not say what has become of the item. */
export const doneWith = <Data>(take: Take<Data>): Take<Data | null> =>
  successOf((data) => take(data) ?? null);

export const pageOf = <Item extends object>(answer: unknown) =>
  dataOf(recordWith<PageEnvelope<Item>>({ results: listOf }))(answer);

/** For answers that nobody reads: any will do that is not a page of HTML. */
export const confirmation = (answer: unknown) =>
  typeof answer === 'string' && answer.trimStart().startsWith('<') ? undefined : answer;

/** What an answer lacks can also show when `take` looks into its items. */
export function takeFrom<Data>(answer: unknown, take: Take<Data>) {
  try {
    return take(answer);
  } catch (reason) {
    console.warn(`An answer could not be read: ${reason}`);
    return undefined;
  }
}
