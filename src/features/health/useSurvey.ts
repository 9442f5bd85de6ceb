/*
 * Takes the user through the questionnaire and posts it from one or two pages. One action,
 * `sending`, drives it: the first page is checked and posted at once, unless its answers lead to
 * 'contact'. Then they wait in `firstPage` while the second page asks for the people, and both go
 * in one request. A success sets `outcome`, after which further presses do nothing.
 */
import { useRef, useState } from 'react';

import { sendsUnchecked, showAlert, succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { canBeSaved } from '@/core/server/outcomes';
import { useActions } from '@/core/store/actions';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useMounted } from '@/ui/hooks/useMounted';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import * as HealthActions from './requests';
import {
  answersOf,
  type Contact,
  type HealthSurveyAnswer,
  type Outcome,
  outcomeOf,
  outcomes,
  requirementsOf,
  statusOf,
} from './survey';
import { useQuestions } from './useQuestions';

const FAILED = 'Parece que hay un error, te invitamos a cerrar el app y volver a intentarlo.';

/**
 * Every blank row is this same object, so a contact has to be replaced and not altered in place.
 */
const nobody: Contact = { name: '', relationship: '' };

/**
 * The daily questionnaire of the user, or of a student. Who was in contact with a suspected case
 * tells on a second page with whom, and only then both pages are sent.
 */
export function useSurvey(student: Id | null) {
  const { name_plural } = useModuleNames(RouteNames.COVID_REPORT);
  const { getSurveyMessage, postSurveyAnswers, getProfile } = useActions(HealthActions);
  const [firstPage, setFirstPage] = useState<HealthSurveyAnswer[]>();
  const page = firstPage ? 2 : 1;
  const list = useQuestions(page, student === null);
  const { questions } = list;
  const [accepted, setAccepted] = useState(false);
  const [contacts, setContacts] = useState([nobody]);
  const [outcome, setOutcome] = useState<Outcome>();
  /** What a try without an answer has led to, in case that the school has it all the same. */
  const lost = useRef<Outcome>(undefined);
  const mounted = useMounted();

  const messageOf = (reached: Outcome) => outcomes[reached][student === null ? 'self' : 'student'];

  const post = async (signal: AbortSignal, answers: HealthSurveyAnswer[], reached: Outcome) => {
    // After a try with an unclear end, the profile is asked whether today's questionnaire has
    // already arrived. If so, nothing is posted, and the outcome of that earlier try is shown,
    // because the answers may have been changed since.
    if (lost.current) {
      const profile = await getProfile();
      if (signal.aborted) return;
      // If the profile cannot be had, `sendsUnchecked` decides whether to post all the same.
      if (profile.status === 'fail' && !(await sendsUnchecked(profile))) return;
      if (profile.data && statusOf(profile.data, student).poll_covid_complete_today)
        return setOutcome(lost.current);
    }
    const answer = await postSurveyAnswers(answers, student, signal);
    if (answer.status === 'success') return setOutcome(reached);
    // Remembered only where the answers can have been saved in spite of the failure; the next try
    // then checks first.
    if (canBeSaved(answer)) lost.current = reached;
    succeeded(answer, name_plural, FAILED);
  };

  const explainContacts = async () => {
    const { data } = await getSurveyMessage(messageOf('contact'));
    // The message may arrive after the screen has gone, and without one the second page simply
    // goes unexplained.
    if (data && mounted.current) showAlert(name_plural, data.body, undefined, 'Continuar');
  };

  const sendFirst = (signal: AbortSignal) => {
    // While the list loads it is checked as empty, which `requirementsOf` rejects, so questions
    // about to be replaced are not sent.
    const isReady = isComplete(name_plural, [
      ...requirementsOf(list.loading ? [] : questions),
      [accepted, 'Debes aceptar que has leido'],
    ]);
    if (!isReady) return;
    const reached = outcomeOf(questions);
    const answers = answersOf(questions);
    if (reached !== 'contact') return post(signal, answers, reached);
    // This also turns `page` to 2, which makes `useQuestions` ask for the other questions.
    setFirstPage(answers);
    void explainContacts();
  };

  const sendSecond = (signal: AbortSignal, before: HealthSurveyAnswer[]) => {
    const incomplete = contacts.filter(
      ({ name, relationship }) => !name.trim() || !relationship.trim(),
    );
    incomplete.forEach(() => showAlert(name_plural, 'Todos los campos son obligatorios'));
    if (incomplete.length > 0) return;
    const [first, ...others] = questions;
    // The people answer a question; a school that asks none does not want them.
    if (!first && (list.loading || list.failed)) {
      // An empty list proves nothing while it loads or after it has failed, so the people are not
      // dropped; the list is asked for again.
      showAlert(name_plural);
      return void list.reload();
    }
    // Naming people implies a yes to the first question. If that is a yes-or-no question with id
    // 5, both a Boolean `true` and the list of people are sent for 5.
    const people: HealthSurveyAnswer[] = first
      ? [
          ...answersOf([{ ...first, answer: true }, ...others]),
          { question: first.id, type: 'Contact_people', responses: contacts },
        ]
      : [];
    return post(signal, [...before, ...people], 'contactsSent');
  };

  const sending = useSending((signal) => {
    if (outcome) return;
    return firstPage ? sendSecond(signal, firstPage) : sendFirst(signal);
  });

  return {
    name_plural,
    page,
    list,
    accepted,
    setAccepted,
    contacts,
    setContacts,
    addContact: () => setContacts([...contacts, nobody]),
    outcome: outcome && { reached: outcome, message: messageOf(outcome) },
    sending,
  };
}
