import {newAddressFields} from '@/catalogue/blocks/delivery';
import {group, is, not} from '@/catalogue/fields';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {THAILAND} from '../nonMotorLists';

/** The screens hold the provinces as rows of the postal table. */
const readsProvinces = ({data}: FormField) => data === 'data_provinces' || data === 'data_provinces_new';
/** A postcode that follows from the picked places can be typed as well, and then fills them. */
const isPostcode = ({ref = ''}: FormField) => /^zipcode(_new)?$/.test(ref);
const withRows = (field: FormField): FormField => ({
  ...field,
  ...(readsProvinces(field) && {labelKey: 'province', valueKey: 'province_code'}),
  ...(isPostcode(field) && {inputProp: {...field.inputProp, editable: true}}),
  ...(field.rowitems && {rowitems: field.rowitems.map(withRows)}),
});

const asks = (ref: string, {form_input}: FormGroup) => form_input.some((field) => field.ref === ref);

/** A company has no name and birthday that the first member of the family could take over. */
const openToCompanies = (each: FormGroup): FormGroup[] => {
  if (!asks('family_name1', each)) return [each];
  const company = 'นิติบุคคล';
  const open = ({inputProp, ...field}: FormField): FormField => ({
    ...field,
    ...(inputProp && {inputProp: {...inputProp, editable: true}}),
    ...(field.rowitems && {rowitems: field.rowitems.map(open)}),
  });
  return [
    {...each, form_condition: [not('type_holder', company)]},
    {...each, form_condition: [is('type_holder', company)], form_input: each.form_input.map(open)},
  ];
};

/** Whoever wants the policy elsewhere is asked where. */
const withNewAddress = (groups: readonly FormGroup[]): readonly FormGroup[] =>
  groups.some((each) => asks('sendtype', each) && JSON.stringify(each.form_input).includes('ที่อยู่ใหม่')) &&
  !groups.some(({form_condition}) => form_condition?.some(({ref}) => ref === 'sendtype'))
    ? [...groups, group('new', is('sendtype', 'ที่อยู่ใหม่'), newAddressFields())]
    : groups;

/** The catalogue calls the country by its English name, the lists of journeys don't. */
const known = (condition: FormCondition): FormCondition =>
  condition.value === 'Thailand'
    ? {...condition, value: THAILAND}
    : condition.condition === 'Thailand'
      ? {...condition, condition: THAILAND}
      : condition;

const servedSection = ({section_condition, ...section}: FormSection): FormSection => {
  const isForAll = section_condition?.every(({ref}) => ref === 'show') ?? true;
  const groups = withNewAddress(section.section_form).flatMap(openToCompanies);
  return {
    ...section,
    section_condition,
    // The app reads the rule only.
    ...(!isForAll && {section_rule: section_condition}),
    section_form: groups.map((each) => ({
      ...each,
      form_condition: each.form_condition?.map(known),
      form_input: each.form_input.map(withRows),
    })),
  };
};

/** A form of the catalogue as an insurer's office would send it: nothing in it keeps its user from getting on. */
export const served = ([form]: FormDefinition): FormDefinition => [
  {...form, section: form.section?.map(servedSection)},
];
