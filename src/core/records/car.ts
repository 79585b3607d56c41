import type {FieldOption} from '@/core/types/form';
import type {Mark, OpenRecord} from '@/core/types/records';

export interface CarBrand {
  no: number;
  brand: string;
  /** Address of the logo. */
  icon?: string;
  /** Its prices come from the staff only. */
  type_check?: Mark;
}

/** A record of a car's details. The second one of an answer counts. */
export interface CarDetails {
  price?: number | string;
  typecar?: string;
}

/** The lists that the motor price check offers. */
export interface MotorDefaults {
  type: FieldOption[];
  idcar: FieldOption[];
  addon: FieldOption[];
  chanel_buy: FieldOption[];
}

/** The car and the cover, as the price lists take them. Here `idcar` is the usage code, later it is the licence plate. */
export interface MotorCheckItem {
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
  /** "customize" for plans that can be reshaped. */
  type_page?: string;
  /** 1 for the prices with the right of civil servants. */
  is_government_officer?: number;
}

/** The lists from which a motor job is keyed by hand. */
export interface KeyDefaults {
  brands: readonly OpenRecord[];
  /** Brands whose models are typed in. */
  special_car: readonly {brand: string}[];
  /** Brands whose prices only the staff can ask for. */
  special_car_g1: readonly {brand: string}[];
  /** Whether private cars of the other brands are led to the price lists. */
  enable_auto_check: Mark;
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
  /** What the customer pays of a damage. */
  deductibles: readonly FieldOption[];
  allCuscode: readonly FieldOption[];
  data_title: readonly FieldOption[];
  /** Percentage points of the commission that each number of instalments costs. */
  per_install: Partial<Record<string, number>>;
  /** The sums of the covers "respon1" to "respon7". */
  [cover: `respon${number}s`]: readonly FieldOption[];
}
