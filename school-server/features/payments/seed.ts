/*
 * Defines what a bill is and which states it can have, and seeds sixteen of them: one for
 * 'rectora', then three for each of the five payers. The position in the joined list decides a
 * bill's id and shipping date.
 */
import type { Account } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/**
 * `value` is text, as in '120000.50', so amounts must be converted before any arithmetic. `isPaid`
 * and `state` are separate because they change at different steps of a payment.
 */
export interface Bill {
  id: number;
  title: string;
  description: string;
  value: string;
  /** The id of one of `states`. */
  state: number;
  expiration_date: string | null;
  shipping_date: string;
  /** "15:30 am": the text behind the hour says nothing. */
  shipping_hour: string;
  sender: number;
  user_receiver: number;
  document: string | null;
  headquarter: number;
  /** The payment page has taken the money. */
  isPaid: boolean;
}

export const OPEN = 1;
export const PAID = 2;
export const CANCELLED = 3;
export const REFUSED = 4;

/**
 * Each `id` must be one of the constants above, since a bill stores only that number and its entry
 * is looked up here.
 */
export const states = [
  { id: OPEN, name: 'Pendiente', color: '#D9902F', fix_id: 1 },
  { id: PAID, name: 'Pagado', color: '#39B54A', fix_id: 2 },
  { id: CANCELLED, name: 'Cancelado', color: '#757575', fix_id: 3 },
  { id: REFUSED, name: 'Rechazado', color: '#DB3C3F', fix_id: 4 },
];

/**
 * The order matters: the third reason is used for the bill of 'rectora', and the title of the
 * first decides which bills carry a document.
 */
const reasons = [
  ['Salida al parque natural', 'Transporte, entrada y almuerzo.', '85000', OPEN],
  ['Uniforme de deportes', 'Camiseta y pantaloneta.', '120000.50', PAID],
  ['Taller de cerámica', 'Materiales del segundo periodo.', '45000', OPEN],
] as const;

const payers = ['mama', 'carolina.ibarra', 'felipe.arango', 'gloria.henao', 'profesor'];

export function seed(everybody: Account[]) {
  // A username without an account gives 0 instead of stopping the seed.
  const idOf = (name: string) =>
    everybody.find(({ profile }) => profile.username === name)?.profile.id ?? 0;
  const bills = payers.flatMap((payer) =>
    reasons.map((reason) => ({ payer, sender: 'rectora', reason })),
  );
  const own = { payer: 'rectora', sender: 'ernesto.rojas', reason: reasons[2] };
  // The bill of 'rectora' comes first with id 9101 and `day(0)`. Those of 'mama' follow as 9102 to
  // 9104, and the last is 9116 with `day(-15)`.
  return {
    bills: [own, ...bills].map(
      ({ payer, sender, reason: [title, description, value, state] }, index): Bill => ({
        id: 9101 + index,
        title,
        description,
        value,
        state,
        expiration_date: `${day(10)}T23:59:59`,
        shipping_date: day(-index),
        shipping_hour: '07:30 am',
        sender: idOf(sender),
        user_receiver: idOf(payer),
        document: title === reasons[0][0] ? '/media/documents/salida.pdf' : null,
        headquarter: 1,
        isPaid: state === PAID,
      }),
    ),
  };
}
