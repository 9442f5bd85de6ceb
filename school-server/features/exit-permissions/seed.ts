/*
 * Builds the starting exit permissions from a short table of username, comment, state and day
 * offset. Usernames become profile ids through the accounts passed in, so the rows stay readable
 * while the records hold numbers.
 */
import type { Account } from '../../people/people.ts';
import { day, hoursAgo } from '../../tools/days.ts';

export interface ExitPermission {
  id: number;
  student: number;
  parent: number;
  special_permission_date: string;
  created_date: string;
  comments: string;
  /** A key of `states`. */
  state: number;
  received: boolean;
}

export const states: Record<number, string> = {
  1: 'Activo',
  2: 'Cancelado',
  3: 'Pendiente',
  4: 'Vencido',
  5: 'Recibido',
};

/**
 * The last two entries are the state and the offset handed to day: the expired request (state 4)
 * has -20, the pending one 5.
 */
const requests = [
  ['estudiante', 'Cita con la odontóloga a las 10:00 a. m.; la recoge su abuela.', 1, 1],
  ['estudiante', 'Viaje familiar.', 3, 5],
  ['mateo.ruiz', 'Competencia de natación.', 2, 2],
  ['estudiante', 'Examen médico.', 4, -20],
  ['tomas.ibarra', 'Concierto de la academia de música.', 1, 1],
  ['valeria.arango', 'Trámite del pasaporte.', 5, 0],
  ['samuel.henao', 'Cita médica.', 1, 2],
] as const;

export const seed = (everybody: Account[]) => ({
  exitPermissions: requests.map(([username, comments, state, inDays], index): ExitPermission => {
    // A username without an account gives 0 for student and parent. With several parents, the
    // first one owns the permission.
    const student = everybody.find(({ profile }) => profile.username === username)?.profile;
    return {
      id: 301 + index,
      student: student?.id ?? 0,
      parent: student?.parents[0]?.id ?? 0,
      special_permission_date: day(inDays),
      created_date: hoursAgo(30 + index),
      comments,
      state,
      received: state === 5,
    };
  }),
});
