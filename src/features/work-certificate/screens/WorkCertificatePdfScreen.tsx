/*
 * Builds the document's full address from the route parameter, shows it in a PDF viewer and offers
 * it for download. The header's left button goes back one screen, whereas the hardware button goes
 * to the home screen.
 */
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { download_document } from '@/core/server/download';
import { PdfNativeViewer } from '@/ui/files/PdfNativeViewer';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

/** Shows the certificate that the school has written. */
export function WorkCertificatePdfScreen() {
  const { data_pdf } = useParams(RouteNames.CERTIFICATES_GENERATE_PDF);
  // Without `data_pdf`, `cdn` is not called and `uri` stays falsy, so `download` does nothing and
  // no viewer is drawn.
  const uri = data_pdf && cdn(data_pdf);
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
    <InnerPage
      title="Certificado"
      onPressLeft={navigateToBack}
      item_right="Descargar PDF"
      onPressRight={download}
    >
      {uri && <PdfNativeViewer urlPdf={uri} />}
    </InnerPage>
  );
}
