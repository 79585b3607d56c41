import {day} from '../clock';
import type {Paper} from './document';
import type {Job} from './job';
import {amountOf, money} from './money';
import {renewalOffer} from './renewalOffer';

const names: Record<string, string> = {
  quotation: 'ใบเสนอราคา',
  receipt: 'ใบเสร็จรับเงิน',
  slip: 'หลักฐานการโอนเงิน',
  covernote: 'หนังสือคุ้มครองชั่วคราว',
  contract: 'สัญญาผ่อนชำระ',
  policy: 'สำเนากรมธรรม์',
  renewal: 'หนังสือแจ้งเตือนต่ออายุ',
  compulsory: 'สำเนากรมธรรม์ พ.ร.บ.',
  inspection: 'ใบตรวจสภาพรถ',
};

/** Formats a date as in Thai documents, with the year of the Buddhist era. */
export const thaiDate = (date = day()) => {
  const [year, month, dayOfMonth] = date.slice(0, 10).split('-');
  return `${dayOfMonth}/${month}/${Number(year) + 543}`;
};

/** Formats a price, or returns the text that some renewal offers contain instead of a price. */
const priceText = (price: unknown) => (amountOf(price) ? `${money(price)} บาท` : String(price ?? ''));

/** Returns the content of a document about a job, or `undefined` for an unknown type of document. */
export function jobPaper(kind: string, job: Job): Paper | undefined {
  if (!names[kind]) return undefined;
  const rows = job.installments ?? [];
  return {
    title: names[kind],
    subtitle: `เลขที่ ${job.quo_num}   วันที่ ${thaiDate(job.datestart)}`,
    facts: [
      ['ชื่อผู้เอาประกัน', job.name],
      ['ประเภทประกัน', job.type_insure],
      ['บริษัทประกัน', job.company ?? ''],
      ...(job.number_car
        ? ([
            ['รถยนต์', [job.brandplan, job.seriesplan, job.yearplan].filter(Boolean).join(' ')],
            ['เลขทะเบียน', `${job.number_car} ${job.carprovince ?? ''}`],
          ] as const)
        : []),
      [
        'ระยะเวลาคุ้มครอง',
        job.date_warranty ? `${thaiDate(job.date_warranty)} - ${thaiDate(job.date_exp ?? undefined)}` : '',
      ],
      ['ทุนประกัน', `${money(job.assured_insurance_capital1)} บาท`],
      kind === 'renewal'
        ? ['เบี้ยประกันปีต่อไป', priceText(renewalOffer(job).amount_inc_prb)]
        : ['เบี้ยประกันรวม', priceText(job.amount_inc_prb)],
    ],
    table:
      kind === 'contract' && rows.length
        ? {
            heads: ['งวดที่', 'ครบกำหนด', 'จำนวนเงิน'],
            rows: rows.map(({index, date, amount}) => [String(index), thaiDate(date), money(amount)]),
          }
        : undefined,
    notes: ['เอกสารนี้ออกโดยระบบอัตโนมัติ'],
  };
}
