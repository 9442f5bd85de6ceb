import { Platform, StyleSheet, View } from 'react-native';

import { openLink } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { WebFrame } from '@/ui/base/WebFrame';

import { PlatformPage } from '../components/PlatformPage';

const wait = <NoContent text="Cargando plataforma de pagos, por favor espere" />;

/** The bank's page, on which the user pays; the app learns nothing of it. */
export function ZundaPaymentWebView() {
  const { url_pay_online } = useParams(RouteNames.ZUNDA_PAY);
  return (
    <PlatformPage title="Resumen">
      {/* Many banks refuse to be shown within another page. */}
      {Platform.OS === 'web' && (
        <PillButton
          outlined
          icon="external-link"
          label="Abrir en otra pestaña"
          onPress={() => openLink(url_pay_online)}
        />
      )}
      <View style={styles.page}>
        <WebFrame title="Plataforma de pagos" address={url_pay_online} wait={wait} />
      </View>
    </PlatformPage>
  );
}

const styles = StyleSheet.create({ page: { marginTop: 10 } });
