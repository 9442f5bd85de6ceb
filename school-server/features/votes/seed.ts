/*
 * Builds the school's starting votes, along with the terms and the policy text that voters are
 * shown. A compact table gives each vote its title, author and period in days from now, and votes
 * expands every row into a full Vote with the same twelve candidates. Votes that are already over
 * start with counts, and the others start at zero. Ballots start empty in both cases.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';

export interface Candidate {
  id: number;
  /** The member of the school who stands, by id; others only have a name. */
  user: number | null;
  first_name: string;
  last_name: string;
  avatar: string;
  /** Votes that were cast before the app knew them. */
  votes: number;
}

interface Ballot {
  /** The member who voted, or who voted for a guest. */
  by: number;
  invited: boolean;
  identification: string;
  candidates: number[];
}

export interface Vote {
  id: number;
  title: string;
  vote_available_since: string;
  vote_available_until: string;
  vote_result_until: string;
  special_permission: boolean;
  vote_number: number;
  vote_number_required: boolean;
  created_by: number;
  candidates: Candidate[];
  ballots: Ballot[];
}

const students = [
  'tomas.ibarra',
  'valeria.arango',
  'samuel.henao',
  'luciana.parra',
  'emilio.zapata',
  'antonia.velez',
  'martin.cano',
  'salome.rios',
];

const outside = [
  ['Rodrigo', 'Peñaranda'],
  ['Marcela', 'Quiñones de la Espriella'],
  ['Hernán', 'Tobón'],
  ['Adriana', 'Luque'],
] as const;

/**
 * One count for each place in the candidate list, eight students and then four outsiders, 120 in
 * all. A further candidate needs a further entry here, since the lookup by place asserts that
 * there is one.
 */
const votesOf = [41, 33, 18, 9, 7, 5, 3, 0, 2, 1, 0, 1];

/**
 * In hours, the unit that hoursAgo takes. Days from now are negated for it: opening at -2 becomes
 * 48 hours ago, and closing at 5 becomes -120, which lies ahead.
 */
const DAY = 24;

/** Title, author, the days from now on which it opens and closes, and how many may be chosen. */
const items: [string, string, number, number, number, Partial<Vote>?][] = [
  ['Personero estudiantil', 'rectora', -2, 5, 1],
  ['Consejo de padres', 'rectora', -1, 9, 2, { vote_number_required: true }],
  ['Representante de los profesores', 'profesor', 3, 6, 1],
  ['Contralor estudiantil', 'rectora', -20, -6, 1],
  ['Comité de convivencia', 'profesor', -30, -10, 3, { special_permission: true }],
  ['Nombre de la nueva biblioteca', 'profesor', -90, -80, 1],
  ['Mascota del colegio', 'rectora', -120, -100, 1],
  ['Color de la camiseta de los juegos', 'profesor', -150, -140, 1],
  ['Canción de la semana cultural', 'profesor', -180, -170, 1],
  ['Capitanes de los equipos', 'profesor', -200, -190, 4],
  ['Lema del anuario', 'rectora', -230, -220, 1],
];

export const votes = (everybody: Account[]) =>
  items.map(([title, author, opens, closes, vote_number, more], index): Vote => {
    // Candidate ids are built on this one, so they differ between votes: vote 8303 has candidates
    // 830300 to 830311.
    const id = 8300 + index;
    // Students are wrapped in objects while outsiders stay pairs, so the check for username below
    // can tell the two apart.
    const names = [...students.map((username) => ({ username })), ...outside];
    return {
      id,
      title,
      vote_available_since: hoursAgo(-opens * DAY),
      vote_available_until: hoursAgo(-closes * DAY),
      vote_result_until: hoursAgo(-(closes + 30) * DAY),
      special_permission: false,
      vote_number,
      vote_number_required: false,
      created_by: idOf(everybody, author),
      candidates: names.map((one, place) => {
        // A member's names stay empty here because they are read from the profile through user; an
        // outsider has a null user and carries the names itself.
        const [first_name, last_name] = 'username' in one ? ['', ''] : one;
        return {
          id: id * 100 + place,
          user: 'username' in one ? idOf(everybody, one.username) : null,
          first_name,
          last_name,
          avatar: '',
          votes: closes < 0 ? votesOf[place]! : 0,
        };
      }),
      ballots: [],
      ...more,
    };
  });

export const terms =
  'Participo de manera libre e informada. El colegio usa mis datos solo para contar los votos y los borra un mes después de publicar los resultados.';

export const policy =
  '<h1>Política de privacidad</h1><p>El voto es secreto: nadie del colegio ve por quién votaste.</p><p><a href="https://proteccion.example/datos">Tus derechos sobre tus datos</a></p>';
