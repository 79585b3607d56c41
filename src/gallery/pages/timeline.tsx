/*
 * Renders the same job's timeline three times, passing the first one, four or seven steps through
 * `setFormatTimeline` before the card gets them.
 */
import {ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {setFormatTimeline} from '@/core/lib/jobs/timeline';
import {AccorTimeline} from '@/dialogs/cards/jobs/AccorTimeline';

const job = {
  prb: 'yes',
  quo_num: 'KV6912-00001',
  reply_name: 'RP70156',
  ems_gift: 'EG100000977TH',
  ems_insurance: 'EK100000977TH',
};
/**
 * The index sets both day and minute, so step 4 is dated `2026-12-13 09:33:00`. The minute stays
 * valid for up to ten steps.
 */
const reached = [
  'รับงานเข้าระบบ',
  'แจ้งเปิดกรมธรรม์',
  'ส่งสำเนาพรบ',
  'ส่งสำเนากรมธรรม์',
  'ส่ง EMS พัสดุ',
  'ส่ง EMS กรมธรรม์',
  'ทำรายการเสร็จสิ้น',
].map((title, i) => ({title, description: `2026-12-${10 + i} 09:3${i}:00`}));

/** The timeline of a job: at the start, halfway and completed. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING}}>
    {[1, 4, 7].map((count) => (
      <AccorTimeline key={count} item={setFormatTimeline(job, reached.slice(0, count))} state={job} />
    ))}
  </ScrollView>
);
