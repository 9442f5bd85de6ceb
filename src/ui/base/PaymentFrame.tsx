import { Platform, View } from 'react-native';

import { openLink } from '@/core/alerts';

import { NoContent } from './NoContent';
import { PillButton } from './PillButton';
import { WebFrame } from './WebFrame';

const wait = <NoContent text="Cargando plataforma de pagos, por favor espere" />;

/** The page of a payment gateway, on which the user pays; the app learns nothing from it. */
export const PaymentFrame = ({ address }: { address: string }) => (
  <View style={{ gap: 10 }}>
    {/* Many banks refuse to be shown within another page. */}
    {Platform.OS === 'web' && (
      <PillButton
        outlined
        icon="external-link"
        label="Abrir en otra pestaña"
        onPress={() => openLink(address)}
      />
    )}
    <WebFrame title="Plataforma de pagos" address={address} wait={wait} />
  </View>
);
