/*
 * Takes a sale from the user's payment choices to a completed payment, and prepares QR codes and
 * card links for paying online. The choices are saved on the job first, since completing the
 * payment reads the coupon code from there. Online payments register an invoice in
 * `world.invoices` under a reference. Completing one of them requires that the job already has the
 * status "tran-succ", whereas a slip or card details can set that status directly. Further
 * handlers return a job for correction or show how it was paid.
 */
import {paymentMethodKind} from '@/core/lib/payment/channels';
import {NET_OF_COMMISSION} from '@/core/lib/payment/figures';
import {
  GENERATE_QRCODE,
  GET_DETAIL_EDIT,
  GET_DETAIL_EDIT_NON,
  GET_DETAIL_PAYMENT,
  GET_LINK_CREDIT_CARD,
  SAVE_FINAL_CINSTALL,
  SAVE_FINAL_CREDIT,
  SAVE_FINAL_TINSTALL,
  SAVE_FINAL_TRAN,
  SAVE_PAYMENT_TRAN,
  SAVE_PAYMENT_TRAN_NON,
  SAVE_TRAN_LIFE,
} from '@/core/net/endpoints';
import type {FinalPayment, PaidSale, SentChoices, ThaiQr} from '@/core/records/payment';
import {day, stamp} from '../clock';
import {parseRecord} from '../http/parseRecord';
import {Refusal} from '../http/refusal';
import {get, type Needs, post, type Route, type SignedCall} from '../http/routes';
import {assignFields} from '../world/assignFields';
import {setCoverEnd} from '../world/cover';
import {WEB} from '../world/files';
import {installmentOf, payInstallment, spread} from '../world/installments';
import type {Job} from '../world/job';
import {view} from '../world/jobView';
import {amountOf, baht} from '../world/money';
import {jobOfReference} from '../world/paid';
import {thaiDate} from '../world/papers';
import {claimSlip, slipRefused} from '../world/slips';
import {thaiQr} from '../world/thaiQr';
import {QUOTATION} from './requestedJob';

/** Fields with the user's choices on the payment screen, copied from the request to the job. */
const savedChoices = [
  'chanel_main',
  'chanel',
  'type_pay',
  'condition_install',
  'percent_install',
  'show_ems_type',
  'show_ems_price',
  'show_discount_ins',
  'date_warranty',
  'comcheck',
  'com_cheer',
  'com_final',
  'distax',
  'coupon_addon',
  'code_show',
  'product_addon',
  'is_special_product',
  'discount_special',
] satisfies readonly (keyof Job)[];

function saveChoices({body, world, user}: SignedCall<SentChoices>) {
  const job = world.saleOf(body.quo_num, user);
  // Copies just the listed fields that the request contains. A field left out keeps its earlier
  // value, so the screen can send part of its choices.
  Object.assign(job, Object.fromEntries(savedChoices.filter((key) => key in body).map((key) => [key, body[key]])));
  // Has to follow the copy, so that it works with the choices just saved, such as `date_warranty`.
  setCoverEnd(job);
  // In the request, `discom` is the remaining commission. In the job, it is the deduction for instalments.
  const isByInstalments = Number(job.type_pay) > 1;
  // With a full commission of 1000 and 400 remaining, the deduction is 600. Without instalments it
  // is reset to 0, which clears the value of an earlier choice.
  job.discom = isByInstalments ? baht(amountOf(body.show_com_ins) - amountOf(body.discom)) : 0;
  // Members always pay the price less the commission, except for life insurance.
  job.isPaidNet =
    Number(job.type_pay) === NET_OF_COMMISSION || (user.profile.type_agent === 'buy' && job.flow !== 'LIFE');
  // Looks up the code in the request, not the one on the job. If no campaign matches,
  // `condition_map` becomes null, so the conditions of a previously chosen coupon don't linger.
  const coupon = world.campaigns.find(({code_show}) => code_show === body.code_show);
  job.condition_map = coupon?.condition_map ?? null;
  return {quo_num: job.quo_num};
}

/** Completes a payment. Requires a payment slip, card details, or an online payment that has already arrived. */
function completePayment({body, files, world, user}: SignedCall<FinalPayment>) {
  const job = world.saleOf(body.quo_num, user);
  // Slips are recognised by the prefix of their form field, and the first match is used.
  const proof = files.find(({field}) => field.startsWith('bill_'));
  // A job that already has this status skips the checks, which lets the app finish an online
  // payment after the money has arrived.
  if (job.status !== 'tran-succ') {
    // For these two ways of paying, a slip can't stand in for the money, so the request is refused
    // even if a file is attached.
    if (body.clickbank === 'qrcode' || body.clickbank === 'CreditCard') throw new Refusal('ยังไม่ได้รับการชำระเงิน');
    if (!body.name_credit && !proof) throw slipRefused('อ่านสลิปไม่ได้');
  }
  // Runs before the job is changed, so a slip refused here leaves the job as it was. Card payments
  // skip this step, but their file is still saved as `bill_slip` below.
  if (proof && !body.name_credit) claimSlip(world, proof, job.quo_num);
  assignFields(job, {
    status: 'tran-succ',
    clickbank: body.clickbank,
    name_credit: body.name_credit ?? job.name_credit ?? '',
    chanel_main: body.chanel_main,
    chanel: body.chanel,
    type_pay: Number(body.type_pay) || 0,
    bill_slip: proof ? world.files.save(proof) : (job.bill_slip ?? ''),
  });
  // Matches the owner as well as the code, because several users may hold a coupon with the same
  // code.
  const coupon = world.coupons.find(({code_show, cuscode}) => code_show === job.code_show && cuscode === job.cuscode);
  if (coupon) assignFields(coupon, {status: 'use', quo_num: job.quo_num});
  return job;
}

/**
 * Completes the payment like a single one, then attaches the instalment plan to the job.
 */
function completeInstallmentPayment(call: SignedCall<FinalPayment>) {
  const {body} = call;
  // `numpay` wins if it is a number other than 0, otherwise `type_pay` gives the count. The check
  // comes before `completePayment`, so a count of 0 or 1 is refused while the job is still
  // untouched.
  const count = Number(body.numpay) || Number(body.type_pay);
  if (count < 2) throw new Refusal('กรุณาเลือกจำนวนงวด');
  const job = completePayment(call);
  const rows = spread(amountOf(body.amount_pay), count, day(), parseRecord(body.arr_price, []));
  // Online card payments cover all instalments, other payments only the first.
  const paid = body.clickbank === 'CreditCard' ? rows : rows.slice(0, 1);
  // `paid` holds the same row objects as `rows`, so marking them here also marks them in the plan
  // stored on the next line. Of 6 instalments paid by slip, the first becomes "success" and 5 stay
  // open.
  for (const row of paid) payInstallment(row, 'success', {clickbank: body.clickbank, bill_url: job.bill_slip});
  job.installments = rows;
  return {quo_num: job.quo_num};
}

/**
 * Builds the data for the correction form. Later fields replace earlier ones of the same name, so
 * the names and defaults below win over those from `view` and the documents.
 */
const jobToCorrect = ({query, world, user}: SignedCall) => {
  const job = world.jobOf(query.quo_num, user);
  // Splits a year-first date and converts the year to the Buddhist era used in Thailand:
  // "1990-05-12" becomes day "12", month "05" and year "2533". Without a birth date, all three
  // parts are empty strings.
  const [year = '', month = '', dayOfMonth = ''] = String(job.birthDate ?? '').split('-');
  const {address, district, city, province, postcode} = user.profile;
  return {
    ...view(job),
    ...job.documents,
    name: job.firstname ?? job.name,
    id_card: job.idcard ?? '',
    birth_day: dayOfMonth,
    birth_month: month,
    birth_year: year ? String(Number(year) + 543) : '',
    profile: {address, district, city, province, postcode},
    // The form for life insurance jobs doesn't ask for a delivery option, so `sendtype` may be missing.
    sendtype: job.sendtype || 'ที่อยู่ตามกรมธรรม์',
  };
};

const alreadyPaid = () => new Refusal('เลขรายการนี้ชำระเงินแล้ว');

const SLIP: Needs<FinalPayment> = {...QUOTATION, chanel_main: 'ช่องทางชำระเงิน'};

export const payment: Route[] = [
  post(SAVE_PAYMENT_TRAN, saveChoices, QUOTATION),
  post(SAVE_PAYMENT_TRAN_NON, saveChoices, QUOTATION),
  post(SAVE_TRAN_LIFE, saveChoices, QUOTATION),
  post(SAVE_FINAL_TRAN, (call) => ({quo_num: completePayment(call).quo_num}), SLIP),
  post(SAVE_FINAL_CREDIT, (call) => ({quo_num: completePayment(call).quo_num}), SLIP),
  post(SAVE_FINAL_TINSTALL, completeInstallmentPayment, SLIP),
  post(SAVE_FINAL_CINSTALL, completeInstallmentPayment, SLIP),
  get(GET_DETAIL_EDIT, jobToCorrect, QUOTATION),
  get(GET_DETAIL_EDIT_NON, jobToCorrect, QUOTATION),
  get(
    GET_DETAIL_PAYMENT,
    ({query, world, user}): PaidSale => {
      const job = world.jobOf(query.quo_num, user);
      const {bill_slip = ''} = job;
      // The same slip is returned in one of two fields, depending on whether the customer paid by
      // card or by transfer.
      const isByCard = paymentMethodKind(job) === 'card';
      return {
        quo_num: job.quo_num,
        ch: job.chanel_main,
        clickbank: job.clickbank ?? 'ธนาคารกสิกรไทย',
        name_credit: job.name_credit ?? '',
        bill_credit1: isByCard ? bill_slip : undefined,
        bill_tran: isByCard ? undefined : bill_slip,
      };
    },
    QUOTATION,
  ),
  post(
    GENERATE_QRCODE,
    ({body, world}): ThaiQr => {
      const reference = String(body.quo_num);
      // The job is found by its payment reference rather than by its plain number, since the
      // reference may also point to an instalment.
      const job = jobOfReference(world, reference);
      const {quo_num, status, submitted} = job;
      // For a submitted job, the last two characters of the reference select the instalment, which
      // must still be waiting for payment. Before submission, the status of the whole job decides.
      if (submitted ? installmentOf(job, reference.slice(-2)).status !== 'wait' : status === 'tran-succ')
        throw alreadyPaid();
      const amount = amountOf(body.amount);
      // Registers the expected amount under the reference. A repeated request with the same
      // reference replaces the earlier entry.
      world.invoices.set(reference, {reference, quo_num, amount, way: 'qr'});
      const {date_exp_qr = day(1)} = body;
      // The dates are compared as text. A code that expires today still counts as valid.
      const is_validate = date_exp_qr >= day();
      return {number: thaiQr(reference, amount), is_validate, text_day: is_validate ? thaiDate(date_exp_qr) : 'หมดอายุ'};
    },
    {quo_num: 'เลขที่ใบเสนอราคา', amount: 'จำนวนเงิน'},
  ),
  post(
    GET_LINK_CREDIT_CARD,
    ({body, world, user}) => {
      const job = world.saleOf(body.quo_num, user);
      if (job.status === 'tran-succ') throw alreadyPaid();
      const reference = String(body.invoiceNo);
      world.invoices.set(reference, {reference, quo_num: job.quo_num, amount: amountOf(body.amount), way: 'card'});
      const webPaymentUrl = `${WEB}/card-payment/${reference}`;
      // With a phone number, the link is sent there by text message, the job starts waiting for
      // the payment, and its owner gets a notice. Without one, the link is just returned and the
      // status stays as it is.
      if (body.tel) {
        job.status = 'wait-pay';
        world.sendText(body.tel, `ชำระเบี้ยประกัน ${job.quo_num} ที่ ${webPaymentUrl}`);
        world.tell(job.cuscode, 'CreditCard', {quo_num: job.quo_num});
      }
      return {webPaymentUrl, created: stamp()};
    },
    {...QUOTATION, invoiceNo: 'เลขที่ใบแจ้งหนี้', amount: 'จำนวนเงิน'},
  ),
];
