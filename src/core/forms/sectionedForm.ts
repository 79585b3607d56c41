import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormField, FormGroup, FormSection, SectionedForm, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {answersOf, textsOf, withoutRows} from './fields';
import {listOf} from './given';
import {isGroupShown, isSectionShown} from './visibility';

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

const isRequired = ({isRequire, rule}: FormField) => isRequire === true || rule?.require === true;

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

/** Where the first required answer stands that is missing or, unless any length will do, hasn't its full length. */
export const firstMissing = (form: SectionedForm | undefined, answers: ValueMap, anyLength = false) =>
  shownGroups(form, answers).find(({group}) =>
    withoutRows(listOf(group.form_input))
      .filter(isRequired)
      .some(
        ({ref = '', maxLength}) =>
          isEmptyAnswer(answers[ref]) ||
          (!anyLength && !!maxLength && convertFormatToStr(answers[ref]).length !== Number(maxLength)),
      ),
  );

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
