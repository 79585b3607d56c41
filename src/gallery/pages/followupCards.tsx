/*
 * Renders the follow-up, endorsement and renewal cards from records that share one base job.
 * Variants spread the job and then replace its status or add their own fields. The follow-up card
 * appears with a list of requests and with an empty one. Handlers are stubs, so pressing delete
 * changes nothing on the page.
 */
import {ContentScrollView} from '@/components/layout';
import {AccorDetailEndorse, AccorDetailFollow} from '@/dialogs/cards/followup/AccorDetailFollow';
import {AccorDetailFollowIns} from '@/dialogs/cards/followup/AccorDetailFollowIns';
import {AccorEndorse} from '@/dialogs/cards/followup/AccorEndorse';
import {AccorRenewal} from '@/dialogs/cards/followup/AccorRenewal';

const job = {
  quo_num: 'KV6912-00012',
  name: 'สมหญิง รักดีมีสุขสันต์วัฒนา',
  tel: '0812345678',
  number_car: '1กข1234',
  status: 'wait-endorse',
  company: 'บูรพาร่มเย็นประกันภัย',
  t_repair: 'ชั้น 1 ซ่อมอู่',
  date_warranty: '2026-12-29',
  assured_insurance_capital1: 450_000,
  amount_inc: 13_328,
  prb_name: 'มี พรบ.',
};

const reply = 'ได้รับเรื่องแล้ว บริษัทประกันภัยกำลังออกกรมธรรม์ คาดว่าจะจัดส่งภายใน 3 วันทำการ';
/**
 * Runs from the newest request to the oldest, with `num_click` falling from 3 to 1. The newest
 * still waits and has an empty `date_return`. Only the oldest has `remark` set to 'yes', along
 * with the reply text in `remarks`.
 */
const chases = [
  {num_click: 3, date_click: '2026-12-22 16:05:00', date_return: '', status: 'wait', remark: ''},
  {num_click: 2, date_click: '2026-12-15 10:30:00', date_return: '2026-12-16 09:12:00', status: 'active', remark: ''},
  {
    num_click: 1,
    date_click: '2026-12-08 14:20:00',
    date_return: '2026-12-09 11:45:00',
    status: 'active',
    remark: 'yes',
    remarks: reply,
  },
];

/**
 * Keeps the job's own status, 'wait-endorse', whereas the record after it sets a new one.
 */
const problem = {
  ...job,
  type: 'งานติดปัญหา',
  datetime: '2026-12-20 09:30:00',
  reply_reject: 'เอกสารสำเนารถไม่ชัดเจน กรุณาแนบใหม่',
};
const change = {...job, type: 'แจ้งสลักหลัง', status: 'success-endorse', datetime: '2026-12-18 13:00:00'};

/**
 * The total is a string here, because the second renewal card puts a sentence in its place instead
 * of an amount. `idcar` repeats the plate that the job holds as `number_car`.
 */
const renewal = {
  ...job,
  status: 'wait',
  idcar: '1กข1234',
  type_insure: 'ประกันรถ',
  date_diff: 'เหลือ 12 วัน',
  amount_inc_prb: '14500.50',
  sms_status: 1,
  sms_today: 1,
};
const nothing = () => {};

/** Cards for submitted jobs, endorsements and expiring policies. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <AccorDetailFollowIns item={chases} head={job} />
    <AccorDetailFollowIns item={[]} head={job} />
    <AccorEndorse item={[problem, change]} />
    <AccorDetailFollow item={job} />
    <AccorDetailEndorse item={job} />
    <AccorRenewal item={renewal} value={[0]} onDelete={nothing} openFlashMessage={nothing} />
    <AccorRenewal
      item={{...renewal, type_insure: 'ประกันบ้าน', amount_inc_prb: 'ติดต่อเจ้าหน้าที่'}}
      value={[0]}
      onDelete={nothing}
      openFlashMessage={nothing}
    />
  </ContentScrollView>
);
