import type {FieldOption} from '@/core/types/form';
import type {MoneyValue} from './payment';

/** All-time sales in baht: the user's own (`total_self`), those of the team (`total_team`), and their sum (`total`). */
export interface SalesTotals {
  total?: MoneyValue;
  total_self?: MoneyValue;
  total_team?: MoneyValue;
}

interface MonthSales {
  /** 1 to 12. */
  month: number | string;
  total?: MoneyValue;
}

/** Sales of a year. Months without sales may be missing. */
export interface YearSales {
  items: readonly MonthSales[];
  totalAll?: MoneyValue;
}

/** A request for the sales of a year. `filter` is the type of report, such as "ยอดสะสม" for accumulated sales. */
export interface YearSalesRequest {
  year: FieldOption['value'];
  filter: string;
}

/** A certificate of the tax withheld from commissions. */
export interface TaxCertificate {
  month_file?: string;
  /** URL of the file. */
  path_file?: string;
}
