import {type Ref, useImperativeHandle} from 'react';
import {HeadLine} from '@/components/headers/HeadLine';
import {RenderSelect} from '@/components/rows/RenderSelect';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {OptionSheet} from '@/kit/base/options/OptionSheet';
import {useOptionSearch} from '@/kit/base/options/useOptionSearch';

export interface SelectFormProps {
  /**
   * Called with the field, the picked option and its index in the displayed list. An option that the user has typed in
   * has no index.
   */
  fnCallback: (field: FormField, option: FieldOption, index?: number) => void;
  /** The form's answers, keyed by `ref`. The field's current answer is marked in the list. */
  answers?: ValueMap;
  ref?: Ref<SheetHandle>;
}

/** A bottom sheet for selecting one of many options. */
export function SelectForm({fnCallback, answers, ref}: SelectFormProps) {
  const options = useOptionSearch();
  const {field, labelKey, valueKey, open} = options;
  useImperativeHandle(ref, () => ({open}));

  return (
    <OptionSheet
      options={options}
      heading={<HeadLine title={field.placeholder} />}
      renderOption={(item, onPress, isCurrent) => (
        <RenderSelect
          item={item}
          labelKey={labelKey}
          valueKey={valueKey}
          type={field.type}
          isCurrent={isCurrent}
          onPress={onPress}
        />
      )}
      answers={answers}
      onPick={(...picked) => fnCallback(field, ...picked)}
    />
  );
}
