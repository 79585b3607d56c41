import {newAddressFields} from '@/catalogue/blocks/delivery';
import {group, is, not} from '@/catalogue/fields';
import {FORM_DEFAULT} from '@/catalogue/health/generic';
import {companyFields} from '@/catalogue/health/person';
import {changeFields, withoutRows} from '@/core/forms/fields';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {THAILAND} from '../nonMotorLists';

/** The screens hold the provinces as rows of the postal table. */
const readsProvinces = ({data}: FormField) => data === 'data_provinces' || data === 'data_provinces_new';
/** A postcode that follows from the picked places can be typed as well, and then fills them. */
const openPostcode = (field: FormField): FormField =>
  /^zipcode(_new)?$/.test(field.ref ?? '') ? {...field, inputProp: {...field.inputProp, editable: true}} : field;
/** The quotation was made for this address. */
const isFixed = ({form_condition}: FormGroup) => form_condition?.some(({ref}) => ref === 'old_address');
const withRows = (field: FormField): FormField => ({
  ...field,
  ...(readsProvinces(field) && {labelKey: 'province', valueKey: 'province_code'}),
  ...(field.rowitems && {rowitems: field.rowitems.map(withRows)}),
});

const asks = (ref: string, {form_input}: FormGroup) => withoutRows(form_input).some((field) => field.ref === ref);

/**
 * The first member of the family takes over what the holder told. A company has no name and birthday for that, and
 * foreigners have a passport.
 */
const firstMemberFor = (each: FormGroup): FormGroup[] => {
  if (!asks('family_name1', each)) return [each];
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
      form_input: changeFields(each.form_input, withPassport),
    },
    {...each, form_condition: [is('type_holder', company)], form_input: changeFields(each.form_input, open)},
  ];
};

/** Whoever wants the policy elsewhere is asked where. */
const withNewAddress = (groups: readonly FormGroup[]): readonly FormGroup[] =>
  groups.some((each) => asks('sendtype', each) && JSON.stringify(each.form_input).includes('ที่อยู่ใหม่')) &&
  !groups.some(({form_condition}) => form_condition?.some(({ref}) => ref === 'sendtype'))
    ? [...groups, group('new', is('sendtype', 'ที่อยู่ใหม่'), newAddressFields())]
    : groups;

/**
 * What an answer opens goes with its question: a group also gets the conditions of the one above it that asks. Where
 * several do, it stands once for each.
 */
function withQuestions(groups: readonly FormGroup[]): readonly FormGroup[] {
  const done: FormGroup[] = [];
  for (const each of groups) {
    const {form_condition = []} = each;
    const isTested = ({ref}: FormCondition) => ref === 'show' || form_condition.some((own) => own.ref === ref);
    const untested = (group: FormGroup) => (group.form_condition ?? []).filter((condition) => !isTested(condition));
    const [missing = [[]]] = form_condition
      .map(({ref}) => done.filter((group) => asks(ref, group)).map(untested))
      .filter((ways) => ways.length && ways.every(({length}) => length));
    done.push(...missing.map((way) => ({...each, form_condition: [...way, ...form_condition]})));
  }
  return done;
}

/**
 * The catalogue calls the country by its English name, the lists of journeys don't. A journey within the country may
 * name any of its places.
 */
const known =
  (isDomestic: boolean) =>
  (condition: FormCondition): FormCondition => {
    const asked = isDomestic ? {ref: 'travel_type'} : {};
    const home = isDomestic ? 'ในประเทศ' : THAILAND;
    if (condition.value === 'Thailand') return {...condition, ...asked, value: home};
    return condition.condition === 'Thailand' ? {...condition, ...asked, condition: home} : condition;
  };

const servedSection = ({section_condition, ...section}: FormSection, isDomestic: boolean): FormSection => {
  const isForAll = section_condition?.every(({ref}) => ref === 'show') ?? true;
  const groups = withNewAddress(withQuestions(section.section_form)).flatMap(firstMemberFor);
  return {
    ...section,
    section_condition,
    // The app reads the rule only.
    ...(!isForAll && {section_rule: section_condition}),
    section_form: groups.map((each) => ({
      ...each,
      form_condition: each.form_condition?.map(known(isDomestic)),
      form_input: (isFixed(each) ? each.form_input : changeFields(each.form_input, openPostcode)).map(withRows),
    })),
  };
};

/** The form for any line asks for persons only, but companies also buy what it serves. */
const withCompany = ([holder, ...others]: readonly FormSection[]): FormSection[] => [
  {...holder, section_form: [...holder.section_form, group('company', is('type_holder', 'นิติบุคคล'), companyFields())]},
  ...others,
];

/**
 * A form of the catalogue as an insurer's office would send it: nothing in it keeps its user from getting on.
 * @param isDomestic whether it is for a journey within the country
 */
export function served(definition: FormDefinition, isDomestic = false): FormDefinition {
  const [{section = [], ...form}] = definition;
  const sections = definition === FORM_DEFAULT ? withCompany(section) : section;
  return [{...form, section: sections.map((each) => servedSection(each, isDomestic))}];
}
