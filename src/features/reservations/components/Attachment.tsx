/*
 * Draws a row for the document only if the category has attach_pdf on and the resource has a
 * pdf_file, and nothing otherwise.
 */
import { DocumentRow } from '@/ui/publications/DocumentRow';

import { rulesOf } from '../booking';
import type { ReservableResource } from '../requests';

interface Props {
  /**
   * Just these two fields, so that a booking's data can be passed as well as a resource.
   */
  resource: Pick<ReservableResource, 'category_data' | 'pdf_file'>;
  text?: string;
}

/** The document that a category lets its resources bring. */
export const Attachment = ({ resource, text = 'Ver Archivo.pdf' }: Props) =>
  rulesOf(resource).attach_pdf && resource.pdf_file ? (
    <DocumentRow document={resource.pdf_file} text={text} />
  ) : null;
