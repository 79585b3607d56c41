import {isSet} from '@/core/forms/given';
import {isInstalmentCount, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {type AllowedInstalments, noInstalmentsMessage} from './payTerms';

/** Limits on the number of instalments. They differ between agents and members. */
interface MotorInstalmentLimits {
  /** What is allowed if 10 instalments are requested for a large vehicle. */
  forLargeVehicle: AllowedInstalments;
  /** Whether the commission allows this number of instalments. */
  isCovered: (count: number) => boolean;
  /** The highest number that the commission usually covers. Tried first if the requested number isn't covered. */
  usualMaximum: number;
  /** Returns the warnings to show when a low commission reduces `asked` instalments to `count`. */
  uncoveredWarnings: (asked: number, count: number) => readonly string[];
}

/** Returns a lower number with its warnings if the sale doesn't allow `asked` instalments, otherwise `undefined`. */
function findLowerCount(
  asked: number,
  sale: PaymentRecord,
  {forLargeVehicle, isCovered, usualMaximum, uncoveredWarnings}: MotorInstalmentLimits,
): AllowedInstalments | undefined {
  const {installment, text_installment, detail, type_pay_campaign} = sale;
  if (!isSet(installment)) return {count: 0, warnings: [text_installment || noInstalmentsMessage(sale)]};
  if (asked === 10 && detail === 'B') return forLargeVehicle;

  const campaignMaximum = parseBaht(type_pay_campaign);
  if (campaignMaximum && asked > campaignMaximum)
    return {count: campaignMaximum, warnings: [text_installment || `ผ่อนได้สูงสุด ${campaignMaximum} งวด`]};

  const isAllowed = (count: number) => isInstalmentCount(count) && isCovered(count);
  if (isAllowed(asked)) return undefined;
  const count = [usualMaximum, 3].find((lower) => lower < asked && isAllowed(lower));
  return count
    ? {count, warnings: uncoveredWarnings(asked, count)}
    : {count: 0, warnings: [noInstalmentsMessage(sale)]};
}

/** Returns the requested number of instalments for a motor sale, or a lower number that the sale allows. */
export function limitMotorInstalments(
  asked: number,
  sale: PaymentRecord,
  limits: MotorInstalmentLimits,
): AllowedInstalments {
  const lower = findLowerCount(asked, sale, limits);
  if (!lower) return {count: asked, warnings: []};
  if (!lower.count) return lower;
  // The lower number may exceed another limit: 11 instalments may become 10, which large vehicles can't have.
  const {count, warnings} = limitMotorInstalments(lower.count, sale, limits);
  return {count, warnings: [...lower.warnings, ...warnings]};
}
