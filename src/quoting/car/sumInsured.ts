import {convertFormatToStr} from '@/core/lib/text/formats';

/** What determines the initial sum insured: the car's price, a low amount (50,000 or 100,000 baht), or `FIXED_SUM`. */
type Basis = 'car' | 'low' | 'fixed';

/** The sum insured for a price search, and the values that it depends on. Amounts are numeric strings. */
export interface SumState {
  /** Value of the text box: the accepted sum, or a sum that the user is still typing. */
  assured_insurance_capital1: string;
  accepted_sum: string;
  /** The last accepted sum for each `Basis`. Restored when the user selects a class of cover with this basis again. */
  sums_by_basis: Partial<Record<Basis, string>>;
  /** How many times in a row the user has raised the sum. */
  round_count: number;
  /** Label (`type`) and code (`type_code`) of the class of cover. */
  type: string;
  type_code: string;
  car_price: string;
}

/** Classes of cover with limits for the sum insured, except for cars worth `MIN_SUM` or less. */
const boundedTypes = ['ชั้น 2+ ซ่อมอู่', 'ชั้น 3+ ซ่อมอู่'];
const MIN_SUM = 100_000;
const MAX_SUM = 500_000;
const SUM_LIMITS_MESSAGE = 'กรุณาระบุทุนประกัน 100,000 - 500,000 บาท';

/** After this many raises in a row, the user is warned that the sum may be too high. */
const MANY_RAISES = 5;

/** Codes of the classes of cover with a low initial sum (50,000 or 100,000 baht) and a larger `sumStep`. */
const lowSumCodes = ['T2', 'T3'];
const FIXED_CODE = 'T6';
const FIXED_SUM = '200000';

/** Id of the brand whose sum insured falls fastest from year to year. */
const FAST_FALLING_BRAND = 4;

export const parseSum = (sum: unknown) => Number(convertFormatToStr(sum));

const acceptedSumPatch = (sum: string) => ({assured_insurance_capital1: sum, accepted_sum: sum});

/** The values from which the default sum is derived. */
type SumDefaults = Pick<SumState, 'type_code' | 'car_price'>;

const getDefaultSum = ({type_code, car_price}: SumDefaults) => (type_code === FIXED_CODE ? FIXED_SUM : car_price);

/** Returns the amount by which the "-" and "+" buttons change the sum. */
export const sumStep = (typeCode: string) => (lowSumCodes.includes(typeCode) ? 50_000 : 10_000);

export function isAllowedSum({type, car_price}: SumState, sum: string): boolean {
  if (!boundedTypes.includes(type) || parseSum(car_price) <= MIN_SUM) return true;
  return parseSum(sum) >= MIN_SUM && parseSum(sum) <= MAX_SUM;
}

/** Returns the values that change when a sum is entered, or `undefined` if the sum isn't allowed. */
export function enteredSumPatch(state: SumState, sum: string) {
  if (!isAllowedSum(state, sum)) return undefined;
  const isRaise = parseSum(sum) > parseSum(state.accepted_sum);
  return {...acceptedSumPatch(sum), round_count: isRaise ? state.round_count + 1 : 0};
}

/** Whether the user has typed a sum that isn't allowed. Sums that the app has calculated are always accepted. */
export const hasInvalidTypedSum = (state: SumState) =>
  state.assured_insurance_capital1 !== state.accepted_sum && !isAllowedSum(state, state.assured_insurance_capital1);

/**
 * Returns the values that change when the user has finished typing the sum. If the typed sum isn't allowed, restores
 * the last accepted one.
 */
export function settledSumPatch(state: SumState): Partial<SumState> {
  const {assured_insurance_capital1: typed, accepted_sum} = state;
  return typed === accepted_sum ? {} : (enteredSumPatch(state, typed) ?? acceptedSumPatch(accepted_sum));
}

/** Returns a warning if the user has raised the sum exactly five times in a row. */
export const manyRaisesWarning = ({round_count}: Partial<SumState>) =>
  round_count === MANY_RAISES ? 'ทุนประกันอาจจะสูงเกินจริง' : undefined;

/** Returns the values that change when the user has finished typing the sum, and the warning to show, if any. */
export function evaluateTypedSum(typed: SumState): {patch: Partial<SumState>; warning?: string} {
  const patch = settledSumPatch(typed);
  return {patch, warning: hasInvalidTypedSum(typed) ? SUM_LIMITS_MESSAGE : manyRaisesWarning(patch)};
}

function findBasis(code: string): Basis {
  if (lowSumCodes.includes(code)) return 'low';
  return code === FIXED_CODE ? 'fixed' : 'car';
}

function getInitialSum(state: SumState): string {
  if (findBasis(state.type_code) !== 'low') return getDefaultSum(state);
  return parseSum(state.car_price) < MIN_SUM ? '50000' : '100000';
}

/**
 * Returns a new sum insured if the user has selected a class of cover with another `Basis`: the last accepted sum for
 * this basis, or else the initial sum.
 */
export function sumPatchAfterOption(before: SumState, after: SumState): Partial<SumState> {
  const previousBasis = findBasis(before.type_code);
  const basis = findBasis(after.type_code);
  if (basis === previousBasis) return {};
  const sums_by_basis = {...before.sums_by_basis, [previousBasis]: before.accepted_sum};
  return {...acceptedSumPatch(sums_by_basis[basis] || getInitialSum(after)), sums_by_basis};
}

/**
 * Calculates the sum insured: last year's sum less a percentage, or the default sum if last year's is missing. Discards
 * sums that were entered before.
 */
export function sumPatchFromLastYear(defaults: SumDefaults, lastYear: unknown, brand: unknown): Partial<SumState> {
  const lastSum = parseSum(lastYear);
  if (!lastSum) return {...acceptedSumPatch(getDefaultSum(defaults)), sums_by_basis: {}};
  const lowered = (lastSum * (Number(brand) === FAST_FALLING_BRAND ? 65 : 90)) / 100;
  const unit = lowered < 100_000 ? 1_000 : 10_000;
  const sum = String(lowered < 10_000 ? lowered : Math.round(lowered / unit) * unit);
  return {...acceptedSumPatch(sum), sums_by_basis: {car: sum}};
}
