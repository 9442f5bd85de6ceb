/*
 * Lets a teacher type new grades for the student selected in the store and sends them together.
 * Typed text is gathered by grade in `typed`, turned into submissions on saving, and remembered in
 * `sent` once no answer is a refusal. The two are compared by reference to tell the toolbar
 * whether there is unsaved work. Another period starts again with nothing typed.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Separator } from '@/ui/base/Separator';
import { Spinner } from '@/ui/base/Spinner';
import { Standstill } from '@/ui/base/Standstill';
import { Card, CardText } from '@/ui/cards/Card';
import { useSending } from '@/ui/publishing/useSending';

import { Container } from '../components/Container';
import { GradeList } from '../components/GradeList';
import { PeriodPicker } from '../components/PeriodPicker';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { Toolbar } from '../components/Toolbar';
import { refusalOf } from '../consume';
import { submissionsOf, type TypedGrades } from '../grades';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import { usePeriod } from '../usePeriod';

const TITLE = 'Evaluaciones';

/**
 * Both states start from this one object and return to it, so `typed !== sent` is false at first.
 * Two separate empty objects would already count as unsaved work.
 */
const nothing: TypedGrades = {};

/** The teacher changes the grades of one student. */
export function GradeEntry() {
  const { submitEvaluations } = useActions(ZundaActions);
  const { nombre, codigo_matricula } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.student_selected,
  );
  const divisions = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations_detail);
  const { period, loading, failed, choose, retry } = usePeriod();
  const [typed, setTyped] = useState(nothing);
  const [sent, setSent] = useState(nothing);

  const sending = useSending(async (signal) => {
    // Needs a student selected in the store beforehand. A falsy result means that the typed text
    // cannot be sent as numbers, and then nothing is sent at all.
    const grades = submissionsOf(divisions, codigo_matricula!, typed);
    if (!grades) return showAlert(TITLE, 'Escribe cada nota como un número, por ejemplo 4.5');
    // The grades go out side by side, so a refused one does not hold back the rest: with three
    // grades and the second refused, the first and third have been submitted as well.
    const answers = await Promise.all(grades.map((one) => submitEvaluations(one, signal)));
    const refused = answers.find(({ status }) => status === 'fail');
    // After a refusal `sent` stays as it was and the page still counts as unsaved. Otherwise it
    // takes the object that this sending began with; text typed later makes a new object and
    // counts as unsaved again.
    if (refused) succeeded(refused, TITLE, refusalOf(refused));
    else setSent(typed);
  });
  const choosePeriod = (chosen: number) => {
    // What is being sent can be refused, and must still be there then.
    if (sending.busy || chosen === period) return;
    // What was typed belongs to the period that is being left. Both go back to the same object,
    // which also ends the unsaved state.
    setTyped(nothing);
    setSent(nothing);
    void choose(chosen);
  };

  return (
    <Container opensMenu>
      <Card>
        <Toolbar intoCard label={TITLE} sending={sending} isOpen={typed !== sent} />
        <CardText label="Estudiante" value={nombre || 'Nombre del Estudiante'} />
        <SubjectHeaderCard />
        <PeriodPicker period={period} onChoose={choosePeriod} />
      </Card>
      <ConnectionErrorView loading={loading} show={failed} action={retry} />
      {!loading && !failed && (
        <Standstill value={sending.busy}>
          <GradeList
            typed={typed}
            onType={(grade, text) => setTyped((now) => ({ ...now, [grade]: text }))}
          />
        </Standstill>
      )}
      <Separator height={20} />
      {sending.busy ? (
        <Spinner size="large" />
      ) : (
        <RoundedButton label="GUARDAR" handleClick={sending.start} />
      )}
    </Container>
  );
}
