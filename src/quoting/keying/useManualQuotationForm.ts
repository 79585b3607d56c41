import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import type {FormField} from '@/core/types/form';
import {type FieldChange, type FormScreen, isSameAnswer, useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {useInstalmentTable} from '@/forms/payment/useInstalmentTable';
import {carPartLoaders} from './carPartLoaders';
import type {KeyAnswers} from './keyAnswers';
import {initialKeyAnswers, manualMotorHolderTypePatch, previousPartLabels} from './keyForm';
import {pricePatch} from './keyPrices';

const carOf = ({type_company, no_car}: KeyAnswers) => ({type: parseCoverClass(type_company).type || undefined, no_car});

/**
 * Manages the form for manually entered motor quotations, including how its answers affect each other.
 * @param onFile called when the ID card's tile is pressed
 */
export function useManualQuotationForm(props: ScreenProps, onFile: (field: FormField) => void): FormScreen<KeyAnswers> {
  const request = useRequest(props, {latestWins: true});
  const answers = useAnswers(initialKeyAnswers);
  const instalments = useInstalmentTable(props, answers, {getCar: carOf, keepsCondition: true});

  /** Stores the selected brand, year or series of the car once the options for the next field have been loaded. */
  const pickCarPart = (change: FieldChange, values: KeyAnswers) => {
    const {ref, value, option = {}} = change;
    const {nextListKey, fetchNextList, getPatch} = carPartLoaders[ref];
    // Selecting the same option again doesn't clear the fields that depend on it.
    if (isSameAnswer(change, values) && values[nextListKey]) return;
    void request(
      () => fetchNextList(option, values),
      (list) => answers.set({[ref]: value, ...getPatch(list)}),
    );
  };

  return useFormFields(answers, {
    onChange(change, values) {
      const {ref, value, option} = change;
      if (option && carPartLoaders[ref]) {
        pickCarPart(change, values);
        return false;
      }
      return (
        manualMotorHolderTypePatch(change, values) ??
        pricePatch(change, values) ??
        instalments.handleChange({...change, value: option?.value ?? value}, values)
      );
    },
    onNoOptions({ref = ''}) {
      const previousLabel = previousPartLabels[ref];
      if (previousLabel) props.openFlashMessage({type: 'warn', header: `กรุณาเลือก${previousLabel}ก่อน`});
    },
    onFile,
  });
}
