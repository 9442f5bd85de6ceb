/*
 * Builds the starting bus data of a school: routes, children's addresses, notices, notes and
 * check-list questions. The fixed tables name people by username, and seed swaps each username for
 * a profile id from the given accounts, so the accounts have to exist first. Addresses are made
 * before notices, since a notice looks its address up among them. Dates come from day, so they
 * move with the day on which seed runs.
 */
import type { Account } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

export interface BusRoute {
  id: number;
  name: string;
  description: string;
  is_daymorning: boolean;
  have_checklist: boolean;
  bus: number;
  /** The ids of the assistant, of those who ride, and of those who are there today. */
  assistant: number;
  students: number[];
  present: number[];
}

interface ChildAddress {
  id: number;
  child: number;
  name: string;
  address: string;
  description: string;
  default: boolean;
}

interface Report {
  id: number;
  passenger: number;
  route: number;
}

export interface BusNotice extends Report {
  description: string;
  date_start: string;
  date_end: string;
  address: number;
  type: number;
  is_received: boolean;
}

export interface BusNote extends Report {
  note: string;
  date: string;
}

/** Id, name, description, whether it runs in the morning, the assistant and who rides. */
const routes: [number, string, string, boolean, string, string[]][] = [
  [
    41,
    'Ruta 4 Norte',
    'Sale a las 5:40 a. m. de la calle 170 y llega al colegio a las 6:50 a. m.',
    true,
    'profesor',
    ['estudiante', 'tomas.ibarra', 'samuel.henao', 'valeria.arango', 'luciana.parra'],
  ],
  [
    43,
    'Ruta 4 Norte, regreso',
    'Sale del colegio a las 3:15 p. m.',
    false,
    'profesor',
    ['estudiante', 'tomas.ibarra', 'samuel.henao'],
  ],
  [
    42,
    'Ruta 7 Sur',
    'Recorre la autopista hasta el portal.',
    true,
    'julian.mora',
    ['mateo.ruiz', 'isabella.molina'],
  ],
];

const questions = [
  { id: 1, question: '¿Los cinturones de seguridad funcionan?', type: 1 },
  { id: 2, question: '¿El botiquín y el extintor están completos y vigentes?', type: 1 },
  { id: 3, question: '¿Cuántos kilómetros marca el bus?', type: 2 },
];

export function seed(everybody: Account[]) {
  // Falls back to 0 when no account has the username, so a misspelt name raises no error but
  // leaves a rider, assistant or passenger with id 0.
  const id = (username: string) =>
    everybody.find(({ profile }) => profile.username === username)?.profile.id ?? 0;
  // The index counts students only, because the filter runs first, and each student takes two ids:
  // index 3 gets 9006 and 9007. The filter goes by the exact start of the bio, so a student whose
  // bio begins otherwise gets no address.
  const addresses = everybody
    .filter(({ profile }) => profile.bio.startsWith('Estudiante'))
    .flatMap(({ profile }, index): ChildAddress[] => [
      {
        id: 9000 + index * 2,
        child: profile.id,
        name: 'Casa',
        address: `Calle ${120 + index} # 15-${20 + index}`,
        description: 'Portería principal',
        default: true,
      },
      {
        id: 9001 + index * 2,
        child: profile.id,
        name: 'Casa de los abuelos',
        address: `Carrera ${40 + index} # 98-${10 + index}, torre 2, apartamento 504`,
        description: '',
        default: false,
      },
    ]);
  // Runs from yesterday at midnight to 23:59 on the third day from now. It picks the child's
  // address that is not the default, here the grandparents' home, or 0 for a passenger without
  // addresses. Only the notice with id 1 starts as received.
  const notice = (at: number, username: string, route: number, description: string): BusNotice => ({
    id: at,
    passenger: id(username),
    route,
    description,
    date_start: `${day(-1)} 00:00`,
    date_end: `${day(3)} 23:59`,
    address: addresses.find(({ child, default: main }) => child === id(username) && !main)?.id ?? 0,
    type: 1,
    is_received: at === 1,
  });
  // The bus id follows from the route id, so route 41 has bus 141, and route 43 alone has a check
  // list. Nobody is present at the start.
  return {
    busRoutes: routes.map(
      ([at, name, description, is_daymorning, assistant, students]): BusRoute => ({
        id: at,
        name,
        description,
        is_daymorning,
        have_checklist: at === 43,
        bus: at + 100,
        assistant: id(assistant),
        students: students.map(id),
        present: [],
      }),
    ),
    childAddresses: addresses,
    busNotices: [
      notice(1, 'estudiante', 41, 'Esta semana Sofía se queda donde los abuelos.'),
      notice(2, 'tomas.ibarra', 43, 'Tomás se baja en la academia de música.'),
    ],
    busNotes: [
      {
        id: 1,
        passenger: id('estudiante'),
        route: 43,
        note: 'Hoy lleva la maqueta de ciencias, necesita un puesto adelante.',
        date: day(),
      },
    ] as BusNote[],
    checkListQuestions: questions,
    checkLists: [] as Record<string, unknown>[],
  };
}
