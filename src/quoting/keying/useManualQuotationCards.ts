/*
 * Builds the ordered list of cards for the manual motor form from the current answers. The first
 * four forms are each memoized on just the answers that shape them, so typing in another field,
 * such as a name, keeps the same form objects. The sales channel card and the price card are
 * appended after them, depending on the session and on the kind of cover.
 */
import {useMemo} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm} from '@/forms/fields/holder';
import {chanel} from '@/forms/jobs/smallForms';
import {form_key_1} from '@/forms/motor/motorKey';
import {discountFieldsUnlessCustomer} from '@/forms/motor/quotation';
import {instalmentFields} from '@/forms/payment/useInstalmentTable';
import type {KeyAnswers} from './keyAnswers';
import {carForm, coverForm, findTypedParts, policyForm} from './keyForm';

/** Returns the cards of the form for manually entered motor quotations. Their fields depend on the answers. */
export function useManualQuotationCards(values: KeyAnswers): FormCard[] {
  const {type_holder, type_company, label_prb, prb} = values;
  const {isSeriesTyped, isSubSeriesTyped} = findTypedParts(values);
  // The list of codes must be an array from the first render on, as its length is read without a
  // check. An empty list and a single code both give false.
  const hasSeveralCodes = values.data_choose_cuscode.length > 1;

  const customer = useMemo(() => holderForm(form_key_1, type_holder), [type_holder]);
  const car = useMemo(() => carForm(isSeriesTyped, isSubSeriesTyped), [isSeriesTyped, isSubSeriesTyped]);
  const policy = useMemo(() => policyForm(hasSeveralCodes), [hasSeveralCodes]);
  const cover = useMemo(() => coverForm(type_company, label_prb), [type_company, label_prb]);

  // Unlike the memoized forms, this array and the price card's form are new on each call, so
  // neither is a stable hook dependency.
  const cards: FormCard[] = [
    {title: 'ข้อมูลลูกค้า', form: customer},
    {title: 'ข้อมูลรถยนต์', form: car},
    {title: 'ข้อมูลประกันภัย', form: policy},
    {title: 'กรุณากรอกความคุ้มครอง', form: cover},
  ];
  if (sessionStore.isKVX) cards.push({title: 'ช่องทางการขาย', form: chanel});
  // Compulsory cover alone is sold without a discount and without instalments.
  if (prb !== 'yeson')
    cards.push({title: 'ใบเสนอราคา', form: [...discountFieldsUnlessCustomer(), ...instalmentFields(values)]});
  return cards;
}
