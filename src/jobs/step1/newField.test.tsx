/*
 * Checks that a field or document added to a form definition is required and submitted without
 * further changes. The definitions are mocked, then the colour is typed into the real screens, and
 * the job that they hand to the next step goes through the functions that build the submitted
 * parts. The document is checked without a screen.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import type {OpenRecord} from '@/core/types/records';
import {findMissingDocument} from '../step2/documents';
import {motorParts} from '../step2/motorParts';
import {nonMotorParts} from '../step2/nonMotorParts';
import Work1 from './Work1';
import Work1Non from './Work1Non';

// Replaces all form definitions by a field for the colour of the car and a tile for a required document.
jest.mock('@/forms/jobs/job', () => {
  // Keeps every export as an empty list, as modules call `map` or `filter` on the definitions
  // while they load.
  const emptyForms = Object.keys(jest.requireActual('@/forms/jobs/job')).map((name) => [name, []]);
  const colour = {id: 99, ref: 'car_color', type: 'INPUT', label: 'สีรถ', isRequire: true};
  const document = {id: 98, ref: 'img_tax', type: 'FILE', label: 'ภาษีรถ *', isRequire: true};
  // `addressCard` shows `form_work_2` by default, so this one field appears in both the motor and
  // the group form.
  return {...Object.fromEntries(emptyForms), form_work_2: [colour], form_work_4: [document]};
});

/**
 * Loading counts as failed if the postcode table or the titles are empty, so both have one entry.
 */
const answers = {
  '/system/get_detailwork_by_quonum': {arr_address: postalTable(['ก', 'เมือง', 'บางนา', '10002'])},
  '/default/work1': {data_title: [{label: 'นาง', type: 'บุคคลทั่วไป'}]},
};

test.each<[string, ComponentType, (job: never) => readonly (readonly [string, unknown])[]]>([
  ['a car', Work1, (job) => motorParts(job, {})],
  ['a group', Work1Non, (job) => nonMotorParts({flow: 'GROUP', job, formOBJ: {}, answers: {}})],
])(
  'the job form for %s submits a new field without code changes beyond the form definition',
  async (quo_num, Form, partsOf) => {
    const app = await openScreen(Form, {params: {item: {quo_num}, flow: 'GROUP', state: {quo_num}}, answers});
    expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
    await app.type('สีรถ', 'ขาว-ดำ');
    await app.press('ถัดไป');
    const {state: job} = app.moves[0][2] as OpenRecord;
    expect(partsOf(job as never)).toContainEqual(['car_color', 'ขาว-ดำ']);
  },
);

test('requires and submits a new car document without code changes beyond the form definition', () => {
  const tax = {uri: 'file:///tax.jpg', name: 'tax.jpg', type: 'image/jpeg'};
  const known = {img_idcard: tax, img_copy_car: tax};
  expect(findMissingDocument({quo_num: 'Q1'}, known)?.why.desc).toBe('ภาษีรถ');
  expect(findMissingDocument({quo_num: 'Q1'}, {...known, img_tax: tax})).toBeUndefined();
  expect(motorParts({quo_num: 'Q1'}, {img_tax: tax})).toContainEqual(['img_tax', tax]);
});
