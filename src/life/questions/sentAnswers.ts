import type {LifeQuestionAnswers} from '@/core/records/life';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import type {HealthQuestion} from './healthQuestions';
import {type Answers, answersOfSlots, answersToQuestion} from './questionAnswers';

/** Details that are sent whatever the main answer have an empty date until it is complete, the others never. */
function dateOf(answers: Answers, place: number, mayBeEmpty: boolean) {
  const parts = [place, place + 1, place + 2].map((part) => answers[`question${part}`]);
  return mayBeEmpty && !parts.every(Boolean) ? '' : parts.join('-');
}

const detailOf = ({sends = {}, sentAfter}: HealthQuestion, answers: Answers): OpenRecord =>
  Object.fromEntries(
    Object.entries(sends).map(([name, place]) => [
      name,
      name.endsWith('date') ? dateOf(answers, place, !sentAfter) : answers[`question${place}`],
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
