import {form_search_sales} from '@/constants/account/inputForms';
import type {FieldOption} from '@/core/types/form';
import {OptionPicker} from './OptionPicker';

interface YearPickerProps {
  year?: FieldOption['value'];
  years?: readonly FieldOption[] | null;
  /** Whether the years are still being loaded. */
  isLoading: boolean;
  /** The reason why there are no years. Shown when the user presses the picker. */
  message?: string;
  onChoose: (year: FieldOption['value']) => void;
}

const [field] = form_search_sales.flatMap(({rowitems = []}) => rowitems);

/** A picker for the year of a report. */
export const YearPicker = ({year, years, message = 'ไม่มีปีให้เลือก', ...picker}: YearPickerProps) => (
  <OptionPicker field={field} value={year} options={years} message={message} {...picker} />
);
