import type {FieldOption} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

export interface CarBrand extends OpenRecord {
  no: number;
  brand: string;
  /** Address of the logo. */
  icon?: string;
  /** Its prices come from the staff only. */
  type_check?: boolean;
}

/** A record of a car's details. The second one of an answer counts. */
export interface CarDetails extends OpenRecord {
  price?: number | string;
  typecar?: string;
}

/** The lists that the motor price check offers. */
export interface MotorDefaults extends OpenRecord {
  type: FieldOption[];
  idcar: FieldOption[];
  addon: FieldOption[];
  chanel_buy: FieldOption[];
}

/** The car and the cover, as the price lists take them. Here `idcar` is the usage code, later it is the licence plate. */
export interface MotorCheckItem extends OpenRecord {
  cuscode: string;
  addon: string;
  selectprovince_car: string;
  camera: string;
  brand: string;
  year: string;
  series: string;
  subseries: string;
  assured_insurance_capital1: string;
  idcar: string;
  /** Class of the cover, such as "2+". */
  type: string;
  repair_type?: string;
  year_warranty: string;
  chanel_buy: string;
  brand_icon?: string;
  includeCustomizeKPI: boolean;
}

/** The lists from which a motor job is keyed by hand. */
export interface KeyDefaults extends OpenRecord {
  brands: readonly OpenRecord[];
  /** Brands whose models are typed in. */
  special_car: readonly {brand: string}[];
  /** Brands whose prices only the staff can ask for. */
  special_car_g1: readonly {brand: string}[];
  /** Whether private cars of the other brands are led to the price lists. */
  enable_auto_check: boolean;
  company: readonly OpenRecord[];
  /** Prices of the compulsory cover by usage code (`idcar`). */
  priceprbs: readonly FieldOption[];
  idcar: readonly FieldOption[];
  address: readonly OpenRecord[];
  type: readonly FieldOption[];
  typeWork: readonly FieldOption[];
  channel_buy: readonly FieldOption[];
  choose_prb: readonly FieldOption[];
  history: readonly FieldOption[];
  allCuscode: readonly FieldOption[];
  data_title: readonly FieldOption[];
  /** Percentage points of the commission that each number of instalments costs. */
  per_install: Partial<Record<string, number>>;
}
