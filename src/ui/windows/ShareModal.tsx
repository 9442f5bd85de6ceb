/*
 * Offers two ways to share an item: a form for receivers in the school and, if `external_share` is
 * set, the share sheet of the device. `ShareModal` mounts `Ways` while it is visible, and `Ways`
 * holds the choice between the cards and the form, so closing the window forgets it. Both ways end
 * in the caller's `closeModal`, which has to turn `visible` off.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { nobody, receiversForm } from '@/core/audience';
import { APIRoutes } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { shareAddress } from '@/platform/share';

import { ShareForm } from '../audience/ShareForm';
import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { useBusy } from '../hooks/useBusy';

import { WindowPage } from './PageModal';
import { ScreenModal } from './ScreenModal';

interface Props {
  visible: boolean;
  /** The item's own address, or its path on the school's server. */
  url_to_share: string;
  /** The path that receives a share. */
  share_url: string;
  /** Title and text of the confirmation. */
  module_name: string;
  message_share: string;
  /** The user may also share outside the app. */
  external_share?: boolean;
  closeModal: () => void;
}

/** Shares an item with people of the school, or through the device's other apps. */
export const ShareModal = ({ visible, ...item }: Props) => (
  <ScreenModal
    transparent
    label="Compartir"
    visible={visible}
    onRequestClose={item.closeModal}
    animationType="fade"
  >
    {/* Each opening starts afresh. */}
    {visible && <Ways {...item} />}
  </ScreenModal>
);

function Ways({
  url_to_share,
  share_url,
  module_name,
  message_share,
  external_share = false,
  closeModal,
}: Omit<Props, 'visible'>) {
  const userId = useSelector(({ user }: CoreState) => user.profile.id);
  const { postShare } = useActions();
  const [showShare, setShowShare] = useState(false);

  const [isSharing, shareOutside] = useBusy(async () => {
    // The profile may have no id yet; the share is then reported with an empty list instead of a
    // user whose id is undefined.
    const users = userId === undefined ? [] : [{ id: userId }];
    // The school only counts it: nobody waits for the answer.
    void postShare(share_url, receiversForm({ ...nobody, users }));
    // An address that starts with "http" passes unchanged, while "/noticias/7/" is put behind
    // `APIRoutes.ROOT`. An empty string, which `ShareAction` passes for an item without a url,
    // yields the root alone.
    const address = url_to_share.startsWith('http') ? url_to_share : APIRoutes.ROOT + url_to_share;
    await shareAddress(address, module_name);
    // Comes after the await, so the window stays open while the address is being shared, and also
    // if `shareAddress` rejects.
    closeModal();
  });

  // The form replaces the cards within the same modal, so no second window has to open over this
  // one.
  if (showShare)
    return (
      <WindowPage>
        <ShareForm
          share_url={share_url}
          module_name={module_name}
          message_share={message_share}
          onClose={closeModal}
        />
      </WindowPage>
    );

  return (
    <View style={styles.window}>
      <Backdrop label={GLOBAL_STRS.CLOSE} onPress={closeModal} />
      <Card text="Compartir en APP" onPress={() => setShowShare(true)} />
      {external_share && (
        <Card text="Compartir fuera del APP" disabled={isSharing} onPress={shareOutside} />
      )}
    </View>
  );
}

interface CardProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `disabled` and `onPress` go on to `Tap` together; the outside card uses `disabled` to refuse a
 * second tap while a share is running.
 */
const Card = ({ text, ...tap }: CardProps) => (
  <Tap {...tap} style={styles.card}>
    <Text style={styles.text}>{text}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  window: { ...GlobalStyles.xy_center, flex: 1, gap: 30, padding: 10 },
  card: {
    ...GlobalStyles.xy_center,
    width: 300,
    maxWidth: '100%',
    height: 100,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
