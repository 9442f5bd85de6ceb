import type { ComponentProps, ComponentType } from 'react';

import { FileWindow } from './FileWindow';
import { PdfNativeViewer } from './PdfNativeViewer';

type WindowProps = ComponentProps<typeof FileWindow>;

interface Props
  extends
    Pick<WindowProps, 'address' | 'visible' | 'onClose'>,
    Partial<Pick<WindowProps, 'title' | 'saved'>> {
  /** The button that saves the document; null for none. */
  save?: string | null;
  Viewer?: ComponentType<{ urlPdf: string }>;
}

/** Shows a PDF document in a window of its own. */
export const PdfWindow = ({
  title = 'Vista PDF',
  saved = 'Este pdf fue descargado en su celular para su previsualización',
  save = 'Descargar PDF',
  Viewer = PdfNativeViewer,
  ...window
}: Props) => (
  <FileWindow {...window} title={title} save={save} saved={saved}>
    {window.address !== '' && <Viewer urlPdf={window.address} />}
  </FileWindow>
);
