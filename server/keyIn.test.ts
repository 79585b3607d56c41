/*
 * Keys in manual quotations for the non-motor lines of business against the seeded forms and
 * lists, without a running server. `keyIn` starts from the initial answers, looks up which
 * required fields are still empty, and merges the patch that the rules return for one of them into
 * `values`, until nothing is left to answer. The app's own functions then say what is missing and
 * which answers would be sent. Two further tests cover which forms are completed and which are
 * left as they are.
 */
import './environment';
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {flattenRows} from '@/core/forms/fields';
import {findMissingInSections, getFieldGroups, getRefbyAPIForm, getValuebyFormAPI} from '@/core/forms/sectionedForm';
import {isGroupShown} from '@/core/forms/visibility';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {FieldOption, FormDefinition, FormField, ValueMap} from '@/core/types/form';
import {completeManualForm} from '@/quoting/nonmotor/key/completeManualForm';
import {initialNonMotorKeyAnswers, manualQuotationFormValues} from '@/quoting/nonmotor/key/keyForm';
import {manualQuotationRules} from '@/quoting/nonmotor/key/manualQuotationRules';
import {keyInForm} from './seed/forms/keyIn';
import {keyLists} from './seed/keyLists';

/**
 * Fills in the missing fields one after the other, until the form is complete or can't be filled in any further. `kind`
 * is the index of the option for the type of insurance, `other` the index for all other option lists except years of
 * birth.
 */
function keyIn(flow: NonMotorFlow, kind: number, other: number) {
  const lists = keyLists(flow, 'KV10001');
  const rules = manualQuotationRules(flow, lists);
  let values: ValueMap = {
    ...initialNonMotorKeyAnswers(),
    ...manualQuotationFormValues(flow, {lists, form: keyInForm(flow)}, initialNonMotorKeyAnswers()),
  };
  const form: FormDefinition = values.form;
  // The index is capped at the end of the list, so `Number.POSITIVE_INFINITY` picks the last of
  // three options at index 2. An empty list gives index -1 and therefore `undefined`.
  const entryOf = (ref: string, list: readonly FieldOption[] = []) =>
    list[Math.min(ref === 'type_insure' ? kind : other, list.length - 1)];

  const answer = (field: FormField): ValueMap | undefined => {
    const {ref = '', type, data, dataName, rule, maxLength = rule?.length ?? 4} = field;
    // Only an explicit `false` closes a field, and a setting in `inputProp` takes precedence over
    // the one in `rule`.
    const isClosed = (field.inputProp?.editable ?? field.rule?.editable) === false;
    if (isClosed) return undefined;
    if (type === 'DROPDOWN') {
      const list = values[(data as string) ?? dataName];
      // A fixed year of birth keeps the age the same whichever index is tested.
      const option = ref === 'birth_year' ? {label: '2533', value: '2533'} : entryOf(ref, list);
      return option && rules.onPick(field, option, values, {places: []});
    }
    const answer = () => {
      if (type === 'RADIO') return entryOf(ref, data as FieldOption[])?.value;
      return type === 'DATE_V2' ? new Date() : '9'.repeat(maxLength);
    };
    return rules.onChange({ref, value: answer()}, values, {places: []});
  };
  // Reads the current `values` at each call, as an answer can show or hide other groups.
  const missing = () =>
    getFieldGroups(form)
      .filter((group) => isGroupShown(group, values))
      .flatMap(({form_input}) => flattenRows(form_input))
      .filter(({ref = ''}) => ref in getRefbyAPIForm(form[0], values) && !values[ref]);

  // The limit ends the loop if a patch leaves its own field empty, since the same field would then
  // be found again forever.
  for (let step = 0; step < 60; step++) {
    // Once a patch is found, `??` skips `answer` for the remaining fields, so each step applies
    // one patch.
    const patch = missing().reduce<ValueMap | undefined>((found, field) => found ?? answer(field), undefined);
    if (!patch) break;
    values = {...values, ...patch};
  }
  return {
    missing: findMissingInSections(form[0], values)?.why,
    answers: getValuebyFormAPI(form[0], values),
  };
}

const flows: NonMotorFlow[] = ['HOME', 'RISK', 'PA', 'TRANS', 'TRAVEL', 'HEALTH', 'DISEASE', 'MISCELL', 'GROUP'];

test('a quotation can be entered manually for every non-motor line of business', () => {
  for (const flow of flows)
    for (const kind of [0, 1, 2])
      for (const other of [0, 1, Number.POSITIVE_INFINITY]) {
        const {missing, answers} = keyIn(flow, kind, other);
        // Comparing the indexes too makes a failure show which combination caused it.
        assert.deepEqual({flow, kind, other, missing}, {flow, kind, other, missing: undefined});
        assert.ok(answers.company && answers.amount, `${flow}: no insurer or premium to quote`);
      }
});

test('leaves a form alone that already has a field for the premium of group cover', () => {
  const complete = completeManualForm(keyInForm('PA'));
  // Shows that the form does get completed, without which the next comparison would prove nothing.
  assert.notDeepEqual(complete, keyInForm('PA'));
  assert.deepEqual(completeManualForm(complete), complete);
});

test('keeps lists of premiums in forms for other lines of business', () => {
  const sent = {lists: keyLists('HEALTH', 'KV10001'), form: keyInForm('PA')};
  assert.deepEqual(manualQuotationFormValues('HEALTH', sent, initialNonMotorKeyAnswers()).form, sent.form);
});
