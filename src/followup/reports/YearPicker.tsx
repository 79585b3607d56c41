import {useRef} from 'react';
import {Form} from '@/components/inputs/Form';
import {SelectForm} from '@/components/sheets/SelectForm';
import {form_search_sales} from '@/constants/account/inputForms';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';

interface YearPickerProps {
  year?: FieldOption['value'];
  years?: readonly FieldOption[] | null;
  /** The years are still on their way. */
  isLoading: boolean;
  /** Why they didn't come. */
  message?: string;
  onChoose: (year: FieldOption['value']) => void;
}

/** The year of a report. Pressed without any years, it tells why there are none. */
export function YearPicker({year, years, isLoading, message = 'ไม่มีปีให้เลือก', onChoose}: YearPickerProps) {
  const sheet = useRef<SheetHandle>(null);
  const answers = {select_year: year};
  const open = (field: FormField) => {
    if (years?.length) sheet.current?.open(field, years);
    else openFlashMessage({type: 'warn', header: isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : message});
  };
  return (
    <>
      {form_search_sales.map((field) => (
        <Form key={field.id} item={field} value={answers} onPress={open} />
      ))}
      <SelectForm ref={sheet} answers={answers} fnCallback={(_, {value}) => onChoose(value)} />
    </>
  );
}
