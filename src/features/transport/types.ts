import type { Id } from '@/core/server/http';
import type { Child } from '@/core/session/types';

/** Where a child is picked up. */
export interface TransportAddress {
  id: Id;
  name?: string;
  address?: string;
  description?: string;
  /** The child's main address. */
  default?: boolean;
}

/** A route that a child rides. */
export interface TransportChildRoute {
  id: Id;
  route?: { id: Id; name?: string; description?: string; is_daymorning?: boolean };
  address?: { name?: string } | null;
  /** How many notes and notices there are of the child on this route. */
  notes?: number;
  notice?: number;
}

export interface TransportChild extends Child {
  routes: TransportChildRoute[];
  address: TransportAddress[];
}

type Named = Pick<Child, 'id' | 'first_name' | 'last_name'>;

/** For some days a child gets on and off at another address. */
export interface TransportNotice {
  id: Id;
  description?: string;
  date_start?: string;
  date_end?: string;
  address?: { address?: string } | null;
  route?: { id: Id; name?: string };
  passenger?: Named;
  /** The school has acknowledged it. */
  is_received?: boolean;
}

/** What the route's staff should know about a child on one day. */
export interface TransportNote {
  id: Id;
  note?: string;
  date?: string;
  route?: { id: Id; name?: string };
  passenger?: Named;
}

export interface TransportPassenger {
  id: Id;
  user?: Child;
  address?: TransportAddress | null;
  attend: boolean;
  has_notice?: boolean;
  /** The present notice, without an id when there is none; here its route is only the id. */
  notices?:
    (Partial<Omit<TransportNotice, 'route' | 'passenger'>> & { route?: Id; type?: number }) | null;
  notes?: TransportNote[];
}

/** A route as its staff sees it. */
export interface TransportRoute {
  id: Id;
  name?: string;
  description?: string;
  is_daymorning?: boolean;
  /** The check list of the bus has been filled in. */
  have_checklist?: boolean;
  bus?: Id;
  assistant?: Named | null;
  passengers: TransportPassenger[];
}

export interface CheckListQuestion {
  id: Id;
  question: string;
  /** 2 is answered with a text, any other with yes or no. */
  type: number;
}
