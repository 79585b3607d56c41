import {moneyText} from '@/core/lib/text/formats';
import type {ReferralCommissionRow} from '@/core/records/commission';
import {color} from '@/core/theme/color';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {FeeCard} from './FeeCard';
import {coverText, inBaht, isMotor} from './saleTexts';

interface AccorComPosWaitProps extends Pick<AccorCardProps, 'value'> {
  data: ReferralCommissionRow;
}

/** The fees for having brought in a job's seller, and for the user's position. */
export function AccorComPosWait({data, value}: AccorComPosWaitProps) {
  const {per_invite, per_rank, week_wait, year_wait, status} = data;
  // "26" of 2026, "69" of 2569.
  const year = String(year_wait ?? '').slice(2, 4);
  return (
    <FeeCard
      data={data}
      value={value}
      tags={[
        !!week_wait && {text: `Week${week_wait}${year && ` Year${year}`}`, tint: color.green},
        status === 'hold' && {text: 'พักการจ่าย', tint: color.orange},
      ]}
      caption={`ค่าแนะนำ ${per_invite ?? 0}% + ค่าตำแหน่ง ${per_rank ?? 0}% `}
      amount={moneyText(data.com_total)}
      rows={[
        isMotor(data) && {label: 'ประเภทประกัน', value: coverText(data)},
        !!data.isGovernmentOfficer && {label: 'ประเภทงาน', value: 'กบข.'},
        {label: 'ราคาเบี้ยก่อน Vat', value: inBaht(data.amount)},
        {label: 'ราคาเบี้ย', value: inBaht(data.amount_inc)},
      ]}
    />
  );
}
