import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

const addonLists: Record<string, string> = {730: 'addTaxi', 320: 'addon', '110.1': 'addon'};

/** Returns the add-on options for a car usage code. `defaults` are the server's option lists for motor insurance. */
export const findAddon = (code: string | number, defaults: OpenRecord): FieldOption[] =>
  defaults[addonLists[code] ?? 'noAdd'];

export const findBrandKey = (brand = '', list: readonly {brand?: string}[] = []) =>
  list.some((item) => item.brand?.toLowerCase() === brand.toLowerCase());

const newAddressKeys = [
  'name_new',
  'house_no_new',
  'moo_no_new',
  'soi_new',
  'road_new',
  'mooban_new',
  'province_new',
  'amphoe_new',
  'district_new',
  'zipcode_new',
  'tel_new',
];

/** Returns the delivery address from the answers of a form, with "-" for each empty field. */
export const objAddressNew = (answers: ValueMap): Record<string, string> =>
  Object.fromEntries(newAddressKeys.map((key) => [key, answers[key] || '-']));
