import {day} from '../clock';

/** A change of a policy that the seller has asked for. */
export interface Endorsement {
  type: string;
  status: 'wait-endorse' | 'success-endorse';
  datetime: string;
  /** What the seller wants changed. */
  reply_reject_back: string;
  /** What the staff or the insurer answered. */
  reply_reject: string;
  date_return: string;
  /** Day of the last chase. */
  chased?: string;
  /** Kinds of the papers with which the insurer answered. */
  papers?: string[];
}

export const endorsement = (datetime: string, wanted: string, more: Partial<Endorsement> = {}): Endorsement => ({
  type: 'แจ้งสลักหลัง',
  status: 'wait-endorse',
  datetime,
  reply_reject_back: wanted,
  reply_reject: '',
  date_return: '',
  ...more,
});

/** One that can be chased, one that was chased today, and one that the insurer has answered. */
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
