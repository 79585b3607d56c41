/*
 * Checks the question definitions together with the functions that interpret them, using plain
 * records in place of a form. The table covers visible and required fields per question, and the
 * later tests follow slots and ticks through a series of patches, each spread over the values
 * before it.
 */
import {flattenRows} from '@/core/forms/fields';
import type {ValueMap} from '@/core/types/form';
import {form_questions_life} from './healthQuestions';
import {
  findUnfinishedSlots,
  isAnswered,
  OBJFillQuestion,
  QCondition,
  removeSlotPatch,
  showSlotPatch,
  tickPatch,
} from './questionAnswers';

const questionOf = (desc: string) => form_questions_life.find((entry) => entry.desc === desc)!;
/**
 * Drops entries without a ref, such as the slot buttons, and merges repeated refs, such as the
 * three checklists of Q13. The order of first appearance is kept, so the expectations also check
 * the order of the fields.
 */
const numbersOf = (refs: (string | undefined)[]) => [
  ...new Set(refs.filter(Boolean).map((ref) => Number(ref!.replace('question', '')))),
];
const to = (last: number, first = 1) => Array.from({length: last - first + 1}, (_, index) => first + index);

// Answers are given by position, with '' as filler: the sixth text answers question6. The last two
// columns are the shown and the required numbers. They differ for Q12 with 'เคย', where the doctor
// in question10 is optional.
test.each<[string, string[], number[], number[]]>([
  ['Q1', ['ไม่มี'], [1], [1]],
  ['Q1', ['มี'], to(7), to(7)],
  ['Q2', ['เคย'], to(6), to(6)],
  ['Q3', ['เคย'], [1], [1]],
  ['Q4', ['เคย', '', '', '', '', 'ยังไม่เลิก'], to(6), to(6)],
  ['Q4', ['เคย', '', '', '', '', 'เลิกแล้ว'], to(9), to(9)],
  ['Q5', ['ไม่เคย', '', '', '', '', 'เลิกแล้ว'], [1], [1]],
  ['Q6', ['เคย', '', '', 'ยังไม่เลิก'], to(4), to(4)],
  ['Q6', ['เคย', '', '', 'เลิกแล้ว'], to(7), to(7)],
  ['Q7', ['170', '65', 'ไม่เปลี่ยน'], to(3), to(3)],
  ['Q7', ['170', '65', 'เปลี่ยน'], to(6), to(6)],
  ['Q8', ['เป็น'], to(4), to(4)],
  ['Q9', ['เคย'], to(7), to(7)],
  ['Q10', ['ใช่'], [1], [1]],
  ['Q10', ['ไม่ใช่'], to(2), to(2)],
  ['Q11', ['เป็น'], to(2), to(2)],
  ['Q12', [], to(2), [1]],
  ['Q12', ['เคย'], to(10), to(9)],
  ['Q13', ['ไม่เคย'], to(2), [1]],
  ['Q13', ['เคย'], to(7), to(7)],
  ['Q14', ['เคย'], to(8), to(8)],
  ['Q15', ['เคย'], to(10), to(9)],
  ['Q16', [], [1], [1]],
  ['Q17', ['เคย'], to(8), to(8)],
])(
  'for the health question %s, the answers %j determine which fields are shown and required',
  (desc, given, shown, needed) => {
    const question = questionOf(desc);
    const answers = Object.fromEntries(given.map((answer, index) => [`question${index + 1}`, answer]));
    const fields = flattenRows(question.questions.filter((field) => QCondition(field, answers)));
    expect(numbersOf(fields.map(({ref}) => ref))).toEqual(shown);
    expect(numbersOf(Object.keys(OBJFillQuestion(question, answers)))).toEqual(needed);
  },
);

test('uses each checklist label only once in a question', () => {
  for (const {questions} of form_questions_life) {
    // Ticks are stored by label under one key per question, so a label used twice would tick both
    // options at once.
    const lines = questions.flatMap(({type, data}) => (type === 'CHECK' ? (data as ValueMap[]) : []));
    const labels = lines.flatMap(({rowsitems}) => rowsitems.map(({label}: ValueMap) => label));
    expect(new Set(labels).size).toBe(labels.length);
  }
});

test('a health question is incomplete if the details of a symptom are only partly filled in', () => {
  const question = questionOf('Q13');
  const told = Object.fromEntries(to(7, 3).map((place) => [`Q13.0.question${place}`, 'ไอเรื้อรัง']));
  const one = {'Q13.question1': 'เคย', 'Q13.question2': {ไอเรื้อรัง: true}, ...told};
  expect(isAnswered(question, one)).toBe(true);
  // Slot 1 now has a day but no symptom, month, year or current state, so it counts as started and
  // unfinished.
  const onSecond = {...one, ...showSlotPatch(question, 1), 'Q13.1.question4': '05'};
  expect([isAnswered(question, onSecond), findUnfinishedSlots(question, onSecond)]).toEqual([false, [1]]);
  // Selecting the complete slot 0 doesn't help while slot 1 is still partly filled in.
  expect(isAnswered(question, {...onSecond, ...showSlotPatch(question, 0)})).toBe(false);
  expect(isAnswered(question, {...onSecond, ...removeSlotPatch(question, onSecond)})).toBe(true);
  expect(removeSlotPatch(question, one)).toBeUndefined();
});

test('unticking an illness removes it from the details', () => {
  const question = questionOf('Q12');
  const ticked = tickPatch(question, {}, 'เบาหวาน', true);
  const values = {...ticked, 'Q12.0.question3': 'เบาหวาน', 'Q12.1.question3': 'มะเร็ง'};
  expect(tickPatch(question, values, 'มะเร็ง', true)).toEqual({'Q12.question2': {เบาหวาน: true, มะเร็ง: true}});
  // Removing the last tick stores '' instead of an empty record, which is how a missing answer is
  // recognized. Slot 1 holds another illness and keeps it.
  expect(tickPatch(question, values, 'เบาหวาน', false)).toEqual({'Q12.question2': '', 'Q12.0.question3': ''});
});
