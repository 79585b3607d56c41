/*
 * Checks how `setFormatTimeline` picks a template from the compulsory cover, the payment method
 * and the membership, then overlays the reached stages on it. The cases vary one shared job, while
 * the membership comes from the session store. Reached stages show in red and the others keep the
 * grey of the template.
 */
import {timeline_ins_only_credit, timeline_only_member} from '@/constants/jobs/timelines';
import type {PayChannel} from '@/core/lib/payment/channels';
import type {JobDocuments} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import {setFormatTimeline} from './timeline';

const job: JobDocuments = {
  prb: 'no',
  chanel_main: 'โอนเงิน',
  quo_num: 'Q1',
  reply_name: 'R1',
  ems_gift: 'G1',
  ems_insurance: 'I1',
};
/**
 * Builds a reached stage as the server would send it. The title must match one of the server's
 * titles exactly, otherwise the stage is skipped.
 */
const at = (title: string, description = '') => ({title, description});
const titles = (stages: {title?: string}[]) => stages.map(({title}) => title);

// The store is shared by all tests, and some of them switch to a member, so each test must start
// as a non-member.
beforeEach(() => sessionStore.set({isMember: false}));

test('returns the template of the timeline unchanged if no stage has been reached', () => {
  for (const reached of [undefined, null]) expect(setFormatTimeline(job, reached)).toEqual(timeline_ins_only_credit);
  // The last payment method isn't known to this version of the app.
  for (const chanel_main of ['ผ่อนบัตรเครดิต', 'ผ่อนโอน', 'ผ่อนบัตร 0%'])
    expect(setFormatTimeline({...job, chanel_main: chanel_main as PayChannel})).toHaveLength(6);
  expect(setFormatTimeline({...job, chanel_main: ''})).toEqual([]);
  expect(setFormatTimeline({...job, chanel_main: undefined})).toEqual([]);
  sessionStore.set({isMember: true});
  expect(setFormatTimeline(job)).toEqual(timeline_only_member);
});

test('the first stages of the timeline have other titles for members than for agents', () => {
  sessionStore.set({isMember: true});
  const stages = setFormatTimeline(job, [at('รับงานเข้าระบบ'), at('แจ้งเปิดกรมธรรม์')]);
  expect(titles(stages)).toEqual([
    'ยืนยันคำสั่งซื้อ',
    'บริษัทประกันรับเรื่อง',
    'ส่งสำเนากรมธรรม์',
    'ส่งเลขติดตาม กรมธรรม์',
    'ทำรายการเสร็จสิ้น',
  ]);
  expect(stages[0]).toMatchObject({press: 'cover', type: 'cover', quo_num: 'Q1', circleColor: '#f41f2c'});
  expect(stages[2].circleColor).toBe('#ccc');
  // The templates are shared constants. This fails if the call above wrote its red stages into the
  // template instead of a copy.
  expect(setFormatTimeline(job)).toEqual(timeline_only_member);
});

test('uses the last of two entries for the same stage', () => {
  const stages = setFormatTimeline({...job, bill_copyinsurance: 'b'}, [
    at('ส่งสำเนากรมธรรม์', 'first'),
    at('ส่งสำเนากรมธรรม์', 'second'),
    at('ส่ง EMS พัสดุ'),
  ]);
  expect(stages[2]).toMatchObject({description: 'second', press: 'copy_insurance', files: ['b']});
  // The timeline for this payment method has no parcel stage, so that entry is dropped. Both other
  // entries write to index 2, which leaves one coloured stage.
  expect(stages.filter(({circleColor}) => circleColor !== '#ccc')).toHaveLength(1);
});

test.each([
  ['no', 'โอนเงิน', 'ส่ง EMS กรมธรรม์', 3, 'EMS', 'I1'],
  ['no', 'ผ่อนชำระ', 'ส่ง EMS กรมธรรม์', 4, undefined, 'I1'],
  ['yes', 'โอนเงิน', 'ส่ง EMS กรมธรรม์', 5, undefined, 'I1'],
  ['yes', 'โอนเงิน', 'ส่ง EMS พัสดุ', 4, 'EMS', 'G1'],
  ['yeson', 'โอนเงิน', 'รับงานเข้าระบบ', 0, undefined, undefined],
  ['yeson', 'โอนเงิน', 'แจ้งเปิดพรบ', 1, 'insurance', 'R1'],
] as const)(
  'with compulsory cover "%s" and the payment method %s, the stage "%s" is at index %i',
  (prb, chanel_main, title, position, press, code) => {
    // `at` sets neither `press` nor `code_id`, so both values come from the details added for the
    // stage.
    const stage = setFormatTimeline({...job, prb, chanel_main}, [at(title)])[position];
    expect([stage.circleColor, stage.press, stage.code_id]).toEqual(['#f41f2c', press, code]);
  },
);
