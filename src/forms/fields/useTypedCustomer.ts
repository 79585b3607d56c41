import {useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {flattenRows, pickFieldAnswers} from '@/core/forms/fields';
import {findOptions, getLabelAndValue} from '@/core/forms/pickedOption';
import {getParams} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {FormField, ValueMap} from '@/core/types/form';

/**
 * Returns a ref to the customer data that the user entered last in the current user flow. The first screen of the flow
 * creates the ref and passes it on as a route parameter. The data is lost when that screen closes.
 */
export function useTypedCustomer(): TypedCustomer {
  const {typedCustomer} = getParams<{typedCustomer?: TypedCustomer}>({route: useRoute()});
  const own = useRef<ValueMap>({});
  return typedCustomer ?? own;
}

/** Stores the answers of a form in `customer`, to prefill the next form in the same user flow. */
export function useUpdateTypedCustomer(customer: TypedCustomer, form: readonly FormField[], answers: ValueMap) {
  useEffect(() => {
    customer.current = pickFieldAnswers(flattenRows(form), answers);
  }, [customer, form, answers]);
}

/**
 * Returns the answers, but clears selected options that the form doesn't offer. If an option list hasn't been loaded
 * yet, the selected option stays.
 */
export function withoutUnofferedChoices(form: readonly FormField[], answers: ValueMap): ValueMap {
  const unoffered = flattenRows(form).filter((field) => {
    const options = findOptions(field, answers);
    return options && !options.some((option) => getLabelAndValue(field, option).value === answers[field.ref ?? '']);
  });
  return {...answers, ...Object.fromEntries(unoffered.map(({ref = ''}) => [ref, '']))};
}
