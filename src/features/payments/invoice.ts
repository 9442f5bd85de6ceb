import type { Id } from '@/core/server/http';
import { sameText } from '@/core/text';

/** A state that bills can be in, as the school has named it. */
export interface InvoiceState {
  id: Id;
  name: string;
  color?: string;
  /** Its kind, whatever its name; see `isOpen`. */
  fix_id?: number;
}

/** A sum of money that one member of the school asks of another. */
export interface Invoice {
  id: Id;
  title?: string;
  description?: string | null;
  value?: number | string;
  /** The present one comes first. */
  state?: { state_data?: InvoiceState }[];
  expiration_date?: string | null;
  shipping_date?: string;
  shipping_hour?: string;
  sender?: Id;
  user_receiver?: Id;
  user_receiver_full_name?: string;
  user_creator_full_name?: string;
  file_object?: Id | null;
  file_object_data?: { document?: string | null } | null;
}

/** Whoever writes a bill once more need not write its capitals alike. */
export const sameTitle = (one = '', other = '') => sameText(one.toLowerCase(), other.toLowerCase());

export const stateOf = ({ state }: Invoice) => state?.[0]?.state_data;

const OPEN = 1;

/** Only an open bill can be paid, refused, changed or cancelled. */
export const isOpen = (invoice: Invoice) => stateOf(invoice)?.fix_id === OPEN;
