/*
 * Shows the user's own status above a paged list of other statuses, each of which opens its detail
 * screen. The own status and the list are loaded by separate hooks, and one shared refresh runs
 * both. Saving goes through `useStatusSaving`: once the server has accepted the status, its
 * callback reports the success and hands back the refresh, so that the sending lasts until the
 * board has been loaded anew.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { goHome, navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { BoardList } from '@/ui/board/BoardList';
import { MemberRow } from '@/ui/cards/MemberRow';
import { InnerPage } from '@/ui/frame/InnerPage';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useFormBack } from '@/ui/publishing/useFormBack';

import { OwnStatus } from '../components/OwnStatus';
import * as StatusActions from '../requests';
import type { ProfileStatus } from '../requests';
import { NO_TEXT } from '../statusText';
import { useOwnStatus } from '../useOwnStatus';
import { useStatusSaving } from '../useStatusSaving';

const { HOME_DETAIL } = RouteNames;

/** With fewer on the first page the rest is older than a day. */
const FULL_PAGE = 10;

/** What the user and the others have told everybody during the last day. */
export function StatusBoardScreen() {
  const { getStatuses, postStatus } = useActions(StatusActions);
  // The outcome of the request is cut down to its data, which is the page. The first argument is
  // of no use here, while the signal is passed on so that the request can be aborted.
  const ask: AskPage<ProfileStatus> = async (_, page, signal) =>
    (await getStatuses(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  const own = useOwnStatus();

  // Takes the place of `pages.loadFirst` in what the list is given, so a refresh started from the
  // list renews the own status too. Both requests run side by side, and the promise resolves when
  // the two are done.
  const loadFirst = async () => {
    await Promise.all([own.reload(), pages.loadFirst()]);
  };
  // Turns true with the first successful save and keeps that value as long as the screen is
  // mounted.
  const [isSaved, setSaved] = useState(false);
  const sending = useStatusSaving({
    // A missing and an empty text are both sent as `NO_TEXT`. So a status with nothing but a photo
    // goes out with the text 'null', which `shownText` turns back into an empty one.
    save: (signal, text, photo) => postStatus(text || NO_TEXT, photo, signal),
    onSaved: () => {
      setSaved(true);
      showAlert('Estados', 'Tu Estado se ha guardado con éxito.');
      // The promise has to be returned: `useStatusSaving` awaits it, and without it the sending
      // would end before the reload does.
      return loadFirst();
    },
  });
  const goBack = useFormBack({
    // Nobody has to wait for the board, which comes anew after that.
    sending: isSaved ? undefined : sending,
    isOpen: sending.busy,
    leave: goHome,
  });
  // An empty list alone proves nothing, since it is also empty during the first load and after a
  // failure. The heading says that there are no statuses only when neither is the case.
  const isEmpty = pages.items.length === 0 && !pages.loading && !pages.failed;

  // In the object given to the list, the keys after the spread win over those of `pages`. With 9
  // items `hasMore` is false whatever the hook says; from 10 on the hook decides.
  return (
    <InnerPage onPressLeftExpande title="Volver al Inicio" onPressLeft={goBack}>
      <BoardList
        pages={{ ...pages, loadFirst, hasMore: pages.hasMore && pages.items.length >= FULL_PAGE }}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        listAbove={
          <View style={GlobalStyles.px_15}>
            <OwnStatus own={own} sending={sending} />
            <View style={styles.heading}>
              <FontAwesome name="user" size={20} color={ThemeColors.green} />
              <Text accessibilityRole="header" style={styles.text}>
                {isEmpty ? 'No hay estados disponibles' : 'Otros Estados'}
              </Text>
            </View>
          </View>
        }
        empty={null}
        renderItem={({ item: { id, user } }) => (
          <MemberRow member={user} onPress={() => navigateTo(HOME_DETAIL, { pk: id })}>
            {`${fullName(user)} actualizo su estado, déjale un mensaje haciendo `}
            <Text style={styles.link}>clic aquí</Text>
          </MemberRow>
        )}
        more="Ver más"
      />
    </InnerPage>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold };

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 20, minHeight: 44 },
  text: { ...text, ...GlobalStyles.fz_15, color: ThemeColors.grayDark2 },
  link: { ...text, color: ThemeColors.accent },
});
