import type {FieldOption} from '@/core/types/form';
import type {OpenRecord, ServerFlag} from '@/core/types/records';

export interface CarBrand {
  no: number;
  brand: string;
  /** URL of the logo. */
  icon?: string;
  /** Whether prices for this brand are only available from the broker's staff. */
  type_check?: ServerFlag;
}

/**
 * Type and value of a car. The server returns a record with last year's value, and one with this year's. The app only
 * uses the second one.
 */
export interface CarDetails {
  price?: number | string;
  typecar?: string;
}

/** Option lists for the motor price search. */
export interface MotorDefaults {
  type: FieldOption[];
  idcar: FieldOption[];
  addon: FieldOption[];
  chanel_buy: FieldOption[];
}

/**
 * The car and the cover for which prices are requested. `idcar` is the usage code here, but the licence plate in most
 * other records.
 */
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
  /** Class of cover, such as "2+". */
  type: string;
  repair_type?: string;
  year_warranty: string;
  chanel_buy: string;
  brand_icon?: string;
  includeCustomizeKPI: boolean;
  /** "customize" for plans whose cover can be customised. */
  type_page?: string;
  /** 1 to request the prices for government officers. */
  is_government_officer?: number;
}

/** Option lists for manually entered motor quotations, the price check form and the commission calculator. */
export interface KeyDefaults {
  brands: readonly OpenRecord[];
  /** Brands whose models are entered as text. */
  special_car: readonly {brand: string}[];
  /** Brands that can only be priced by the staff. */
  special_car_g1: readonly {brand: string}[];
  /**
   * Whether the price check form refers users to the price search for private cars, except for the brands in
   * `special_car_g1`.
   */
  enable_auto_check: ServerFlag;
  company: readonly OpenRecord[];
  /** Prices of compulsory cover, each with the usage code of the vehicles (`idcar`). */
  priceprbs: readonly FieldOption[];
  idcar: readonly FieldOption[];
  address: readonly OpenRecord[];
  type: readonly FieldOption[];
  typeWork: readonly FieldOption[];
  channel_buy: readonly FieldOption[];
  /** Whether the quotation is for voluntary cover, compulsory cover or both, with the value of `prb`. */
  choose_prb: readonly {label: string; value: string}[];
  history: readonly FieldOption[];
  deductibles: readonly FieldOption[];
  allCuscode: readonly FieldOption[];
  data_title: readonly FieldOption[];
  /** Percentage points by which the commission is reduced, keyed by the number of instalments. */
  per_install: Partial<Record<string, number>>;
  /** Options for the sum insured of each part of the cover, such as the driver's bail (`respon7s`). */
  [cover: `respon${number}s`]: readonly FieldOption[];
}
