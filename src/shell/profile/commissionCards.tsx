import {convertStrToFormat} from '@/core/lib/text/formats';
import {route} from '@/core/navigation/navigate';
import {CommissionCard} from './CommissionCard';

/** What a user's sales have earned him: counts and sums in baht. */
export interface CommissionSummary {
  amount_com?: number | string;
  amount_com_list?: number;
  amount_paid?: number;
  amount_paid_list?: number;
  amount_nopaid?: number;
  amount_nopaid_list?: number;
}

const countText = (count: unknown) => `${convertStrToFormat(count, 'money')} รายการ`;

/** The user's commissions. */
export function CardComProfile({item}: {item: CommissionSummary}) {
  const {amount_com, amount_com_list = 0, amount_paid, amount_paid_list, amount_nopaid, amount_nopaid_list} = item;
  return (
    <CommissionCard
      title="ค่าคอม"
      subtitle="ทั้งหมด"
      all={{count: `${amount_com_list} รายการ`, amount: amount_com}}
      paid={{
        count: countText(amount_paid_list),
        amount: amount_paid,
        onPress: () => route('ReportCom', {item: {active: 1, amount_paid_list, amount_paid}}),
      }}
      waiting={{
        count: countText(amount_nopaid_list),
        amount: amount_nopaid,
        onPress: () => route('ReportCom', {item: {active: 0, amount_nopaid_list, amount_nopaid}}),
      }}
    />
  );
}

/** Fees for the sales of those whom the user brought in, and for his position: counts and sums in baht. */
export interface ReferralCommissionSummary {
  list?: number;
  total_list?: number;
  pay_list?: number;
  total_pay?: number;
  wait_list?: number;
  total_wait?: number;
}

/** The user's referral fees. */
export function CardComPosProfile({item}: {item: ReferralCommissionSummary}) {
  const {list, total_list, pay_list, total_pay, wait_list, total_wait} = item;
  return (
    <CommissionCard
      title="ค่าแนะนำ +"
      subtitle="ตำแหน่ง"
      all={{
        count: countText(list),
        amount: total_list,
        onPress: () => route('AllComPos', {item: {head: 'ค่าแนะนำ+ตำแหน่ง', list, total_list}}),
      }}
      paid={{
        count: countText(pay_list),
        amount: total_pay,
        onPress: () => route('PayComPos', {item: {head: 'จ่ายแล้ว', pay_list, total_pay}}),
      }}
      waiting={{
        count: countText(wait_list),
        amount: total_wait,
        onPress: () => route('WaitComPos', {item: {head: 'รอจ่าย', wait_list, total_wait}}),
      }}
    />
  );
}
