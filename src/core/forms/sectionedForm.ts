import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormDefinition, FormField, FormGroup, FormSection, SectionedForm, ValueMap} from '@/core/types/form';
import {flattenRows, pickFieldAnswers, pickRequestAnswers} from './fields';
import {toList} from './given';
import {findMissingAnswer, isRequired} from './missing';
import {isGroupShown, isSectionShown} from './visibility';

/** The groups of fields of a form, shown or not. */
export const getFieldGroups = (form: FormDefinition | null | undefined): FormGroup[] =>
  toList(form?.[0]?.section).flatMap(({section_form}) => toList(section_form));

/** The fields themselves. */
export const getFormFields = (form: FormDefinition | null | undefined): FormField[] =>
  flattenRows(getFieldGroups(form).flatMap(({form_input}) => toList(form_input)));

/** The groups that the renderer draws now, each with its section. */
const shownGroups = (form: SectionedForm | undefined, answers: ValueMap): {section: FormSection; group: FormGroup}[] =>
  toList(form?.section)
    .filter((section) => isSectionShown(section, answers))
    .flatMap((section) =>
      toList(section.section_form)
        .filter((group) => isGroupShown(group, answers))
        .map((group) => ({section, group})),
    );

/** Their entries, rows included. */
const shownEntries = (form: SectionedForm | undefined, answers: ValueMap): FormField[] =>
  shownGroups(form, answers).flatMap(({group}) => toList(group.form_input));

const shownFields = (form: SectionedForm | undefined, answers: ValueMap) => flattenRows(shownEntries(form, answers));

/** The field that asks for an answer now. Other answers may put one in its place that is answered in another way. */
export const findShownField = (form: SectionedForm | undefined, answers: ValueMap, name: string) =>
  shownFields(form, answers).find(({ref}) => ref === name);

const requiredFields = (form: SectionedForm | undefined, answers: ValueMap) =>
  shownFields(form, answers).filter(isRequired);

export interface RuleCheck {
  /** The length that a complete answer has, by the name of the field. */
  ruleRef: Record<string, number>;
  rulePass: boolean;
}

/** Checks the answers that must have an exact length, such as the 13 digits of an identity card. */
export function checkRule(form: SectionedForm | undefined, answers: ValueMap): RuleCheck {
  const measured = requiredFields(form, answers).flatMap(({ref = '', maxLength}) =>
    maxLength ? [[ref, Number(maxLength)] as const] : [],
  );
  return {
    ruleRef: Object.fromEntries(measured),
    rulePass: measured.every(([ref, length]) => convertFormatToStr(answers[ref]).length === length),
  };
}

/** The first answer that the parts on show still lack, and its section as the card in which it stands. */
export function findMissingInSections(form: SectionedForm | undefined, answers: ValueMap, anyLength?: boolean) {
  for (const {section, group} of shownGroups(form, answers)) {
    const missing = findMissingAnswer(group.form_input, answers, anyLength);
    if (missing) return {card: section, ...missing};
  }
  return undefined;
}

/** The answers to the required fields that are shown, missing ones included. */
export const getRefbyAPIForm = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  pickFieldAnswers(requiredFields(form, answers), answers);

/** The answers to all fields that are shown, for a request. */
export const getValuebyFormAPI = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  pickRequestAnswers(shownFields(form, answers), answers);

/** A part of the sum insured. */
export interface Share {
  ref: string;
  value: number;
  /** Typed by the user; the other parts get the rest. */
  editable?: boolean;
}

export const getCalInsbyAPIForm = (form: SectionedForm | undefined, answers: ValueMap): Share[] =>
  shownEntries(form, answers)
    .filter(({calIns}) => calIns)
    .map(({ref = '', inputProp}) => ({ref, value: Number(answers[ref]) || 0, editable: inputProp?.editable}));
