import {frozen} from '@/core/frozen';
import type {FilterChip} from '@/core/types/tables';

/** A row of filter chips, none of them chosen. */
const chips = (list: readonly Omit<FilterChip, 'active'>[]): readonly FilterChip[] =>
  frozen(list.map((chip) => ({...chip, active: 0})));

/** A new row in which the first chip that passes the test is chosen, or else the first of all. */
export function withActive<Chip extends Omit<FilterChip, 'active'>>(
  row: readonly Chip[],
  test: (chip: Chip, position: number) => boolean,
): (Chip & Pick<FilterChip, 'active'>)[] {
  const chosen = Math.max(row.findIndex(test), 0);
  return row.map((chip, position) => ({...chip, active: position === chosen ? 1 : 0}));
}

/** In place of an insurance type, in what the reports show and ask for. */
export const ALL_TYPES: string = 'ทั้งหมด';

/** The insurance types of the commission and sales reports. */
export const filter_nonmotor = chips([
  {id: 0, label: ALL_TYPES, value: ALL_TYPES, icon: 'all'},
  {id: 1, label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car'},
  {id: 2, label: 'ตรอ', value: 'ตรอ', icon: 'vif'},
  {id: 3, label: 'อัคคีภัย', value: 'ประกันบ้าน', icon: 'home'},
  {id: 6, label: 'อุบัติเหตุ', value: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self'},
  {id: 7, label: 'ขนส่ง', value: 'ประกันขนส่ง', icon: 'transport'},
  {id: 8, label: 'เดินทาง', value: 'ประกันการเดินทาง', icon: 'trans'},
  {id: 9, label: 'สุขภาพ', value: 'ประกันสุขภาพ', icon: 'health'},
  {id: 10, label: 'ประกันชีวิต', value: 'ประกันชีวิต', icon: 'life'},
  {id: 11, label: 'โรคร้ายแรง', value: 'ประกันโรคร้ายแรง', icon: 'disease'},
  {id: 12, label: 'ความเสี่ยง', value: 'ประกันความเสี่ยง', icon: 'iar'},
  {id: 13, label: 'เบ็ดเตล็ด', value: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
  {id: 14, label: 'ประกันกลุ่ม', value: 'ประกันกลุ่ม', icon: 'group'},
]);

/**
 * The insurance types of the job lists. The risk line has another value here than in the other tables, and
 * each server request expects its own.
 */
export const filter_follow_nonmotor = chips([
  {id: 0, label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car', flow: 'AUTO'},
  {id: 1, label: 'อัคคีภัย', value: 'ประกันบ้าน', icon: 'home', flow: 'HOME'},
  {id: 2, label: 'โควิด', value: 'ประกันโควิด', icon: 'covid_ins', flow: 'COVID'},
  {id: 3, label: 'อุบัติเหตุ', value: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self', flow: 'PA'},
  {id: 4, label: 'ขนส่ง', value: 'ประกันขนส่ง', icon: 'transport', flow: 'TRANS'},
  {id: 5, label: 'เดินทาง', value: 'ประกันการเดินทาง', icon: 'trans'},
  {id: 6, label: 'สุขภาพ', value: 'ประกันสุขภาพ', icon: 'health'},
  {id: 7, label: 'ประกันชีวิต', value: 'ประกันชีวิต', icon: 'life'},
  {id: 8, label: 'โรคร้ายแรง', value: 'ประกันโรคร้ายแรง', icon: 'disease'},
  {id: 9, label: 'ความเสี่ยง', value: 'ประกันความเสี่ยงภัย(IAR)', icon: 'iar'},
  {id: 10, label: 'เบ็ดเตล็ด', value: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
  {id: 11, label: 'ประกันกลุ่ม', value: 'ประกันกลุ่ม', icon: 'group'},
]);

export const filter_installment = chips([
  {id: 0, label: 'ค้างชำระ', value: 'ค้างชำระ', icon: 'wait_ins'},
  {id: 1, label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car'},
  {id: 2, label: 'อัคคีภัย', value: 'ประกันบ้าน', icon: 'home'},
  {id: 3, label: 'โควิด', value: 'ประกันโควิด', icon: 'covid_ins'},
  {id: 4, label: 'อุบัติเหตุ', value: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self'},
  {id: 5, label: 'ขนส่ง', value: 'ประกันขนส่ง', icon: 'transport'},
  {id: 6, label: 'เดินทาง', value: 'ประกันการเดินทาง', icon: 'trans'},
  {id: 7, label: 'สุขภาพ', value: 'ประกันสุขภาพ', icon: 'health'},
  {id: 8, label: 'ประกันชีวิต', value: 'ประกันชีวิต', icon: 'life'},
  {id: 9, label: 'โรคร้ายแรง', value: 'ประกันโรคร้ายแรง', icon: 'disease'},
  {id: 10, label: 'ความเสี่ยง', value: 'ประกันความเสี่ยง', icon: 'iar'},
  {id: 11, label: 'เบ็ดเตล็ด', value: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
  {id: 12, label: 'ประกันกลุ่ม', value: 'ประกันกลุ่ม', icon: 'group'},
]);

/**
 * The chips of the instalment lists as shown; a tapped position counts in this row, not in the table. Life
 * has a menu entry of its own, where the chips are hidden and life is chosen.
 */
export const installmentChips = (flow?: string) =>
  flow === 'LIFE' ? filter_installment : filter_installment.filter(({value}) => value !== 'ประกันชีวิต');

/** The groups of the campaign files. */
export const filter_file_campign = chips([
  {id: 0, label: 'ประกันรถ', value: 'ประกันรถ', icon: 'car', flow: 'ประกันรถ', filter: 'ประกันรถ'},
  {id: 1, label: 'Non-motor', value: 'non-motor', icon: 'home', flow: 'non-motor', filter: 'non-motor'},
  {id: 2, label: 'ประกันชีวิต', value: 'LIFE', icon: 'life', flow: 'LIFE', filter: 'LIFE'},
]);

/** The sub-types of the non-motor campaign files. */
export const filter_nonmotor_campaign = chips([
  {id: 0, label: 'ทั้งหมด', value: 'TOTAL', icon: 'all'},
  {id: 1, label: 'อัคคีภัย', value: 'HOME', icon: 'home'},
  {id: 2, label: 'อุบัติเหตุ', value: 'PA', icon: 'self'},
  {id: 3, label: 'ขนส่ง', value: 'TRANS', icon: 'transport'},
  {id: 4, label: 'เดินทาง', value: 'TRAVEL', icon: 'trans'},
  {id: 5, label: 'สุขภาพ', value: 'HEALTH', icon: 'health'},
  {id: 6, label: 'โรคร้ายแรง', value: 'DISEASE', icon: 'disease'},
  {id: 7, label: 'ความเสี่ยง', value: 'RISK', icon: 'iar'},
  {id: 8, label: 'เบ็ดเตล็ด', value: 'MISCELL', icon: 'oother'},
  {id: 9, label: 'ประกันกลุ่ม', value: 'GROUP', icon: 'group'},
]);

export const filter_covid = chips([
  {id: 0, ref: 'ประกันโควิด', title: 'ประกันโควิด', icon: 'covid_ins'},
  {id: 1, ref: 'ประกันแพ้วัคซีน', title: 'ประกันแพ้วัคซีน', icon: 'vcc'},
]);

/** The package types of life insurance. */
export const filter_life_sub = chips([
  {id: 0, label: 'สะสมทรัพย์', value: 'สะสมทรัพย์', icon: 'endowment'},
  {id: 1, label: 'สุขภาพ', value: 'สุขภาพ', icon: 'wholeLife'},
  {id: 2, label: 'บำนาญ', value: 'บำนาญ', icon: 'annuities'},
  {id: 3, label: 'ชั่วระยะเวลา', value: 'ชั่วระยะเวลา', icon: 'term'},
]);

/** The same types for the heading of the package rankings. */
export const filter_life_main_clean = chips([
  {id: 0, label: 'สะสมทรัพย์', value: 'สะสมทรัพย์', icon: 'endowment_clean'},
  {id: 1, label: 'สุขภาพ', value: 'สุขภาพ', icon: 'wholeLife_clean'},
  {id: 2, label: 'บำนาญ', value: 'บำนาญ', icon: 'annuities_clean'},
  {id: 3, label: 'ชั่วระยะเวลา', value: 'ชั่วระยะเวลา', icon: 'term_clean'},
]);
