/*
 * Checks what `completeForm` adds to small forms with a single section: fields for another
 * delivery address, and date formats.
 */
import {getFormFields} from '@/core/forms/sectionedForm';
import type {FormField, FormGroup} from '@/core/types/form';
import {completeForm} from './completeForm';

const delivery: FormField = {
  ref: 'sendtype',
  type: 'RADIO',
  data: ['ที่อยู่ตามกรมธรรม์', 'ที่อยู่ใหม่'].map((value) => ({label: value, value})),
};
/** Completes a form with these groups, and returns its fields. */
const completedFields = (...section_form: FormGroup[]) => getFormFields(completeForm([{section: [{section_form}]}]));

const zipcode = {ref: 'zipcode_new'};
/**
 * Has exactly one field, which the count in the test below relies on.
 */
const groupFor = (value: string): FormGroup => ({
  form_condition: [{ref: 'sendtype', value}],
  form_input: [{ref: 'own'}],
});

// A group for the policy's address doesn't count as having fields for a new one. A `ref` that ends
// in `_new` does, even without a condition.
test.each<[string, FormGroup[], boolean]>([
  ['has no such fields', [], true],
  ['only has fields for the address on the policy', [groupFor('ที่อยู่ตามกรมธรรม์')], true],
  ['has its own fields', [groupFor('ที่อยู่ใหม่')], false],
  ['always shows its own fields', [{form_input: [zipcode]}], false],
])('adds fields for another delivery address only if they are missing: the form %s', (_, groups, isAdded) => {
  const fields = completedFields({form_input: [delivery]}, ...groups);
  // The form starts with the delivery field and one field per group, so any further field was
  // added.
  expect(fields.length > 1 + groups.length).toBe(isAdded);
});

test('formats the start and the end of a journey as dates, unless the form specifies a format', () => {
  const [start, end] = completedFields({form_input: [{ref: 'start_date'}, {ref: 'end_date', format: 'date_war'}]});
  expect([start.format, end.format]).toEqual(['date', 'date_war']);
});
