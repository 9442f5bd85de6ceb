/*
 * Shows the file whose id is selected in the store, opens it in the way its kind needs, and
 * deletes it for those who may. The screen finds the record in the shared list and remembers the
 * last one found, because a deletion or a reload can take it out of the list while the user is
 * still looking. The inner component holds the window, the rights and the deletion.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { askFirst, openLink, showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { dateText } from '@/core/dates';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { getExtUpper } from '@/core/server/files';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';

import { ContentWindow } from '../components/ContentWindow';
import { FileCard } from '../components/FileCard';
import * as ContentsActions from '../requests';
import type { ContentItem } from '../requests';
import type { StateWithContents } from '../slice';

const { PERMISSIONS_GLOBAL } = AppConstants;

/** The selected file of the library; it stays in view when it has gone from the list. */
export function ContentDetailScreen() {
  const { name_singular } = useModuleNames(RouteNames.CONTENTS);
  const { data, selected } = useSelector(({ contents }: StateWithContents) => contents);
  const listed = data.find(({ id }) => sameId(id, selected));
  const [last, setLast] = useState(listed);
  // Setting state while rendering makes React render again at once. The comparison ends it: in the
  // next pass both are the same object.
  if (listed && listed !== last) setLast(listed);
  // The remembered record counts only while it is the selected one. If 7 is selected and leaves
  // the list, 7 stays in view; if 8 is selected and not listed, the remembered 7 is ignored and
  // the empty notice appears.
  const content = listed ?? (sameId(last?.id, selected) ? last : undefined);
  return (
    <DetailPage title={name_singular} onBack={navigateToBack}>
      {content ? (
        <Content key={content.id} content={content} name_singular={name_singular} />
      ) : (
        <NoContent />
      )}
    </DetailPage>
  );
}

/**
 * Keyed by the id where it is used, so another file starts with its window closed.
 */
function Content({ content, name_singular }: { content: ContentItem; name_singular: string }) {
  const { id, title, file = '', created_date } = content;
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    const kind = getExtUpper(file);
    // These are the two kinds that ContentWindow can show. A JPG goes to the preview route with
    // its whole record, and any other kind, such as a .docx, is opened as a link by its full
    // address.
    if (kind === '.PDF' || kind === '.MP4') setOpen(true);
    else if (kind === '.JPG') navigateTo(RouteNames.MEDIA_PREVIEW, { media: content });
    else void openLink(cdn(file));
  };

  const isAuthor = useSelector(({ user }: CoreState) => sameId(content.by?.id, user.profile.id));
  // Asked on a line of its own because hooks must run in every render: placed after the || below,
  // it would be skipped for users who may delete everything.
  const mayDeleteOwn = useMay(PERMISSIONS_GLOBAL.delete_me_contents);
  // The right to delete everything is enough alone; the right to delete one's own counts only for
  // the author.
  const mayDelete = useMay(PERMISSIONS_GLOBAL.delete_all_contents) || (mayDeleteOwn && isAuthor);
  const { deleteContent } = useActions(ContentsActions);
  const leave = useWayBack();
  // The way back is given to the alert, so the screen is left after the user has read it. If the
  // deletion fails, the screen stays as it is.
  const [deleting, remove] = useBusy(async () => {
    if (succeeded(await deleteContent(id), name_singular))
      showAlert('Media', 'El contenido fue eliminado correctamente', leave, 'OK');
  });
  // Passes remove on without calling it, so the request waits for the user's answer.
  const confirmDeletion = () =>
    askFirst('Media', '¿Esta seguro que desea eliminar este contenido?', remove);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.date}>{dateText(created_date, 'dddd DD [de] MMMM / YYYY')}</Text>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <FileCard content={content} onPress={open} />
      {mayDelete && (
        <PillButton
          label="Eliminar contenido"
          color={ThemeColors.red_2}
          busy={deleting}
          onPress={confirmDeletion}
        />
      )}
      <ContentWindow title={title} file={file} visible={isOpen} onClose={() => setOpen(false)} />
    </ScrollView>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.text_center };

const styles = StyleSheet.create({
  content: { gap: 15, padding: 20, paddingBottom: 40 },
  date: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  title: {
    ...text,
    ...GlobalStyles.fz_20,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
