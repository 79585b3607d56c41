import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

const addonLists: Record<string, string> = {730: 'addTaxi', 320: 'addon', '110.1': 'addon'};

/** The add-ons that the motor defaults offer for a car usage code. */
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

/** The delivery address out of a form's answers. */
export const objAddressNew = (answers: ValueMap): Record<string, string> =>
  Object.fromEntries(newAddressKeys.map((key) => [key, answers[key] || '-']));
