/*
 * Shows a job's commission as labelled rows. `getCommissionRows` picks the rows for the type of
 * insurance, and `DetailRows` then asks `commissionText` and the style callback how to show each
 * of them.
 */
import {commissionTail} from '@/constants/sales/commissionCards';
import {constantHistoryCom} from '@/core/lib/jobs/insuranceTypes';
import {returnStatusCom} from '@/core/lib/jobs/status';
import type {JobFigures, SoldPolicy} from '@/core/records/policy';
import {color} from '@/core/theme/color';
import type {DisplayRow, RowsOf} from '@/core/types/tables';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {hasValue, type RowText, valueText} from '@/dialogs/cards/frame/rowTexts';

const NET = 'show_price_com_count';
const STATUS = 'comcheck';
const red = {color: color.red_main};

/** Returns the rows of the card, without those that are empty or 0. The net commission is always included. */
function getCommissionRows(item: SoldPolicy): RowsOf<JobFigures> {
  // These rows must end with `commissionTail`: that many rows are cut off below and added again
  // after the coupon. With 8 rows and a tail of 3, the coupon comes sixth.
  const rows = constantHistoryCom(item.type_insure);
  const coupon: DisplayRow<keyof JobFigures> = {
    ref: 'coupon_addon',
    label: item.name_campaign ? `ใช้คูปอง ${item.name_campaign}` : 'คูปองเงินคืน',
    format: 'money',
    labelStyle: red,
    valueStyle: red,
  };
  const isFilled = hasValue(item);
  return [...rows.slice(0, -commissionTail.length), coupon, ...commissionTail].filter(
    (row) => row.ref === NET || isFilled(row),
  );
}

/**
 * The net row skips the filter for empty values, so it can arrive here without text and then shows
 * "0".
 */
const commissionText: RowText = (row, item) =>
  row.ref === STATUS ? returnStatusCom(item.comcheck).label : valueText(row, item) || '0';

/** Card with the seller's commission on a job. */
export const AccorCommission = ({item, value}: AccorCardProps<SoldPolicy>) => (
  <AccorCard icon="icons_commission" title="ข้อมูลค่าคอม" value={value} index={1}>
    <DetailRows
      rows={getCommissionRows(item)}
      item={item}
      text={commissionText}
      valueStyle={({ref, valueStyle}) => {
        // The net and status rows get their own styles; others keep the style from their
        // definition, such as the red coupon.
        if (ref === NET) return cardStyles.value_profile_highlight_red;
        return ref === STATUS ? {color: returnStatusCom(item.comcheck).color} : valueStyle;
      }}
    />
  </AccorCard>
);
