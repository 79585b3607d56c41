import {isSet} from '@/core/forms/given';
import {isInstalmentCount, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {data_installments} from '@/forms/payment/payment';
import {type AllowedInstalments, noInstalmentsMessage} from './adjustPaymentMethod';

/** Returns the numbers of instalments that an agent can select. Only some sales offer 11. */
export const instalmentCountOptions = ({status_install11}: PaymentRecord) =>
  data_installments.filter(({value}) => value !== 11 || isSet(status_install11));

/** Limits on the number of instalments. They differ between agents and members. */
interface MotorInstalmentLimits {
  /** The allowed number of instalments if 10 are requested for a large vehicle. */
  forLargeVehicle: AllowedInstalments;
  /** Whether the commission allows this number of instalments. */
  isCovered: (count: number) => boolean;
  /** The number to try first if the commission doesn't allow the requested one. */
  usualMaximum: number;
  /** Returns the warnings for a commission that only allows `count` instead of `requestedCount` instalments. */
  uncoveredWarnings: (requestedCount: number, count: number) => readonly string[];
}

/** Returns a lower number of instalments, or `undefined` if the sale allows the requested one. */
function findLowerCount(
  requestedCount: number,
  sale: PaymentRecord,
  {forLargeVehicle, isCovered, usualMaximum, uncoveredWarnings}: MotorInstalmentLimits,
): AllowedInstalments | undefined {
  const {installment, text_installment, detail, type_pay_campaign} = sale;
  if (!isSet(installment)) return {count: 0, warnings: [text_installment || noInstalmentsMessage(sale)]};
  if (requestedCount === 10 && detail === 'B') return forLargeVehicle;

  const campaignMaximum = parseBaht(type_pay_campaign);
  if (campaignMaximum && requestedCount > campaignMaximum)
    return {count: campaignMaximum, warnings: [text_installment || `ผ่อนได้สูงสุด ${campaignMaximum} งวด`]};

  const isAllowed = (count: number) => isInstalmentCount(count) && isCovered(count);
  if (isAllowed(requestedCount)) return undefined;
  const count = [usualMaximum, 3].find((lower) => lower < requestedCount && isAllowed(lower));
  return count
    ? {count, warnings: uncoveredWarnings(requestedCount, count)}
    : {count: 0, warnings: [noInstalmentsMessage(sale)]};
}

/** Returns the requested number of instalments for a motor sale, or a lower number that the sale allows. */
export function limitMotorInstalments(
  requestedCount: number,
  sale: PaymentRecord,
  limits: MotorInstalmentLimits,
): AllowedInstalments {
  const lower = findLowerCount(requestedCount, sale, limits);
  if (!lower) return {count: requestedCount, warnings: []};
  if (!lower.count) return lower;
  // The lower number may exceed another limit: 11 instalments may become 10, which large vehicles can't have.
  const {count, warnings} = limitMotorInstalments(lower.count, sale, limits);
  return {count, warnings: [...lower.warnings, ...warnings]};
}
