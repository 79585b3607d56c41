import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import type {FormField, ValueMap} from '@/core/types/form';
import {type FieldChange, type FormScreen, useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {classOf} from '@/forms/motor/offerRequest';
import {useInstalmentTable} from '@/forms/payment/useInstalmentTable';
import {carParts} from './carLists';
import {customerChange, partBefore, startOfKeyForm} from './keyForm';
import {priceChange} from './keyPrices';

const carOf = ({type_company, no_car}: ValueMap) => ({type: classOf(type_company).type || undefined, no_car});

/**
 * The form of a manually entered motor quotation, with all that its answers change in each other.
 * @param onFile called when the ID card's tile is pressed
 */
export function useKeyForm(props: ScreenProps, onFile: (field: FormField) => void): FormScreen {
  const request = useRequest(props, {latestWins: true});
  const answers = useAnswers(startOfKeyForm);
  const instalments = useInstalmentTable(props, answers, {getCar: carOf, keepsCondition: true});

  /** Loads the options for the next part of the car. Only then the selected part is stored. */
  const pickCarPart = ({ref, value, option = {}}: FieldChange, values: ValueMap) => {
    const {next, ask, take} = carParts[ref];
    // Selecting the same part again keeps the parts that were selected after it.
    if (value === values[ref] && values[next]) return;
    void request(
      () => ask(option, values),
      (list) => answers.set({[ref]: value, ...take(list)}),
    );
  };

  return useFormFields(answers, {
    onChange(change, values) {
      const {ref, value, option} = change;
      if (option && carParts[ref]) {
        pickCarPart(change, values);
        return false;
      }
      return (
        customerChange(change, values) ??
        priceChange(change, values) ??
        instalments.handleChange({...change, value: option?.value ?? value}, values)
      );
    },
    onNoOptions({ref = ''}) {
      const before = partBefore[ref];
      if (before) props.openFlashMessage({type: 'warn', header: `กรุณาเลือก${before}ก่อน`});
    },
    onFile,
  });
}
