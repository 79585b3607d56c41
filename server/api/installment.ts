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
import {QUOTATION} from './system/waiting';

/** Fields under which the app attaches contract pages, and those under which it finds them. */
const pages: Record<string, string> = {
  bill_doc_installment_c: 'con_ins',
  bill_doc_installment_c2: 'con_ins2',
  bill_doc_installment_c3: 'con_ins3',
};

export const installment: Route[] = [
  post(GET_INSTALLMENTS, ({body, world, user}) => {
    const {filter, status_filter} = body;
    const contracts = world
      .jobsOf(user)
      .filter(({submitted, installments, cancel_date}) => submitted && installments && !cancel_date === !status_filter)
      .map((job) => ({...contractOf(job), ...(status_filter ? {status_filter} : {})}));
    if (filter === 'ค้างชำระ') return contracts.filter(({count_day}) => count_day > 0);
    return contracts.filter(({type_insure}) => !filter || type_insure.startsWith(filter));
  }),
  get(GET_DETAIL_INSTALLMENT, ({query, world, user}) => contractOf(world.jobOf(query.quo_num, user)), QUOTATION),
  post(
    INSERT_SLIP,
    ({body, files, world, user}) => {
      const row = installmentOf(world.jobOf(body.quo_num, user), body.count);
      if (row.status === 'success' && body.clickbank !== 'qrcode') throw new Refusal('งวดนี้ชำระเงินแล้ว');
      const slip = files.find(({field}) => field === 'bill_inst');
      if (!slip && body.clickbank !== 'qrcode') throw new Refusal('กรุณาแนบสลิปการโอนเงิน');
      payInstallment(row, slip ? 'verify' : 'success', {
        clickbank: body.clickbank,
        fine: Number(body.fine) || 0,
        bill_url: slip ? world.files.save(slip) : '',
      });
      return {quo_num: body.quo_num};
    },
    {...QUOTATION, count: 'งวดที่'},
  ),
  post(
    UPLOAD_INS_DOC,
    ({body, files, world, user}) => {
      const page = files.find(({field}) => field === body.ref);
      if (!page || !pages[body.ref]) throw new Refusal('กรุณาแนบสัญญาผ่อน');
      world.jobOf(body.quo_num, user)[pages[body.ref]] = world.files.save(page);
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
