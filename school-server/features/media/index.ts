/*
 * Serves the files behind the media addresses. Uploads come from the school's memory, menu covers
 * and other pictures are drawn on request, and videos and documents are the same sample whatever
 * name is asked for. The video's path is relative, so the server has to run from the folder that
 * contains `school-server`.
 */
import { readFile } from 'node:fs/promises';

import { pdf } from '../../pictures/documents.ts';
import { menuCover, picture } from '../../pictures/pictures.ts';
import { anyone, type Answers, file, Refusal } from '../../tools/table.ts';

export const answers: Answers = {
  'GET /media/uploads/:name': anyone(({ school, params }) => {
    // Uploads are keyed by their full address, not by the bare name.
    const upload = school.uploads.get(`/media/uploads/${params.name}`);
    if (!upload) throw new Refusal(404, `No file ${params.name}`);
    return file(upload.type, upload.content);
  }),
  'GET /media/menus/:name': anyone(({ school, params }) => {
    // Submenu entries have covers too, so they are searched along with the items that hold them.
    const item = school.menus
      .flatMap((entry) => [entry, ...entry.sub_menus])
      .find(({ cover_image }) => cover_image === `/media/menus/${params.name}`);
    if (!item) throw new Refusal(404, `No menu picture ${params.name}`);
    return file('image/svg+xml', menuCover(item.title, item.icon ?? '', item.iconColor ?? ''));
  }),
  'GET /media/videos/:name': anyone(async () =>
    file('video/mp4', await readFile('school-server/files/patio.mp4')),
  ),
  'GET /media/documents/:name': anyone(() =>
    file(
      'application/pdf',
      pdf('Colegio Dorvalequillón', [
        'Apreciadas familias:',
        'Este documento trae el horario, el uniforme y la lista de materiales.',
        'Cualquier pregunta se recibe en la secretaría, de 7:00 a. m. a 3:00 p. m.',
      ]),
    ),
  ),
  'GET /media/:folder/:name': anyone(({ params: { folder = '', name = '' } }) =>
    file('image/svg+xml', picture(folder, name)),
  ),
};
