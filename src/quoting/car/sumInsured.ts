import {convertFormatToStr} from '@/core/lib/text/formats';

/** What a sum goes by first, before the user enters another one. */
type Basis = 'car' | 'limits' | 'type';

/** What the sum insured of a price check goes by. Amounts are texts of digits. */
export interface SumState {
  /** What the field shows: the accepted sum, or one that is still being typed. */
  assured_insurance_capital1: string;
  accepted_sum: string;
  /** The sums that stood when other types were left, by what they go by. */
  left_sums: Partial<Record<Basis, string>>;
  /** How often in a row the sum was raised. */
  round_count: number;
  /** The insurance type, as it is shown and by its code. */
  type: string;
  type_code: string;
  car_price: string;
}

/** With these the sum lies within bounds, unless the car is worth less than the lower one. */
const boundedTypes = ['ชั้น 2+ ซ่อมอู่', 'ชั้น 3+ ซ่อมอู่'];
const LEAST = 100_000;
const MOST = 500_000;
export const OUT_OF_BOUNDS = 'กรุณาระบุทุนประกัน 100,000 - 500,000 บาท';

/** Types whose sum doesn't follow the price of the car. */
const limitedCodes = ['T2', 'T3'];
const FIXED_CODE = 'T6';
const FIXED_SUM = '200000';

/** Of this brand last year's sum falls faster. */
const FAST_FALLING_BRAND = 4;

export const amountOf = (sum: unknown) => Number(convertFormatToStr(sum));

const shown = (sum: string) => ({assured_insurance_capital1: sum, accepted_sum: sum});

/** What a sum follows from that nobody has entered. */
type Worth = Pick<SumState, 'type_code' | 'car_price'>;

const sumOfCar = ({type_code, car_price}: Worth) => (type_code === FIXED_CODE ? FIXED_SUM : car_price);

/** By how much the "-" and "+" buttons change the sum. */
export const sumStep = (typeCode: string) => (limitedCodes.includes(typeCode) ? 50_000 : 10_000);

export function isAllowed({type, car_price}: SumState, sum: string): boolean {
  if (!boundedTypes.includes(type) || amountOf(car_price) <= LEAST) return true;
  return amountOf(sum) >= LEAST && amountOf(sum) <= MOST;
}

/** What changes with an entered sum; nothing when it isn't allowed. */
export function enterSum(state: SumState, sum: string) {
  if (!isAllowed(state, sum)) return undefined;
  const isRaise = amountOf(sum) > amountOf(state.accepted_sum);
  return {...shown(sum), round_count: isRaise ? state.round_count + 1 : 0};
}

/** Whether a sum was typed that may not stay. One that follows from the car or from last year's may be out of bounds. */
export const isRefused = (state: SumState) =>
  state.assured_insurance_capital1 !== state.accepted_sum && !isAllowed(state, state.assured_insurance_capital1);

/** Ends the typing of a sum: it counts, or the last accepted one comes back. */
export function settleSum(state: SumState): Partial<SumState> {
  const {assured_insurance_capital1: typed, accepted_sum} = state;
  return typed === accepted_sum ? {} : (enterSum(state, typed) ?? shown(accepted_sum));
}

const basisOf = (code: string): Basis =>
  limitedCodes.includes(code) ? 'limits' : code === FIXED_CODE ? 'type' : 'car';

function firstSum(state: SumState): string {
  if (basisOf(state.type_code) !== 'limits') return sumOfCar(state);
  return amountOf(state.car_price) < LEAST ? '50000' : '100000';
}

/** The sum after a choice from one of the lists. Who comes back to a type finds the sum that they left there. */
export function sumAfterChoice(before: SumState, state: SumState): Partial<SumState> {
  const [left, basis] = [before, state].map(({type_code}) => basisOf(type_code));
  if (left === basis) return {};
  const left_sums = {...before.left_sums, [left]: before.accepted_sum};
  return {...shown(left_sums[basis] || firstSum(state)), left_sums};
}

/**
 * The sum that follows from last year's, which is lowered and rounded. Without one it follows from the car. What was
 * entered before it counts no more.
 */
export function sumAfterLastYear(worth: Worth, lastYear: unknown, brand: unknown): Partial<SumState> {
  const before = amountOf(lastYear);
  if (!before) return {...shown(sumOfCar(worth)), left_sums: {}};
  const lowered = (before * (Number(brand) === FAST_FALLING_BRAND ? 65 : 90)) / 100;
  const unit = lowered < 100_000 ? 1_000 : 10_000;
  const sum = String(lowered < 10_000 ? lowered : Math.round(lowered / unit) * unit);
  return {...shown(sum), left_sums: {car: sum}};
}
