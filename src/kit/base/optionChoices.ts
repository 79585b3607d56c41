import {listOf} from '@/core/forms/given';
import type {FieldOption, FormField} from '@/core/types/form';
import type {ChoiceButtonProps} from './choice';

interface OptionChoice {
  key: string;
  option: FieldOption;
  /** What the option's button shows and does. */
  choice: ChoiceButtonProps;
}

/** The options of a field that are drawn as buttons. Nothing when they stand elsewhere, under a name. */
export const optionChoices = (
  data: FormField['data'],
  value: unknown,
  onPick: (value: unknown) => void,
  attach?: string | number,
): OptionChoice[] =>
  (Array.isArray(data) ? listOf<FieldOption>(data) : []).map(
    (option, index): OptionChoice => ({
      key: `${index} ${option.value}`,
      option,
      choice: {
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
