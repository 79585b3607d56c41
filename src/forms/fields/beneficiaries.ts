import type {OpenRecord} from '@/core/types/records';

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

const each = (text: (key: keyof typeof refs, ref: string) => string) =>
  Object.fromEntries(
    Object.entries(refs).map(([key, ref]) => [key, text(key as keyof typeof refs, ref)]),
  ) as LifeBeneficiary;

/** The beneficiary on show, from the screen's answers. From no answers, an empty one. */
export const beneficiaryOf = (answers: OpenRecord): LifeBeneficiary => each((_, ref) => answers[ref] ?? '');

/** The answers that show a beneficiary in the form. */
export const beneficiaryAnswers = (beneficiary: LifeBeneficiary): OpenRecord =>
  Object.fromEntries(Object.entries(refs).map(([key, ref]) => [ref, beneficiary[key as keyof typeof refs]]));

/** The beneficiaries as they are sent: those with a full name, if the answer is that there are any. */
export const sentBeneficiaries = (
  beneficiaries: readonly LifeBeneficiary[],
  is_have_beneficiary: unknown,
): LifeBeneficiary[] =>
  is_have_beneficiary !== '1'
    ? []
    : beneficiaries
        .filter(({title, name, lastname}) => title && name && lastname)
        .map((beneficiary) => each((key) => beneficiary[key] || '-'));
