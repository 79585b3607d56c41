/*
 * Checks the document rules of non-motor jobs: the captions of the tiles, the first required file
 * that is missing, and the one case that needs neither documents nor a signature. The tiles built
 * for a flow also supply the names for the missing documents, so the second group of tests builds
 * them before it searches.
 */
import type {NonMotorFlow} from '@/core/records/nonMotor';
import {form_work_non_file, form_work_non_home} from '@/forms/nonmotor/nonMotor';
import {findMissingNonMotorDocument, needsNoDocumentsOrSignature, nonMotorDocumentTiles} from './nonMotorDocuments';

const labels = (flow: NonMotorFlow, isReqCover: boolean, job = {}) =>
  nonMotorDocumentTiles(flow, {quo_num: 'KV1', ...job}, isReqCover)
    .flatMap(({rowitems = []}) => rowitems)
    .slice(0, 3)
    .map(({label}) => label);

// `isReqCover` only adds the asterisk to the caption of the application form. The passport
// replaces the ID card for travel abroad; a destination in Thailand keeps the ID card even when
// `travel_type` says abroad.
test.each([
  ['HOME', false, {}, ['ทะเบียนบ้าน *', 'บัตรประชาชน *', 'ใบคำขอ1']],
  ['RISK', true, {}, ['ทะเบียนบ้าน *', 'บัตรประชาชน *', 'ใบคำขอ1 *']],
  ['TRANS', true, {}, ['บัตรประชาชน *', 'รายการจดทะเบียนรถ *', 'ใบคำขอ *']],
  ['GROUP', false, {}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
  ['TRAVEL', true, {destination: 'ญี่ปุ่น', travel_type: 'ต่างประเทศ'}, ['พาสปอร์ต *', 'ใบคำขอ *', 'ใบคำขอ2']],
  ['TRAVEL', false, {destination: 'ไทย (Thailand)', travel_type: 'ต่างประเทศ'}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
  ['TRAVEL', false, {destination: 'ระยอง', travel_type: 'ในประเทศ'}, ['บัตรประชาชน *', 'ใบคำขอ', 'ใบคำขอ2']],
] as const)(
  'a %s job (application form required: %s) with %j starts with the document tiles %j',
  (flow, isReqCover, job, expected) => {
    expect(labels(flow, isReqCover, job)).toEqual(expected);
    // The shared form definitions keep their original captions.
    const shared = [form_work_non_home, form_work_non_file].map((form) => form[0].rowitems?.map(({label}) => label));
    // An override that wrote into the shared rows would change these captions for later jobs too.
    expect(shared.flat()).toEqual(expect.arrayContaining(['ใบคำขอ1 *', 'บัตรประชาชน *']));
  },
);

// A house registration doesn't count for a TRANS job, which needs the car's registration. In the
// last row, `img_request2` doesn't stand in for the required first page, `img_request1`.
test.each([
  ['HOME', false, 'img_idcard', 'ทะเบียนบ้าน'],
  ['RISK', false, 'img_idcard img_home_regis', undefined],
  ['TRANS', false, 'img_idcard img_home_regis', 'รายการจดทะเบียนรถ'],
  ['TRANS', true, 'img_idcard img_trans_regis img_request1', undefined],
  ['DISEASE', false, 'img_idcard', undefined],
  ['PA', true, 'img_idcard img_request2', 'ใบคำขอ'],
] as const)(
  'a %s job (application form required: %s) with the files "%s" lacks the document %s',
  (flow, isReqCover, refs, missing) => {
    const attached = Object.fromEntries(refs.split(' ').map((ref) => [ref, {uri: 'file:///a.jpg'}]));
    const tiles = nonMotorDocumentTiles(flow, {quo_num: 'KV1'}, isReqCover);
    expect(findMissingNonMotorDocument(flow, attached, tiles, isReqCover)?.why.desc).toBe(missing);
  },
);

// Each row that expects `false` differs from the first in exactly one condition: the staff flag,
// the flow or the insurer.
test.each([
  ['PA', 'ซมโปะประกันภัย', true, true],
  ['PA', 'ซมโปะประกันภัย', false, false],
  ['HOME', 'ซมโปะประกันภัย', true, false],
  ['PA', 'A', true, false],
] as const)(
  'for flow=%s, the insurer %s and isKVX=%s, needsNoDocumentsOrSignature returns %s',
  (flow, company, isKVX, expected) => {
    expect(needsNoDocumentsOrSignature(flow, {quo_num: 'KV1', company}, isKVX)).toBe(expected);
  },
);
