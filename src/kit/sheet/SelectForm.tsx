import {type Ref, useImperativeHandle, useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {delay} from '@/core/clock';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {CurrentAnswerIcon} from '@/kit/base/options/CurrentAnswerIcon';
import {OptionSheet} from '@/kit/base/options/OptionSheet';
import {optionRow} from '@/kit/base/options/optionRow';
import {useOptionSearch} from '@/kit/base/options/useOptionSearch';
import {HeadLine} from '@/kit/pieces/HeadLine';
import {useTheme} from '@/kit/theme/KuvProvider';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';

export type SelectFormHandle = SheetHandle<[field: FormField, options?: readonly FieldOption[], ref?: string]>;

export interface SelectFormProps {
  /**
   * Called with the field, the picked option, its index in the displayed list, and the ref that was passed to `open`.
   * An option that the user has typed has no index.
   */
  fnCallback: (field: FormField, option: FieldOption, index: number | undefined, ref?: string) => void;
  /** The screen's form values, to mark the current answer and to reject dates that don't exist. */
  answers?: ValueMap;
  ref?: Ref<SelectFormHandle>;
}

/** Time in milliseconds until the sheet has closed. */
const CLOSED = 250;

interface OptionProps {
  option: FieldOption;
  field: FormField;
  labelKey: string;
  isCurrent: boolean;
  onPress: () => void;
}

/** An option in the sheet, with its price if the sheet shows a price list. */
function Option({option, field, labelKey, isCurrent, onPress}: OptionProps) {
  const {color, font} = useTheme();
  const isPrice = field.dataName === 'pricelists' && 'company_name' in option;
  return (
    <Pressable
      role="button"
      {...ariaCurrent(isCurrent)}
      onPress={onPress}
      style={({pressed}) => [optionRow.row, styles.option, {borderColor: color.border}, pressed && styles.pressed]}
    >
      <Text style={[font.Medium18, styles.label, {color: 'fontColor' in option ? color.red_main : color.black}]}>
        {isPrice ? option.company_name : option[labelKey]}
      </Text>
      {isPrice && (
        <Text style={[font.Medium18, {color: color.gray_input}]}>
          {convertStrToFormat(option.data?.amount_prb, 'money')}
        </Text>
      )}
      {isCurrent && <CurrentAnswerIcon />}
    </Pressable>
  );
}

/** The option sheet of the kit's forms. */
export function SelectForm({fnCallback, answers, ref}: SelectFormProps) {
  const options = useOptionSearch();
  const {field, labelKey} = options;
  /** The field and `ref` to pass to `fnCallback`. The `field` above may also contain settings of its row. */
  const opened = useRef<{field: FormField; ref?: string}>({field: {}});

  useImperativeHandle(ref, () => ({
    open(row, list, childRef) {
      const child = row.rowitems?.find((item) => item.ref === childRef);
      opened.current = {field: child ?? row, ref: childRef};
      const {addon, format, dataName} = row;
      options.open(child ? {addon, format, dataName, ...child} : row, list);
    },
  }));

  return (
    <OptionSheet
      options={options}
      heading={<HeadLine title={field.placeholder} />}
      renderOption={(option, onPress, isCurrent) => (
        <Option option={option} field={field} labelKey={labelKey} isCurrent={isCurrent} onPress={onPress} />
      )}
      answers={answers}
      onPick={async (option, index) => {
        const {field: reported, ref: childRef} = opened.current;
        await delay(CLOSED);
        fnCallback(reported, option, index, childRef);
      }}
    />
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalize(8),
    borderBottomWidth: 0.5,
  },
  pressed: {opacity: 0.6},
  label: {flex: 1},
});
