import {frozen} from '@/core/frozen';
import type {Flow} from '@/core/records/nonMotor';
import type {FilterChip} from '@/core/types/tables';

type Chip = Omit<FilterChip, 'id' | 'active'>;

/** Creates a row of filter chips, none of them active. */
const chips = (list: readonly Chip[]): readonly FilterChip[] =>
  frozen(list.map((chip, id) => ({id, ...chip, active: 0})));

/** Returns a copy of the row in which one chip is active: the first that passes the test, or else the first one. */
export function withActiveChip<Chip extends Omit<FilterChip, 'active'>>(
  row: readonly Chip[],
  test: (chip: Chip, index: number) => boolean,
): (Chip & Pick<FilterChip, 'active'>)[] {
  const activeIndex = Math.max(row.findIndex(test), 0);
  return row.map((chip, index) => ({...chip, active: index === activeIndex ? 1 : 0}));
}

/** Label and value of the filter chip that selects all lines of business. */
export const ALL_TYPES: string = 'ทั้งหมด';

const lines = {
  AUTO: {label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car'},
  HOME: {label: 'อัคคีภัย', value: 'ประกันบ้าน', icon: 'home'},
  COVID: {label: 'โควิด', value: 'ประกันโควิด', icon: 'covid_ins'},
  PA: {label: 'อุบัติเหตุ', value: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self'},
  TRANS: {label: 'ขนส่ง', value: 'ประกันขนส่ง', icon: 'transport'},
  TRAVEL: {label: 'เดินทาง', value: 'ประกันการเดินทาง', icon: 'trans'},
  HEALTH: {label: 'สุขภาพ', value: 'ประกันสุขภาพ', icon: 'health'},
  LIFE: {label: 'ประกันชีวิต', value: 'ประกันชีวิต', icon: 'life'},
  DISEASE: {label: 'โรคร้ายแรง', value: 'ประกันโรคร้ายแรง', icon: 'disease'},
  RISK: {label: 'ความเสี่ยง', value: 'ประกันความเสี่ยงภัย(IAR)', icon: 'iar'},
  MISCELL: {label: 'เบ็ดเตล็ด', value: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
  GROUP: {label: 'ประกันกลุ่ม', value: 'ประกันกลุ่ม', icon: 'group'},
} satisfies Record<Flow, Chip>;

/** Filter chips of the job lists. */
export const filter_follow_nonmotor = chips(Object.values(lines));

/** The lines of business for reports and instalment lists, which use a different name for all-risk insurance. */
const reported = {...lines, RISK: {...lines.RISK, value: 'ประกันความเสี่ยง'}};

export const filter_installment = chips([
  {label: 'ค้างชำระ', value: 'ค้างชำระ', icon: 'wait_ins'},
  ...Object.values(reported),
]);

const {AUTO: car, COVID: _, ...others} = reported;

/** Filter chips of the commission and sales reports. */
export const filter_nonmotor = chips([
  {label: ALL_TYPES, value: ALL_TYPES, icon: 'all'},
  car,
  {label: 'ตรอ', value: 'ตรอ', icon: 'vif'},
  ...Object.values(others),
]);

/**
 * Returns the filter chips for an instalment list. Only includes life insurance if `flow` is "LIFE". The list of life
 * contracts passes this `flow`, but doesn't display the chips.
 */
export const installmentChips = (flow?: string) =>
  flow === 'LIFE' ? filter_installment : filter_installment.filter(({value}) => value !== 'ประกันชีวิต');

/** Categories of campaign files. */
export const filter_file_campign = chips([
  {label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car', flow: 'ประกันรถ', filter: 'ประกันรถ'},
  {label: 'Non-motor', value: 'non-motor', icon: 'home', flow: 'non-motor', filter: 'non-motor'},
  {label: 'ประกันชีวิต', value: 'LIFE', icon: 'life', flow: 'LIFE', filter: 'LIFE'},
]);

const {LIFE: __, ...nonMotor} = others;

/** Lines of business of the non-motor campaign files. */
export const filter_nonmotor_campaign = chips([
  {label: 'ทั้งหมด', value: 'TOTAL', icon: 'all'},
  ...Object.entries(nonMotor).map(([value, line]) => ({...line, value})),
]);

export const filter_covid = chips([
  {ref: 'ประกันโควิด', title: 'ประกันโควิด', icon: 'covid_ins'},
  {ref: 'ประกันแพ้วัคซีน', title: 'ประกันแพ้วัคซีน', icon: 'vcc'},
]);

/** Package types of life insurance. */
export const filter_life_sub = chips([
  {label: 'สะสมทรัพย์', value: 'สะสมทรัพย์', icon: 'endowment'},
  {label: 'สุขภาพ', value: 'สุขภาพ', icon: 'wholeLife'},
  {label: 'บำนาญ', value: 'บำนาญ', icon: 'annuities'},
  {label: 'ชั่วระยะเวลา', value: 'ชั่วระยะเวลา', icon: 'term'},
]);

/** Package types of life insurance, with the icons that the package rankings use. */
export const filter_life_main_clean = chips([
  {label: 'สะสมทรัพย์', value: 'สะสมทรัพย์', icon: 'endowment_clean'},
  {label: 'สุขภาพ', value: 'สุขภาพ', icon: 'wholeLife_clean'},
  {label: 'บำนาญ', value: 'บำนาญ', icon: 'annuities_clean'},
  {label: 'ชั่วระยะเวลา', value: 'ชั่วระยะเวลา', icon: 'term_clean'},
]);
