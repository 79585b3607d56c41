/*
 * Checks how the raw form values of a health question turn into the object that is sent. `send`
 * fills a flat record in which an answer is by default the number of its own field, so an expected
 * "5" shows that `question5` was read. It then runs `QuestionOBJ` on that one question and returns
 * its entry. Questions with a single set of details come first, then those with several slots,
 * whose details are a list.
 */
import type {ValueMap} from '@/core/types/form';
import {form_questions_life} from './healthQuestions';
import {QuestionOBJ} from './sentAnswers';

/**
 * Returns what is sent for a question. By default, the answer to `question2` is "2", and so on. Of repeated answers,
 * only those in the first slot are filled in.
 */
function send(desc: string, question1: string, more: ValueMap = {}) {
  const values: ValueMap = {[`${desc}.question1`]: question1};
  // Fills the plain keys and those of slot 0, so the same values suit questions with and without
  // slots: place 3 is stored as `Q2.question3` and as `Q2.0.question3`.
  for (let place = 2; place <= 10; place++)
    for (const slot of ['', '0.']) values[`${desc}.${slot}question${place}`] = String(place);
  // Must come last, since an override replaces the default under the same key.
  for (const [ref, answer] of Object.entries(more)) values[`${desc}.${ref}`] = answer;
  const question = form_questions_life.filter((entry) => entry.desc === desc);
  return QuestionOBJ(question, values)[desc];
}
const ticks = {question2: {เบาหวาน: true}};
const quit = 'เลิกแล้ว';
const habit = {type: '2', quantity: '3', frequency_per_week: '4', how_long: '5', quit_date: '7-8-9'};

// The columns are the question, its main answer, the overrides, and what is sent besides `answer`.
// An incomplete date becomes an empty string for Q2, but Q14 joins whatever parts it has, so a
// missing first part gives "-4-5".
test.each<[string, string, ValueMap, ValueMap]>([
  ['Q2', 'เคย', {}, {detail: {company: '2', cause: '3', date: '4-5-6'}}],
  ['Q2', 'เคย', {question5: ''}, {detail: {company: '2', cause: '3', date: ''}}],
  ['Q2', 'ไม่เคย', {}, {detail: {company: '2', cause: '3', date: ''}}],
  ['Q3', 'ไม่เคย', {}, {}],
  ['Q4', 'เคย', {question6: quit}, {detail: habit}],
  ['Q4', 'เคย', {question6: 'ยังไม่เลิก'}, {detail: {...habit, quit_date: ''}}],
  ['Q5', 'เคย', {question6: quit, question3: '1.'}, {detail: {...habit, quantity: '1'}}],
  ['Q5', 'ไม่เคย', {question6: quit}, {detail: {...habit, quit_date: ''}}],
  ['Q6', 'เคย', {question4: quit}, {detail: {quantity: '2', how_long: '3', quit_date: '5-6-7'}}],
  ['Q6', 'เคย', {question4: 'ยังไม่เลิก'}, {detail: {quantity: '2', how_long: '3', quit_date: ''}}],
  ['Q8', 'เป็น', {}, {detail: {who: '2', disease: '3', age: '4'}}],
  ['Q9', 'เคย', {}, {detail: {symptom: '2', date: '3-4-5', hospital: '6', treatment: '7'}}],
  ['Q10', 'ไม่ใช่', {}, {detail: {description: '2'}}],
  ['Q11', 'เป็น', ticks, {symptom: {เบาหวาน: true}}],
  ['Q11', 'ไม่เป็น', ticks, {symptom: {}}],
  ['Q14', 'เคย', {question3: ''}, {detail: {check: '2', date: '-4-5', place: '6', result: '7', diagnose: '8'}}],
  ['Q14', 'ไม่เคย', {}, {detail: {}}],
  ['Q16', 'ไม่มี', {}, {}],
])(
  'sends the health question %s with the answer %j in the format that the server expects',
  (desc, answer, more, sent) => expect(send(desc, answer, more)).toEqual({answer, ...sent}),
);

test('sends the weight with two decimals', () => {
  // `question1` holds the height and `question2` the weight, so the main answer is the default "3"
  // and the details start at `question4`.
  const detail = {change: '4', weight_change: '5', cause: '6'};
  expect(send('Q7', '170', {question2: '65.5'})).toEqual({height: '170', weight: '65.50', answer: '3', detail});
});

const illness = {disease: '3', date: '4-5-6', medthod: '7', hospital: '9', doctor: '10'};
test.each<[string, ValueMap, number]>([
  ['Q12', {...illness, current_symptom: '8'}, 3],
  ['Q13', {symptom: '3', date: '4-5-6', current_symptom: '7'}, 3],
  ['Q15', {...illness, treatment: '8'}, 3],
  ['Q17', {hospital: '2', doctor: '3', disease: '4', result: '5', date: '6-7-8'}, 2],
])('sends no details for the health question %s after the answer "no"', (desc, told, slots) => {
  // An unused slot still sends its keys. Three empty date parts joined with hyphens give "--".
  const empty = {...Object.fromEntries(Object.keys(told).map((name) => [name, ''])), date: '--'};
  // Spreading `false` adds no key, so Q17 is expected without `symptom`.
  const symptom = desc !== 'Q17' && {symptom: ticks.question2};
  const detail = [told, ...Array(slots - 1).fill(empty)];
  expect(send(desc, 'เคย', ticks)).toEqual({answer: 'เคย', ...symptom, detail});
  // The form values still hold the details here, but none of them may be sent.
  expect(send(desc, 'ไม่เคย', ticks)).toEqual({answer: 'ไม่เคย', ...(symptom && {symptom: {}}), detail: []});
});

test('omits other insurance policies without a company name', () => {
  const sums = {life_sum_insured: '3', accident_sum_insured: '4', serious_disease_sum_insured: '5', compensation: '6'};
  const none = Object.fromEntries(Object.keys(sums).map((name) => [name, '']));
  // The second slot has a sum but no company and is dropped. The fourth has just a company and is
  // kept, with empty strings for the rest. Slot prefixes count from 0.
  const detail = [
    {company: '2', ...sums, is_effected: '7'},
    {company: 'ข', ...none, is_effected: ''},
  ];
  expect(send('Q1', 'ไม่มี', {'1.question3': '100', '3.question2': 'ข'})).toEqual({answer: 'ไม่มี', detail});
});
