import type {FieldOption, FormField} from '@/core/types/form';
import type {DisplayRow} from '@/core/types/tables';
import type {DateLists, JobLists, PostalRecord} from './job';
import type {OfferedPlan, OfferTerms} from './plan';
import type {PolicyFacts, Premiums} from './policy';

/** Lines of business other than motor, COVID and life insurance. */
export type NonMotorFlow = 'HOME' | 'RISK' | 'PA' | 'TRANS' | 'TRAVEL' | 'HEALTH' | 'DISEASE' | 'MISCELL' | 'GROUP';

/** All lines of business. If you add one, the compiler reports the objects that need a property for it. */
export type Flow = 'AUTO' | 'COVID' | 'LIFE' | NonMotorFlow;

/** Lines of business whose prices the `CompareNonMotor` screen compares. */
export type ComparedFlow = Exclude<NonMotorFlow, 'RISK' | 'DISEASE' | 'GROUP'>;

/** Price and cover of a non-motor plan. */
interface NonMotorOffer extends PolicyFacts, OfferTerms, Premiums {
  plan?: string;
  plan_name?: string;
  /** Age range of the insured (`min_age` to `max_age`). */
  min_age?: number | string;
  max_age?: number | string;
  special_condition?: string;
  /** Covers of a plan for miscellaneous insurance (`MISCELL`). */
  detail?: readonly DisplayRow[] | null;
}

/** An insurer's plan from a non-motor price search. `data` holds its price and cover. */
export interface NonMotorPlan extends OfferedPlan {
  data: NonMotorOffer;
}

/** The search criteria of a price comparison. A form that the server defines can add others. */
export interface SearchCriteria extends PolicyFacts {
  flow?: ComparedFlow;
  /** Title of the comparison, which selects the icon of the line of business. */
  iconType?: string;
  /** Parts of the date of birth, with the year in the Buddhist era. */
  birth_year?: string;
  birth_month?: string;
  birth_day?: string;
}

/** The result of a price search in the filter drawer, as route parameters for the `CompareNonMotor` screen. */
export interface PriceFilterResult {
  pricelists_params: readonly NonMotorPlan[];
  /** Not used, and always 0. */
  count: 0;
  items: SearchCriteria;
  search: true;
}

type List = readonly FieldOption[] | null;

/** Option lists for the questions about a building. */
interface BuildingLists {
  data_waranty?: List;
  data_material_type?: List;
  data_detail_type?: List;
  /** Types of homes. */
  data_type?: List;
  /** Types of business premises. */
  data_type_sme?: List;
  /** Floor areas of all buildings except flats. */
  data_area?: List;
  /** Floor areas of flats. */
  data_area_condo?: List;
}

/** Option lists for a price search. Each line of business uses some of them. */
export interface SearchLists extends BuildingLists, DateLists {
  /** Options for the number of insured persons. */
  personal_no?: List;
  /** Options for who is insured, such as a family. The `personal` of an option is the number of persons. */
  personal_type?: List;
  data_carreer?: List;
  /** Places of departure and destination. Their `type` says whether they are for journeys in Thailand or abroad. */
  data_location?: List;
  data_insurance?: List;
  /** Search form for transport insurance. If missing, the app uses its own form. */
  form_trans?: readonly FormField[] | null;
  /** Source code of the event handler for the travel search form. */
  function_str?: string | null;
}

/** Option lists for the form of a manually entered non-motor quotation. */
export interface KeyLists extends JobLists, BuildingLists {
  data_type_insure?: List;
  /** The insurers' documents to download and fill in. */
  data_file?: readonly KeyFile[] | null;
  arr_address?: readonly PostalRecord[] | null;
  /** Districts where an insurer doesn't insure buildings. `district` corresponds to `amphoe` in the postcode table. */
  data_reject_home?: readonly {district: string; company: string}[] | null;
  personal_no?: List;
  /** Options for who is insured, such as a couple. The `personal` of an option is the number of persons. */
  personal_type?: List;
  /** Premiums of the personal accident plan of `SOMPO`, by age band. */
  data_priceTele?: List;
  data_type_car_trans?: List;
  data_distance?: List;
  data_traveler?: List;
  data_vehicle?: List;
  // Some forms use other names for the following lists, such as `data_companies` for `data_company`.
  data_company?: List;
  typeWork?: List;
  allCuscode?: List;
}

/** An insurer's document to download and fill in. */
export interface KeyFile {
  company: string;
  detail: string;
  /** URL of the file. */
  partbill: string;
}
