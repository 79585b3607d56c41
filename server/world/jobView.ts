import {isByInstalments} from '@/core/lib/payment/channels';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {JobDocuments, JobHistoryRecord} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {MotorPlan} from '@/core/records/plan';
import type {PolicyFacts} from '@/core/records/policy';
import {brands} from '../seed/cars';
import {insurerOf, logo} from '../seed/insurers';
import {salesStaff} from '../seed/news';
import {WEB} from './files';
import {fundPart} from './fund';
import type {Job} from './job';
import {amountOf, baht} from './money';

/** Default progress texts of jobs, by `status`. If there is none, `view` uses the name of the job's latest stage. */
const progress: Record<string, string> = {
  verify: 'เจ้าหน้าที่กำลังตรวจสอบ',
  'success-waitinstall': 'รอชำระงวดถัดไป',
  'un-active': 'ยกเลิกงาน',
};

export const isPolicyOut = ({timeline}: Job) => timeline.some(({title}) => title === 'ส่งสำเนากรมธรรม์');

/** Returns the URL of a document about a job. The document is created when it is requested. */
export const paper = (kind: string, {quo_num}: Job, type: 'pdf' | 'png' = 'pdf') =>
  `${WEB}/documents/${kind}/${quo_num}.${type}`;

const addressParts = ['address', 'district', 'amphoe', 'province', 'zipcode'] as const;

/**
 * Returns the address on the policy or, with the suffix "_new", a separate delivery address. Some forms send the whole
 * address in the `address` field, which is then returned unchanged.
 */
export function wholeAddress(job: Job, ending: '' | '_new' = ''): string {
  const [address = '', ...places] = addressParts.map((part) => job[`${part}${ending}`]);
  const zipcode = places.at(-1);
  return zipcode !== undefined && address.endsWith(zipcode) ? address : [address, ...places].filter(Boolean).join(' ');
}

/** A job as the servers return it. */
export interface JobResponse
  extends Omit<Job, 'submitted' | 'documents' | 'submittedAt' | 'signs'>,
    Pick<PaymentRecord, 'id_cus' | 'id_key'>,
    Pick<MotorPlan, 'company_logo'>,
    Pick<JobHistoryRecord, 'logo_path' | 'logo_brand' | 'tel_company' | 'email_company' | 'tel_sale' | 'line_ac'> {}

/**
 * Returns the amount that the pension fund for government officers pays. Checks the payment method, as a number of
 * instalments (`type_pay`) may be stored even if the customer pays in full.
 */
const fundOf = ({is_government_officer, amount_inc, chanel_main, type_pay}: Job) =>
  is_government_officer ? fundPart(amount_inc, isByInstalments(chanel_main) ? type_pay : 0) : 0;

/**
 * Returns the payment method. For a life premium that is paid by instalments, adds the payment interval, as the payment
 * screen does.
 */
const channelOf = ({chanel_main, pay_period}: Job) =>
  pay_period && isByInstalments(chanel_main) ? `${chanel_main} (${pay_period})` : chanel_main;

/** Texts that say whether a sale includes compulsory cover, keyed by `prb`. */
const purchases: Record<string, string> = {yes: 'ซื้อประกัน + พรบ', yeson: 'ซื้อพรบ อย่างเดียว'};

/** Formats the dates of a journey for display. */
const journeyDates = ({start_date, end_date}: Job): Pick<PolicyFacts, 'start_date' | 'end_date'> => ({
  start_date: convertStrToFormat(start_date, 'date'),
  end_date: convertStrToFormat(end_date, 'date'),
});

/** Returns a job as the servers send it: the stored fields, and those that are derived from them. */
export function view(job: Job): JobResponse {
  const {submitted: _, documents: __, submittedAt: ___, signs: ____, ...stored} = job;
  const {company = '', brandplan = ''} = job;
  const {tel, email} = insurerOf(company);
  const staff = salesStaff[0];
  const discount = amountOf(job.show_discount_ins);
  const ems = amountOf(job.show_ems_price);
  const fund = fundOf(job);
  const price = amountOf(job.amount_inc_prb) - fund;
  const commission =
    amountOf(job.com_insurance) + amountOf(job.com_prb) + amountOf(job.com_plus_new) - amountOf(job.discom);
  const distax = amountOf(job.distax ?? commission * 0.03);
  const brandLogo = brands.some(({brand}) => brand === brandplan) ? logo(brandplan) : '';
  const purchase = purchases[job.prb ?? ''] ?? 'ไม่รวม พรบ';
  const name_package = job.main?.name_package ?? job.p_name ?? '';
  const lifePlan: Partial<Job> = {name_package, cusnop: name_package, t_repair: name_package};
  return {
    ...stored,
    id_cus: job.cuscode,
    id_key: job.cuscode,
    company_url: logo(company),
    logo_path: logo(company),
    company_logo: logo(company),
    tel_company: tel,
    email_company: email,
    t_repair: job.type ? `ชั้น ${job.type} ${job.repair_type ?? ''}`.trim() : '',
    prb_name: purchase,
    prb_text: purchase,
    ...(job.flow === 'LIFE' && lifePlan),
    brandcar: job.brandplan,
    model_car: [job.seriesplan, job.sub_seriesplan, job.yearplan].filter(Boolean).join(' '),
    logo_brand: brandLogo,
    brand_url: brandLogo,
    event: job.event ?? progress[job.status] ?? job.timeline.at(-1)?.title ?? '',
    addressnew: wholeAddress(job, job.sendtype === 'ที่อยู่ใหม่' ? '_new' : ''),
    ...(job.start_date && journeyDates(job)),
    show_price_ins: baht(amountOf(job.amount_inc) - fund),
    show_price_prb: job.priceprb,
    show_discount_ins: discount,
    show_price_ins_count: baht(price - discount),
    // The delivery fee isn't added, because it is deducted from the commission.
    show_price_payment: baht(price - discount - (job.isPaidNet ? amountOf(job.com_final) : 0)),
    show_ems_price: ems,
    ch_main: channelOf(job),
    show_com_ins: job.com_insurance,
    show_com_prb: job.com_prb,
    distax: baht(distax),
    // Calculates the final commission, unless the payment screen has already sent it.
    show_price_com_count: baht(
      amountOf(job.com_final ?? commission + amountOf(job.coupon_addon) - distax - discount - ems),
    ),
    comcheck: job.comcheck ?? 'wait',
    tel_sale: staff.tel,
    line_ac: staff.line_ac,
  };
}

/** Returns data for the timeline of a tracked job, such as its tracking numbers and the URLs of its documents. */
export const documentUrlsAndTrackingNumbers = (job: Job): JobDocuments => ({
  prb: job.prb,
  chanel_main: job.chanel_main,
  quo_num: job.quo_num,
  reply_name: job.reply_name ?? '',
  bill_receipt: paper('receipt', job),
  bill_covernote: paper('covernote', job),
  bill_doc_installment_small: job.installments ? paper('contract', job) : '',
  bill_copyinsurance: isPolicyOut(job) ? paper('policy', job) : '',
  bill_prb: job.prb === 'no' ? '' : paper('compulsory', job),
  ems_insurance: job.ems_insurance ?? '',
  ems_gift: job.ems_gift ?? '',
});
