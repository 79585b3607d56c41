/*
 * Builds the first answers from the customer's data and the choices on offer, then keeps the price
 * in step with them. A price is requested when the insured lists have loaded and after each change
 * that affects the premium. Both callers hand the answers to `fetchPrice` explicitly, because
 * `values` still belongs to the last render at that moment. Returning to the screen writes the
 * customer's data over the answers again.
 */
import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useOnReturn} from '@/components/screen/useOnReturn';
import {data_gender} from '@/constants/options';
import {toList} from '@/core/forms/given';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {LifePackageSet} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import {options} from '@/forms/fields/fields';
import {type FieldChange, useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {useUpdateTypedCustomer, withoutUnofferedChoices} from '@/forms/fields/useTypedCustomer';
import {form_life_package_detail, form_life_package_detail_member} from '@/forms/life/lifePackage';
import {allowedPayPeriods} from '@/forms/life/payPeriods';
import {refuseLettersInPhoneNumber, useInsuredLists} from '../quotation/useInsuredLists';
import {affectsPremium, clearBirthdayUnlessTitleFits, type InsuredAnswers} from './premium';
import {usePackagePrice} from './usePackagePrice';

/** Manages the form about the person to be insured, and the price of the package for that person. */
export function useInsuredForm(props: ScreenProps, item: LifePackageSet, customer: TypedCustomer) {
  const fields = sessionStore.isMember ? form_life_package_detail_member : form_life_package_detail;
  // The customer's data is spread last, so it wins over an option list with the same key.
  const answers = useAnswers<InsuredAnswers>(() => {
    const data_pay_period = allowedPayPeriods(sessionStore, options(...toList(item.period)));
    return withoutUnofferedChoices(fields, {
      data_gender,
      data_pay_period,
      ...clearBirthdayUnlessTitleFits(customer.current),
    });
  });
  const {values, getLatest, set} = answers;
  // Set by the first change made through the form and not reset here. Prefilled answers and loaded
  // lists don't count.
  const [hasAnswered, setAnswered] = useState(false);
  const price = usePackagePrice(props, item, values);

  const lists = useInsuredLists((loaded) => {
    set(withoutUnofferedChoices(fields, {...getLatest(), ...loaded}));
    // Has to follow `set`, so that `getLatest()` includes the lists that were just merged in.
    void price.fetchPrice(getLatest());
  });

  const onChange = (change: FieldChange, before: InsuredAnswers) => {
    const {ref, value} = change;
    // `before` lacks the new value, so it is merged in here; otherwise the price would be
    // requested for the previous answer.
    const changed = {...before, [ref]: value};
    setAnswered(true);
    if (affectsPremium(ref)) void price.fetchPrice(changed);
    return ref === 'title' ? clearBirthdayUnlessTitleFits(changed) : refuseLettersInPhoneNumber(change);
  };
  const onNoOptions = ({ref}: FormField) => {
    // The pay periods come from `item.period` and not from the loaded lists, so an empty list of
    // them gets its own message.
    const header = ref === 'pay_period' ? 'แพ็กเกจนี้ยังไม่มีงวดการชำระ กรุณาติดต่อเจ้าหน้าที่คูฟ' : lists.emptyMessage;
    props.openFlashMessage({type: 'warn', header});
  };
  const form = useFormFields(answers, {storedKey: 'value', keepsFormatting: true, onChange, onNoOptions});

  useUpdateTypedCustomer(customer, fields, values);
  // Applies changes to the title, name and phone number that the user has made in `LifeDetailScene`.
  useOnReturn(() => set(clearBirthdayUnlessTitleFits(customer.current)));

  return {fields, form, lists, price, hasAnswered};
}
