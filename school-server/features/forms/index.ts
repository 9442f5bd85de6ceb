/*
 * Offers forms that are filled in on a web page outside the session. The app lists the open forms
 * and asks for the address of one; the page behind it draws the form and notes that it was sent.
 * After that, validate closes the form for that user, and the list leaves it out.
 */
import type { BadgeCounter } from '../../people/people.ts';
import {
  anyone,
  type Answers,
  type Ask,
  found,
  headquarter,
  page,
  urlencoded,
} from '../../tools/table.ts';
import { escaped } from '../../tools/text.ts';
import { webPage } from '../../tools/webPage.ts';

import { type Form, forms } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'pollsforms', instance: null, dcount: 0 }];

export const seed = () => ({
  forms: forms(),
  /** Who has sent which form: "user form". */
  sentForms: new Set<string>(),
  /** Those that the app has reported since; they have left the user's list. */
  closedForms: new Set<string>(),
});

const base = '/es/api/v1/polls_forms/';

/**
 * The post route and the list filter build the same text by hand, so the three must agree: user 12
 * and form 8100 give "12 8100".
 */
const keyOf = ({ user, params }: Ask) => `${user.profile.id} ${params.id}`;

/** The page of a form belongs to one user, as it comes without the session. */
const pages = '/es/polls_forms/';

/**
 * Titles and questions are escaped because they go straight into HTML. The inputs are named by
 * position: answer0, answer1 and so on.
 */
const drawn = ({ title, questions }: Form) =>
  webPage(
    'Formulario',
    `<h1>${escaped(title)}</h1><form method="post">${questions
      .map((text, index) => `<label>${escaped(text)}<input name="answer${index}" required></label>`)
      .join('')}<button>Enviar</button></form>`,
  );

export const answers: Answers = {
  [`GET ${base}?page`]: headquarter((ask) => {
    const open = ask.school.forms.filter(
      ({ id }) => !ask.school.closedForms.has(`${ask.user.profile.id} ${id}`),
    );
    return {
      data: page(
        open.map(({ id, title }) => ({ id, title })),
        ask.query,
      ),
    };
  }),
  [`GET ${base}:id/validate_list/`]: headquarter((ask) => ({
    status: ask.school.sentForms.has(keyOf(ask)) ? 1 : 0,
  })),
  [`GET ${base}:id/`]: headquarter(({ school, user, params, origin }) => ({
    url: `${origin}${pages}${user.profile.id}/${found(school.forms, params.id).id}/`,
  })),
  [`GET ${base}:id/validate/`]: headquarter((ask) => {
    const { sentForms, closedForms } = ask.school;
    // A form that has not been sent stays open, though the answer is a success either way.
    if (sentForms.has(keyOf(ask))) closedForms.add(keyOf(ask));
    return { status: 'success' };
  }),
  [`GET ${pages}:user/:id/`]: anyone(({ school, params }) => drawn(found(school.forms, params.id))),
  [`POST ${pages}:user/:id/`]: anyone(urlencoded(), ({ school, params }) => {
    // What is recorded is that the form was sent, not the answers. Sending it twice leaves one
    // entry, as this is a set.
    school.sentForms.add(`${params.user} ${found(school.forms, params.id).id}`);
    return webPage('Formulario', '<h1>¡Gracias!</h1><p>Recibimos tus respuestas.</p>');
  }),
};
