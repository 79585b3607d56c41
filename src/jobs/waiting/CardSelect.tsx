import {CardPlanToBuy, type PlanToBuyProps} from '@/components/cards/CardPlanToBuy';
import {LabelRow} from '@/components/inputs/LabelRow';
import {card_select} from '@/constants/jobs/planCards';
import {withValue} from '@/core/lib/text/displayText';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {SavedPlan} from '@/core/records/quotation';

const sum = (...amounts: unknown[]) =>
  amounts.reduce((total: number, amount) => total + Number(convertFormatToStr(amount)), 0);

/** A plan that the customer can buy, with the quotation's class and kind of repair. */
export function CardSelect(props: PlanToBuyProps<SavedPlan>) {
  const {item} = props;
  const shown = {
    ...item,
    type: `ชั้น ${item.type} ${item.repair_type}`,
    amount_inc_prb: sum(item.amount_inc, item.amount_prb),
  };
  return (
    <CardPlanToBuy {...props}>
      {card_select.map((row) => (
        <LabelRow key={row.label} item={withValue(row, shown)} />
      ))}
    </CardPlanToBuy>
  );
}
