/*
 * Loads the `.ts` modules under this folder, except the tests, and gathers the objects they export
 * in one map. One test walks these objects in search of parts that aren't frozen. The others look
 * up single entries by name and index, mostly through `at`, so that moving a field, changing an
 * option or requiring another answer shows up here.
 */
import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import type {FormField} from '@/core/types/form';

/** The objects that the `.ts` files in this folder and its subfolders export, keyed by name. */
const definitions = Object.fromEntries(
  readdirSync(__dirname, {recursive: true, encoding: 'utf8'})
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .flatMap((file) => Object.entries(require(join(__dirname, file)) as Record<string, unknown>))
    .filter(([, definition]) => typeof definition === 'object'),
);

test("screens can't change a shared form definition", () => {
  // `Object.freeze` is shallow, so the walk descends into every nested object and array.
  // Primitives and functions count as closed. Dates are skipped, as freezing one doesn't stop its
  // setters.
  const isOpen = (part: unknown): boolean =>
    typeof part === 'object' &&
    part !== null &&
    !(part instanceof Date) &&
    (!Object.isFrozen(part) || Object.values(part).some(isOpen));
  // If the folder scan found nothing, the next check would compare two empty lists and pass.
  expect(Object.keys(definitions).length).toBeGreaterThan(150);
  expect(Object.keys(definitions).filter((name) => isOpen(definitions[name]))).toEqual([]);
});

/**
 * `place` is an index in the form, `item` one within that row. Only `undefined` selects the entry
 * itself, so item 0 is still the first field of the row.
 */
const at = (name: string, place: number, item?: number): FormField => {
  const entry = (definitions[name] as FormField[])[place];
  return item === undefined ? entry : entry.rowitems![item];
};

test.each([
  ['form_key_2', 1, 0, 'series'],
  ['form_key_2', 1, 1, 'sub_series'],
  ['form_key_3', 1, undefined, 'company_prb'],
  ['form_key_3', 4, 1, 'cuscode'],
  ['form_key_4', 0, 0, 'amount_inc'],
  ['form_key_4', 1, 0, 'amount_prb'],
  ['form_payment_1', 1, undefined, 'type_pay'],
  ['form_payment_1', 2, undefined, 'chanel_trans'],
  ['form_payment_1', 3, undefined, 'date_warranty'],
  ['form_key_covid', 6, 0, 'date_warranty'],
  ['form_work_non_home', 0, 2, 'img_request1'],
  ['form_work_non_file', 0, 1, 'img_request1'],
  ['form_work_4', 0, 2, 'img_old_ins'],
  ['form_auto2', 3, undefined, 'assured_insurance_capital1'],
  ['form_auto2', 6, undefined, 'addon'],
  ['form_auto2', 7, undefined, 'chanel_buy'],
  ['form_auto2_client', 3, undefined, 'assured_insurance_capital1'],
  ['form_auto2_client', 6, undefined, 'addon'],
  ['form_prb', 1, undefined, 'chanel_buy'],
  ['form_code_tranfer', 3, 1, 'group'],
  ['form_code_new', 6, 1, 'group'],
  ['form_life', 0, 0, 'age'],
  ['form_paymentInfo_life', 9, 2, 'exp_year'],
  ['form_paymentInherit_life', 6, 1, 'inherit_district'],
] as const)('the fields of the form %s are at the indexes that the screens rely on', (name, place, item, ref) => {
  expect(at(name, place, item).ref).toBe(ref);
});

test('the form of a price check has three empty rows for images', () => {
  expect([10, 12, 14].map((place) => at('form_code_new', place).rowitems)).toEqual([[], [], []]);
});

test.each([
  ['form_payment_1', 1, [0, 1]],
  ['form_work_2', 3, ['ที่อยู่ตามกรมธรรม์', 'ที่อยู่ใหม่']],
  ['form_auto2', 1, ['กรุงเทพมหานคร', 'ต่างจังหวัด']],
  ['data_trans_covid', 0, ['งานโอนย้ายrarezัe', 'งานใหม่']],
  ['form_sales_year', 0, ['ยอดขาย', 'ยอดสะสม', 'ตรอ', 'ประกันชีวิต']],
  ['form_paymentCurrentSame_life', 0, [true, false]],
] as const)('in %s, the options of the field at index %i have the values %j', (name, place, values) => {
  // Order and type both count: `0` and `1` must be numbers, not strings.
  expect((at(name, place).data as {value: unknown}[]).map(({value}) => value)).toEqual(values);
});

test('only the current address of a life insurance applicant requires `moo` and `road`', () => {
  const forms = ['Address_life', 'CurrentAddress_life', 'WorkAddress_life', 'Inherit_life'].concat([
    'Address_payer_life',
    'CurrentAddress_payer_life',
    'WorkAddress_payer_life',
  ]);
  // Looks only at fields inside rows; an entry without `rowitems` adds nothing. The pattern
  // matches the end of a `ref`, so `current_moo` counts as `moo`.
  const streets = forms.map((form) =>
    (definitions[`form_payment${form}`] as FormField[])
      .flatMap(({rowitems = []}) => rowitems)
      .filter(({ref = '', isRequire}) => isRequire && /(moo|alley|road)$/.test(ref))
      .map(({ref}) => ref),
  );
  // The lists follow the order of `forms`, so the second one belongs to `CurrentAddress_life`.
  expect(streets).toEqual([[], ['current_moo', 'current_road'], [], [], [], [], []]);
});
