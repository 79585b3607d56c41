import {isSet, toList} from '@/core/forms/given';
import type {KeyDefaults} from '@/core/records/car';
import type {PriceCheckLists} from '@/core/records/priceCheck';
import type {FormField} from '@/core/types/form';
import {editable} from '@/forms/fields/fields';
import {overrideFields} from '@/forms/fields/overrideFields';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_file_addOn, form_file_camera, form_file_driver} from '@/forms/motor/codes';
import type {RequestAnswers} from './requestAnswers';

/** The answers that require photos. The tiles for the photos are shown in the row below the field. */
const photos = [
  {ref: 'type_driver', answer: 'ระบุผู้ขับขี่', tiles: form_file_driver},
  {ref: 'type_camera', answer: 'มีกล้องหน้ารถ', tiles: form_file_camera},
  {ref: 'type_addOn', answer: 'มีการต่อเติม', tiles: form_file_addOn},
] as const;

/** Numbers of the optional insurer fields, `company2` to `company4`. The user can clear them again. */
const optionalInsurers = [2, 3, 4] as const;
const NO_INSURER = 'ไม่เลือก';

/** Returns the initial answers of a price check. */
export const initialPriceCheckAnswers = (cuscode: string | null): RequestAnswers => ({
  cuscode: cuscode ?? '',
  company: '',
  company1: '',
  type_company1: '',
  brand: '',
  model: '',
  number_car: '',
  carprovince: '',
  group: '',
  id_car: '',
  idcar: '',
  detail: '',
  type_driver: 'ไม่ระบุผู้ขับขี่',
  type_camera: 'ไม่มีกล้องหน้ารถ',
  type_addOn: 'ไม่มีการต่อเติม',
});

/** Returns the option lists, keyed by the names that the fields use, and preselects the first sales group. */
export const optionListAnswers = (lists: PriceCheckLists, defaults?: KeyDefaults): Partial<RequestAnswers> => ({
  data_companies: lists.companies,
  data_province_car: lists.address,
  data_group_sale: lists.group_sale,
  data_brands: lists.brands,
  data_type_company: lists.type,
  data_no_car: defaults?.idcar,
  group: toList(lists.group_sale)[0]?.label ?? '',
});

/** Returns how a new answer changes the form. For example, photos that are no longer required are removed. */
export function priceCheckPatch({ref, value, option}: FieldChange): Partial<RequestAnswers> | undefined {
  if (ref === 'id_car') return {idcar: option?.value};
  if (value === NO_INSURER) return {[ref]: '', [`type_${ref}`]: ''};
  const photo = photos.find((each) => each.ref === ref);
  if (!photo || value === photo.answer) return undefined;
  return Object.fromEntries(photo.tiles.map((tile) => [tile.ref, undefined]));
}

/**
 * Adapts the form to the answers: adds tiles for the required photos, and requires a class of cover for each selected
 * insurer. Only users who belong to several sales groups can change the group.
 */
export function priceCheckFields(form: readonly FormField[], answers: RequestAnswers): FormField[] {
  const hasGroups = toList(answers.data_group_sale).length > 1;
  const fields = overrideFields(form, {group: hasGroups && {inputProp: editable}}).map((entry, index) => {
    const photo = photos.find(({ref}) => ref === form[index - 1]?.ref);
    return photo ? {...entry, rowitems: answers[photo.ref] === photo.answer ? photo.tiles : []} : entry;
  });
  const selectedInsurers = optionalInsurers.filter((n) => answers[`company${n}`]);
  const insurers = [{company_name: NO_INSURER}, ...toList(answers.data_companies)];
  return overrideFields(fields, {
    // One of the two driving licences is enough.
    file_driver1: !!answers.file_driver2 && {isRequire: false},
    ...Object.fromEntries(selectedInsurers.map((n) => [`company${n}`, {data: insurers}])),
    ...Object.fromEntries(selectedInsurers.map((n) => [`type_company${n}`, {isRequire: true}])),
  });
}

/**
 * Whether the app can price the car itself, without a price check. It can for private cars of most brands, unless the
 * server has disabled this.
 */
export const isPricedByApp = (
  {brand, idcar}: RequestAnswers,
  {enable_auto_check, special_car_g1}: Partial<KeyDefaults>,
) =>
  isSet(enable_auto_check) &&
  String(idcar) === '110' &&
  !toList(special_car_g1).some((special) => special.brand === brand);
