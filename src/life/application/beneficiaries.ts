import type {LifeBeneficiary} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import {resetPlaceListsPatch} from './applicationAddress';

// The life insurance application has one form for its four beneficiaries, and shows one of them at a time.

/** Maps each property of a beneficiary to the `ref` of its form field. */
const refs = {
  title: 'inheritTitle',
  name: 'inheritName',
  lastname: 'inheritLastname',
  age: 'inherit_age',
  relation: 'inheritRelationship',
  idcard: 'inherit_idcard',
  house_number: 'inherit_house_number',
  village: 'inherit_village',
  moo: 'inherit_moo',
  alley: 'inherit_alley',
  road: 'inherit_road',
  zipcode: 'inherit_zipcode',
  district: 'inherit_district',
  amphoe: 'inherit_amphoe',
  province: 'inherit_province',
  percent: 'inherit_percent',
} as const satisfies Record<keyof LifeBeneficiary, string>;

type BeneficiaryRef = (typeof refs)[keyof LifeBeneficiary];
const refEntries = Object.entries(refs) as [keyof LifeBeneficiary, BeneficiaryRef][];

/** The `ref` of each form field about the selected beneficiary. */
export const beneficiaryRefs: readonly string[] = Object.values(refs);

/** The answers about the beneficiaries. Those about the selected one are stored under the `ref`s of their fields. */
export interface BeneficiaryAnswers extends Partial<Record<BeneficiaryRef, string>> {
  /** All four beneficiaries, the selected one without the latest changes. */
  beneficiary: readonly LifeBeneficiary[];
  /** Index of the selected beneficiary. */
  person_index: number;
}

const mapBeneficiaryKeys = (getText: (key: keyof LifeBeneficiary, ref: BeneficiaryRef) => string) =>
  Object.fromEntries(refEntries.map(([key, ref]) => [key, getText(key, ref)])) as LifeBeneficiary;

/** An empty beneficiary. */
export const inherit = mapBeneficiaryKeys(() => '');

/** Returns the form values for a beneficiary, and resets the option lists of the beneficiary's address. */
export const beneficiaryPatch = (answers: OpenRecord, beneficiary: LifeBeneficiary): OpenRecord => ({
  ...Object.fromEntries(refEntries.map(([key, ref]) => [ref, beneficiary[key]])),
  ...resetPlaceListsPatch(answers, 'inherit_'),
});

/** Returns all four beneficiaries, the selected one with its current form values. */
export const getBeneficiarySlots = (answers: BeneficiaryAnswers): LifeBeneficiary[] =>
  answers.beneficiary.map((slot, index) =>
    index === answers.person_index ? mapBeneficiaryKeys((_, ref) => answers[ref] ?? '') : slot,
  );

/** Returns the form values to change when another beneficiary is selected. */
export function switchBeneficiaryPatch(answers: BeneficiaryAnswers, person_index: number): BeneficiaryAnswers {
  const beneficiary = getBeneficiarySlots(answers);
  return {beneficiary, person_index, ...beneficiaryPatch(answers, beneficiary[person_index])};
}

export const hasBeneficiaryAnswers = (beneficiary: LifeBeneficiary) => Object.values(beneficiary).some(Boolean);

const nameParts = [
  ['title', 'คำนำหน้าชื่อ'],
  ['name', 'ชื่อ'],
  ['lastname', 'นามสกุล'],
] as const;

/**
 * Returns the index of the first beneficiary with an incomplete name, and the missing parts of the name. Ignores
 * beneficiaries without any answers.
 */
export function findUnnamedBeneficiary(beneficiaries: readonly LifeBeneficiary[]) {
  const missing = beneficiaries.map((slot) =>
    hasBeneficiaryAnswers(slot) ? nameParts.filter(([key]) => !slot[key]) : [],
  );
  const index = missing.findIndex(({length}) => length > 0);
  return index < 0 ? undefined : {index, lacks: missing[index].map(([, label]) => label).join(' ')};
}

/**
 * Returns the index of the beneficiary to select when an answer is missing: the first with an incomplete name or, if
 * the selected one is empty, the first with any answers. Returns -1 to keep the selected one.
 */
export function findBeneficiaryIndexToShow(answers: BeneficiaryAnswers): number {
  const persons = getBeneficiarySlots(answers);
  const unnamed = findUnnamedBeneficiary(persons);
  if (unnamed) return unnamed.index;
  return hasBeneficiaryAnswers(persons[answers.person_index]) ? -1 : persons.findIndex(hasBeneficiaryAnswers);
}

/** Returns the total of the beneficiaries' shares, or `undefined` if it is 100 % or none have been entered. */
export function invalidShareTotal(beneficiaries: readonly LifeBeneficiary[]): number | undefined {
  const shares = beneficiaries.flatMap(({percent}) => percent || []);
  const total = shares.reduce((sum, percent) => sum + Number(percent), 0);
  return shares.length > 0 && total !== 100 ? total : undefined;
}

/** Returns the beneficiaries who have a full name, with a dash for each empty field, as the server expects. */
export const CheckBeneficiary = (slots: readonly LifeBeneficiary[] = []): LifeBeneficiary[] =>
  slots
    .filter(({title, name, lastname}) => title && name && lastname)
    .map((beneficiary) => mapBeneficiaryKeys((key) => beneficiary[key] || '-'));
