/*
 * Leads through the questions of one poll and sends the answers together at the end. usePoll
 * brings the poll, place says which question is shown, and entries gathers what was entered by
 * question id. The right-hand button runs goOn, which stops at an unanswered question, moves on,
 * or starts the sending after the last one. A success, or an answer found to be there already,
 * ends in a message that is given leave.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert, succeeded, tellAlreadyHas } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Standstill } from '@/ui/base/Standstill';
import { InnerPage } from '@/ui/frame/InnerPage';
import { ZoomButton } from '@/ui/publications/DetailHeading';
import { RenderedPage } from '@/ui/publications/PublicationBody';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { answersOf, type Entries, entryOf, isOpen } from '../answers';
import { QuestionField } from '../components/QuestionField';
import * as PollsActions from '../requests';
import { usePoll } from '../usePoll';

/** Takes the user through a poll, one question after the other. */
export function PollAnswerScreen() {
  const { poll_id } = useParams(RouteNames.POLLS_DETAIL);
  // A different poll_id mounts a fresh PollAnswer, so the place and entries of one poll cannot
  // carry over to the next.
  return <PollAnswer key={poll_id} id={poll_id} />;
}

function PollAnswer({ id }: { id: Id }) {
  const { poll, loading, name_plural, leave } = usePoll(id);
  const { questions = [], name = '', image } = poll;
  const { getPolls, postPollsQuestion } = useActions(PollsActions);
  const [place, setPlace] = useState(0);
  // Holds only what was entered here; for a question without an entry, entryOf falls back to the
  // option that the server marks as the user's.
  const [entries, setEntries] = useState<Entries>({});
  const question = questions[place];
  // With three questions it turns true at place 2, as 2 + 1 >= 3. A poll without questions counts
  // as at its end too, so the button then reads 'Hecho'.
  const isLast = place + 1 >= questions.length;

  const sendOnce = useSendOnce();
  // The list of polls tells whether an answer is there already: it counts only if the poll with
  // this id has user_answered set.
  const sending = useSending(async (signal) => {
    const answer = await sendOnce({
      send: () => postPollsQuestion(id, answersOf(questions, entries), signal),
      ask: () => getPolls(signal),
      find: (polls) => polls.find((one) => sameId(one.id, id) && one.user_answered),
      ifFound: () => tellAlreadyHas(name_plural, 'tu respuesta', leave),
    });
    // A failed sending ends here with place and entries kept, so the user can try again.
    if (!succeeded(answer, name_plural)) return;
    showAlert('Encuestas', 'Gracias por participar, tu opinión es muy importante', leave);
  });
  // Counts keys, not texts: a field that was typed in and cleared keeps '' under its id and still
  // counts as begun.
  const isBegun = Object.keys(entries).length > 0;
  const goBack = useFormBack({ sending, holdsForm: true, isOpen: isBegun });

  const goOn = () => {
    // With no question to show, as in an empty poll, there is nothing to answer and the button
    // leads back.
    if (!question) return goBack();
    // Compared with '' instead of tested for truth, so that an id of 0 would still count as an
    // answer.
    if (entryOf(question, entries) === '')
      return showAlert(
        name_plural,
        isOpen(question) ? 'Ingresa una respuesta' : 'Selecciona una respuesta',
      );
    if (isLast) void sending.start();
    else setPlace(place + 1);
  };

  // The counter is capped by the number of questions, so an empty poll shows 0/0 and not 1/0.
  return (
    <InnerPage
      title={name_plural}
      onPressLeft={goBack}
      item_right={!loading && (isLast ? 'Hecho' : 'Siguiente')}
      onPressRight={goOn}
      loading={sending.busy}
    >
      <Standstill value={sending.busy}>
        <KeyboardScroll>
          {image && (
            <CachedImage source={pictureOf(image)} resizeMode="stretch" style={styles.picture} />
          )}
          <ConnectionErrorView loading={loading} />
          {poll.id !== undefined && (
            <View style={styles.content}>
              <View style={styles.heading}>
                <Text accessibilityRole="header" style={styles.name}>
                  {name}
                </Text>
                <Text style={styles.counter}>
                  {`${Math.min(place + 1, questions.length)}/${questions.length}`}
                </Text>
                <ZoomButton
                  onPress={() => navigateTo(RouteNames.POLLS_ZOOM_DETAIL, { poll_id: id })}
                />
              </View>
              <RenderedPage id={poll.id} type="polls" title={name} />
              {question && (
                <QuestionField
                  key={question.id}
                  question={question}
                  number={place + 1}
                  entry={entryOf(question, entries)}
                  onChange={(entry) => setEntries((now) => ({ ...now, [question.id]: entry }))}
                />
              )}
            </View>
          )}
        </KeyboardScroll>
      </Standstill>
    </InnerPage>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  picture: { height: 200 },
  content: { gap: 15, padding: 20, paddingTop: 10, paddingBottom: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { ...text, ...GlobalStyles.fw_medium, flex: 1, minWidth: 0, color: ThemeColors.accent },
  counter: text,
});
