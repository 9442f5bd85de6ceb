import type { ComponentProps, ComponentType } from 'react';

import { FileWindow } from './FileWindow';
import { PdfNativeViewer } from './PdfNativeViewer';

interface Props extends Pick<ComponentProps<typeof FileWindow>, 'address' | 'visible' | 'onClose'> {
  /** The button that saves the document; null for none. */
  save?: string | null;
  Viewer?: ComponentType<{ urlPdf: string }>;
}

/** Shows a PDF document in a window of its own. */
export const PdfWindow = ({
  save = 'Descargar PDF',
  Viewer = PdfNativeViewer,
  ...window
}: Props) => (
  <FileWindow
    {...window}
    title="Vista PDF"
    save={save}
    saved="Este pdf fue descargado en su celular para su previsualización"
  >
    <Viewer urlPdf={window.address} />
  </FileWindow>
);
