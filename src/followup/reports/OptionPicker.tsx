import {useRef} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';

type Value = FieldOption['value'];

interface OptionPickerProps {
  field: FormField;
  value?: Value;
  options?: readonly FieldOption[] | null;
  /** Whether the options are still being loaded. */
  isLoading: boolean;
  /** The reason why there are no options. Shown when the user presses the picker. */
  message: string;
  onChoose: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/** A picker for the year or week of a report. */
export function OptionPicker({field, value, options, isLoading, message, onChoose, style}: OptionPickerProps) {
  const sheet = useRef<SheetHandle>(null);
  const open = () => {
    if (options?.length) sheet.current?.open(field, options);
    else openFlashMessage({type: 'warn', header: isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : message});
  };
  return (
    <>
      <DropdownCustom
        item={field}
        value={value ?? (isLoading && !options ? 'กำลังโหลด...' : undefined)}
        onPress={open}
        containerStyle={style}
      />
      <SelectForm ref={sheet} answers={{[field.ref ?? '']: value}} fnCallback={(_, picked) => onChoose(picked.value)} />
    </>
  );
}
