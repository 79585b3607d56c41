import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {FIND_DETAIL_CAR, GET_DEFAULT_AUTO} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import type {ChosenCar} from './carChoice';
import {type ConfirmAnswers, evaluateCarAnswer, initialConfirmAnswers, newCarPatch} from './carConfirm';
import {evaluateTypedSum, hasInvalidTypedSum} from './sumInsured';

/** Fetches the option lists and the details of a car, such as its price. Missing details are treated as a failure. */
async function fetchDefaultsAndDetails({brand, serie, subserie, year}: ChosenCar) {
  const names = {id_brand: brand, id_series: serie, id_subseries: subserie, id_year: year};
  const [lists, {result}] = await Promise.all([GET(GET_DEFAULT_AUTO), POST(FIND_DETAIL_CAR, names)]);
  const details = result?.[1];
  return {...lists, success: lists.success && !!details, result: {defaults: lists.result, details: details ?? {}}};
}

export interface CarConfirmFormOptions extends Pick<ScreenProps, 'openFlashMessage'> {
  car: ChosenCar;
  /** Whether to search for voluntary cover instead of compulsory cover. */
  isMotor: boolean;
  onSubmit: (answers: ConfirmAnswers) => void;
}

/** Manages the answers of `CarConfirmForm`. When the car changes, answers such as the province are kept. */
export function useCarConfirmForm({car, isMotor, onSubmit, openFlashMessage}: CarConfirmFormOptions) {
  const answers = useAnswers(() => initialConfirmAnswers(sessionStore.cuscode));
  const {values, getLatest, set} = answers;
  const {result, isLoading, hasFailed, load} = useLoad(() => fetchDefaultsAndDetails(car), {
    subject: car,
    onLoaded: ({defaults, details}) => set(newCarPatch(car, defaults, details, isMotor, getLatest())),
  });
  const defaults = result?.defaults;

  const showWarning = (header?: string) => {
    if (header) openFlashMessage({type: 'warn', header});
  };
  const form = useFormFields(answers, {
    onChange(change, latest) {
      if (!defaults) return false;
      const {patch, warning} = evaluateCarAnswer(change, latest, {defaults, brand: car.brand, isMotor});
      showWarning(warning);
      return patch;
    },
    onLeave({ref}, latest) {
      if (ref !== 'assured_insurance_capital1') return undefined;
      const {patch, warning} = evaluateTypedSum(latest);
      showWarning(warning);
      return patch;
    },
  });

  const submit = () => {
    // Checks a typed sum insured, as its text box may still have the focus.
    const {patch, warning} = evaluateTypedSum(values);
    showWarning(warning);
    set(patch);
    if (!hasInvalidTypedSum(values)) onSubmit({...values, ...patch});
  };

  return {form, isLoaded: !!defaults, isLoading, hasFailed, load, submit};
}
