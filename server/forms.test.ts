/*
 * Tests the seed's application forms in two ways. Some tests pass a form and a set of answers to
 * the app's `getRefbyAPIForm` and look at the field names that come back. The others run the
 * handler scripts, which are stored as source text, and check the patch that a script returns for
 * a changed answer.
 */
import './environment';
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {runInNewContext} from 'node:vm';
import {getRefbyAPIForm} from '@/core/forms/sectionedForm';
import type {FormRequest} from '@/core/records/job';
import type {OpenRecord} from '@/core/types/records';
import {postalRows} from './seed/addresses';
import {applicationForm} from './seed/forms/application';
import {changeHandler, selectHandler} from './seed/forms/handlers';

/**
 * `answers` is spread last, so a test can replace the default individual policyholder.
 */
const required = (asked: FormRequest, answers: OpenRecord) =>
  Object.keys(getRefbyAPIForm(applicationForm(asked)[0], {type_holder: 'บุคคลทั่วไป', ...answers}));

test('hiding a question also hides the fields that depend on it', () => {
  const elsewhere = {benefit_type: 'name', p_address_type: 'ที่อยู่ใหม่'};
  const toHeirs = {benefit_type: 'statutory'};
  const cases: [flow: string, company: string, box: string, open: OpenRecord, closed: OpenRecord][] = [
    ['HEALTH', 'แอลเอ็มจีประกันภัย', 'ifquitted_when', {smoke: 'yesless20', smoke_quitted: 'yes'}, {smoke: 'no'}],
    ['PA', 'ไทยศรีประกันภัย', 'p_house_no', elsewhere, toHeirs],
    ['PA', 'คุ้มภัยโตเกียวมารีนประกันภัย', 'p_house_no', elsewhere, toHeirs],
    ['PA', 'ทิพยประกันภัย', 'p_house_no', elsewhere, toHeirs],
    ['PA', 'วิริยะประกันภัย', 'p_house_no', {benefit_type: 'name', benefit_address: 'other'}, toHeirs],
  ];
  // The closing answers are laid over the opening ones, so stale answers remain: with `toHeirs`,
  // `p_address_type` still asks for a new address, yet `p_house_no` must disappear.
  for (const [flow, company, box, open, closed] of cases)
    assert.deepEqual(
      [open, {...open, ...closed}].map((answers) => required({flow, company, plan: '1'}, answers).includes(box)),
      [true, false],
      `${flow} ${company}`,
    );
});

test('a company can be the policyholder in application forms for miscellaneous and group accident insurance', () => {
  // `holder` lists the first fields in order. The second case keeps the default `type_holder`, so
  // `type_insure` alone has to remove the last name.
  const cases: [asked: FormRequest, answers: OpenRecord, holder: string[]][] = [
    [{flow: 'MISCELL', company: 'บริษัทอื่น'}, {type_holder: 'นิติบุคคล', region: 'ไทย'}, ['title', 'name', 'tel', 'id_card']],
    [{flow: 'PA', company: 'ซมโปะประกันภัย'}, {type_insure: 'ประกันอุบัติเหตุกลุ่ม'}, ['name', 'tel', 'id_card']],
  ];
  for (const [asked, answers, holder] of cases) {
    const refs = required(asked, answers);
    assert.deepEqual(refs.slice(0, holder.length), holder);
    assert.ok(!refs.includes('lastname'));
  }
});

/**
 * The values cross into the new context as one JSON string, so functions and undefined properties
 * would be lost. The patch has that context's prototypes, so strict `deepEqual` would reject it
 * against a literal; compare its primitive values instead.
 */
const run = (handler: string, ...values: unknown[]): OpenRecord =>
  runInNewContext(`(${handler})(...JSON.parse(values))`, {values: JSON.stringify(values)});
const change = (ref: string, text: string, state: OpenRecord = {}) =>
  run(changeHandler, {ref, text, obj: {[ref]: text}, state, postlist: postalRows, fnc: {}});

test('a complete postcode fills in the province and the districts', () => {
  assert.deepEqual(
    [change('zipcode', '10200'), change('benefit_postcode', '10200')].map((patch) => [
      patch.province ?? patch.benefit_province,
      patch.amphoe ?? patch.benefit_district,
      (patch.data_sub_district ?? patch.data_districts_personal).length > 1,
    ]),
    [0, 1].map(() => ['กรุงเทพมหานคร', 'พระนคร', true]),
  );
  // Four digits are incomplete, and the province must then be an empty string, not absent.
  assert.equal(change('zipcode_new', '1020').province_new, '');
});

test('clears the ID number if a Thai customer travels abroad', () => {
  const emptied = (state: OpenRecord) => change('region', 'ไทย', state).id_card === '';
  const journeys = ['ญี่ปุ่น', 'ไทย (Thailand)'].map((destination) => ({travel_type: 'ต่างประเทศ', destination}));
  // Without a journey the number stays, Japan clears it, and Thailand as the destination keeps it.
  assert.deepEqual([{}, ...journeys].map(emptied), [false, true, false]);
});

test('selecting a district offers only sub-districts of the selected province', () => {
  const patch = run(selectHandler, 'amphoe', {amphoe: 'เมือง'}, postalRows, 'เมืองเชียงใหม่', '', {province: 'เชียงใหม่'});
  assert.ok(patch.data_sub_district.every((row: OpenRecord) => row.province === 'เชียงใหม่'));
  // Also fails for an empty list, which `every` would accept.
  assert.equal(patch.district, patch.data_sub_district[0].label);
});
