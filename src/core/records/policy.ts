import type {MoneyValue} from './payment';

// What the servers tell of a policy, offered or sold. Each line of insurance fills in its own part.

type To7 = 1 | 2 | 3 | 4 | 5 | 6 | 7;
type To15 = To7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;
type To23 = To15 | 16 | 17 | 18 | 19 | 20 | 21 | 22 | 23;

/** A car's covers, in the price lists and in offers. */
type CarCover = `${'protect' | 'respon'}${To7}`;
/** Those of persons, journeys and goods, and those of a house. */
type OtherCover = `protect_${To23}` | `damage${To15}`;

/** What a policy covers, in baht or in words. Which key stands for which cover depends on the line. */
export interface Covers extends Partial<Record<CarCover | OtherCover, MoneyValue>> {
  /** Sum insured. */
  tunprakun?: MoneyValue;
  assured_insurance_capital1?: MoneyValue;
  assured_insurance_capital1_fire?: MoneyValue;
  assured_insurance_capital1_flood?: MoneyValue;
  /** What the customer pays of a damage. */
  deduct?: MoneyValue;
  deductible?: MoneyValue;
  responsibility?: string;
  /** The days between which a price holds. */
  date_start?: string;
  date_end?: string;
  /** Days until an illness is covered. */
  waiting_time?: number | string;
}

/** What is insured, and for whom. */
export interface PolicyFacts extends Covers {
  quo_num?: string;
  company?: string;
  /** Thai name of the line of insurance. */
  type_insure?: string | null;
  /** Thai name of the kind within its line. */
  type_ins?: string;
  /** Class of a car's cover, or kind of a building. */
  type?: string;
  date_warranty?: string;
  date_exp?: string;
  datestart?: string;

  // A car.
  repair_type?: string;
  /** Class and repair in words. */
  t_repair?: string;
  number_car?: string;
  idcar?: string;
  carprovince?: string;
  brandcar?: string;
  model_car?: string;
  brandplan?: string;
  seriesplan?: string;
  sub_seriesplan?: string;
  yearplan?: number | string;
  /** Chassis and engine number. */
  id_motor1?: string | null;
  id_motor2?: string | null;
  camera?: string;
  /** The compulsory cover in words. */
  prb_name?: string;
  prb_text?: string;

  // A building.
  /** How long it is insured. */
  waranty?: string;
  type_n?: string;
  detail_type?: string;
  material_type?: string;
  area?: string;
  province?: string;
  amphoe?: string;
  district?: string;

  // Persons.
  birthdate?: string;
  age?: number | string;
  carreer?: string;
  /** How many there are, or who gets the money. */
  personal?: string;
  type_personal?: string;
  med?: MoneyValue;
  hap?: MoneyValue;
  funeral_fee?: MoneyValue;
  protection?: string;

  // Goods on their way, and journeys.
  number_car_trans?: string;
  trans_type?: string;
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

  // COVID and life.
  typecovid?: string;
  /** The name of the plan. */
  cusnop?: string;
  name_package?: string;
}

/** Who is insured. */
export interface PolicyHolder {
  name?: string | null;
  tel?: string;
  idcard?: string;
  address?: string;
  /** Where the policy is sent, and where it goes instead of an address. */
  addressnew?: string;
  sendtype?: string;
}

/** What a job costs, and what it earns its seller. */
export interface JobFigures {
  amount_inc?: MoneyValue;
  amount_prb?: MoneyValue;
  amount_inc_prb?: MoneyValue;
  /** How it is paid, in words. */
  ch_main?: string;
  show_price_ins?: MoneyValue;
  show_price_prb?: MoneyValue;
  show_price_transfer?: MoneyValue;
  show_price_ins_count?: MoneyValue;
  /** What the seller transfers. */
  show_price_payment?: MoneyValue;
  show_ems_price?: MoneyValue;
  show_discount_ins?: MoneyValue;

  show_com_ins?: MoneyValue;
  show_com_prb?: MoneyValue;
  /** Extra for new business, and for sales by telephone. */
  com_plus_new?: MoneyValue;
  com_cheer?: MoneyValue;
  /** What instalments take from it, and the withholding tax. */
  discom?: MoneyValue;
  distax?: MoneyValue;
  coupon_addon?: MoneyValue;
  name_campaign?: string;
  /** What is left. */
  show_price_com_count?: MoneyValue;
  comcheck?: string;
}

/** All that can be known of a job that was handed in. */
export interface SoldPolicy extends PolicyFacts, PolicyHolder, JobFigures {}
