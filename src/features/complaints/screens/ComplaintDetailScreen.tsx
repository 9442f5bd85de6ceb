/*
 * Shows the complaint selected in the store: its facts, its files and the comment thread. The
 * outer component reads the selected id and keys the inner one by it; the inner one gets the
 * complaint and its comments from `useComplaint` and holds the content back until loading ends.
 * The thread is given `reloadComments` to call after a comment has been sent.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { DetailPage } from '@/ui/publications/DetailPage';

import { ComplaintDocument } from '../components/ComplaintDocument';
import { ComplaintThread } from '../components/ComplaintThread';
import type { OpenComplaint } from '../requests';
import type { StateWithComplaints } from '../slice';
import { useComplaint } from '../useComplaint';
import { useLeaving } from '../useLeaving';

const { COMPLAINTS } = RouteNames;

/** The state of a complaint that takes no more comments. */
const CLOSED = 5;

/** The selected complaint; another one that is selected takes its place. */
export function ComplaintDetailScreen() {
  const selected = useSelector(({ complaints }: StateWithComplaints) => complaints.selected);
  // A new key remounts the detail, so a half-written comment does not pass to another complaint.
  // Keys are compared as strings: going from 4 to '4' remounts nothing.
  return <ComplaintDetail key={selected} id={selected} />;
}

function ComplaintDetail({ id }: { id: Id | null }) {
  const names = useModuleNames(COMPLAINTS);
  const leave = useLeaving();
  const { complaint, comments, loading, reloadComments } = useComplaint(id, names, leave);
  const viewMenu = useMenuViewed({ route: COMPLAINTS, receiver: 'complaintcomment' });
  // `void` keeps the result from being returned, since React takes an effect's return value for
  // its cleanup.
  useEffect(() => void viewMenu(), [viewMenu]);

  // Back does nothing while loading. Entries with an empty `document` are skipped, and the thread
  // needs an id, so it is left out when nothing is selected. A state id of 5 closes the thread to
  // new comments.
  return (
    <DetailPage title={names.name_plural} onBack={() => !loading && leave()}>
      <ConnectionErrorView loading={loading} />
      {!loading && (
        <KeyboardScroll contentStyle={styles.content}>
          <Facts complaint={complaint} />
          {complaint.documents?.map(
            ({ document }) => document && <ComplaintDocument key={document} document={document} />,
          )}
          {id !== null && (
            <ComplaintThread
              id={id}
              name_plural={names.name_plural}
              closed={sameId(complaint.status_choices?.id, CLOSED)}
              comments={comments}
              reload={reloadComments}
            />
          )}
        </KeyboardScroll>
      )}
    </DetailPage>
  );
}

const Facts = ({ complaint }: { complaint: OpenComplaint }) => {
  // Any of these may be missing. The state is shown inside the date line, so without `created_on`
  // it does not appear either.
  const { title, created_on, status_choices, description } = complaint;
  return (
    <View style={styles.facts}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {created_on && (
        <Text style={styles.date}>
          {dayjs(created_on).format('MMMM D YYYY, h:mm A')}
          {status_choices && ` (${status_choices.name})`}
        </Text>
      )}
      <Text selectable style={styles.text}>
        {description}
      </Text>
    </View>
  );
};

/**
 * Base of the text styles below; what is spread or set after it wins, so `title` ends with `fz_16`
 * and not `fz_14`.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15, paddingBottom: 40 },
  facts: { gap: 6 },
  title: { ...text, ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold },
  date: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  text: { ...text, marginTop: 6 },
});
