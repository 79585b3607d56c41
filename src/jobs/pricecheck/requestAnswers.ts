import type {PickedFile} from '@/core/types/files';
import type {FieldOption} from '@/core/types/form';

type Options = readonly FieldOption[];

/** Numbers of the insurers and attachments in a form, as in `company1` and `file_attach1`. */
type Position = 1 | 2 | 3 | 4;

/** The answers of the form for requesting a price check, and its option lists. */
export interface RequestAnswers
  extends Partial<Record<`company${Position}` | `type_company${Position}`, string>>,
    Partial<Record<`file_attach${Position}`, PickedFile>> {
  /** The insurer for a code transfer. New cover is requested from `company1` to `company4`. */
  company?: string;
  brand: string;
  model: string;
  number_car: string;
  carprovince: string;
  detail: string;
  cuscode: string;
  /** The sales group. */
  group: string;

  // For new cover only.
  /** Label of the usage code. `idcar` is the code itself. */
  id_car?: string;
  idcar?: unknown;
  type_driver?: string;
  type_camera?: string;
  type_addOn?: string;
  file_driver1?: PickedFile;
  file_driver2?: PickedFile;
  file_camera?: PickedFile;
  file_addon?: PickedFile;

  data_companies?: Options;
  data_province_car?: Options;
  data_group_sale?: Options;
  data_brands?: Options;
  data_series?: Options;
  data_type_company?: Options;
  data_no_car?: Options;
}
