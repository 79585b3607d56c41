import type {NonMotorFlow} from '@/core/records/nonMotor';
import {form_work_non_file, form_work_non_home} from '@/forms/nonmotor/nonMotor';
import {hasNonMotorDocuments, isWithoutDocuments, nonMotorTiles} from './nonMotorDocuments';

const labels = (flow: NonMotorFlow, isReqCover: boolean, job = {}) =>
  nonMotorTiles(flow, {quo_num: 'KV1', ...job}, isReqCover)
    .flatMap(({rowitems = []}) => rowitems)
    .slice(0, 3)
    .map(({label}) => label);

test.each([
  ['HOME', false, {}, ['ทะเบียนบ้าน *', 'บัตรประชาชน *', 'ใบคำขอ1']],
  ['RISK', true, {}, ['ทะเบียนบ้าน *', 'บัตรประชาชน *', 'ใบคำขอ1 *']],
  ['TRANS', true, {}, ['บัตรประชาชน *', 'รายการจดทะเบียนรถ *', 'ใบคำขอ *']],
  ['GROUP', false, {}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
  ['TRAVEL', true, {destination: 'ญี่ปุ่น', travel_type: 'ต่างประเทศ'}, ['พาสปอร์ต *', 'ใบคำขอ *', 'ใบคำขอ2']],
  ['TRAVEL', false, {destination: 'ไทย (Thailand)', travel_type: 'ต่างประเทศ'}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
  ['TRAVEL', false, {destination: 'ระยอง', travel_type: 'ในประเทศ'}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
] as const)('%s, application wanted %s, %j: %j', (flow, isReqCover, job, expected) => {
  expect(labels(flow, isReqCover, job)).toEqual(expected);
  // The next job starts with the captions as they were.
  const shared = [form_work_non_home, form_work_non_file].map((form) => form[0].rowitems?.map(({label}) => label));
  expect(shared.flat()).toEqual(expect.arrayContaining(['ใบคำขอ1 *', 'บัตรประชาชน *']));
});

test.each([
  ['HOME', false, 'img_idcard', false],
  ['RISK', false, 'img_idcard img_home_regis', true],
  ['TRANS', false, 'img_idcard img_home_regis', false],
  ['TRANS', true, 'img_idcard img_trans_regis img_request1', true],
  ['DISEASE', false, 'img_idcard', true],
  ['PA', true, 'img_idcard img_request2', false],
] as const)('%s, application wanted %s, with %s: complete is %s', (flow, isReqCover, refs, isComplete) => {
  const attached = Object.fromEntries(refs.split(' ').map((ref) => [ref, {uri: 'file:///a.jpg'}]));
  expect(hasNonMotorDocuments(flow, attached, isReqCover)).toBe(isComplete);
});

test.each([
  ['PA', 'ซมโปะประกันภัย', true, true],
  ['PA', 'ซมโปะประกันภัย', false, false],
  ['HOME', 'ซมโปะประกันภัย', true, false],
  ['PA', 'A', true, false],
] as const)('%s of %s, sold by tele-sales %s: without documents is %s', (flow, company, isKVX, expected) => {
  expect(isWithoutDocuments(flow, {quo_num: 'KV1', company}, isKVX)).toBe(expected);
});
