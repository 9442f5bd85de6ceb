import { useState } from 'react';
import { Text } from 'react-native';

import { useActions } from '@/core/actions';
import { showAlert } from '@/core/alerts';
import { hasReceivers, receiversForm } from '@/core/audience';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../GlobalStyles';
import { FontAwesome } from '../icons';
import { KeyboardScroll } from '../KeyboardScroll';
import { NavbarInternal } from '../NavbarInternal';

import { AudienceForm } from './AudienceForm';
import { useAudience } from './useAudience';

interface Props {
  share_url: string;
  module_name: string;
  message_share: string;
  onClose: () => void;
}

const confirm = (
  <Text
    style={[
      GlobalStyles.ff_roboto,
      GlobalStyles.fz_14,
      GlobalStyles.fw_bold,
      GlobalStyles.color_green,
    ]}
  >
    Confirmar
  </Text>
);

/** Chooses the people of the school with whom an item is shared. */
export function ShareForm({ share_url, module_name, message_share, onClose }: Props) {
  const { postShare } = useActions();
  const audience = useAudience();
  const [save_loading, setSaveLoading] = useState(false);

  const share = async () => {
    if (!hasReceivers(audience.chosen))
      return showAlert('Alerta', 'Se debe agregar un destinatario');
    setSaveLoading(true);
    const answer = await postShare(share_url, receiversForm(audience.chosen));
    setSaveLoading(false);
    if (answer.isError) onClose();
    else showAlert(module_name, message_share, onClose);
  };

  return (
    <>
      <NavbarInternal
        title="Compartir en APP"
        item_left={<FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />}
        leftLabel={GLOBAL_STRS.CLOSE}
        onPressLeft={onClose}
        item_right={confirm}
        onPressRight={share}
        loading={save_loading}
      />
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <AudienceForm audience={audience} limit_users />
      </KeyboardScroll>
    </>
  );
}
