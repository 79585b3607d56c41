import {convertFormatToStr} from '@/core/lib/text/formats';

/** What a sum goes by first, before the user enters another one. */
type Basis = 'car' | 'limits' | 'type';

/** What the sum insured of a price check goes by. Amounts are texts of digits. */
export interface SumState {
  /** What the field shows: the accepted sum, or one that is still being typed. */
  assured_insurance_capital1: string;
  accepted_sum: string;
  /** The sums that stood when other types were left, by what they go by. */
  sums_by_basis: Partial<Record<Basis, string>>;
  /** How often in a row the sum was raised. */
  round_count: number;
  /** The insurance type, as it is shown and by its code. */
  type: string;
  type_code: string;
  car_price: string;
}

/** With these the sum lies within bounds, unless the car is worth less than the lower one. */
const boundedTypes = ['ชั้น 2+ ซ่อมอู่', 'ชั้น 3+ ซ่อมอู่'];
const MIN_SUM = 100_000;
const MAX_SUM = 500_000;
export const SUM_LIMITS_MESSAGE = 'กรุณาระบุทุนประกัน 100,000 - 500,000 บาท';

/** Types whose sum doesn't follow the price of the car. */
const limitedCodes = ['T2', 'T3'];
const FIXED_CODE = 'T6';
const FIXED_SUM = '200000';

/** Of this brand last year's sum falls faster. */
const FAST_FALLING_BRAND = 4;

export const parseSum = (sum: unknown) => Number(convertFormatToStr(sum));

const acceptedSumPatch = (sum: string) => ({assured_insurance_capital1: sum, accepted_sum: sum});

/** What a sum follows from that nobody has entered. */
type SumDefaults = Pick<SumState, 'type_code' | 'car_price'>;

const getDefaultSum = ({type_code, car_price}: SumDefaults) => (type_code === FIXED_CODE ? FIXED_SUM : car_price);

/** By how much the "-" and "+" buttons change the sum. */
export const sumStep = (typeCode: string) => (limitedCodes.includes(typeCode) ? 50_000 : 10_000);

export function isAllowedSum({type, car_price}: SumState, sum: string): boolean {
  if (!boundedTypes.includes(type) || parseSum(car_price) <= MIN_SUM) return true;
  return parseSum(sum) >= MIN_SUM && parseSum(sum) <= MAX_SUM;
}

/** What changes with an entered sum; nothing when it isn't allowed. */
export function enteredSumPatch(state: SumState, sum: string) {
  if (!isAllowedSum(state, sum)) return undefined;
  const isRaise = parseSum(sum) > parseSum(state.accepted_sum);
  return {...acceptedSumPatch(sum), round_count: isRaise ? state.round_count + 1 : 0};
}

/** Whether a sum was typed that may not stay. One that follows from the car or from last year's may be out of bounds. */
export const hasRefusedSum = (state: SumState) =>
  state.assured_insurance_capital1 !== state.accepted_sum && !isAllowedSum(state, state.assured_insurance_capital1);

/** Ends the typing of a sum: it counts, or the last accepted one comes back. */
export function settledSumPatch(state: SumState): Partial<SumState> {
  const {assured_insurance_capital1: typed, accepted_sum} = state;
  return typed === accepted_sum ? {} : (enteredSumPatch(state, typed) ?? acceptedSumPatch(accepted_sum));
}

function findBasis(code: string): Basis {
  if (limitedCodes.includes(code)) return 'limits';
  return code === FIXED_CODE ? 'type' : 'car';
}

function getInitialSum(state: SumState): string {
  if (findBasis(state.type_code) !== 'limits') return getDefaultSum(state);
  return parseSum(state.car_price) < MIN_SUM ? '50000' : '100000';
}

/** The sum after a choice from one of the lists. Who comes back to a type finds the sum that they left there. */
export function sumPatchAfterOption(before: SumState, state: SumState): Partial<SumState> {
  const previousBasis = findBasis(before.type_code);
  const basis = findBasis(state.type_code);
  if (basis === previousBasis) return {};
  const sums_by_basis = {...before.sums_by_basis, [previousBasis]: before.accepted_sum};
  return {...acceptedSumPatch(sums_by_basis[basis] || getInitialSum(state)), sums_by_basis};
}

/**
 * The sum that follows from last year's, which is lowered and rounded. Without one it follows from the car. What was
 * entered before it counts no more.
 */
export function sumPatchFromLastYear(worth: SumDefaults, lastYear: unknown, brand: unknown): Partial<SumState> {
  const before = parseSum(lastYear);
  if (!before) return {...acceptedSumPatch(getDefaultSum(worth)), sums_by_basis: {}};
  const lowered = (before * (Number(brand) === FAST_FALLING_BRAND ? 65 : 90)) / 100;
  const unit = lowered < 100_000 ? 1_000 : 10_000;
  const sum = String(lowered < 10_000 ? lowered : Math.round(lowered / unit) * unit);
  return {...acceptedSumPatch(sum), sums_by_basis: {car: sum}};
}
