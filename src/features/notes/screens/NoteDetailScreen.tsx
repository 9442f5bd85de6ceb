/*
 * Loads one note, shows it and lets its author switch to editing. The outer component checks the
 * id and the inner one owns the answer, the star and the editing switch. One star button is built
 * for both views, so a mark set while reading is still shown when editing starts.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { dateText } from '@/core/dates';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { StarButton } from '@/ui/cards/MarkButtons';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { DetailPage } from '@/ui/publications/DetailPage';

import { NoteEditing } from '../components/NoteEditing';
import * as NotesActions from '../requests';

const { NOTES, NOTES_DETAIL } = RouteNames;

/** One note in full; another one that is opened over it takes its place. */
export function NoteDetailScreen() {
  // The id also serves as the `key` of the detail. Going from note 3 to note 4 therefore mounts a
  // fresh one, and neither the editing switch nor the star of note 3 carries over.
  const opened = useParams(NOTES_DETAIL);
  return useIsGiven(opened.id) && <NoteDetail key={String(opened.id)} {...opened} />;
}

function NoteDetail({ id }: ParamsOf<typeof NOTES_DETAIL>) {
  const { name_plural } = useModuleNames(NOTES);
  const { getNotesDetail, postInteractionSocialNote } = useActions(NotesActions);
  // Keeps the same function between renders while the id stays the same, so `useAnswer` is not
  // handed a new question each time.
  const ask = useCallback(() => getNotesDetail(id), [getNotesDetail, id]);
  const { data: note, loading, failed, reload } = useAnswer(ask);
  // There is no author to compare until the note has arrived, hence the optional chaining. The
  // result decides whether the menu offers editing.
  const isAuthor = useSelector(({ user }: CoreState) =>
    sameId(note?.created_by?.id, user.profile.id),
  );
  const [update, setUpdate] = useState(false);

  // Undefined until the server has answered a press; from then on it outranks the loaded note.
  // With `??` a false counts too: a note loaded as highlighted and then answered with false is
  // drawn without the mark.
  const [starred, setStarred] = useState<boolean>();
  // The mark follows the value in the answer and is not flipped in advance, so a failed request
  // leaves the star as it was.
  const highlight = async () => {
    const answer = await postInteractionSocialNote(id, 'HIGHLIGHTED');
    if (succeeded(answer, name_plural)) setStarred(answer.data.value);
  };
  const star = <StarButton highlighted={starred ?? note?.highlighted} onPress={highlight} />;

  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render. Nothing here resets `update`; editing ends by leaving the page.
  if (note && update) return <NoteEditing note={note} name_plural={name_plural} star={star} />;
  return (
    <DetailPage
      title="Notas"
      onBack={navigateToBack}
      options={isAuthor ? [{ title: 'Modificar', onPress: () => setUpdate(true) }] : []}
    >
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {note && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.line}>
            <Text style={styles.date}>{dateText(note.date, 'dddd DD [de] MMMM [del] YYYY')}</Text>
            {star}
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {note.title}
          </Text>
          <Text selectable style={styles.text}>
            {note.body}
          </Text>
        </ScrollView>
      )}
    </DetailPage>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  content: { gap: 10, padding: 15, paddingBottom: 40 },
  line: { ...GlobalStyles.list_row, minHeight: 44 },
  date: { ...text, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark7 },
  title: { ...text, ...GlobalStyles.fw_bold },
  text,
});
