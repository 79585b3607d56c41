import {newAddressFields} from '@/catalogue/blocks/delivery';
import {group, is, not} from '@/catalogue/fields';
import {FORM_DEFAULT} from '@/catalogue/health/generic';
import {companyFields} from '@/catalogue/health/person';
import {flattenRows, mapFields} from '@/core/forms/fields';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {THAILAND} from '../nonMotorLists';

/** Whether the field's options are provinces from the postcode table. */
const readsProvinces = ({data}: FormField) => data === 'data_provinces' || data === 'data_provinces_new';
/** Makes the postcode field editable, as typing a postcode fills in the province and the districts. */
const openPostcode = (field: FormField): FormField =>
  /^zipcode(_new)?$/.test(field.ref ?? '') ? {...field, inputProp: {...field.inputProp, editable: true}} : field;
/**
 * Whether a group of fields depends on `old_address`, which says if the quotation contains the postcode. Such a group
 * already defines correctly whether the postcode is editable.
 */
const isFixed = ({form_condition}: FormGroup) => form_condition?.some(({ref}) => ref === 'old_address');
const withRows = (field: FormField): FormField => ({
  ...field,
  ...(readsProvinces(field) && {labelKey: 'province', valueKey: 'province_code'}),
  ...(field.rowitems && {rowitems: field.rowitems.map(withRows)}),
});

const hasField = (ref: string, {form_input}: FormGroup) => flattenRows(form_input).some((field) => field.ref === ref);

/**
 * Replaces the fields for the first member of an insured family with three variants: for a Thai policyholder, for a
 * foreign one with a passport, and for a company. For a person, the app copies the policyholder's data. For a company,
 * users enter the member's data themselves.
 */
const firstMemberFor = (each: FormGroup): FormGroup[] => {
  if (!hasField('family_name1', each)) return [each];
  const company = 'นิติบุคคล';
  const abroad = 'ต่างประเทศ';
  const passport = {label: 'หมายเลขหนังสือเดินทาง 9 หลัก', format: 'passport', maxLength: 9};
  const open = (field: FormField) => ({...field, inputProp: {...field.inputProp, editable: true}});
  const withPassport = (field: FormField) => (field.ref === 'family_id_card1' ? {...field, ...passport} : field);
  return [
    {...each, form_condition: [not('type_holder', company), not('region', abroad)]},
    {
      ...each,
      form_condition: [not('type_holder', company), is('region', abroad)],
      form_input: mapFields(each.form_input, withPassport),
    },
    {...each, form_condition: [is('type_holder', company)], form_input: mapFields(each.form_input, open)},
  ];
};

/** Adds the fields for a new delivery address to forms that offer such an address, but have no fields for it. */
const withNewAddress = (groups: readonly FormGroup[]): readonly FormGroup[] =>
  groups.some((each) => hasField('sendtype', each) && JSON.stringify(each.form_input).includes('ที่อยู่ใหม่')) &&
  !groups.some(({form_condition}) => form_condition?.some(({ref}) => ref === 'sendtype'))
    ? [...groups, group('new', is('sendtype', 'ที่อยู่ใหม่'), newAddressFields())]
    : groups;

/**
 * Hides fields that depend on a hidden question, by copying the conditions of the question's group to them. If several
 * groups contain the question, repeats the fields for each of these groups.
 */
function withQuestions(groups: readonly FormGroup[]): readonly FormGroup[] {
  const done: FormGroup[] = [];
  for (const each of groups) {
    const {form_condition = []} = each;
    const isTested = ({ref}: FormCondition) => ref === 'show' || form_condition.some((own) => own.ref === ref);
    const untested = (group: FormGroup) => (group.form_condition ?? []).filter((condition) => !isTested(condition));
    const [missing = [[]]] = form_condition
      .map(({ref}) => done.filter((group) => hasField(ref, group)).map(untested))
      .filter((conditionSets) => conditionSets.length && conditionSets.every(({length}) => length));
    done.push(...missing.map((conditions) => ({...each, form_condition: [...conditions, ...form_condition]})));
  }
  return done;
}

/**
 * Returns a function that replaces the destination "Thailand" in a condition by the actual answer, `THAILAND`. For
 * journeys within the country, the condition tests `travel_type` instead, as the destination can be a province.
 */
const correctDestination =
  (isDomestic: boolean) =>
  (condition: FormCondition): FormCondition => {
    const field = isDomestic ? {ref: 'travel_type'} : {};
    const home = isDomestic ? 'ในประเทศ' : THAILAND;
    if (condition.value === 'Thailand') return {...condition, ...field, value: home};
    return condition.condition === 'Thailand' ? {...condition, ...field, condition: home} : condition;
  };

const servedSection = ({section_condition, ...section}: FormSection, isDomestic: boolean): FormSection => {
  const isForAll = section_condition?.every(({ref}) => ref === 'show') ?? true;
  const groups = withNewAddress(withQuestions(section.section_form)).flatMap(firstMemberFor);
  return {
    ...section,
    section_condition,
    // The app reads `section_rule` and ignores `section_condition`.
    ...(!isForAll && {section_rule: section_condition}),
    section_form: groups.map((each) => ({
      ...each,
      form_condition: each.form_condition?.map(correctDestination(isDomestic)),
      form_input: (isFixed(each) ? each.form_input : mapFields(each.form_input, openPostcode)).map(withRows),
    })),
  };
};

/** Adds the fields for a company as policyholder to the general form, which otherwise only suits individuals. */
const withCompany = ([holder, ...others]: readonly FormSection[]): FormSection[] => [
  {...holder, section_form: [...holder.section_form, group('company', is('type_holder', 'นิติบุคคล'), companyFields())]},
  ...others,
];

/**
 * Returns a form from `src/catalogue` as the app expects it, and corrects mistakes that keep users from completing it.
 * @param isDomestic Whether the form is for a journey within the country.
 */
export function served(definition: FormDefinition, isDomestic = false): FormDefinition {
  const [{section = [], ...form}] = definition;
  const sections = definition === FORM_DEFAULT ? withCompany(section) : section;
  return [{...form, section: sections.map((each) => servedSection(each, isDomestic))}];
}
