/*
 * Shows one form as a web page and takes care of leaving it properly. The address is fetched
 * first, then the web frame takes over. The header's button has the server validate the form and
 * returns to the list, whereas the hardware button first asks whether the form is filled in and
 * otherwise goes home.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { emit } from '@/core/announcements';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { WebFrame } from '@/ui/base/WebFrame';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { useStillHere } from '@/ui/hooks/useStillHere';

import * as FormsActions from '../requests';
import { isFilledIn } from '../requests';

const { HOME, POLLS_FORMS, POLLS_FORMS_DETAIL } = RouteNames;

/** A form of the school's server, which draws it and takes its answers by itself. */
export function FormWebScreen() {
  const { pk } = useParams(POLLS_FORMS_DETAIL);
  // The key mounts a fresh page for another form, so that no address or busy state carries over.
  // The pk is certain here because useIsGiven has passed it.
  return useIsGiven(pk) && <FormPage key={String(pk)} pk={pk!} />;
}

const wait = <NoContent text="Cargando enlace, por favor espere" />;

function FormPage({ pk }: { pk: Id }) {
  const { getForm, checkForm, validateForm } = useActions(FormsActions);
  // Stays the same function while pk does, so that a render alone does not count as a new
  // question.
  const ask = useCallback(() => getForm(pk), [getForm, pk]);
  const { data, loading, failed, reload } = useAnswer(ask);

  const isStillHere = useStillHere();
  const backToList = useBackToBoard();
  useOpenForm();
  // The order matters: the server validates before the board is told to change, so that a reload
  // of the list can see the result. The user may have left meanwhile, hence the check before going
  // back.
  const [leaving, leave] = useBusy(async () => {
    await validateForm(pk);
    emit('boardChanged', POLLS_FORMS);
    if (isStillHere()) backToList();
  });
  // What is only half written stays in the page meanwhile; a form that was sent is done with.
  const [checking, check] = useBusy(async () => {
    // A status of 1 or '1' leads through leave. Without data Number gives NaN, which counts as not
    // filled in, so the user goes home. If the screen was left during the wait, nothing more
    // happens.
    const { data: state } = await checkForm(pk);
    if (!isStillHere()) return;
    if (isFilledIn(state)) await leave();
    else navigateTo(HOME);
  });
  // Whoever presses again does not want to wait for the answer.
  useHardwareBack(() => (checking ? navigateTo(HOME) : void check()));

  return (
    <InnerPage title="Volver" onPressLeft={leave} loading={leaving || checking}>
      {loading && wait}
      {failed && !loading && (
        <View style={styles.failure}>
          <ConnectionErrorView show action={reload} />
        </View>
      )}
      {data && <WebFrame fills showsRefusals title="Formulario" address={data.url} wait={wait} />}
    </InnerPage>
  );
}

const styles = StyleSheet.create({ failure: { margin: 15 } });
