import {CardPlanToBuy, type PlanToBuyProps} from '@/components/cards/CardPlanToBuy';
import {LabelRow} from '@/components/inputs/LabelRow';
import type {SavedPlan} from '@/core/records/quotation';
import {coverText, getPlanCardRows, planInWords} from './nonMotorPlanText';

/** A card with a plan of a saved non-motor quotation, which the customer can buy. */
export function CardSelectNonmotor(props: PlanToBuyProps<SavedPlan>) {
  const plan = planInWords(props.item);
  return (
    <CardPlanToBuy {...props}>
      {getPlanCardRows(props.item.flow).map((row) => {
        const value = row.ref && plan[row.ref];
        return <LabelRow key={row.ref} item={{...row, value: row.format ? value : coverText(value)}} />;
      })}
    </CardPlanToBuy>
  );
}
