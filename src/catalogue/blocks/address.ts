import type {FormField} from '@/core/types/form';
import {phonePad, readOnly} from '@/forms/fields/fields';
import {line, requiredDropdown, requiredText, text} from './words';

/** Keys of the form values that contain the options for districts, sub-districts and provinces. */
interface AddressLists {
  amphoes: string;
  districts: string;
  provinces?: string;
}

type Part = 'house_no' | 'moo_no' | 'soi' | 'road' | 'mooban' | 'zipcode' | 'amphoe' | 'district' | 'province';

const coded = (name: string) => ({labelKey: name, valueKey: `${name}_code`});

/**
 * Returns the fields for an address. The dropdown options are rows of the postcode table. The province is read-only, as
 * it follows from the postcode.
 */
export const postcodeTableAddressFields = (
  refOf: (part: Part) => string,
  {amphoes, districts, provinces = 'data_provinces'}: AddressLists,
  {house = 'เลขที่', postcode = {maxLength: 5, inputProp: phonePad} as FormField} = {},
): FormField[] => [
  line(requiredText(refOf('house_no'), house), text(refOf('moo_no'), 'หมู่ที่')),
  line(text(refOf('soi'), 'ซอย'), text(refOf('road'), 'ถนน')),
  text(refOf('mooban'), 'หมู่บ้าน'),
  line(
    requiredText(refOf('zipcode'), 'รหัสไปรษณีย์', postcode),
    requiredDropdown(refOf('amphoe'), 'เขต/อำเภอ', amphoes, undefined, coded('amphoe')),
  ),
  line(
    requiredDropdown(refOf('district'), 'แขวง/ตำบล', districts, undefined, coded('district')),
    requiredDropdown(refOf('province'), 'จังหวัด', provinces, undefined, {...coded('province'), inputProp: readOnly}),
  ),
];

const otherAddressRefs: Partial<Record<Part, string>> = {
  zipcode: 'postcode',
  amphoe: 'district',
  district: 'sub_district',
};

/**
 * Returns the fields for another address in the same form, with refs of their own. For example, the ref `zipcode`
 * becomes `p_postcode` if `prefix` is "p_".
 */
export const otherAddress = (prefix: string, lists: AddressLists, house?: string, ending = '') =>
  postcodeTableAddressFields((part) => `${prefix}${otherAddressRefs[part] ?? part}${ending}`, lists, {
    house,
    postcode: {inputProp: {...phonePad, maxLength: 5}},
  });
