import {flattenRows, mapFields} from '@/core/forms/fields';
import {toList} from '@/core/forms/given';
import {getFieldGroups, getFormFields} from '@/core/forms/sectionedForm';
import {getGroupConditions} from '@/core/forms/visibility';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderTypes';
import {newAddressFields} from '@/forms/fields/newAddressFields';
import {anotherAddress} from '../address/deliveryAddress';
import {firstInsuredAnswers} from '../address/nameAddress';

const is = (ref: string, value: string): FormCondition => ({ref, value});
const not = (ref: string, condition: string): FormCondition => ({ref, value: 'NOT_EQUAL', condition});

const firstInsuredRefs = Object.keys(firstInsuredAnswers({}));
/** Whether a field about the first insured person is read-only, as it shows a copy of the policyholder's data. */
const isCopy = ({ref = '', inputProp}: FormField) => firstInsuredRefs.includes(ref) && inputProp?.editable === false;
const makeEditable = (field: FormField): FormField => ({...field, inputProp: {...field.inputProp, editable: true}});
const toPassport = (field: FormField): FormField =>
  field.format === 'id_card' ? {...field, label: 'หมายเลขหนังสือเดินทาง 9 หลัก', format: 'passport', maxLength: 9} : field;

/**
 * Replaces the read-only fields about the first insured person by a variant for each kind of policyholder. They only
 * suit Thais: a foreigner has a passport, and a company isn't a person, so the user has to enter the insured person.
 */
function completeFirstInsured(group: FormGroup): FormGroup[] {
  if (!flattenRows(group.form_input).some(isCopy)) return [group];
  const variant = (conditions: FormCondition[], change: (copy: FormField) => FormField): FormGroup => ({
    ...group,
    form_condition: [...getGroupConditions(group), ...conditions],
    form_input: mapFields(group.form_input, (field) => (isCopy(field) ? change(field) : field)),
  });
  const isPerson = not('type_holder', juristicPerson);
  return [
    variant([isPerson, not('region', 'ต่างประเทศ')], (copy) => copy),
    variant([isPerson, is('region', 'ต่างประเทศ')], toPassport),
    variant([is('type_holder', juristicPerson)], makeEditable),
  ];
}

/**
 * Makes conditions that compare `destination` with "Thailand" test `destination_country` instead, as the answer
 * `destination` is a province or a name in Thai.
 */
const testCountry = (condition: FormCondition): FormCondition =>
  condition.ref === 'destination' && [condition.value, condition.condition].includes('Thailand')
    ? {...condition, ref: 'destination_country'}
    : condition;

/** Sets the date format of the start and the end of a journey, unless the form specifies a format. */
const addJourneyDateFormat = (field: FormField): FormField =>
  ['start_date', 'end_date'].includes(field.ref ?? '') && !field.format ? {...field, format: 'date'} : field;

const offersNewAddress = ({ref, data}: FormField) =>
  ref === 'sendtype' && Array.isArray(data) && data.some(({value}) => value === anotherAddress);

/** Returns the conditions for a section. Some forms have them in `section_condition`, which has no effect. */
const getSectionRule = ({section_rule, section_condition}: FormSection) =>
  toList(section_rule).length ? section_rule : toList(section_condition).filter(({ref}) => ref !== 'show');

/** Whether a condition depends on the delivery option, and is met if the user selects another delivery address. */
const isForNewAddress = ({ref, value, condition}: FormCondition) =>
  ref === 'sendtype' && (value === anotherAddress || (value === 'NOT_EQUAL' && condition !== anotherAddress));

/** Whether a form already has fields for another delivery address. Some insurers have their own names for them. */
function hasNewAddressFields(form: FormDefinition | null | undefined): boolean {
  const conditions = [
    ...toList(form?.[0]?.section).flatMap((section) => toList(getSectionRule(section))),
    ...getFieldGroups(form).flatMap(getGroupConditions),
  ];
  return conditions.some(isForNewAddress) || getFormFields(form).some(({ref}) => ref?.endsWith('_new'));
}

/**
 * Completes an insurer's form where it has no fields for some customers, asks questions that don't concern them, or
 * specifies no date format. Everything else stays unchanged.
 */
export function completeForm(form: FormDefinition | null | undefined): FormDefinition {
  const hasNewAddress = hasNewAddressFields(form);
  const completeGroup = (group: FormGroup): FormGroup[] => {
    const groups = completeFirstInsured({
      ...group,
      form_condition: getGroupConditions(group).map(testCountry),
      form_input: mapFields(group.form_input, addJourneyDateFormat),
    });
    const needsNewAddress = !hasNewAddress && flattenRows(group.form_input).some(offersNewAddress);
    return needsNewAddress
      ? [...groups, {form_condition: [is('sendtype', anotherAddress)], form_input: newAddressFields()}]
      : groups;
  };
  return toList(form).map((each) => ({
    ...each,
    section: toList(each.section).map((section) => ({
      ...section,
      section_rule: getSectionRule(section),
      section_form: toList(section.section_form).flatMap(completeGroup),
    })),
  }));
}
