import type {FieldOption} from '@/core/types/form';
import type {MoneyValue} from './payment';

/** Sales of all time, in baht. */
export interface SalesTotals {
  total?: MoneyValue;
  total_self?: MoneyValue;
  total_team?: MoneyValue;
}

export interface MonthSales {
  /** 1 to 12. */
  month: number | string;
  total?: MoneyValue;
}

/** A year's sales. Months without any may be missing. */
export interface YearSales {
  items: readonly MonthSales[];
  totalAll?: MoneyValue;
}

/** Asks for a year's sales of one kind. */
export interface YearSalesQuestion {
  year: FieldOption['value'];
  filter: string;
}

/** A certificate of the tax that was withheld from commissions. */
export interface TaxCertificate {
  month_file?: string;
  /** Its address. */
  path_file?: string;
}
