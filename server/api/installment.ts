/*
 * Lists instalment contracts and records payments and contract pages on the jobs behind them. Jobs
 * are looked up with the signed-in user as well as the quotation number. A payment has to pass the
 * checks on its row and slips first, and the row is changed last, so a refused payment leaves it
 * as it was.
 */
import {lineOfBusinessName} from '@/core/lib/jobs/flows';
import {
  GET_DETAIL_INSTALLMENT,
  GET_INSTALLMENTS,
  INSERT_SLIP,
  SMS_INSTALLMENT,
  UPLOAD_INS_DOC,
} from '@/core/net/endpoints';
import {Refusal} from '../http/refusal';
import {get, post, type Route} from '../http/routes';
import {contractOf, installmentOf, payInstallment} from '../world/installments';
import {claimSlip, slipRefused} from '../world/slips';
import {QUOTATION} from './requestedJob';

/** Form fields for the pages of an instalment contract, with the job's fields that store their URLs. */
const contractPages: Record<string, 'con_ins' | 'con_ins2' | 'con_ins3'> = {
  bill_doc_installment_c: 'con_ins',
  bill_doc_installment_c2: 'con_ins2',
  bill_doc_installment_c3: 'con_ins3',
};

export const installment: Route[] = [
  post(GET_INSTALLMENTS, ({body, world, user}) => {
    const {filter, status_filter} = body;
    // Comparing the two negations keeps running contracts when no `status_filter` is sent and
    // cancelled ones when it is: with a cancel date and a filter, both sides are false and
    // therefore equal.
    const contracts = world
      .jobsOf(user)
      .filter(({submitted, installments, cancel_date}) => submitted && installments && !cancel_date === !status_filter)
      .map(contractOf);
    if (filter === 'ค้างชำระ') return contracts.filter(({count_day}) => Number(count_day) > 0);
    // Other filters are matched against the start of the line of business name, and an empty
    // filter keeps the whole list.
    return contracts.filter(({type_insure}) => !filter || lineOfBusinessName(type_insure).startsWith(filter));
  }),
  get(GET_DETAIL_INSTALLMENT, ({query, world, user}) => contractOf(world.jobOf(query.quo_num, user)), QUOTATION),
  post(
    INSERT_SLIP,
    ({body, files, world, user}) => {
      const {quo_num, count, clickbank, type_attach, date_pay} = body;
      const row = installmentOf(world.jobOf(quo_num, user), count);
      const isByQr = clickbank === 'qrcode';
      // A QR payment is confirmed only once the row has left 'wait'. A slip payment may start from
      // 'wait' and goes to 'verify'.
      if (isByQr && row.status === 'wait') throw new Refusal('ยังไม่ได้รับการชำระเงิน');
      if (row.status === 'verify' || row.status === 'success') throw new Refusal('งวดนี้ชำระเงินแล้ว');
      const slips = files.filter(({field}) => field.startsWith('bill_'));
      // A split transfer ('แยกโอน') needs two slips, other transfers one. QR payments need none.
      if (!isByQr && slips.length < (type_attach === 'แยกโอน' ? 2 : 1)) throw slipRefused('อ่านสลิปไม่ได้');
      // Slips are claimed under the quotation and instalment number before the payment is
      // recorded, so an error thrown here leaves the row unpaid.
      for (const slip of slips) claimSlip(world, slip, `${quo_num} ${count}`);
      payInstallment(row, isByQr ? 'success' : 'verify', {
        clickbank,
        date_pay,
        fine: Number(body.fine) || 0,
        bill_url: isByQr ? '' : world.files.save(slips[0]),
      });
      return {quo_num: body.quo_num};
    },
    {...QUOTATION, count: 'งวดที่', date_pay: 'วันที่ชำระเงิน'},
  ),
  post(
    UPLOAD_INS_DOC,
    ({body, files, world, user}) => {
      const page = files.find(({field}) => field === body.ref);
      // A file must have arrived under the name in `ref`, and that name must map to a job field,
      // as 'bill_doc_installment_c2' maps to 'con_ins2'.
      if (!page || !contractPages[body.ref]) throw new Refusal('กรุณาแนบสัญญาผ่อน');
      world.jobOf(body.quo_num, user)[contractPages[body.ref]] = world.files.save(page);
      return {};
    },
    {...QUOTATION, ref: 'เอกสาร'},
  ),
  post(
    SMS_INSTALLMENT,
    ({body, world}) => {
      world.sendText(String(body.tel), String(body.msg ?? ''));
      return {};
    },
    {tel: 'เบอร์โทรศัพท์'},
  ),
];
