import {useRef} from 'react';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {frozen} from '@/core/frozen';
import {changeDataInstallment} from '@/core/lib/payment/instalmentConditions';
import {GET_TYPE_INSTALLMENT} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {FormField, ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {data_ins_auto, form_ins_btn} from '@/forms/motor/quotation';
import {data_type3_installment} from './payment';

/** Taxis and motorcycles have conditions of their own, however few the instalments are. */
const specialCars = ['730', '610', '620', '630'];
const isAlwaysEqual = (usage: unknown, count: number) => count <= 4 && !specialCars.includes(String(usage));

interface InstalmentTableOptions {
  /** Whose conditions are asked for. */
  carOf(values: ValueMap): {type?: string; no_car?: string};
  /** The server's conditions as they came, or fitted to the number of instalments. */
  conditions?: 'sent' | 'fitted';
}

/** The answers of a quotation without instalments. */
export const NO_INSTALMENTS = frozen({show_ins: 'no', type_pay: 0} as const);

/** The fields that choose what a quotation shows of instalments. */
export const instalmentFields = ({show_ins, condition_field}: ValueMap): readonly FormField[] =>
  show_ins === 'yes' ? [...form_ins_btn, ...data_ins_auto, condition_field] : form_ins_btn;

/**
 * What else changes with `show_ins` and `type_pay`; for the `onChange` of the screen. The instalments show when the
 * server has told on which conditions they can be had.
 */
export function useInstalmentTable({carOf, conditions = 'fitted'}: InstalmentTableOptions) {
  const request = useRequest();
  const isWanted = useRef(false);

  const withCount = (values: ValueMap, count: number): ValueMap => {
    const field = () =>
      conditions === 'fitted' ? changeDataInstallment(values, count) : copyForm(values.data_type_installment);
    const isEqual = isAlwaysEqual(carOf(values).no_car, count);
    return {condition_field: isEqual ? copyForm(data_type3_installment) : field(), condition_install: ''};
  };

  return (
    {ref, value}: FieldChange,
    values: ValueMap,
    set: (patch: ValueMap) => void,
  ): ValueMap | false | undefined => {
    if (ref === 'type_pay') {
      const {type_pay_campaign: most} = values;
      const isOver = most && Number(value) > Number(most);
      if (isOver) openFlashMessage({type: 'warn', header: `ผ่อนได้สูงสุด ${most} งวด`});
      const type_pay = isOver ? most : String(value);
      return {type_pay, ...withCount(values, Number(type_pay))};
    }
    if (ref !== 'show_ins') return undefined;
    isWanted.current = value === 'yes';
    if (!isWanted.current) return NO_INSTALMENTS;
    void request(
      () => POST(GET_TYPE_INSTALLMENT, carOf(values)),
      (result) =>
        isWanted.current && set({...result, show_ins: 'yes', type_pay: 3, ...withCount({...values, ...result}, 3)}),
    );
    return false;
  };
}
