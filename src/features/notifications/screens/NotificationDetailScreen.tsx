/*
 * Loads one notification by its id and shows its text, attachment, sender and buttons. The outer
 * component settles which notification is meant and goes back if none is given; the inner one asks
 * for it, marks it as seen and hands the answer to Content. The id serves as the key, so opening
 * another notification on the same screen starts with fresh state instead of showing the old
 * answer.
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { emit } from '@/core/announcements';
import { dateText } from '@/core/dates';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { textCapitalize } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { LinkedText } from '@/ui/base/LinkedText';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';

import { AnswerButton, NetworkButton, TargetButton } from '../components/NotificationButtons';
import { NotificationFile } from '../components/NotificationFile';
import * as NotificationsActions from '../requests';
import type { OpenNotification } from '../requests';

/** One notification in full; another one that is opened over it takes its place. */
export function NotificationDetailScreen() {
  const { notification_id, social, pdf } = useParams(RouteNames.NOTIFICATIONS_DETAIL);
  // Tests for undefined and not for a falsy value, so an id of 0 would still be asked for.
  const isMissing = notification_id === undefined;
  // Going back changes the navigator, which must not happen during a render. The effect stands
  // before the early return because hooks have to run in the same order each time.
  useEffect(() => {
    if (isMissing) navigateToBack();
  }, [isMissing]);
  if (isMissing) return null;
  return (
    <NotificationDetail
      key={notification_id}
      id={notification_id}
      isSeen={social}
      opensFile={pdf}
    />
  );
}

interface Props {
  id: Id;
  /**
   * Set when the opener has already posted the view, as the list does. Left out, it counts as
   * false and the view is posted from here.
   */
  isSeen?: boolean;
  opensFile?: boolean;
}

function NotificationDetail({ id, isSeen = false, opensFile = false }: Props) {
  const { getNotification, postInteractionSocial } = useActions(NotificationsActions);
  // Keeps its identity while the id stays the same, so a re-render does not hand useAnswer a new
  // question.
  const ask = useCallback(() => getNotification(id), [getNotification, id]);
  const { data: notification, loading, failed, reload } = useAnswer(ask);

  // Waits for the answer, so a notification that failed to load is not marked as seen. Being a
  // plain boolean, it does not change when the same notification arrives as a new object, and the
  // effect below does not run again for it.
  const isUnseen = Boolean(notification) && !isSeen;
  // The announcement follows only after the post has resolved, so a count that is reloaded because
  // of it is asked for after the view was sent.
  useEffect(() => {
    if (isUnseen)
      void postInteractionSocial(id, true, 'VIEWED', 'notification').then(() =>
        emit('notificationCountReload'),
      );
  }, [id, isUnseen, postInteractionSocial]);

  return (
    <InnerPage title="Notificaciones" onPressLeft={navigateToBack}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {notification && <Content notification={notification} opensFile={opensFile} />}
    </InnerPage>
  );
}

/**
 * Draws only the parts that the record has. A target without a route gets no TargetButton but
 * still goes to NetworkButton.
 */
function Content({
  notification,
  opensFile,
}: {
  notification: OpenNotification;
  opensFile: boolean;
}) {
  // The defaults stand in for missing values only, not for null. An empty or null date falls back
  // to created_date where it is shown.
  const { title = '', body = '', date, created_date, file, extension } = notification;
  const { created_by_info: sender, extra_parameters: target } = notification;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.date}>
        {dateText(date || created_date, 'dddd DD [de] MMMM [del] YYYY')}
      </Text>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <LinkedText selectable text={body} style={styles.text} />
      {file && <NotificationFile file={file} extension={extension} opens={opensFile} />}
      {sender && (
        <View>
          <Text style={styles.caption}>Enviado por:</Text>
          <Text style={styles.text}>{textCapitalize(fullName(sender))}</Text>
          <Text style={styles.caption}>{sender.email}</Text>
        </View>
      )}
      {target?.route && <TargetButton target={target} />}
      <AnswerButton notification={notification} />
      {target && <NetworkButton target={target} />}
    </ScrollView>
  );
}

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The colour comes last where a style differs from the shared text: date first takes grayDark2
 * from it and then accent.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20, paddingBottom: 40 },
  date: { ...text, ...GlobalStyles.fz_12, ...GlobalStyles.text_center, color: ThemeColors.accent },
  title: { ...text, ...GlobalStyles.fz_20, ...GlobalStyles.fw_bold },
  text: { ...text, ...GlobalStyles.fz_14, lineHeight: normalizeSize(20) },
  caption: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
