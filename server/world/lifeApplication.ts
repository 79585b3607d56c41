import {renderPng, svg} from '../drawing/svg';
import type {Paper} from './document';
import type {Job} from './job';
import {amountOf, money} from './money';
import {thaiDate} from './papers';

/** Names of the form fields in which signatures are uploaded. */
export type SignaturePart = 'img_sign' | 'img_sign_payer' | 'img_sign_agent';

/** The signatures of a life insurance application as PNG images, and the place where they were made. */
export interface Signatures extends Partial<Record<SignaturePart, Buffer>> {
  location?: string;
  /** Whether the customers sign the printed application. */
  isOnPaper?: boolean;
}

export const signaturesOf = (job: Job): Signatures => job.signs ?? {};

const applicationOf = ({application = {}}: Job) => application;
const words = (...parts: unknown[]) => parts.filter(Boolean).join(' ');

/** Whether another person pays the premium for the insured. Only then does the application contain `payer_sex`. */
export const hasPayer = (job: Job) => applicationOf(job).payer_sex !== undefined;

/** Returns the customers who must sign: the insured, and the person who pays in their place, if any. */
export function customersOf(job: Job): {part: SignaturePart; who: string; name: string}[] {
  const {payer_title, payer_name, payer_lastname} = applicationOf(job);
  const payer = {who: 'ผู้ชำระเบี้ยประกันภัย', name: words(`${payer_title ?? ''}${payer_name ?? ''}`, payer_lastname)};
  return [
    {part: 'img_sign', who: 'ผู้เอาประกันภัย', name: words(job.title, job.name)},
    ...(hasPayer(job) ? [{part: 'img_sign_payer' as const, ...payer}] : []),
  ];
}

export function isSignedByCustomers(job: Job) {
  const signs = signaturesOf(job);
  return signs.isOnPaper === true || customersOf(job).every(({part}) => signs[part]);
}

export const awaitsCustomers = (job: Job) => job.sign_method === 'online' && job.status === 'sign';

/** Draws a fake signature that differs from name to name. */
function scrawl(name: string) {
  const strokes = [...name].map((sign, at) => {
    const height = 20 + (sign.charCodeAt(0) % 37);
    return `q${6 + (at % 3) * 2} ${-height} 12 0 t6 ${at % 2 ? 6 : -6}`;
  });
  const path = `M20 70 ${strokes.join(' ')} q60 -30 40 -4`;
  return renderPng(
    svg(
      120 + name.length * 18,
      100,
      `<path d="${path}" fill="none" stroke="#1A2B6D" stroke-width="4" stroke-linecap="round"/>`,
    ),
    600,
  );
}

/** Marks an application as signed online, and adds fake signatures of all customers. */
export function addFakeSignatures(job: Job) {
  const signatures = customersOf(job).map(({part, name}) => [part, scrawl(name)]);
  job.signs = {...job.signs, ...Object.fromEntries(signatures)};
  job.status = 'sign-succ';
}

/** Returns the application as a document, with the signatures made so far. */
export function applicationPaper(job: Job): Paper {
  const form = applicationOf(job);
  const signs = signaturesOf(job);
  const head = {title: 'ใบคำขอเอาประกันชีวิต', subtitle: `เลขที่ ${job.quo_num}   วันที่ ${thaiDate(job.datestart)}`};
  const signers = [
    ...customersOf(job).map(({part, who}) => [who, signs[part]] as const),
    ['นายหน้าประกันชีวิต', signs.img_sign_agent] as const,
  ];
  const [, payer] = customersOf(job);
  const {beneficiary: beneficiaries = []} = form;
  const {main = {}} = job;
  return {
    ...head,
    facts: [
      ['ผู้เอาประกันภัย', words(job.title, job.name)],
      ['เลขบัตรประชาชน', form.idcard ?? job.idcard],
      ['วันเกิด', job.birthDate ? thaiDate(job.birthDate) : ''],
      ['เบอร์โทรศัพท์', job.tel],
      ['บริษัทประกัน', job.company ?? ''],
      ['แบบประกัน', main.name_package ?? job.p_name ?? ''],
      ['ทุนประกัน', `${money(main.sum_insured ?? job.assured_insurance_capital1)} บาท`],
      ['เบี้ยประกัน', `${money(amountOf(job.amount_inc))} บาท (${job.pay_period ?? 'รายปี'})`],
      ['เขียนที่', signs.location ?? ''],
    ],
    signers,
    next: {
      ...head,
      facts: [['ผู้ชำระเบี้ยประกันภัย', payer?.name ?? 'ผู้เอาประกันภัย']],
      table: {
        heads: ['ผู้รับประโยชน์', 'ความสัมพันธ์', 'ร้อยละ'],
        rows: beneficiaries.map(({title, name, lastname, relation, percent}) => [
          words(`${title}${name}`, lastname),
          relation,
          percent,
        ]),
      },
      notes: ['ข้าพเจ้าขอรับรองว่าข้อความในใบคำขอนี้เป็นความจริงทุกประการ'],
      signers,
    },
  };
}
