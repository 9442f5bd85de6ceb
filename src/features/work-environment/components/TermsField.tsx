/*
 * Lets the author choose at most one set of terms from a list that folds open below a button. The
 * parent holds the chosen id; only the fold is state of this component. The list is requested by
 * the field and not by the folded part, so closing the fold does not discard it, and a failed load
 * is shown only while the fold is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { TickRow } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FoldButton } from '@/ui/publishing/FoldButton';

import * as WorkEnvironmentActions from '../requests';

interface Props {
  chosen: Id | null;
  /**
   * Pressing the chosen row again clears the choice: with 5 chosen, pressing 5 reports null and
   * pressing 8 reports 8.
   */
  onChange: (chosen: Id | null) => void;
}

/** The terms that whoever answers the survey has to accept. */
export function TermsField({ chosen, onChange }: Props) {
  const { getSurveyTerms } = useActions(WorkEnvironmentActions);
  // The request takes no argument, so it is passed as it is, with no useCallback around it.
  const { data, loading, failed, reload } = useAnswer(getSurveyTerms);
  const [open, setOpen] = useState(false);
  return (
    <View>
      <FieldCaption>Términos & Condiciones</FieldCaption>
      <FoldButton
        label={open ? 'Elegir Terminos & Condiciones' : 'Terminos & Condiciones'}
        open={open}
        onPress={() => setOpen(!open)}
      />
      {open && (
        <View>
          <ConnectionErrorView loading={loading} show={failed} action={reload} />
          {data?.results.map(({ id, title }) => (
            <TickRow
              key={id}
              label={title}
              checked={id === chosen}
              onPress={() => onChange(id === chosen ? null : id)}
            />
          ))}
        </View>
      )}
    </View>
  );
}
