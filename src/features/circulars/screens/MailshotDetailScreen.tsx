/*
 * Loads one circular and shows its attachment, share action, heading, body and receipts, with a
 * menu whose entries depend on who is looking. `useMailshot` supplies the circular, the state of
 * the loading and what `Receipts` needs for confirming. Until the circular is there, only the page
 * frame and the connection view are drawn. Choosing "Modificar" replaces the whole page with the
 * editing form, which works on the circular already loaded.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { MailshotPermissions } from '@/core/constants';
import { navigateTo, navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { shorten } from '@/core/text';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { DetailHeading } from '@/ui/publications/DetailHeading';
import { DetailPage } from '@/ui/publications/DetailPage';
import { DocumentRow } from '@/ui/publications/DocumentRow';
import { PublicationBody } from '@/ui/publications/PublicationBody';

import { MailshotEditing } from '../components/MailshotEditing';
import { Receipts } from '../components/Receipts';
import { ShareMailshot } from '../components/ShareMailshot';
import { TITLE_LENGTH } from '../titles';
import { useMailshot } from '../useMailshot';

const { MAILSHOTS, MAILSHOTS_ADD_TO_FOLDER, MAILSHOTS_DETAIL, MAILSHOTS_ZOOM_DETAIL } = RouteNames;

/** One circular in full; another one that is opened over it takes its place. */
export function MailshotDetailScreen() {
  const opened = useParams(MAILSHOTS_DETAIL);
  // The key gives each circular a component of its own, so an editing state begun for one does not
  // carry over to the next.
  return useIsGiven(opened.id) && <MailshotDetail key={String(opened.id)} {...opened} />;
}

function MailshotDetail({ id, name }: ParamsOf<typeof MAILSHOTS_DETAIL>) {
  const names = useBoardNames(MAILSHOTS);
  // What is left in `reading` is spread into `Receipts`, so it has to include `confirming` and
  // `confirm`. Taking either out by name here would withhold it from that component.
  const { mailshot, loading, failed, reload, ...reading } = useMailshot(id, names.name_plural);
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  const mayFile = useMay(MailshotPermissions.add_note_to_folder);
  const [update, setUpdate] = useState(false);
  // Has to stay below the hooks: returning before one of them would change their number between
  // renders.
  if (mailshot && update) return <MailshotEditing mailshot={mailshot} names={names} />;

  // `||` lets an empty name fall back to the module's name as well. The page header gets a
  // shortened copy, whereas the zoom screen receives this title in full.
  const title = name || names.name_plural;
  // While the circular is loading its author is undefined, which is why the chain is optional all
  // the way.
  const isAuthor = sameId(mailshot?.created_by?.id, me);
  // The two entries are independent: an author without the filing permission gets only
  // "Modificar", and a reader with it only "Agregar a carpeta". The list is handed to the page
  // only once the circular has loaded, since editing needs it.
  const options = [
    ...(isAuthor ? [{ title: 'Modificar', onPress: () => setUpdate(true) }] : []),
    ...(mayFile
      ? [{ title: 'Agregar a carpeta', onPress: () => navigateTo(MAILSHOTS_ADD_TO_FOLDER, { id }) }]
      : []),
  ];
  return (
    <DetailPage
      title={shorten(title, TITLE_LENGTH)}
      onBack={navigateToBack}
      options={mailshot && options}
    >
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {mailshot && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.tools}>
            <View style={GlobalStyles.container}>
              {mailshot.document && (
                <DocumentRow
                  document={mailshot.document}
                  save={mailshot.download_pdf ? 'Guardar PDF' : null}
                />
              )}
            </View>
            <ShareMailshot item={mailshot} names={names} />
          </View>
          <DetailHeading
            title={mailshot.title}
            date={mailshot.date || mailshot.created_date}
            onZoom={() =>
              navigateTo(MAILSHOTS_ZOOM_DETAIL, { body: mailshot.body ?? '', name: title })
            }
          />
          <PublicationBody item={{ title: mailshot.title, body: mailshot.body ?? '' }} />
          <Receipts mailshot={mailshot} isAuthor={isAuthor} {...reading} />
        </ScrollView>
      )}
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 15, paddingBottom: 40 },
  tools: { flexDirection: 'row', alignItems: 'center' },
});
