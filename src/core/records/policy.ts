import type {CouponChoice, MoneyValue} from './payment';
import type {SavedQuotation} from './quotation';

// Data of offered and sold policies. Each line of business uses some of the fields.

type To7 = 1 | 2 | 3 | 4 | 5 | 6 | 7;
type To15 = To7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;
type To23 = To15 | 16 | 17 | 18 | 19 | 20 | 21 | 22 | 23;

/** Covers of cars. */
type CarCover = `${'protect' | 'respon'}${To7}`;
/** Covers of persons, travel and goods (`protect_…`) and of buildings (`damage…`). */
type OtherCover = `protect_${To23}` | `damage${To15}`;

/** Covers, as amounts in baht or as text. The meaning of a `protect_…` key depends on the line of business. */
export interface Covers extends Partial<Record<CarCover | OtherCover, MoneyValue>> {
  /** Sum insured. */
  tunprakun?: MoneyValue;
  assured_insurance_capital1?: MoneyValue;
  assured_insurance_capital1_fire?: MoneyValue;
  assured_insurance_capital1_flood?: MoneyValue;
  /** Deductible. */
  deduct?: MoneyValue;
  deductible?: MoneyValue;
  /** The part of a loss that the policyholder bears, as an amount or as text. */
  responsibility?: number | string;
  /** First and last day of the campaign in which the insurer offers the plan. */
  date_start?: string;
  date_end?: string;
  /** Waiting period before illnesses are covered, in days. */
  waiting_time?: number | string;
}

/** The insurer and the type of an insurance. */
export interface InsuranceKind {
  company?: string;
  /** URL of the insurer's logo. The key depends on the endpoint. */
  company_url?: string;
  logo_path?: string;
  /**
   * Thai name of the insurance type: the line of business, or a part of it, such as fire insurance for homes. May be
   * missing for motor insurance.
   */
  type_insure?: string | null;
  /**
   * Type of miscellaneous insurance (`MISCELL`), as text. For cars, the class of cover and the type of repair, such as
   * "ชั้น 2+ ซ่อมอู่".
   */
  type_ins?: string;
  /** Class of cover for cars, type of building for homes. */
  type?: string;
  /** Type of repair, for cars. */
  repair_type?: string;
}

/** First and last day of the cover. */
export interface CoverPeriod {
  date_warranty?: string;
  date_exp?: string | null;
}

/** The licence plate of an insured car: `number_car` or `idcar`, depending on the endpoint. */
export interface LicencePlate {
  number_car?: string;
  idcar?: string | null;
  /** The province that issued the plate. */
  carprovince?: string;
}

/** The model of an insured car. */
export interface CarModel {
  /** Usage code of the car. */
  no_car?: number | string;
  /** Make of the car. */
  brandplan?: string;
  seriesplan?: string;
  sub_seriesplan?: string;
  yearplan?: number | string;
}

/** Where an insured building or a person is. */
export interface Locality {
  province?: string;
  /** District. */
  amphoe?: string;
  /** Sub-district. */
  district?: string;
}

/** The insured object or persons, and the cover. */
export interface PolicyFacts extends InsuranceKind, CoverPeriod, Covers, LicencePlate, CarModel, Locality {
  /** Quotation number of the policy that is renewed. */
  quo_num_old?: string | null;
  /** URL of the insurer's renewal notice, if a policy is renewed. */
  bill_exp?: string | null;
  datestart?: string;

  // A car.
  /** Class of cover and type of repair, as text. */
  t_repair?: string;
  brandcar?: string;
  model_car?: string;
  /** Engine number (`id_motor1`) and chassis number (`id_motor2`). */
  id_motor1?: string | null;
  id_motor2?: string | null;
  camera?: string;
  /** Thai text saying whether compulsory cover is included, not included or sold alone. */
  prb_name?: string;
  prb_text?: string;

  // A building.
  /** How long the cover lasts. */
  waranty?: string;
  type_n?: string;
  detail_type?: string;
  material_type?: string;
  area?: number | string;

  // Persons.
  birthdate?: string;
  age?: number | string;
  carreer?: string;
  /** Number of insured persons. For COVID insurance, the beneficiary. */
  personal?: string;
  /** Who is insured, such as a family. */
  type_personal?: string;
  med?: MoneyValue;
  hap?: MoneyValue;
  funeral_fee?: MoneyValue;
  protection?: string;

  // Transport of goods, and travel.
  number_car_trans?: string;
  trans_type?: string;
  /** Type of the transported goods. */
  groupproduct?: string;
  distance?: string;
  travel_type?: string;
  traveler_type?: string;
  departure?: string;
  destination?: string;
  start_date?: string;
  end_date?: string;
  duration?: number | string;
  traveler?: number | string;

  // COVID and life insurance.
  /** Thai name of the COVID product. */
  typecovid?: string;
  /** Name of the plan. */
  cusnop?: string;
  name_package?: string;
}

export interface Address extends Locality {
  address?: string;
  zipcode?: string;
}

/** The name and the phone number of a customer. */
export interface Contact {
  name?: string | null;
  tel?: string;
}

/** The customer of a quotation. */
export interface Customer extends Contact, Address {
  title?: string;
  lastname?: string | null;
  birthDate?: string;
  /** Number of the ID card or passport, or tax number of a company. `idcard` is the number from the quotation. */
  id_card?: string;
}

/** The policyholder. */
export interface PolicyHolder extends Customer {
  /** Number of the ID card or passport. */
  idcard?: string;
  /** Delivery address of the policy. */
  addressnew?: string;
  /** Which address the user selected for the delivery, such as "ที่อยู่ตามกรมธรรม์" (the address on the policy). */
  sendtype?: string;
}

/** Premium (`amount_inc`), premium of the compulsory cover (`amount_prb`), and their sum (`amount_inc_prb`). */
export interface Premiums {
  amount_inc?: MoneyValue;
  amount_prb?: MoneyValue;
  amount_inc_prb?: MoneyValue;
}

/** Bonus for new members (`com_plus_new`) and sales bonus (`com_cheer`). */
export interface SellerBonuses {
  com_plus_new?: MoneyValue;
  com_cheer?: MoneyValue;
}

/** Price of a job, and the seller's commission. */
export interface JobFigures extends Premiums, SellerBonuses, CouponChoice {
  /** Payment method, as text. */
  ch_main?: string;
  show_price_ins?: MoneyValue;
  show_price_prb?: MoneyValue;
  show_price_transfer?: MoneyValue;
  /** Total premium, net of the discount. */
  show_price_ins_count?: MoneyValue;
  /** Amount that the seller has to transfer to pay for the policy. */
  show_price_payment?: MoneyValue;
  show_ems_price?: MoneyValue;
  /** Discount that the seller gives. It is deducted from the commission. */
  show_discount_ins?: MoneyValue;

  /** Commission on the premium (`show_com_ins`) and on the compulsory cover (`show_com_prb`). */
  show_com_ins?: MoneyValue;
  show_com_prb?: MoneyValue;
  /** Amount by which instalments reduce the commission. In requests, the commission after this deduction. */
  discom?: MoneyValue;
  /** Withholding tax on the commission. */
  distax?: MoneyValue;
  name_campaign?: string;
  /** Net commission. */
  show_price_com_count?: MoneyValue;
  comcheck?: string;
}

/** A policy with its policyholder, price and commission. */
export interface SoldPolicy extends PolicyFacts, PolicyHolder, JobFigures, Partial<SavedQuotation> {}

/** The number, the customer and the licence plate of a sale, by which users find it in a list. */
export interface ListedSale extends SavedQuotation, Contact, LicencePlate {}
