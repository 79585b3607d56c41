import type {LifeQuestionAnswers} from '@/core/records/life';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {HealthQuestion} from './healthQuestions';
import {type Answers, answersOfSlots, answersToQuestion, asksFor} from './questionAnswers';

/**
 * The date that begins there. Among details that are sent whatever the main answer it is empty until it is complete, and
 * once it isn't asked for any more: the day on which a habit was given up would tell that it was.
 */
function dateOf(question: HealthQuestion, answers: Answers, place: number) {
  const parts = [place, place + 1, place + 2].map((part) => answers[`question${part}`]);
  const isTold = question.sentAfter || (parts.every(Boolean) && asksFor(question, answers, place));
  return isTold ? parts.join('-') : '';
}

const detailOf = (question: HealthQuestion, answers: Answers): OpenRecord =>
  Object.fromEntries(
    Object.entries(question.sends ?? {}).map(([name, place]) => [
      name,
      name.endsWith('date') ? dateOf(question, answers, place) : answers[`question${place}`],
    ]),
  );

function sentAnswer(question: HealthQuestion, values: ValueMap): OpenRecord {
  const {desc, questions, slots, sends, sentAfter} = question;
  const answers = answersToQuestion(question, values);
  const {question1, question2, question3} = answers;
  if (desc === 'Q7')
    return {height: question1, weight: question2, answer: question3, detail: detailOf(question, answers)};

  const isSent = !sentAfter || question1 === sentAfter;
  const sent: OpenRecord = {answer: question1};
  if (questions.some(({type}) => type === 'CHECK')) sent.symptom = isSent ? {...question2} : {};
  if (slots) {
    const told = isSent ? answersOfSlots(question, values).map((slot) => detailOf(question, slot)) : [];
    sent.detail = desc === 'Q1' ? told.filter(({company}) => company) : told;
  } else if (sends) sent.detail = isSent ? detailOf(question, answers) : {};
  return sent;
}

/** The answers as the insurer gets them. */
export const QuestionOBJ = (questions: readonly HealthQuestion[], values: ValueMap): LifeQuestionAnswers =>
  Object.fromEntries(questions.map((question) => [question.desc, sentAnswer(question, values)]));
