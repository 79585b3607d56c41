import type {OpenRecord} from '@/core/types/records';
import {resetPlaceListsPatch} from './applicationAddress';

// The life application has one form for its four beneficiaries. It shows one of them at a time.

/** The fields of a beneficiary, with the `ref` under which the form shows each. */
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
} as const;

export type LifeBeneficiary = Record<keyof typeof refs, string>;

/** What the form asks about the beneficiary on show. */
export const beneficiaryRefs: readonly string[] = Object.values(refs);

const mapBeneficiaryKeys = (text: (key: keyof typeof refs, ref: string) => string) =>
  Object.fromEntries(
    Object.entries(refs).map(([key, ref]) => [key, text(key as keyof typeof refs, ref)]),
  ) as LifeBeneficiary;

/** A beneficiary of whom nothing is known. */
export const inherit = mapBeneficiaryKeys(() => '');

/** The answers that show a beneficiary in the form, whose address then offers all places around it. */
export const beneficiaryPatch = (answers: OpenRecord, beneficiary: LifeBeneficiary): OpenRecord => ({
  ...Object.fromEntries(Object.entries(refs).map(([key, ref]) => [ref, beneficiary[key as keyof typeof refs]])),
  ...resetPlaceListsPatch(answers, 'inherit_'),
});

/** All four, the one on show as the form has it now. */
export const getBeneficiaries = (answers: OpenRecord): LifeBeneficiary[] =>
  (answers.beneficiary as LifeBeneficiary[]).map((slot, index) =>
    index === answers.person_index ? mapBeneficiaryKeys((_, ref) => answers[ref] ?? '') : slot,
  );

/** What changes when the form shows another beneficiary. */
export function switchBeneficiaryPatch(answers: OpenRecord, person_index: number): OpenRecord {
  const beneficiary = getBeneficiaries(answers);
  return {beneficiary, person_index, ...beneficiaryPatch(answers, beneficiary[person_index])};
}

export const hasBeneficiaryAnswers = (beneficiary: LifeBeneficiary) => Object.values(beneficiary).some(Boolean);

const nameParts = {title: 'คำนำหน้าชื่อ', name: 'ชื่อ', lastname: 'นามสกุล'};

/** The first beneficiary who would be left out because a part of the name is missing, and which parts are. */
export function findUnnamedBeneficiary(beneficiaries: readonly LifeBeneficiary[]) {
  const missing = beneficiaries.map((slot) =>
    hasBeneficiaryAnswers(slot)
      ? Object.entries(nameParts).filter(([key]) => !slot[key as keyof typeof nameParts])
      : [],
  );
  const index = missing.findIndex(({length}) => length > 0);
  return index < 0 ? undefined : {index, lacks: missing[index].map(([, label]) => label).join(' ')};
}

/**
 * The beneficiary to show for a missing answer, or -1 to stay with the one on show. Nobody has to name a second one only
 * because they have looked at the empty form: it gives way to the first who is begun.
 */
export function findIncompleteBeneficiary(answers: OpenRecord): number {
  const persons = getBeneficiaries(answers);
  const unnamed = findUnnamedBeneficiary(persons);
  if (unnamed) return unnamed.index;
  return hasBeneficiaryAnswers(persons[answers.person_index]) ? -1 : persons.findIndex(hasBeneficiaryAnswers);
}

/** What the shares add up to where that isn't the whole. Nobody has to share out anything. */
export function invalidShareTotal(beneficiaries: readonly LifeBeneficiary[]): number | undefined {
  const shares = beneficiaries.flatMap(({percent}) => percent || []);
  const total = shares.reduce((sum, percent) => sum + Number(percent), 0);
  return shares.length > 0 && total !== 100 ? total : undefined;
}

/** The beneficiaries with a full name, as the server gets them. */
export const CheckBeneficiary = (slots: readonly LifeBeneficiary[] = []): LifeBeneficiary[] =>
  slots
    .filter(({title, name, lastname}) => title && name && lastname)
    .map((beneficiary) => mapBeneficiaryKeys((key) => beneficiary[key] || '-'));
