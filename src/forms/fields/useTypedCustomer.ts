import {useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {flattenRows, pickFieldAnswers} from '@/core/forms/fields';
import {findOptions, getLabelAndValue} from '@/core/forms/pickedOption';
import {getParams} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {FormField, ValueMap} from '@/core/types/form';

/**
 * The customer who was typed last on the way on which the screen was opened. The screen with which that way begins holds
 * them and hands them on among the parameters, so that nobody's name outlives it.
 */
export function useTypedCustomer(): TypedCustomer {
  const {typedCustomer} = getParams<{typedCustomer?: TypedCustomer}>({route: useRoute()});
  const own = useRef<ValueMap>({});
  return typedCustomer ?? own;
}

/** Has what stands in a form begin the next one that opens on the same way. */
export function useUpdateTypedCustomer(customer: TypedCustomer, form: readonly FormField[], answers: ValueMap) {
  useEffect(() => {
    customer.current = pickFieldAnswers(flattenRows(form), answers);
  }, [customer, form, answers]);
}

/** The answers without the choices that this screen doesn't offer. A list that isn't there yet may still have them. */
export function clearUnofferedChoices(form: readonly FormField[], answers: ValueMap): ValueMap {
  const unoffered = flattenRows(form).filter((field) => {
    const options = findOptions(field, answers);
    return options && !options.some((option) => getLabelAndValue(field, option).value === answers[field.ref ?? '']);
  });
  return {...answers, ...Object.fromEntries(unoffered.map(({ref = ''}) => [ref, '']))};
}
