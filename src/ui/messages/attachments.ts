/*
 * Sorts attachments into kinds by their extension, decides from the kind which may be forwarded,
 * and starts downloads, for a PDF after a question.
 */
import { askFirst } from '@/core/alerts';
import { download_document } from '@/core/server/download';
import { getExtUpper } from '@/core/server/files';

type Kind = 'picture' | 'video' | 'pdf' | 'sheet' | 'text' | 'slides' | 'voice' | 'file';

const KINDS: Record<string, Kind> = {
  '.JPG': 'picture',
  '.PNG': 'picture',
  '.JPEG': 'picture',
  '.MP4': 'video',
  '.MOV': 'video',
  '.PDF': 'pdf',
  '.CSV': 'sheet',
  '.XLSX': 'sheet',
  '.XLS': 'sheet',
  '.TXT': 'text',
  '.DOC': 'text',
  '.DOCX': 'text',
  '.PPT': 'slides',
  '.PPTX': 'slides',
  '.AAC': 'voice',
};

/**
 * The keys are capitals with the dot, so ".PDF" gives 'pdf'; an extension missing from the table
 * gives 'file'.
 */
export const kindOf = (address: string): Kind => KINDS[getExtUpper(address)] ?? 'file';

/**
 * A message without a document can be forwarded; one with a PDF cannot.
 */
export const canForward = (document?: string | null) =>
  !document || ['picture', 'voice'].includes(kindOf(document));

export const downloadAttachment = (uri: string) =>
  download_document(
    { uri },
    null,
    '',
    'El archivo fue descargado',
    'Se comenzo a descargar el archivo',
  );

export const askPdfDownload = (uri: string) =>
  askFirst(
    'Descargar PDF',
    '¿Desea descargar el documento PDF?',
    () => void downloadAttachment(uri),
  );
