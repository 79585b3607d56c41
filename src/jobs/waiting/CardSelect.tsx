/*
 * Puts label rows into the shared buying card. They read a copy of the plan with the cover text
 * and the total premium added, while the card itself gets the unchanged plan.
 */
import {CardPlanToBuy, type PlanToBuyProps} from '@/components/cards/CardPlanToBuy';
import {LabelRows} from '@/components/inputs/LabelRow';
import {card_select} from '@/constants/jobs/planCards';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {parseBaht} from '@/core/lib/payment/figures';
import type {SavedPlan} from '@/core/records/quotation';

/** A plan of a saved motor quotation, with a button to buy it. */
export function CardSelect(props: PlanToBuyProps<SavedPlan>) {
  const {item} = props;
  // The derived values follow the spread so that they win over fields of the same name. Amounts of
  // 300 and 100.5 give a total of 400.5.
  const shown = {
    ...item,
    type: coverClassText(item),
    amount_inc_prb: parseBaht(item.amount_inc) + parseBaht(item.amount_prb),
  };
  return (
    <CardPlanToBuy {...props}>
      <LabelRows rows={card_select} item={shown} />
    </CardPlanToBuy>
  );
}
