import {useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {formatFinishedNumber, formatTypedNumber} from '@/core/lib/text/numericAnswer';
import type {LifeApplication} from '@/core/records/life';
import type {FormRules} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {form_questions_life} from './healthQuestions';
import {findMissingField, findUnfinishedSlots, isAnswered, isNumeric, showSlotPatch} from './questionAnswers';

export interface QuestionnaireOptions {
  item: LifeApplication;
  /** Key of the question list in `item`: `questionList` for the insured, `questionList_payer` for the payer. */
  list: 'questionList' | 'questionList_payer';
}

const rules: FormRules = {
  storedKey: 'value',
  keepsFormatting: true,
  onChange({ref, value, field}) {
    if (!isNumeric(field)) return undefined;
    const typed = formatTypedNumber(String(value));
    return typed !== null && {[ref]: typed};
  },
  onLeave: (field, values) =>
    isNumeric(field) ? {[field.ref ?? '']: formatFinishedNumber(values[field.ref ?? ''] ?? '')} : undefined,
  onNoOptions: ({label}) => openFlashMessage({type: 'warn', header: `กรุณาเลือก${label}จากรายการด้านบนก่อน`}),
};

/**
 * Returns the questions for a person, and the form with all answers. The form's `step` is the number of the question
 * that is shown.
 */
function useQuestionForm({item, list}: QuestionnaireOptions) {
  const [questions] = useState(() =>
    toList(item[list]).flatMap((name) => form_questions_life.find(({desc}) => desc === name) ?? []),
  );
  // The key under which the answers are stored. For a payer, it contains the name, so that another payer starts with an
  // empty form.
  const name = list === 'questionList' ? list : `${list} ${item.payer_name}`.trim();
  // Returns to the first question if a corrected date of birth has removed the current one.
  const updateOutdatedAnswers = ({step}: {step: number}) => (step > questions.length ? {step: 1} : undefined);
  const form = useJobForm(name, item.quo_num, () => ({step: 1}), {...rules, updateOutdatedAnswers});
  return {questions, form};
}

/** Manages the health questions of one person and the navigation between them. */
export function useQuestionnaire(options: QuestionnaireOptions) {
  const {questions, form} = useQuestionForm(options);
  const {values, set} = form;
  const {step} = values;
  const question = questions.at(step - 1);
  const answered = questions.map((each) => isAnswered(each, values));
  /** The number of the first question that isn't answered; 0 if all are. */
  const firstUnanswered = answered.indexOf(false) + 1;

  const missing = question && findMissingField(question, values);
  const {scrollView, partViews, ...scrolling} = useScrollToMissing({missing: missing && {entry: missing}});

  const goTo = (number: number) => {
    set({step: number});
    scrollView.current?.scrollTo({y: 0, animated: false});
  };
  /**
   * Scrolls to the first visible field that lacks a required answer. If there is none, shows the first company, illness
   * or symptom that is only partly filled in.
   */
  const showMissing = () => {
    const isFound = scrolling.showMissing();
    if (!isFound && question) set(showSlotPatch(question, findUnfinishedSlots(question, values)[0]));
  };
  const showFirstUnanswered = () => {
    if (firstUnanswered === step) showMissing();
    else goTo(firstUnanswered);
  };

  return {
    questions,
    form,
    question,
    /** For each question, whether it is answered. */
    answered,
    isComplete: firstUnanswered === 0,
    scrollView,
    partViews,
    goTo,
    showMissing,
    showFirstUnanswered,
  };
}
