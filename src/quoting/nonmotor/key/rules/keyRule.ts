import type {PostalRecord} from '@/core/records/job';
import type {FieldOption, ValueMap} from '@/core/types/form';

/** What the server offers to choose from. The rules show parts of these lists; the lists themselves stay whole. */
export interface KeyLists {
  /** Titles of persons and of companies, by `type`. */
  data_title?: readonly FieldOption[] | null;
  /** Occupations. `company` names the insurers to which they belong. */
  data_carreer?: readonly FieldOption[] | null;
  /** Places by `type`: inside the country, or outside. */
  data_location?: readonly FieldOption[] | null;
  /** The insurers' papers. */
  data_file?: readonly KeyFile[] | null;
  arr_address?: readonly PostalRecord[] | null;
  /** Districts, by the name of the amphoe, in which an insurer takes no house. */
  data_reject_home?: readonly {district: string; company: string}[] | null;
  /** Kinds of insured persons by their number, `personal`. */
  personal_type?: readonly FieldOption[] | null;
  /** Fixed premiums by age. */
  data_priceTele?: readonly FieldOption[] | null;
  /** Kinds of buildings and their areas: of homes, of businesses, and the areas of flats. */
  data_type?: readonly FieldOption[] | null;
  data_type_sme?: readonly FieldOption[] | null;
  data_area?: readonly FieldOption[] | null;
  data_area_condo?: readonly FieldOption[] | null;
  // Lists that some lines name otherwise.
  data_company?: readonly FieldOption[] | null;
  typeWork?: readonly FieldOption[] | null;
  allCuscode?: readonly FieldOption[] | null;
}

/** A paper of an insurer. */
export interface KeyFile {
  company: string;
  detail: string;
  /** The file's address. */
  partbill: string;
}

/** An answer that is about to be stored. */
export interface KeyAnswer {
  /** What is stored of it: the typed text, or the label of the picked option. */
  text: string;
  /** What a picked option stands for. */
  value?: unknown;
  /** The picked option. */
  option?: FieldOption;
  /** All answers as they were before. */
  values: ValueMap;
  lists: KeyLists;
  now: Date;
}

/** What an answer changes besides itself; what it says of its own field wins. */
export type KeyRule = (answer: KeyAnswer) => ValueMap;

/** The rules of a line of insurance, by the fields' `ref`. */
export interface LineRules {
  /** Typed answers, one of a few buttons, and days. */
  typed?: Record<string, KeyRule>;
  /** Options picked in a sheet. */
  picked?: Record<string, KeyRule>;
}

export const emptied = (...refs: string[]): ValueMap => Object.fromEntries(refs.map((ref) => [ref, '']));
