import type {FieldOption, FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {JobLists, PostalRecord} from './job';
import type {MoneyValue} from './payment';
import type {PolicyFacts} from './policy';

/** The lines beside motor and life insurance. */
export type NonMotorFlow = 'HOME' | 'RISK' | 'PA' | 'TRANS' | 'TRAVEL' | 'HEALTH' | 'DISEASE' | 'MISCELL' | 'GROUP';

/**
 * Every line of insurance. The tables that tell the lines apart are checked against it: each is named by the compiler
 * while a new line is missing there.
 */
export type Flow = 'AUTO' | 'COVID' | 'LIFE' | NonMotorFlow;

/** Those whose prices the app can compare. */
export type ComparedFlow = Exclude<NonMotorFlow, 'RISK' | 'DISEASE' | 'GROUP'>;

/** What a plan costs and covers. */
export interface NonMotorOffer extends PolicyFacts {
  /** What names it when it is quoted. */
  no?: number | string;
  plan?: string;
  coverage_id?: string;
  plan_name?: string;
  amount_inc?: MoneyValue;
  /** What comes off the premium. */
  discount?: MoneyValue;
  dis_prb?: MoneyValue;
  /** The commission in per cent. */
  com_sp?: number | string;
  /** Who can be insured. */
  min_age?: number | string;
  max_age?: number | string;
  special_condition?: string;
  /** The covers of a miscellaneous plan. */
  detail?: readonly DisplayRow[] | null;
}

/** One insurer's plan in an answer of a non-motor price list. `data` holds its figures. */
export interface NonMotorPlan {
  company_name: string;
  company?: string;
  /** Address of the insurer's logo. */
  company_logo?: string;
  logo_path?: string;
  data: NonMotorOffer;
  more_detail1?: string;
  more_detail2?: string;
  /** Whether the user has chosen it. */
  select?: boolean;
}

/** What a price list was asked for, and what came of it. The filter lays it over the parameters of the comparison. */
export interface PriceFilterResult {
  pricelists_params: readonly NonMotorPlan[];
  /** Plans that are chosen. */
  count: 0;
  /** The search itself. */
  items: OpenRecord;
  search: true;
}

type List = readonly FieldOption[] | null;

/** What the questions about a building choose from. */
interface BuildingLists {
  data_waranty?: List;
  data_material_type?: List;
  data_detail_type?: List;
  /** Kinds of buildings and their areas: of homes, of businesses, and the areas of flats. */
  data_type?: List;
  data_type_sme?: List;
  data_area?: List;
  data_area_condo?: List;
}

/** What a price search chooses from. Each line of insurance has a part of it. */
export interface SearchLists extends BuildingLists {
  /** Numbers of insured persons, and their kinds by that number, `personal`. */
  personal_no?: List;
  personal_type?: List;
  data_carreer?: List;
  data_day?: List;
  data_month?: List;
  data_year?: List;
  /** Places by `type`: inside the country, or outside. */
  data_location?: List;
  data_insurance?: List;
  /** A form in place of the built-in one. */
  form_trans?: readonly FormField[] | null;
  /** The source of the form's handler. */
  function_str?: string | null;
}

/** What an offer that is typed in chooses from. The app's rules show parts of these lists; the lists stay whole. */
export interface KeyLists extends JobLists, BuildingLists {
  data_type_insure?: List;
  /** The insurers' papers. */
  data_file?: readonly KeyFile[] | null;
  arr_address?: readonly PostalRecord[] | null;
  /** Districts, by the name of the amphoe, in which an insurer takes no house. */
  data_reject_home?: readonly {district: string; company: string}[] | null;
  personal_no?: List;
  /** Kinds of insured persons by their number, `personal`. */
  personal_type?: List;
  /** Fixed premiums by age. */
  data_priceTele?: List;
  data_type_car_trans?: List;
  data_distance?: List;
  data_traveler?: List;
  data_vehicle?: List;
  // Lists that some lines name otherwise.
  data_company?: List;
  typeWork?: List;
  allCuscode?: List;
}

/** A paper of an insurer. */
export interface KeyFile {
  company: string;
  detail: string;
  /** The file's address. */
  partbill: string;
}
