import type {LifeHealthAnswer, LifeHealthDetail, LifeQuestionAnswers} from '@/core/records/life';
import type {ValueMap} from '@/core/types/form';
import type {HealthQuestion} from './healthQuestions';
import {
  getAnswersOfAllSlots,
  getQuestionAnswers,
  getTicks,
  isAnswerNeeded,
  type QuestionAnswers,
} from './questionAnswers';

/**
 * Joins the day, month and year of a date, starting with the answer to `question${number}`. Returns an empty string if
 * the date is incomplete or doesn't apply. For questions with `detailsOnlyIf`, an empty date is sent as "--" instead.
 */
function joinDate(question: HealthQuestion, answers: QuestionAnswers, number: number) {
  const parts = [number, number + 1, number + 2].map((part) => answers[`question${part}`]);
  const isSent = question.detailsOnlyIf || (parts.every(Boolean) && isAnswerNeeded(question, answers, number));
  return isSent ? parts.join('-') : '';
}

const sentDetail = (question: HealthQuestion, answers: QuestionAnswers): LifeHealthDetail =>
  Object.fromEntries(
    Object.entries(question.details ?? {}).map(([name, number]) => [
      name,
      name.endsWith('date') ? joinDate(question, answers, number) : answers[`question${number}`],
    ]),
  );

/** Returns the details of an answer, or a list of details if the question has several slots. */
function sentDetails(question: HealthQuestion, values: ValueMap) {
  if (!question.slots) return sentDetail(question, getQuestionAnswers(question, values));
  const details = getAnswersOfAllSlots(question, values).map((answers) => sentDetail(question, answers));
  // Q1 asks about other insurance policies. Policies without a company aren't sent.
  return question.desc === 'Q1' ? details.filter(({company}) => company) : details;
}

function sentAnswer(question: HealthQuestion, values: ValueMap): LifeHealthAnswer {
  const {desc, questions, slots, details, detailsOnlyIf} = question;
  const {question1, question2, question3} = getQuestionAnswers(question, values);
  // Q7 asks for the height and weight before its main question.
  if (desc === 'Q7')
    return {height: question1, weight: question2, answer: question3, detail: sentDetails(question, values)};

  const hasCheckList = questions.some(({type}) => type === 'CHECK');
  const sendsDetails = !detailsOnlyIf || question1 === detailsOnlyIf;
  const noDetails = slots ? [] : {};
  const sent: LifeHealthAnswer = {answer: question1};
  if (hasCheckList) sent.symptom = sendsDetails ? getTicks(question, values) : {};
  if (details) sent.detail = sendsDetails ? sentDetails(question, values) : noDetails;
  return sent;
}

/** Returns the answers in the format that the server expects, keyed by question. */
export const QuestionOBJ = (questions: readonly HealthQuestion[], values: ValueMap): LifeQuestionAnswers =>
  Object.fromEntries(questions.map((question) => [question.desc, sentAnswer(question, values)]));
