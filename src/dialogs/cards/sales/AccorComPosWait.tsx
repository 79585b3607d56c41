/*
 * Maps a referral commission to a `FeeCard`: the week and a possible hold become tags, the rates
 * become the caption, and the total becomes the amount. The premium is listed twice, before and
 * after VAT.
 */
import {isSet} from '@/core/forms/given';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {bahtText, moneyText} from '@/core/lib/text/formats';
import type {ReferralCommissionRow} from '@/core/records/commission';
import {color} from '@/core/theme/color';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {FeeCard} from './FeeCard';
import {isCarSale, referralRatesText, weekTag} from './feeTexts';

interface AccorComPosWaitProps extends Pick<AccorCardProps, 'value'> {
  data: ReferralCommissionRow;
}

/** Card with the user's fees on another seller's job: for recruiting the seller, and for the user's rank. */
export function AccorComPosWait({data, value}: AccorComPosWaitProps) {
  // The hold tag and the first two rows are conditional and may be false in their lists. Only the
  // exact status `hold` gives the orange tag.
  return (
    <FeeCard
      data={data}
      value={value}
      tags={[weekTag(data.week_wait, data.year_wait), data.status === 'hold' && {text: 'พักการจ่าย', tint: color.orange}]}
      caption={referralRatesText(data)}
      amount={moneyText(data.com_total)}
      rows={[
        isCarSale(data) && {label: 'ประเภทประกัน', value: coverClassText(data)},
        isSet(data.isGovernmentOfficer) && {label: 'ประเภทงาน', value: 'กบข.'},
        {label: 'ราคาเบี้ยก่อน Vat', value: bahtText(data.amount)},
        {label: 'ราคาเบี้ย', value: bahtText(data.amount_inc)},
      ]}
    />
  );
}
