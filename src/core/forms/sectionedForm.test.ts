import type {FormDefinition, FormField, SectionedForm} from '@/core/types/form';
import {isEmpty} from './empty';
import {getRefFromObject, getValuebyForm} from './flatForm';
import {questinEvent} from './questinEvent';
import {checkRule, getRefbyAPIForm, getValuebyFormAPI} from './sectionedForm';
import {calInsHome} from './sumInsured';
import {isGroupShown, isSectionShown} from './visibility';

test.each([
  [{ref: 'show', value: true}, {}, true],
  [{ref: 'kind', value: 'ต่างประเทศ'}, {kind: 'ในประเทศ'}, false],
  [{ref: 'plan', value: 1}, {plan: '1'}, true],
  [{ref: 'same', value: false}, {same: ''}, true],
  [{ref: 'same', value: false}, {}, false],
  [{ref: 'same', value: null}, {}, true],
  [{ref: 'car', value: 'NOT_NULL'}, {car: []}, false],
  [{ref: 'car', value: 'NOT_NULL'}, {car: '0'}, true],
  [{ref: 'company', value: 'NOT_EQUAL', condition: 'ก'}, {}, true],
  [{ref: 'company', value: 'NOT_EQUAL', condition: 'ก'}, {company: 'ก'}, false],
])('for a group with the condition %j and the answers %j, isGroupShown returns %j', (condition, answers, shown) => {
  expect(isGroupShown({form_condition: [condition], form_input: []}, answers)).toBe(shown);
  expect(isGroupShown({form_rule: [condition], form_input: []}, answers)).toBe(shown);
});

test('hides a section whose "show" condition is not met', () => {
  expect(isSectionShown({section_rule: [{ref: 'show', value: true}], section_form: []}, {})).toBe(false);
  expect(isSectionShown({section_form: []}, {})).toBe(true);
});

const identity = (region: string, maxLength: number) => ({
  form_rule: [{ref: 'region', value: region}],
  form_input: [{ref: 'id_card', rule: {require: true}, maxLength}],
});
const form: SectionedForm = {
  section: [
    {
      section_form: [
        identity('ไทย', 13),
        identity('ต่างประเทศ', 9),
        {
          form_condition: [{ref: 'company', value: 'NOT_EQUAL', condition: 'ก'}],
          form_input: [
            {type: 'ROW', ref: 'row', isRequire: true, rowitems: [{ref: 'zip', isRequire: true}, {ref: 'city'}]},
          ],
        },
      ],
    },
    {
      section_rule: [{ref: 'extra', value: 'yes'}],
      section_form: [{form_input: [{ref: 'more', isRequire: true, maxLength: 5}]}],
    },
  ],
};

test('ignores the answers to hidden fields', () => {
  const answers = {region: 'ไทย', id_card: '1-2345-67890-12-3', city: 0, more: 'ก'};
  expect(checkRule(form, answers)).toEqual({ruleRef: {id_card: 13}, rulePass: true});
  expect(getRefbyAPIForm(form, answers)).toEqual({id_card: answers.id_card, zip: undefined});
  expect(getValuebyFormAPI(form, answers)).toEqual({id_card: answers.id_card, zip: '', city: ''});
  expect(checkRule(form, {...answers, extra: 'yes', more: ''})).toEqual({
    ruleRef: {id_card: 13, more: 5},
    rulePass: false,
  });
  expect(checkRule(form, {company: 'ก'})).toEqual({ruleRef: {}, rulePass: true});
});

test.each([
  [{a: 'abc', b: 0}, true],
  [{a: 'abc', b: '0'}, false],
  [{a: []}, true],
  [{a: {}}, false],
  [{}, false],
])('isEmpty finds an empty answer in %j: %j', (answers, missing) => expect(isEmpty(answers)).toBe(missing));

test('returns the answers to a form without sections', () => {
  const fields: FormField[] = [{ref: 'name'}, {type: 'ROW', ref: 'file', rowitems: [{ref: 'day'}]}];
  const answers = {name: 0, day: new Date(2026, 0, 1), file: {uri: 'a'}};
  expect(getValuebyForm(fields, answers)).toEqual({name: '', day: answers.day});
  const copy = getRefFromObject(answers, fields);
  expect(copy).toEqual({name: '', day: answers.day, file: {uri: 'a'}});
  expect(copy.file).not.toBe(answers.file);
});

test('the answer "no" hides the follow-up questions and clears their answers', () => {
  const catalogue = [
    {id: 1, ref: 'ill', moreDetail: 2},
    {id: 2, ref: 'illness'},
    {id: 3, type: 'ROW', rowitems: [{ref: 'since'}]},
    {id: 4, ref: 'smokes'},
  ];
  const closed = [catalogue[0], {id: 2}, {id: 3}, catalogue[3]];
  const answers = {illness: 'ก', since: '2560', smokes: 'no'};
  expect(questinEvent(closed, catalogue, 'ill', 'yes', answers)).toEqual(catalogue);
  expect(questinEvent(catalogue, catalogue, 'ill', 'no', answers)).toEqual(closed);
  expect(answers).toEqual({illness: '', since: '', smokes: 'no'});
  expect(questinEvent(closed, catalogue, 'smokes', 'yes', answers)).toBeUndefined();
});

describe('the sum insured of a home', () => {
  const part = (ref: string, editable: boolean) => ({ref, calIns: true, inputProp: {editable}});
  const home: FormDefinition = [
    {
      section: [
        {section_form: [{form_input: [part('house', true), part('things', true), part('rest', false), {ref: 'note'}]}]},
      ],
    },
  ];
  const warn = jest.fn();
  beforeEach(() => warn.mockClear());

  test.each([
    ['things', {house: '30000', things: '20000'}, '100,000', {rest: '50,000'}, 0],
    // Exceeds the sum insured, so the changed amount is cleared.
    ['things', {house: '30000', things: '100000'}, '100000', {things: '', rest: '70,000'}, 1],
    // A part that the user hasn't entered yet stays empty.
    ['things', {house: '', things: '100000'}, '100000', {rest: ''}, 0],
    ['house', {house: '5'}, '', {rest: ''}, 0],
    ['note', {house: '900000'}, '100000', {}, 0],
  ])(
    'after a change of "%s" in the amounts %j, a sum insured of "%s" leads to the new amounts %j',
    (changed, answers, sum, patch, warnings) => {
      expect(calInsHome(answers, changed, home, sum, warn)).toEqual(patch);
      expect(warn).toHaveBeenCalledTimes(warnings);
    },
  );
});
