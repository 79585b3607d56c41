/*
 * Draws four cards from a record. Three wrap a constant list of rows in an `AccorCard`, which gets
 * its `value` from the caller; the rows decide which fields of the record appear. The fourth shows
 * a referral fee through `FeeHead` and doesn't fold.
 */
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {acc_car_2, acc_life_detail, arr_code} from '@/constants/unused';
import {moneyText} from '@/core/lib/text/formats';
import type {ReferralCommissionRow} from '@/core/records/commission';
import {AccorCard, type AccorCardProps} from './frame/AccorCard';
import {DecoratedRows, DetailRows} from './frame/DetailRows';
import {FeeHead} from './sales/FeeHead';
import {referralText, weekTag} from './sales/saleTexts';

// Cards that only the gallery shows. No screen imports them, so that they are part of no build of the app.

export const AccorLifeDetail = ({item, value}: AccorCardProps) => (
  <AccorCard icon="life" title="รายละเอียดเบื้องต้น" value={value}>
    <DecoratedRows rows={acc_life_detail} item={item} />
  </AccorCard>
);

/**
 * The rows come from `LabelRows` here, not from the `DetailRows` module that the other two folding
 * cards use.
 */
export const AccorCode = ({item, value}: AccorCardProps) => (
  <AccorCard icon="document" title="ข้อมูลใบคำขอ" value={value}>
    <LabelRows rows={arr_code} item={item} />
  </AccorCard>
);

export const AccorCar2 = ({item, value}: AccorCardProps) => (
  <AccorCard icon="icon_car" title="ข้อมูลรถยนต์" value={value} index={1}>
    <DetailRows rows={acc_car_2} item={item} />
  </AccorCard>
);

/**
 * `FeeHead` needs the amount as text, so `com_total` is formatted here, whereas `RenderComWait`
 * receives amounts that are already formatted.
 */
export const RenderComPosWait = ({item}: {item: ReferralCommissionRow}) => (
  <CardForm>
    <FeeHead
      data={item}
      tags={[weekTag(item.week_wait, item.year_wait)]}
      captions={[referralText(item)]}
      amount={moneyText(item.com_total)}
    />
  </CardForm>
);
