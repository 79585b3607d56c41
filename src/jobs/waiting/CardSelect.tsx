import {CardPlanToBuy, type PlanToBuyProps} from '@/components/cards/CardPlanToBuy';
import {LabelRows} from '@/components/inputs/LabelRow';
import {card_select} from '@/constants/jobs/planCards';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {SavedPlan} from '@/core/records/quotation';

const sum = (...amounts: unknown[]) =>
  amounts.reduce((total: number, amount) => total + Number(convertFormatToStr(amount)), 0);

/** A plan of a saved motor quotation, with a button to buy it. */
export function CardSelect(props: PlanToBuyProps<SavedPlan>) {
  const {item} = props;
  const shown = {
    ...item,
    type: coverClassText(item),
    amount_inc_prb: sum(item.amount_inc, item.amount_prb),
  };
  return (
    <CardPlanToBuy {...props}>
      <LabelRows rows={card_select} item={shown} />
    </CardPlanToBuy>
  );
}
