/*
 * Leads through the questions of the check list one by one and sends all the answers together at
 * the end. The questions are loaded into the transport slice and shown once that load has
 * succeeded; the place in the list, the entries by question id and the time of day are kept as
 * local state. The button on the right moves on while questions remain and starts sending at the
 * last one. After a success the page closes.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Standstill } from '@/ui/base/Standstill';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { MenuTools } from '@/ui/menu/MenuTools';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { type CheckListEntries, checkListBody, isOpen } from '../checkList';
import { CheckListField } from '../components/CheckListField';
import * as TransportActions from '../requests';
import type { StateWithTransport } from '../slice';
import type { TransportRoute } from '../types';

const TITLE = 'Transporte';

/** As long as nobody chooses, the server gets the morning as a text. */
const MORNING = '1';

export function TransportCheckListScreen() {
  const { route } = useParams(RouteNames.TRANSPORT_CHECK_LIST);
  // What was seen of the bus yesterday says nothing of today.
  const day = useDay({ mayFinish: true });
  // A new route or a new day builds the component anew, with the first question and no entries.
  return <CheckList key={`${route.id} ${day}`} route={route} />;
}

/** Takes the staff of a route through the check of the bus, one question after the other. */
function CheckList({ route }: { route: TransportRoute }) {
  const { getTransportQuestions, postTransportCheckListAnswers, getTransportRoutes } =
    useActions(TransportActions);
  // The load below depends on leave. With a new function at each render, useLoad would be given a
  // new load each time as well.
  const leave = useStable(useWayBack());
  const mounted = useMounted();

  const load = useCallback(async () => {
    const answer = await getTransportQuestions();
    // The alert is kept back once the page is gone, as its leave would then act on whatever page
    // is open by that time.
    if (answer.status === 'fail' && mounted.current)
      showAlert(TITLE, 'No se ha podido cargar la lista', leave);
    return answer.status === 'success';
  }, [getTransportQuestions, leave, mounted]);
  const { loading, failed } = useLoad(load);
  const isReady = !loading && !failed;

  const held = useSelector(({ transport }: StateWithTransport) => transport.questions.data);
  // The slice can still hold questions from an earlier visit. They stay hidden until this load has
  // succeeded, so nobody answers an outdated list.
  const questions = isReady ? held : [];
  const [place, setPlace] = useState(0);
  // Kept by question id and not by place, so each entry stays with its question.
  const [entries, setEntries] = useState<CheckListEntries>({});
  // Starts as the text '1', while the menu sets the numbers 1 and 2. That is why the menu compares
  // Number(type_day) and not the value itself.
  const [type_day, setTypeDay] = useState<Id>(MORNING);
  // Undefined while the questions are not ready, which also keeps the field below from being
  // drawn.
  const question = questions[place];
  // Place counts from zero: with five questions, place 4 is the last, and the counter shows 5/5.
  const isLast = place + 1 === questions.length;

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // Built once before sendOnce, so the request posts the answers as they stood when sending
    // began.
    const body = checkListBody(route, type_day, questions, entries);
    // The answers themselves cannot be asked for here, so the routes stand in for them: this route
    // with have_checklist set shows that a check list has arrived.
    const answer = await sendOnce({
      send: () => postTransportCheckListAnswers(body, signal),
      ask: () => getTransportRoutes(signal),
      find: (routes) =>
        routes.find(({ id, have_checklist }) => sameId(id, route.id) && have_checklist),
    });
    // A failure ends here, with the entries and the place still held for another try.
    if (!succeeded(answer, TITLE)) return;
    showAlert(TITLE, 'Gracias se guardó las respuestas con éxito');
    // Does not wait for the alert to be closed, unlike the failed load above, where leaving is
    // handed to the alert.
    leave();
  });
  const goBack = useFormBack({ sending, holdsForm: true });

  const goOn = () => {
    if (!question || isLast) return void sending.start();
    // A question that was not touched has no entry yet, and an empty answer counts as none, so
    // both keep the user at this question.
    if (entries[question.id]?.answer) return setPlace(place + 1);
    showAlert(
      'Lista de chequeo',
      isOpen(question) ? 'Ingresa una respuesta' : 'Selecciona una respuesta',
    );
  };

  return (
    <InnerPage
      title={TITLE}
      onPressLeft={goBack}
      item_right={isReady && (isLast ? 'Hecho' : 'Siguiente')}
      onPressRight={goOn}
      loading={sending.busy}
    >
      <Standstill value={sending.busy}>
        <KeyboardScroll contentStyle={styles.content}>
          <ConnectionErrorView loading={loading} />
          {isReady && (
            <View style={styles.heading}>
              <Text style={styles.caption}>Jornada: </Text>
              <MenuTools
                dropdown
                select={Number(type_day) === 2 ? 2 : 1}
                items={[
                  { title: 'Mañana', onPress: () => setTypeDay(1) },
                  { title: 'Tarde', onPress: () => setTypeDay(2) },
                ]}
              />
              <Text style={styles.counter}>{`${place + 1}/${questions.length}`}</Text>
            </View>
          )}
          {question && (
            <CheckListField
              key={question.id}
              question={question}
              number={place + 1}
              entry={entries[question.id]}
              onChange={(change) =>
                setEntries((now) => ({ ...now, [question.id]: { ...now[question.id], ...change } }))
              }
            />
          )}
        </KeyboardScroll>
      </Standstill>
    </InnerPage>
  );
}

/**
 * Caption spreads this first and sets its own color afterwards, so the accent wins there while
 * counter keeps the gray.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  content: { gap: 15, padding: 20, paddingTop: 10, paddingBottom: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  caption: { ...text, ...GlobalStyles.fw_medium, color: ThemeColors.accent },
  counter: { ...text, ...GlobalStyles.text_right, flex: 1 },
});
