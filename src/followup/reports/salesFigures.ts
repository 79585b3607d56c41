import {toList} from '@/core/forms/given';
import type {MoneyValue} from '@/core/records/payment';
import type {SalesTotals, YearSales} from '@/core/records/salesReport';
import {isRecord, type ResponseEnvelope} from '@/core/types/records';

/** The sales of a year: the user's own, and those of their team. */
export interface OwnAndTeamSales {
  own: YearSales;
  team: YearSales;
}

/** Amounts, keyed by the `ref` of the row that shows them. */
export type Amounts = Readonly<Record<string, MoneyValue | undefined>>;

/** Whether a response contains sales figures. A response without `items` is treated as a failure. */
const hasFigures = ({success, result}: ResponseEnvelope<YearSales>) =>
  success !== false && isRecord(result) && 'items' in result;

/** Combines the responses with the sales of the user and of their team. Only successful if both contain figures. */
export function combineYearSalesResponses(
  own: ResponseEnvelope<YearSales>,
  team: ResponseEnvelope<YearSales>,
): ResponseEnvelope<OwnAndTeamSales> {
  const failed = [own, team].find((response) => !hasFigures(response));
  return {success: !failed, message: failed?.message ?? '', result: {own: own.result, team: team.result}};
}

export const pickTotalAmounts = ({total, total_self, total_team}: SalesTotals): Amounts => ({
  amount_total: total,
  amount_self: total_self,
  amount_team: total_team,
});

/** Returns the amounts, keyed by month number from "1" to "12". Months without sales may be missing. */
export const amountsByMonth = ({items}: YearSales): Amounts =>
  Object.fromEntries(toList(items).map(({month, total}) => [Number(month), total]));
