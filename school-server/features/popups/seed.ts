export interface Popup {
  id: number;
  /** 1 a picture card, 2 a text card. */
  type: number;
  image: string;
  title: string;
  description: string;
  /** 1 opens a screen, 2 contacts somebody, 0 only closes. */
  button: number;
  extra_parameters: Record<string, unknown>;
  show: { route: string };
  impact: number;
}

/** Announcements that open by themselves over a screen; they are there when a person tries the app. */
export const samplePopups = (): Popup[] => [
  {
    id: 1,
    type: 1,
    image: '/media/popups/feria.svg',
    title: 'Feria de la ciencia',
    description: '',
    button: 1,
    extra_parameters: { route: 'events' },
    show: { route: 'Home' },
    impact: 1,
  },
  {
    id: 2,
    type: 2,
    image: '',
    title: 'Matrículas abiertas',
    description: 'Ya puedes renovar la matrícula. Escríbenos si tienes alguna pregunta.',
    button: 2,
    extra_parameters: { type_contact: 1, number_contact: '6015550100' },
    show: { route: 'News' },
    impact: 1,
  },
];
