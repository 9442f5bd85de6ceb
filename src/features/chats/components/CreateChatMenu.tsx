/*
 * Shows a button for each kind of chat and leads to one shared screen for creating it, which
 * learns the kind from the route's parameters. A single chat is offered to everyone, a group or a
 * diffusion only with its own permission.
 */
import { StyleSheet, View } from 'react-native';

import { ChatPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';
import { useMay } from '@/ui/hooks/useMay';
import { PageModal } from '@/ui/windows/PageModal';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** Offers the kinds of chat that the user may begin. */
export function CreateChatMenu({ visible, onClose }: Props) {
  const mayCreateGroup = useMay(ChatPermissions.CAN_CREATE_CHAT_GROUP);
  const mayCreateDiffusion = useMay(ChatPermissions.CAN_CREATE_DIFFUSION);
  // A single chat passes true, a group false, and a diffusion false together with true. For the
  // first two is_diffusion stays undefined.
  const create = (is_single_chat: boolean, is_diffusion?: boolean) => {
    // Closes first, so the menu does not remain open over the next screen.
    onClose();
    navigateTo(RouteNames.CHATS_CREATE, { is_single_chat, is_diffusion });
  };
  return (
    <PageModal label="Crear" visible={visible} onClose={onClose}>
      <View style={styles.buttons}>
        <PillButton label="Crear Chat" onPress={() => create(true)} />
        {mayCreateGroup && <PillButton label="Crear Chat Grupal" onPress={() => create(false)} />}
        {mayCreateDiffusion && (
          <PillButton label="Crear Mensaje de Difusión" onPress={() => create(false, true)} />
        )}
        <PillButton
          label="Regresar"
          color={ThemeColors.grayDark7}
          onPress={onClose}
          style={styles.back}
        />
      </View>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  buttons: { flex: 1, justifyContent: 'center', gap: 15, padding: 20 },
  back: { marginTop: 30 },
});
