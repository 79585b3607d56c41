/*
 * Checks the form definitions as data, without rendering them. The first test walks through the
 * exports of four modules and looks for objects that can still be changed; the second samples the
 * address forms.
 */
import {within} from '@test/constantTables';
import {flattenRows} from '@/core/forms/fields';
import * as addressForms from './addressForms';
import * as forms from './forms';
import * as keyForms from './keyForms';
import * as transportForms from './transportForms';

test('all form definitions are frozen', () => {
  const definitions = [forms, keyForms, transportForms, addressForms].flatMap((file) => Object.entries<unknown>(file));
  // A `Date` is exempt and may stay unfrozen.
  const isOpen = (part: object) => !(part instanceof Date) && !Object.isFrozen(part);
  // Guards against an empty pass: with no definitions collected, the next check would succeed
  // without testing anything.
  expect(definitions.length).toBeGreaterThan(50);
  // Compares names, so a failure lists the exports that contain an unfrozen part.
  expect(definitions.filter(([, form]) => [...within(form)].some(isOpen)).map(([name]) => name)).toEqual([]);
});

test('the address forms define their fields, required keys and initial values', () => {
  const {form_work_2, form_address_1, checkStateWork1Non, default_state} = addressForms;
  // Flattening is needed because fields inside a row would otherwise be missed.
  const refs = flattenRows([...form_work_2, ...form_address_1]).map(({ref}) => ref);
  expect(refs).toEqual(expect.arrayContaining(['house_no', 'amphoe', 'sendtype', 'mooban_new', 'province_new']));
  expect(checkStateWork1Non).toHaveLength(16);
  expect(default_state).toMatchObject({ratio_personal_4: 0, data_carreer: [], type_holder: 'บุคคลทั่วไป'});
});
