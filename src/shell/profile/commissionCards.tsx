import {route} from '@/core/navigation/navigate';
import type {CommissionSummary, ReferralCommissionSummary} from '@/core/records/commission';
import {CommissionCard} from './CommissionCard';
import {formatAmountOrCount} from './FigureTile';

const countText = <Item,>(record: Item | null | undefined, key: keyof Item) =>
  `${formatAmountOrCount(record, key)} รายการ`;

/** A card with the user's commissions. `item` is missing if the amounts aren't known. */
export function CardComProfile({item}: {item?: CommissionSummary | null}) {
  const {amount_paid, amount_paid_list, amount_nopaid, amount_nopaid_list} = item ?? {};
  return (
    <CommissionCard
      title="ค่าคอม"
      subtitle="ทั้งหมด"
      all={{count: countText(item, 'amount_com_list'), amount: formatAmountOrCount(item, 'amount_com')}}
      paid={{
        count: countText(item, 'amount_paid_list'),
        amount: formatAmountOrCount(item, 'amount_paid'),
        onPress: () => route('ReportCom', {item: {active: 1, amount_paid_list, amount_paid}}),
      }}
      waiting={{
        count: countText(item, 'amount_nopaid_list'),
        amount: formatAmountOrCount(item, 'amount_nopaid'),
        onPress: () => route('ReportCom', {item: {active: 0, amount_nopaid_list, amount_nopaid}}),
      }}
    />
  );
}

/**
 * A card with the fees that the user earns on other sellers' jobs: for recruiting the seller, and for the user's rank.
 * `item` is missing if the amounts aren't known.
 */
export function CardComPosProfile({item}: {item?: ReferralCommissionSummary | null}) {
  const {list, total_list, pay_list, total_pay, wait_list, total_wait} = item ?? {};
  return (
    <CommissionCard
      title="ค่าแนะนำ +"
      subtitle="ตำแหน่ง"
      all={{
        count: countText(item, 'list'),
        amount: formatAmountOrCount(item, 'total_list'),
        onPress: () => route('AllComPos', {item: {head: 'ค่าแนะนำ+ตำแหน่ง', list, total_list}}),
      }}
      paid={{
        count: countText(item, 'pay_list'),
        amount: formatAmountOrCount(item, 'total_pay'),
        onPress: () => route('PayComPos', {item: {head: 'จ่ายแล้ว', pay_list, total_pay}}),
      }}
      waiting={{
        count: countText(item, 'wait_list'),
        amount: formatAmountOrCount(item, 'total_wait'),
        onPress: () => route('WaitComPos', {item: {head: 'รอจ่าย', wait_list, total_wait}}),
      }}
    />
  );
}
