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
import {findMissingByKeys} from '@/core/forms/missing';
import {FIND_DETAIL_CAR, GET_DEFAULT_AUTO} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {FormFields} from '@/forms/fields/FormFields';
import {useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {form_confirm_auto} from '@/forms/motor/car';
import type {ChosenCar} from './carChoice';
import {
  answerChangePatch,
  type ConfirmAnswers,
  canRequestPrices,
  getConfirmFields,
  initialConfirmAnswers,
  newCarPatch,
} from './carConfirm';
import {hasRefusedSum, SUM_LIMITS_MESSAGE, settledSumPatch} from './sumInsured';

interface CarConfirmFormProps extends Pick<ScreenProps, 'openFlashMessage'> {
  car: ChosenCar;
  /** Whether to search for voluntary cover. If not set, only compulsory cover is searched for. */
  isMotor: boolean;
  /** Whether another sub-series has been selected and its usage code is still being fetched. Disables the button. */
  isCarPending: boolean;
  onSubmit: (answers: ConfirmAnswers) => void;
}

const MANY_RAISES = 5;

/** Fetches the option lists and the details of a car, such as its price. Missing details are treated as a failure. */
async function fetchDefaultsAndDetails({brand, serie, subserie, year}: ChosenCar) {
  const names = {id_brand: brand, id_series: serie, id_subseries: subserie, id_year: year};
  const [lists, {result}] = await Promise.all([GET(GET_DEFAULT_AUTO), POST(FIND_DETAIL_CAR, names)]);
  const details = result?.[1];
  return {...lists, success: lists.success && !!details, result: {defaults: lists.result, details: details ?? {}}};
}

/** Shows the selected car and the form for its cover. Answers that don't depend on the car are kept when it changes. */
export function CarConfirmForm({car, isMotor, isCarPending, onSubmit, openFlashMessage}: CarConfirmFormProps) {
  const {isKVX} = sessionStore;
  const answers = useAnswers(() => initialConfirmAnswers(sessionStore.cuscode));
  const {values, getLatest, set} = answers;
  const {result, isLoading, hasFailed, load} = useLoad(() => fetchDefaultsAndDetails(car), {
    subject: car,
    onLoaded: ({defaults, details}) => set(newCarPatch(car, defaults, details, isMotor, getLatest())),
  });
  const defaults = result?.defaults;

  const warnOfRaises = ({round_count}: Partial<ConfirmAnswers>) => {
    if (round_count === MANY_RAISES) openFlashMessage({type: 'warn', header: 'ทุนประกันอาจจะสูงเกินจริง'});
  };
  /** Returns what changes when the user has finished typing the sum. Warns if the sum isn't allowed. */
  const finishSum = (typed: ConfirmAnswers) => {
    const patch = settledSumPatch(typed);
    if (hasRefusedSum(typed)) openFlashMessage({type: 'warn', header: SUM_LIMITS_MESSAGE});
    warnOfRaises(patch);
    return patch;
  };

  const form = useFormFields(answers, {
    onChange(change, latest) {
      if (!defaults) return false;
      const settled = change.option ? {...latest, ...settledSumPatch(latest)} : latest;
      const patch = answerChangePatch(change, settled, {defaults, brand: car.brand, isMotor});
      if (patch) warnOfRaises(patch);
      return patch;
    },
    onLeave: ({ref}, latest) => (ref === 'assured_insurance_capital1' ? finishSum(latest) : undefined),
  });

  const submit = () => {
    // The button can be pressed while the text box of the sum still has the focus, so the sum may be unchecked.
    const patch = finishSum(values);
    set(patch);
    if (!hasRefusedSum(values)) onSubmit({...values, ...patch});
  };

  const fields = getConfirmFields(isMotor, sessionStore, values);
  const missing = findMissingByKeys(['assured_insurance_capital1', 'type', 'idcar', 'chanel_buy'], fields, values);
  const noSumMessage = isMotor ? 'กรุณาระบุทุนประกัน' : 'ไม่พบราคารถคันนี้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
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
        disabled={!defaults || isCarPending}
        disabledReason={!!defaults && !canRequestPrices(values, isKVX) && (missing?.why ?? noSumMessage)}
        style={styles.button}
        onNext={submit}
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
