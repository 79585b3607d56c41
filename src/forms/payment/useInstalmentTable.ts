import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {frozen} from '@/core/frozen';
import {changeDataInstallment, isOnlyEqual, NOT_TEN} from '@/core/lib/payment/instalmentConditions';
import {GET_TYPE_INSTALLMENT} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {MoneyValue} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import type {FieldChange, FormScreen} from '@/forms/fields/useFormScreen';
import {data_ins_auto, form_ins_btn} from '@/forms/motor/quotation';
import {data_type3_installment} from './payment';

/** Taxis and motorcycles have no instalments where the server tells no conditions; other cars have equal ones. */
const specialCars = ['730', '610', '620', '630'];

export interface InstalmentTableOptions {
  /** Whose conditions are asked for. */
  carOf(values: ValueMap): {type?: string; no_car?: number | string};
  /** How many instalments the offer allows. The conditions of the car may allow fewer. */
  mostOf?(values: ValueMap): MoneyValue | undefined;
  /** Whether another number of instalments leaves a condition chosen that it also offers. */
  keepsCondition?: boolean;
}

/** The answers of a quotation without instalments. What was chosen before they were hidden doesn't count any more. */
export const HIDDEN_INSTALMENTS = frozen({show_ins: 'no', type_pay: 0, condition_install: ''} as const);

/** The fields that choose what a quotation shows of instalments. */
export const instalmentFields = ({show_ins, condition_field}: ValueMap): readonly FormField[] =>
  show_ins === 'yes' ? [...form_ins_btn, ...data_ins_auto, condition_field] : form_ins_btn;

/**
 * What else changes with `show_ins` and `type_pay`; for the `onChange` of the screen. The instalments show when the
 * server has told on which conditions they can be had, and are offered as the payment will take them.
 * @param props those of the screen, whose loading card covers it meanwhile
 */
export function useInstalmentTable(props: ScreenProps, {carOf, mostOf, keepsCondition}: InstalmentTableOptions) {
  const request = useRequest(props, {isChoice: true});
  const isWanted = useRef(false);

  const withCount = (values: ValueMap, count: number): ValueMap => {
    const {no_car} = carOf(values);
    const {data_type_installment: conditions, detail} = values;
    const {isMember} = sessionStore;
    const isEqual = conditions ? isOnlyEqual(detail, count, isMember) : !specialCars.includes(String(no_car));
    // Members get the conditions as they came.
    const sent = () => (isMember ? copyForm(conditions) : changeDataInstallment({...values, no_car}, count));
    const condition_field: FormField = isEqual ? copyForm(data_type3_installment) : sent();
    const offered = (condition_field.data ?? []) as readonly FieldOption[];
    const isOffered = offered.some(({value, hidden}) => !hidden && value === values.condition_install);
    return {condition_field, condition_install: keepsCondition && isOffered ? values.condition_install : ''};
  };

  return (
    {ref, value}: FieldChange,
    values: ValueMap,
    {set, newest}: Pick<FormScreen, 'set' | 'newest'>,
  ): ValueMap | false | undefined => {
    const isSame = String(value) === String(values[ref]);
    if (ref === 'type_pay') {
      const limits = [values.type_pay_campaign, mostOf?.(values)].map(Number).filter((limit) => limit > 0);
      const most = Math.min(...limits);
      const isOver = Number(value) > most;
      // The condition that was chosen after it stays.
      if (isSame && !isOver) return {type_pay: value};
      const type_pay = isOver ? most : value;
      if (values.detail === 'B' && Number(type_pay) >= 10) {
        openFlashMessage({type: 'warn', header: NOT_TEN});
        return false;
      }
      if (isOver) openFlashMessage({type: 'warn', header: `ผ่อนได้สูงสุด ${most} งวด`});
      return {type_pay, ...withCount(values, Number(type_pay))};
    }
    // Only "no" also calls off a question to the server.
    if (ref !== 'show_ins' || (isSame && value !== 'no')) return undefined;
    isWanted.current = value === 'yes';
    if (!isWanted.current) return HIDDEN_INSTALMENTS;
    const car = carOf(values);
    void request(
      () => POST(GET_TYPE_INSTALLMENT, car),
      (result) => {
        const now = carOf(newest());
        // Meanwhile the instalments may have been hidden again, or another car chosen.
        if (!isWanted.current || now.type !== car.type || now.no_car !== car.no_car) return;
        const {data_type_installment: sent, type_pay_campaign, status_vip, detail} = result ?? {};
        // Nothing stays of the car before, also where the server has nothing for this one.
        const data_type_installment = sent?.data?.length ? sent : undefined;
        const rules = {data_type_installment, type_pay_campaign, status_vip, detail};
        const known = {...newest(), ...rules, condition_install: ''};
        set({...rules, show_ins: 'yes', type_pay: 3, ...withCount(known, 3)});
      },
    );
    return false;
  };
}
