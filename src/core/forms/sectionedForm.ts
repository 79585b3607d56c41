import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormField, SectionedForm, ValueMap} from '@/core/types/form';
import {answersOf, textsOf, withoutRows} from './fields';
import {listOf} from './given';
import {isGroupShown, isSectionShown} from './visibility';

/** The entries of the groups that the renderer draws now, rows included. */
const shownEntries = (form: SectionedForm | undefined, answers: ValueMap): FormField[] =>
  listOf(form?.section)
    .filter((section) => isSectionShown(section, answers))
    .flatMap(({section_form}) => listOf(section_form).filter((group) => isGroupShown(group, answers)))
    .flatMap(({form_input}) => listOf(form_input));

/** The fields of these groups, one by one. */
export const shownFields = (form: SectionedForm | undefined, answers: ValueMap) =>
  withoutRows(shownEntries(form, answers));

const requiredFields = (form: SectionedForm | undefined, answers: ValueMap) =>
  shownFields(form, answers).filter(({isRequire, rule}) => isRequire === true || rule?.require === true);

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
