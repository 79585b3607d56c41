/*
 * Combines the imported `holder` section with a section about insurer, sum insured and premium
 * into a definition with a single form.
 */
import type {FormDefinition} from '@/core/types/form';
import {holder} from './application';
import {choice, digits, group, input, row, section} from './fields';

/**
 * The net premium is shown next to the full one, but is neither editable nor required, so an empty
 * value doesn't block the user.
 */
const offer = section('ข้อมูลประกันภัย', [
  group([
    choice('company', 'บริษัทประกัน', 'data_companies'),
    choice('type_work', 'ประเภทงาน', 'data_type_work'),
    input('assured_insurance_capital1', 'ทุนประกัน', {type: 'NUMERIC', inputProp: {numPlus: 50_000}}),
    row(
      input('amount_inc', 'ราคาเบี้ยเต็ม', {format: 'money', inputProp: digits}),
      input('amount', 'ราคาเบี้ยสุทธิ', {format: 'money', inputProp: {editable: false}, isRequire: false}),
    ),
  ]),
]);

/** The form for an offer that an insurer made outside the app. */
export const keyEntryForm = (): FormDefinition => [
  {id: '1', company: 'default', status: 'active', section: [holder, offer]},
];
