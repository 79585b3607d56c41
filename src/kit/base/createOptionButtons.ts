import {toList} from '@/core/forms/given';
import type {FieldOption, FormField} from '@/core/types/form';
import type {ChoiceButtonProps} from './choice';

interface OptionButton {
  key: string;
  option: FieldOption;
  buttonProps: ChoiceButtonProps;
}

/**
 * Returns the options of a field with the props for their buttons. Returns none if `data` is only the name of a list.
 */
export const createOptionButtons = (
  data: FormField['data'],
  value: unknown,
  onPick: (value: unknown) => void,
  attach?: string | number,
): OptionButton[] =>
  (Array.isArray(data) ? toList<FieldOption>(data) : []).map(
    (option, index): OptionButton => ({
      key: `${index} ${option.value}`,
      option,
      buttonProps: {
        title: option.label,
        sub_title: option.sub_title,
        attach,
        // biome-ignore lint/suspicious/noDoubleEquals: servers send the number 1 for the option "1"
        active: option.value == value,
        disabled: option.disabled,
        onPress: () => onPick(option.value),
      },
    }),
  );
