/*
 * Shows a certificate as a PDF and lets the user download it. The path comes with the navigation
 * and is turned into a full address once, which serves both the viewer and the download.
 */
import { View } from 'react-native';

import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { download_document } from '@/core/server/download';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PdfNativeViewer } from '@/ui/files/PdfNativeViewer';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

/** Shows the certificate that the school has written. */
export function WorkCertificatePdfScreen() {
  const { data_pdf } = useParams(RouteNames.CERTIFICATES_GENERATE_PDF);
  // Without a path there is no address: the viewer is left out and a press on the download does
  // nothing.
  const uri = data_pdf && cdn(data_pdf);
  // The hardware button leads to the home, while the arrow in the bar goes one screen back.
  useHardwareBack(() => navigateTo(RouteNames.HOME));
  const download = () => {
    if (uri)
      void download_document(
        { uri },
        null,
        '',
        'Este pdf fue descargado en su celular para su previsualización',
      );
  };
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title="Certificado"
        onPressLeft={navigateToBack}
        item_right="Descargar PDF"
        onPressRight={download}
      />
      {uri && <PdfNativeViewer urlPdf={uri} />}
    </View>
  );
}
