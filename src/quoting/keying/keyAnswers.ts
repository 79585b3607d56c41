import type {ScannedDocument} from '@/core/records/account';
import type {KeyDefaults} from '@/core/records/car';
import type {InstalmentAnswers} from '@/core/records/payment';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption} from '@/core/types/form';
import type {defaultStateKey} from '@/forms/fields/defaultStates';

type Options = readonly FieldOption[];

/** The answers that have the same keys in the request. */
type SentAnswers = Record<keyof typeof defaultStateKey, string>;

/** The answers of the form for manually entered motor quotations, and the option lists that its rules read. */
export interface KeyAnswers extends SentAnswers, InstalmentAnswers {
  type_holder: string;
  /** Label of the usage code. `no_car` is the code itself. */
  id_car: string;
  /** Class of cover and type of repair, such as "ชั้น 2+ ซ่อมอู่". */
  type_company: string;
  /** Label of the option for compulsory cover. `prb` is its value. */
  label_prb: string;
  cuscode: string;
  chanel_buy: string;
  discount: string;

  img_idcard?: PickedFile;
  /** The data of the scanned ID card. It may belong to another person than the policyholder. */
  card?: Partial<Record<keyof ScannedDocument, string>>;

  /** Prices of compulsory cover, each with the usage code of the vehicles (`idcar`). */
  priceprbs: Options;
  /** All options for compulsory cover, and those that the insurer offers (`data_choose_prb`). */
  choose_prb: KeyDefaults['choose_prb'];
  data_choose_prb: KeyDefaults['choose_prb'];
  /** All titles (Mr, Ms …), and those for the selected type of policyholder (`data_title`). */
  titles: Options;
  data_title: Options;
  data_install: Options;
  /** User codes under which the quotation can be saved. */
  data_choose_cuscode: Options;
  /** Brands whose models are entered as text. */
  data_brands_sprcial: KeyDefaults['special_car'];
  /**
   * Options for the year, series and sub-series, `undefined` until they have been fetched. If the list of series or
   * sub-series is empty, the user types the name.
   */
  data_years?: Options;
  data_series?: Options;
  data_sub_series?: Options;
}
