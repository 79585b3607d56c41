import {StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingKey} from '@/core/forms/missing';
import {FIND_DETAIL_CAR, GET_DEFAULT_AUTO} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {FormFields} from '@/forms/fields/FormFields';
import {type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';
import {form_confirm_auto} from '@/forms/motor/car';
import type {ChosenCar} from './carChoice';
import {type CarConfirm, confirmCar, confirmChange, confirmFields, confirmStart, isCheckable} from './carConfirm';
import {isRefused, OUT_OF_BOUNDS, settleSum} from './sumInsured';

interface CarConfirmFormProps extends Pick<ScreenProps, 'openFlashMessage'> {
  car: ChosenCar;
  /** Voluntary cover; otherwise the compulsory one alone. */
  isMotor: boolean;
  /** Another car is being looked up. */
  isWaiting: boolean;
  onCheck: (answers: CarConfirm) => void;
}

const MANY_RAISES = 5;

/** The lists for a car, and what it is worth. */
async function askLists({brand, serie, subserie, year}: ChosenCar) {
  const names = {id_brand: brand, id_series: serie, id_subseries: subserie, id_year: year};
  const [lists, {result}] = await Promise.all([GET(GET_DEFAULT_AUTO), POST(FIND_DETAIL_CAR, names)]);
  const details = result?.[1];
  return {...lists, success: lists.success && !!details, result: {defaults: lists.result, details: details ?? {}}};
}

/** The chosen car, and the cover to ask prices for. Another car keeps the answers that don't depend on it. */
export function CarConfirmForm({car, isMotor, isWaiting, onCheck, openFlashMessage}: CarConfirmFormProps) {
  const {isKVX} = sessionStore;
  const {result, isLoading, hasFailed, load} = useLoad(() => askLists(car), {
    subject: car,
    onLoaded: ({defaults, details}) => form.set(confirmCar(car, defaults, details, isMotor, form.getLatest())),
  });
  const defaults = result?.defaults;

  const warnOfRaises = ({round_count}: Partial<CarConfirm>) => {
    if (round_count === MANY_RAISES) openFlashMessage({type: 'warn', header: 'ทุนประกันอาจจะสูงเกินจริง'});
  };
  /** What changes when the sum is no longer typed. */
  const endTyping = (answers: CarConfirm) => {
    const patch = settleSum(answers);
    if (isRefused(answers)) openFlashMessage({type: 'warn', header: OUT_OF_BOUNDS});
    warnOfRaises(patch);
    return patch;
  };

  const form: FormScreen<CarConfirm> = useFormScreen<CarConfirm>(() => confirmStart(sessionStore.cuscode), {
    onChange(change, values) {
      if (!defaults) return false;
      const answers = {...values, ...(change.option && settleSum(values))};
      const patch = confirmChange(change, answers, {defaults, brand: car.brand, isMotor});
      if (patch) warnOfRaises(patch);
      return patch;
    },
    onLeave: ({ref}, values) => (ref === 'assured_insurance_capital1' ? endTyping(values) : undefined),
  });
  const answers = form.values;

  /** The sum may still be being typed. */
  const check = () => {
    const patch = endTyping(answers);
    form.set(patch);
    if (!isRefused(answers)) onCheck({...answers, ...patch});
  };

  const fields = confirmFields(isMotor, sessionStore, answers);
  const missing = findMissingKey(['assured_insurance_capital1', 'type', 'idcar', 'chanel_buy'], fields, answers);
  const noSum = isMotor ? 'กรุณาระบุทุนประกัน' : 'ไม่พบราคารถคันนี้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
  return (
    <>
      <CardForm>
        <HeadLine title="ข้อมูลรถยนต์" />
        <View style={styles.rows}>
          {form_confirm_auto.map((row) => (
            <LabelRow key={row.ref} item={{...row, value: car[row.ref as keyof ChosenCar]}} />
          ))}
        </View>
        {!defaults && isLoading && [0, 1, 2, 3].map((place) => <SkeletonBox key={place} style={styles.waiting} />)}
        {hasFailed && !isLoading && <LoadNotice onRetry={load} />}
        {defaults && <FormFields form={fields} screen={form} />}
      </CardForm>
      <FormButton
        title="เช็คเบี้ย"
        disabled={!defaults || isWaiting}
        disabledReason={!!defaults && !isCheckable(answers, isKVX) && (missing?.why ?? noSum)}
        style={styles.button}
        onNext={check}
      />
      <SelectForm {...form.sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: {gap: normalize(4), marginTop: normalize(10)},
  waiting: {marginTop: normalize(20)},
  button: {marginTop: normalize(12)},
});
