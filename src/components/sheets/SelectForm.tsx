import {type Ref, useImperativeHandle} from 'react';
import {HeadLine} from '@/components/headers/HeadLine';
import {RenderSelect} from '@/components/rows/RenderSelect';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {OptionSheet} from '@/kit/base/options/OptionSheet';
import {useOptionSearch} from '@/kit/base/options/useOptionSearch';

export interface SelectFormProps {
  /** Gets the field, the picked option and its position in the list as it was shown; a new option has none. */
  fnCallback: (field: FormField, option: FieldOption, position?: number) => void;
  /** The screen's answers, of which the field's own is marked among the options. */
  answers?: ValueMap;
  ref?: Ref<SheetHandle>;
}

/** The sheet of choices that are too many for buttons. */
export function SelectForm({fnCallback, answers, ref}: SelectFormProps) {
  const options = useOptionSearch();
  const {field, labelKey, valueKey, open} = options;
  useImperativeHandle(ref, () => ({open}));

  return (
    <OptionSheet
      options={options}
      heading={<HeadLine title={field.placeholder} />}
      renderOption={(item, onPress, isPresent) => (
        <RenderSelect
          item={item}
          labelKey={labelKey}
          valueKey={valueKey}
          type={field.type}
          isPresent={isPresent}
          onPress={onPress}
        />
      )}
      answers={answers}
      onPick={(...picked) => fnCallback(field, ...picked)}
    />
  );
}
