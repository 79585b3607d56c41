import type {EndorseEntry} from '@/core/records/followup';
import {day} from '../clock';

/** A seller's request to change an issued policy. The reply (`reply_reject`) is empty until the insurer sends it. */
export interface Endorsement
  extends Pick<EndorseEntry, 'type' | 'status' | 'datetime' | 'reply_reject_back' | 'reply_reject' | 'date_return'> {
  /** Date on which the seller last reminded the insurer of the request. */
  chased?: string;
  /** Types of the documents that the insurer sent with its reply. */
  papers?: string[];
}

export const endorsement = (
  datetime: string,
  requestedChange: string,
  overrides: Partial<Endorsement> = {},
): Endorsement => ({
  type: 'แจ้งสลักหลัง',
  status: 'wait-endorse',
  datetime,
  reply_reject_back: requestedChange,
  reply_reject: '',
  date_return: '',
  ...overrides,
});

/** Returns three endorsements: a pending one, a pending one with a reminder sent today, and an answered one. */
export const seedEndorsements = () => [
  endorsement(`${day(-2)} 10:20:00`, 'ขอแก้ไขทะเบียนรถจากป้ายแดงเป็น 5กท 1234 กรุงเทพมหานคร'),
  endorsement(
    `${day(-6)} 15:05:00`,
    'ขอเปลี่ยนที่อยู่หน้ากรมธรรม์เป็นบ้านเลขที่ 99/1-2 หมู่ 4 ตำบลสุเทพ อำเภอเมืองเชียงใหม่ จังหวัดเชียงใหม่ 50200',
    {chased: day()},
  ),
  endorsement(`${day(-20)} 09:40:00`, 'ขอแก้ไขนามสกุลผู้เอาประกันภัยให้ตรงกับบัตรประชาชน', {
    status: 'success-endorse',
    reply_reject: 'แก้ไขเรียบร้อยแล้ว',
    date_return: `${day(-14)} 11:30:00`,
    papers: ['policy', 'covernote'],
  }),
];
