import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormDefinition, FormField, FormGroup, FormSection, SectionedForm, ValueMap} from '@/core/types/form';
import {answersOf, textsOf, withoutRows} from './fields';
import {listOf} from './given';
import {isRequired, missingIn} from './missing';
import {isGroupShown, isSectionShown} from './visibility';

/** The groups of fields of a form, shown or not. */
export const groupsOf = (form: FormDefinition | null | undefined): FormGroup[] =>
  listOf(form?.[0]?.section).flatMap(({section_form}) => listOf(section_form));

/** The fields themselves. */
export const fieldsOf = (form: FormDefinition | null | undefined): FormField[] =>
  withoutRows(groupsOf(form).flatMap(({form_input}) => listOf(form_input)));

/** The groups that the renderer draws now, each with its section. */
const shownGroups = (form: SectionedForm | undefined, answers: ValueMap): {section: FormSection; group: FormGroup}[] =>
  listOf(form?.section)
    .filter((section) => isSectionShown(section, answers))
    .flatMap((section) =>
      listOf(section.section_form)
        .filter((group) => isGroupShown(group, answers))
        .map((group) => ({section, group})),
    );

/** Their entries, rows included. */
const shownEntries = (form: SectionedForm | undefined, answers: ValueMap): FormField[] =>
  shownGroups(form, answers).flatMap(({group}) => listOf(group.form_input));

const shownFields = (form: SectionedForm | undefined, answers: ValueMap) => withoutRows(shownEntries(form, answers));

/** The field that asks for an answer now. Other answers may put one in its place that is answered in another way. */
export const shownField = (form: SectionedForm | undefined, answers: ValueMap, name: string) =>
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
export function missingInSections(form: SectionedForm | undefined, answers: ValueMap, anyLength?: boolean) {
  for (const {section, group} of shownGroups(form, answers)) {
    const missing = missingIn(group.form_input, answers, anyLength);
    if (missing) return {card: section, ...missing};
  }
  return undefined;
}

/** The answers to the required fields that are shown, missing ones included. */
export const getRefbyAPIForm = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  answersOf(requiredFields(form, answers), answers);

/** The answers to all fields that are shown, for a request. */
export const getValuebyFormAPI = (form: SectionedForm | undefined, answers: ValueMap): ValueMap =>
  textsOf(shownFields(form, answers), answers);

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
