/*
 * Offers the three ways onward from a notification: to its target, to a chat with its sender, or
 * to a social network. The answer and network buttons decide for themselves whether they apply and
 * draw nothing otherwise, so a parent can place them without checking first.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import type { OpenNotification, TargetRecord } from '../requests';
import { openTarget } from '../targets';

export function TargetButton({ target }: { target: TargetRecord }) {
  // All the actions are passed on, because what `openTarget` needs depends on the target.
  const actions = useActions();
  return (
    <PillButton
      label="VER NOTIFICACIÓN"
      color={ThemeColors.accent}
      onPress={() => openTarget(target, actions)}
      style={styles.wide}
    />
  );
}

/** Answers the sender, where the school has chats and the sender allows it. */
export function AnswerButton({ notification }: { notification: OpenNotification }) {
  // The menu of the school stands for its modules: no entry with the chats route means no button.
  const hasChats = useSelector(({ menu_availables }: CoreState) =>
    menu_availables.some(({ route }) => route === RouteNames.CHATS),
  );
  const { created_by, created_by_info, title, validate_send_message } = notification;
  // The sender arrives as a bare id or as an object that holds one; both end up as an id here, and
  // a missing sender stays undefined.
  const sender = typeof created_by === 'object' ? created_by.id : created_by;
  // Tests for undefined and not for a falsy value, so a sender with id 0 is kept.
  if (!hasChats || !validate_send_message || sender === undefined) return null;

  // Opens the chat form with a draft. For sender 7 and the title "Reunión", it gets the users [7]
  // and the title "Notificación: Reunión". The name falls back to an empty person when no details
  // came.
  const write = () =>
    navigateTo(RouteNames.CHATS_CREATE, {
      is_diffusion: true,
      direct: true,
      is_single_chat: false,
      message: { title: `Notificación: ${title}`, users: [sender] },
      username: fullName(created_by_info ?? {}),
    });
  return (
    <PillButton
      label="ENVIAR MENSAJE"
      color={ThemeColors.accent}
      onPress={write}
      style={styles.wide}
    />
  );
}

const NETWORKS = ['twitter', 'facebook', 'pinterest', 'instagram', 'linkedin'] as const;

/** Leads to the page of a social network that the notification is about. */
export function NetworkButton({ target: { name, url = '' } }: { target: TargetRecord }) {
  // `find` turns a free string into one of the known names, which makes it a valid key of
  // `ThemeColors`. The match is exact: "twitter" is found, "Twitter" is not, and then no button is
  // drawn.
  const network = NETWORKS.find((one) => one === name);
  if (!network) return null;
  const color = ThemeColors[network];
  return (
    <Tap role="link" onPress={() => openLink(url)} style={[styles.network, { borderColor: color }]}>
      <Text style={styles.networkName}>{network}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  network: { ...GlobalStyles.xy_center, minHeight: 45, borderWidth: 1, borderRadius: 45 },
  networkName: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
