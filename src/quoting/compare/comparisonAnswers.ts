import type {InstalmentAnswers} from '@/core/records/payment';
import type {DriverAnswers, DriverDiscount, MotorPlan} from '@/core/records/plan';
import type {FieldOption} from '@/core/types/form';

/** The answers on the price comparison screen, and the prices and option lists from the server. */
export interface ComparisonAnswers extends InstalmentAnswers {
  pricelists: readonly MotorPlan[];
  /** ID of the price comparison. */
  uuid?: string;
  /** Whether the prices are those for government officers. */
  is_government_officer: boolean;
  /** The answers about the driver with which the user last opened the `Customize` screen. */
  answer?: DriverAnswers;
  /** The answers about the driver that last changed the premiums, and the resulting discount. */
  ThanachartCustomize?: DriverDiscount;

  type_holder: string;
  title: string;
  name: string;
  lastname?: string;
  tel: string;
  number_car: string;
  /** "yes" with compulsory cover, otherwise "no". */
  prb: string;
  discount: string;

  /** All titles (Mr, Ms …), and those for the selected type of policyholder (`data_title`). */
  titles: readonly FieldOption[];
  data_title: readonly FieldOption[];
  data_install: readonly FieldOption[];
}
