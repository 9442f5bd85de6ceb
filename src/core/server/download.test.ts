/*
 * Checks the name that a download is saved under and what the user is told of it, with both
 * platform modules mocked.
 */
import { dialog } from '@/platform/dialog';
import { saveFile } from '@/platform/download';

import { download_document } from './download';

jest.mock('@/platform/dialog');
jest.mock('@/platform/download');
const save = jest.mocked(saveFile);
const said = () => jest.mocked(dialog).mock.calls.map(([, message]) => message);

beforeEach(() => jest.clearAllMocks());

// A given name wins over the last part of the address; an empty or null one counts as none. The
// query is dropped first, so the slash in "key=1/2" does not matter, and an address that ends in a
// slash falls back to "documento".
test.each([
  [['https://a.test/m/horario.pdf'], 'horario.pdf'],
  [['https://a.test/m/horario.pdf?key=1/2', ''], 'horario.pdf'],
  [['https://a.test/m/A%C3%B1o%201%23%25.pdf'], 'Año 1__.pdf'],
  [['https://a.test/reports/12/', null], 'documento'],
  [['https://a.test/reports/12', 'Reporte 2026/03/04', 'pdf'], 'Reporte 2026_03_04.pdf'],
  [['https://a.test/x', '../../base'], '__.._base'],
] as const)('%j is saved as "%s"', async ([uri, ...rest], name) => {
  await download_document({ uri }, ...rest);
  expect(save).toHaveBeenCalledWith(uri, name, expect.any(Function));
});

test('the user hears when the file is there, and when it could not come', async () => {
  const download = () =>
    download_document({ uri: 'https://a.test/x' }, null, '', 'Listo', 'Empieza');
  save.mockImplementationOnce(async (_address, _name, onStart) => {
    onStart();
    return true;
  });
  await download();
  expect(said()).toEqual(['Empieza', 'Listo']);

  // Resolving to false is not an error: nothing is said, so the count stays at 2 and the later
  // failure is message 3.
  save.mockResolvedValueOnce(false);
  await download();
  expect(said()).toHaveLength(2);

  save.mockRejectedValueOnce(new Error('offline'));
  await download();
  expect(said()[2]).toBe('Ha ocurrido un error, vuelve a intentarlo');
});
