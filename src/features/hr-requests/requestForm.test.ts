/*
 * Checks the pure functions behind the request form: which requirement is reported first, which
 * parts are sent and in what order, and where the last day falls when the first one changes. The
 * forms are built from `emptyForm`, and `only` stands in for the category that decides which
 * fields exist.
 */
import { dayjs, today } from '@/core/dates';

import {
  emptyForm,
  lastDayFrom,
  type RequestForm,
  requestParts,
  requirementsOf,
} from './requestForm';
import { FORM_COMPONENTS as F } from './types';

/**
 * Builds a `Has` that knows just the given fields. Called without any, it makes every requirement
 * hold.
 */
const only =
  (...fields: number[]) =>
  (field: number) =>
    fields.includes(field);

const yesterday = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
/**
 * Two items, so that a size for just one of them still counts as incomplete.
 */
const clothing = [1, 2].map((id) => ({ id, name: '', sizes: [] }));

// Each row gives the entries, the fields and the start of the first message expected, or undefined
// when nothing is missing. Order matters: with both a licence and a start date missing, the start
// date is reported.
test.each<[Partial<RequestForm>, number[], string | undefined]>([
  [{}, [], undefined],
  [{ date_to_request: today() }, [F.REQUEST_DATE], undefined],
  [{ date_to_request: yesterday }, [F.REQUEST_DATE], 'Debes escoger una fecha de solicitud mayor'],
  [{ date_to_request: today(), date_replacement: today() }, [F.DATE_REPLACEMENT], undefined],
  [
    { date_to_request: today(), date_replacement: yesterday },
    [F.DATE_REPLACEMENT],
    'Debes escoger una fecha de reposición mayor',
  ],
  [{}, [F.LICENCE_TYPE, F.INIT_DATE], 'Debes escoger una fecha de inicio'],
  [
    { init_date: today(), end_date: yesterday },
    [F.END_DATE],
    'Debes escoger una fecha de fin mayor',
  ],
  [{}, [F.SUPPLIES], 'Debes seleccionar al menos un insumo'],
  [
    { supplies: [1, 2], quantities: { 2: 3 } },
    [F.SUPPLIES],
    'Los elementos seleccionados no pueden ser 0',
  ],
  [{ gender: 1 }, [F.ENDOWMENT], 'Debes seleccionar al menos una talla'],
  [{ gender: 1, clothing, sizes: { 1: 5 } }, [F.ENDOWMENT], 'Debes seleccionar al menos una talla'],
  [{ gender: 1, clothing, sizes: { 1: 5, 2: 6 } }, [F.ENDOWMENT], undefined],
])('a form with %j for the fields %j needs: %s', (entries, fields, message) => {
  const missing = requirementsOf({ ...emptyForm, ...entries }, only(...fields)).find(
    ([holds]) => !holds,
  );
  // An undefined message stays undefined, so such a row passes only if no requirement fails.
  expect(missing?.[1]).toEqual(message && expect.stringContaining(message));
});

test('a request holds what its category wants, in the order that the server expects', () => {
  const form: RequestForm = {
    ...emptyForm,
    init_date: '2024-03-04',
    end_date: '2024-03-06',
    licence: { id: 41, name: '' },
    supplies: [11, 13],
    quantities: { 11: 2, 12: 5, 13: 1 },
    childrens: [104],
    written: [
      { full_name: 'Ana', date_birth: null },
      { full_name: '', date_birth: '' },
    ],
    another_description: 'Gracias',
  };
  // `INIT_DATE` is absent, so the start date is not sent although it is filled in. The end date
  // goes along because of `LICENCE_TYPE`, and `another_description` because it has text. The empty
  // description is dropped despite its field.
  const has = only(F.LICENCE_TYPE, F.SUPPLIES, F.CHILDREN, F.ADD_SON, F.DESCRIPTION);
  // Supply 12 has a count of 5 but is not ticked, so it does not appear.
  expect(requestParts(5, form, has)).toEqual([
    ['category', 5],
    ['end_date', '2024-03-06'],
    ['supplies_number', 11],
    ['supplies_number_quantity[11]', 2],
    ['supplies_number', 13],
    ['supplies_number_quantity[13]', 1],
    ['license_type', 41],
    ['another_description', 'Gracias'],
    ['childrens_id', '[{"id":104}]'],
    ['childrens_id2', '[{"full_name":"Ana","date_birth":null},{"full_name":"","date_birth":""}]'],
  ]);
});

// The first day counts: five days from 4 March end on 8 March, and a licence of 3 ends on 6 March.
// A licence of 10 would reach 13 March and is cut to 8 March. A `day` of 0 sets no end.
test.each([
  ['without an end the range is as long as it may be', '', 5, 0, '2024-03-08'],
  ['an allowed end stays', '2024-03-06', 5, 0, '2024-03-06'],
  ['an end that is too far comes nearer', '2024-04-30', 5, 0, '2024-03-08'],
  ['a licence ends by itself', '2024-04-30', 5, 3, '2024-03-06'],
  ['no licence lasts longer than allowed', '', 5, 10, '2024-03-08'],
  ['without a limit the end is the user’s own choice', '', Infinity, 0, ''],
])('%s', (_, end, most, day, expected) => {
  expect(lastDayFrom('2024-03-04', end, most, { id: 1, name: '', day })).toBe(expected);
});
