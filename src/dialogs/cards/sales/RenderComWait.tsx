/*
 * Draws a commission payment as a `FeeHead` that doesn't fold. Missing figures appear as 0: with a
 * `show_com_ins` of 100 and no `show_com_prb`, the first caption reads 100 + 0. Without
 * `date_pay`, the line below the amount is left out.
 */
import {CardForm} from '@/components/layout';
import type {CommissionRow} from '@/core/records/commission';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {FeeHead} from './FeeHead';
import {weekTag} from './feeTexts';

/** Card with a commission payment for a job. The server has already formatted the amounts. */
export function RenderComWait({item}: {item: CommissionRow}) {
  // The fallbacks use `??`, so an empty string is shown as it is.
  const {weeknum, show_com_ins, show_com_prb, show_discount_ins, per_rank, show_price_com_count, date_pay} = item;
  return (
    <CardForm cornerRadius={normalize(15)}>
      <FeeHead
        data={item}
        tint={color.red_solf}
        tags={[weekTag(weeknum)]}
        captions={[
          `คอมประกัน ${show_com_ins ?? 0} + คอม พรบ ${show_com_prb ?? 0} `,
          `หักส่วนลด ${show_discount_ins ?? 0} + ค่าตำแหน่ง ${per_rank ?? 0}% `,
        ]}
        amount={String(show_price_com_count ?? 0)}
        below={date_pay}
      />
    </CardForm>
  );
}
