import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormDefinition, FormField, FormGroup, FormSection, SectionedForm, ValueMap} from '@/core/types/form';
import {flattenRows, pickAnswersOrEmptyStrings, pickFieldAnswers} from './fields';
import {toList} from './given';
import {findMissingAnswer, isRequired} from './missing';
import {isGroupShown, isSectionShown} from './visibility';

/** Returns all groups of fields in a form, including hidden ones. */
export const getFieldGroups = (form: FormDefinition | null | undefined): FormGroup[] =>
  toList(form?.[0]?.section).flatMap(({section_form}) => toList(section_form));

/** Returns all fields of a form, including hidden ones. */
export const getFormFields = (form: FormDefinition | null | undefined): FormField[] =>
  flattenRows(getFieldGroups(form).flatMap(({form_input}) => toList(form_input)));

/** Returns the groups that are visible with the current answers, each with its section. */
const shownGroups = (form: SectionedForm | undefined, answers: ValueMap): {section: FormSection; group: FormGroup}[] =>
  toList(form?.section)
    .filter((section) => isSectionShown(section, answers))
    .flatMap((section) =>
      toList(section.section_form)
        .filter((group) => isGroupShown(group, answers))
        .map((group) => ({section, group})),
    );

/** Returns the visible fields and rows. */
const shownEntries = (form: SectionedForm | undefined, answers: ValueMap): FormField[] =>
  shownGroups(form, answers).flatMap(({group}) => toList(group.form_input));

const shownFields = (form: SectionedForm | undefined, answers: ValueMap) => flattenRows(shownEntries(form, answers));

/**
 * Returns the visible field whose `ref` is `name`. A form can contain several fields with this `ref`, but only shows
 * one of them, depending on the other answers.
 */
export const findShownField = (form: SectionedForm | undefined, answers: ValueMap, name: string) =>
  shownFields(form, answers).find(({ref}) => ref === name);

const requiredFields = (form: SectionedForm | undefined, answers: ValueMap) =>
  shownFields(form, answers).filter(isRequired);

export interface RuleCheck {
  /** The required lengths of answers, keyed by the `ref` of the field. */
  ruleRef: Record<string, number>;
  rulePass: boolean;
}

/**
 * Checks whether the answers to visible required fields are exactly as long as `maxLength`, such as the 13 digits of an
 * ID card number. Ignores fields without a `maxLength`.
 */
export function checkRule(form: SectionedForm | undefined, answers: ValueMap): RuleCheck {
  const exactLengths = requiredFields(form, answers).flatMap(({ref = '', maxLength}) =>
    maxLength ? [[ref, Number(maxLength)] as const] : [],
  );
  return {
    ruleRef: Object.fromEntries(exactLengths),
    rulePass: exactLengths.every(([ref, length]) => convertFormatToStr(answers[ref]).length === length),
  };
}

/** Returns the first missing answer in the visible groups. `card` is the section that contains it. */
export function findMissingInSections(form: SectionedForm | undefined, answers: ValueMap, anyLength?: boolean) {
  for (const {section, group} of shownGroups(form, answers)) {
    const missing = findMissingAnswer(group.form_input, answers, anyLength);
    if (missing) return {card: section, ...missing};
  }
  return undefined;
}

/** Returns the answers to the visible required fields. Includes fields without an answer. */
export const getRefbyAPIForm = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  pickFieldAnswers(requiredFields(form, answers), answers);

/** Returns the answers to all visible fields, for a request. */
export const getValuebyFormAPI = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  pickAnswersOrEmptyStrings(shownFields(form, answers), answers);

/** A part of the sum insured. */
export interface Share {
  ref: string;
  value: number;
  /** Whether the user enters the amount of this part. The other parts get equal shares of the rest. */
  editable?: boolean;
}

export const getCalInsbyAPIForm = (form: SectionedForm | undefined, answers: ValueMap): Share[] =>
  shownEntries(form, answers)
    .filter(({calIns}) => calIns)
    .map(({ref = '', inputProp}) => ({ref, value: Number(answers[ref]) || 0, editable: inputProp?.editable}));
