import {form_search_sales} from '@/constants/account/inputForms';
import type {FieldOption} from '@/core/types/form';
import {OptionPicker} from './OptionPicker';

interface YearPickerProps {
  year?: FieldOption['value'];
  years?: readonly FieldOption[] | null;
  /** The years are still on their way. */
  isLoading: boolean;
  /** Why they didn't come. */
  message?: string;
  onChoose: (year: FieldOption['value']) => void;
}

const [field] = form_search_sales.flatMap(({rowitems = []}) => rowitems);

/** The year of a report. */
export const YearPicker = ({year, years, message = 'ไม่มีปีให้เลือก', ...picker}: YearPickerProps) => (
  <OptionPicker field={field} value={year} options={years} message={message} {...picker} />
);
