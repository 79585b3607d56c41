/*
 * Runs the real life forms through `LifeItemform` with various answers and compares the refs that
 * come back locked.
 */
import type {FormField} from '@/core/types/form';
import {form_paymentInfo_life} from '@/forms/life/lifeApplicant';
import {form_paymentAddress_payer_life, form_paymentInfo_payer_life} from '@/forms/life/lifePayer';
import {LifeItemform} from './lifeItemform';

/**
 * Unpacks rows, so that a field in `rowitems` is compared like one that stands alone. A field
 * whose `editable` is undefined matches neither `true` nor `false`.
 */
const refsOf = (form: readonly FormField[], answers: object, editable: boolean) =>
  form
    .map((entry) => LifeItemform(entry, answers))
    .flatMap(({rowitems, ...entry}) => rowitems ?? [entry])
    .filter(({inputProp}) => inputProp?.editable === editable)
    .map(({ref}) => ref);

const settled = ['title', 'name', 'lastname', 'tel'];

// The address lookup keeps the prefix of the ref: `payer_amphoe` needs `payer_province`, so an
// answer under plain `province` unlocks nothing. Once `payer_province` is given, only
// `payer_district` still waits, for `payer_amphoe`.
test.each([
  [
    'an insured person with a date of birth',
    form_paymentInfo_life,
    {birthDate: '1990-05-17'},
    [...settled, 'birth_day', 'birth_month', 'birth_year', 'age'],
  ],
  ['an insured person without a date of birth', form_paymentInfo_life, {birthDate: ''}, [...settled, 'age']],
  ['the payer', form_paymentInfo_payer_life, {birthDate: '1990-05-17'}, []],
  [
    'an empty address',
    form_paymentAddress_payer_life,
    {province: 'ก', amphoe: 'ข'},
    ['payer_district', 'payer_amphoe'],
  ],
  ['an address with a province', form_paymentAddress_payer_life, {payer_province: 'ก'}, ['payer_district']],
])(
  'locks answers from the quotation, and address fields that need another answer first (%s)',
  (_, form, answers, locked) => {
    expect(refsOf(form, answers, false)).toEqual(locked);
  },
);
