import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {WaitingBox} from '@/components/display/WaitingBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useNewest} from '@/components/screen/useNewest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {FIND_DETAIL_CAR, GET_DEFAULT_AUTO} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_confirm_auto} from '@/forms/motor/car';
import type {ChosenCar} from './carChoice';
import {
  type CarConfirm,
  type CarDetails,
  confirmCar,
  confirmChange,
  confirmFields,
  confirmStart,
  isCheckable,
  type MotorDefaults,
} from './carConfirm';
import {isAllowed, OUT_OF_BOUNDS, settleSum} from './sumInsured';

interface CarConfirmFormProps extends Pick<ScreenProps, 'openFlashMessage'> {
  car: ChosenCar;
  /** Voluntary cover; otherwise the compulsory one alone. */
  isMotor: boolean;
  /** Another car is being looked up. */
  isWaiting: boolean;
  onCheck: (answers: CarConfirm) => void;
}

const MANY_RAISES = 5;

/** The chosen car, and the cover to ask prices for. Another car keeps the answers that don't depend on it. */
export function CarConfirmForm({car, isMotor, isWaiting, onCheck, openFlashMessage}: CarConfirmFormProps) {
  const {isKVX} = sessionStore;
  // The lists for a car; nothing when they could not be loaded.
  const [loaded, setLoaded] = useState<{car: ChosenCar; defaults?: MotorDefaults}>();
  const isLoading = loaded?.car !== car;
  const defaults = isLoading ? undefined : loaded.defaults;
  const begin = useNewest();

  const warnOfRaises = ({round_count}: Partial<CarConfirm>) => {
    if (round_count === MANY_RAISES) openFlashMessage({type: 'warn', header: 'ทุนประกันอาจจะสูงเกินจริง'});
  };

  const form = useFormScreen(() => confirmStart(sessionStore.cuscode), {
    onChange(change, values) {
      if (!defaults) return false;
      const answers = {...(values as CarConfirm), ...(change.option && settleSum(values as CarConfirm))};
      const patch = confirmChange(change, answers, {defaults, brand: car.brand, isMotor});
      if (patch) warnOfRaises(patch);
      return patch;
    },
    onLeave({ref}, values) {
      if (ref !== 'assured_insurance_capital1') return undefined;
      const answers = values as CarConfirm;
      const patch = settleSum(answers);
      if (!isAllowed(answers, answers.assured_insurance_capital1))
        openFlashMessage({type: 'warn', header: OUT_OF_BOUNDS});
      warnOfRaises(patch);
      return patch;
    },
  });
  const answers = form.values as CarConfirm;
  const {set} = form;

  useEffect(() => {
    const isNewest = begin();
    const {brand, serie, subserie, year} = car;
    Promise.all([
      GET<MotorDefaults>(GET_DEFAULT_AUTO),
      POST<CarDetails[]>(FIND_DETAIL_CAR, {
        id_brand: brand,
        id_series: serie,
        id_subseries: subserie,
        id_year: year,
      }),
    ])
      .then(([lists, details]) => {
        if (!isNewest()) return;
        const counted = details.result?.[1];
        if (!lists.success || !counted) return setLoaded({car});
        set(confirmCar(car, lists.result, counted, isMotor));
        setLoaded({car, defaults: lists.result});
      })
      .catch(() => isNewest() && setLoaded({car}));
  }, [begin, set, car, isMotor]);

  return (
    <>
      <CardForm>
        <HeadLine title="ข้อมูลรถยนต์" />
        <View style={styles.rows}>
          {form_confirm_auto.map((row) => (
            <LabelRow key={row.ref} item={{...row, value: car[row.ref as keyof ChosenCar]}} />
          ))}
        </View>
        {isLoading && [0, 1, 2, 3].map((place) => <WaitingBox key={place} style={styles.waiting} />)}
        {defaults && <FormFields form={confirmFields(isMotor, sessionStore, answers)} screen={form} />}
      </CardForm>
      <ButtonMain
        title="เช็คเบี้ย"
        disabled={!defaults || isWaiting || !isCheckable(answers, isKVX)}
        touchStyle={styles.button}
        onPress={() => onCheck(answers)}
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
