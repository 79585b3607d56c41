/*
 * Shows the chosen car and the questions that must be answered before prices can be requested.
 * `useCarConfirmForm` owns the answers, the loading and the submission, while this component
 * derives the fields and the button state from them on each render. Until the form's data has
 * loaded, skeletons or a retry notice take the place of the fields.
 */
import {StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingByKeys} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {FormFields} from '@/forms/fields/FormFields';
import {form_confirm_auto} from '@/forms/motor/car';
import {canRequestPrices, getConfirmFields} from './carConfirm';
import {type CarConfirmFormOptions, useCarConfirmForm} from './useCarConfirmForm';

interface CarConfirmFormProps extends CarConfirmFormOptions {
  /** Whether the usage code of the newly selected car is still being fetched. */
  isCarPending: boolean;
}

/** The details of the selected car, and a form for its use and cover. */
export function CarConfirmForm({isCarPending, ...options}: CarConfirmFormProps) {
  const {car, isMotor} = options;
  const {form, isLoaded, isLoading, hasFailed, load, submit} = useCarConfirmForm(options);
  const {values} = form;

  // Depends on the current answers: a taxi usage code renames the add-on field, and the class of
  // cover sets the step of the sum insured.
  const fields = getConfirmFields(isMotor, sessionStore, values);
  const missing = findMissingByKeys(['assured_insurance_capital1', 'type', 'idcar', 'chanel_buy'], fields, values);
  // Used when `canRequestPrices` refuses but no missing field is found. For compulsory cover the
  // sum comes from the car's price, so the message speaks of the price and not of an input.
  const noSumMessage = isMotor ? 'กรุณาระบุทุนประกัน' : 'ไม่พบราคารถคันนี้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
  // `disabled` blocks the button without an explanation while data is loading, as the answers may
  // still belong to the previous car. `disabledReason` is false once the answers are complete.
  return (
    <>
      <CardForm>
        <HeadLine title="ข้อมูลรถยนต์" />
        <View style={styles.rows}>
          <LabelRows rows={form_confirm_auto} item={car} />
        </View>
        {!isLoaded && isLoading && [0, 1, 2, 3].map((index) => <SkeletonBox key={index} style={styles.waiting} />)}
        {hasFailed && !isLoading && <LoadNotice onRetry={load} />}
        {isLoaded && <FormFields form={fields} screen={form} />}
      </CardForm>
      <FormButton
        title="เช็คเบี้ย"
        disabled={!isLoaded || isCarPending}
        disabledReason={isLoaded && !canRequestPrices(values, sessionStore.isKVX) && (missing?.why ?? noSumMessage)}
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
