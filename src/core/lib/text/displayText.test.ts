/*
 * Checks how the text of a row differs between missing values, the number 0 and the string "0",
 * and how policy answers become words.
 */
import {withAnswersInWords} from '@/core/lib/jobs/accidentAnswers';
import {cellValueOrDash, rowValueOrDash, withValue} from './displayText';

const row = {label: '', ref: 'amount', format: 'money'};

test.each([
  // The value, then its text in a row, in a row with `isEmpty`, and in a cell.
  [undefined, '-', '-', '-'],
  [null, '-', null, '-'],
  ['', '-', null, '-'],
  [0, '0', null, '-'],
  ['0', '0', null, null],
  ['0.00', '0', null, null],
  [1500.5, '1,500.50', '1,500.50', '1,500.50'],
])('a row shows the amount %j as %j', (amount, line, lineOrNothing, cell) => {
  // The number 0 is falsy, so a cell shows a dash, while the string "0" is truthy, formats to "0"
  // and makes the cell return null.
  const filled = withValue(row, {amount});
  expect([rowValueOrDash(filled), rowValueOrDash({...filled, isEmpty: true}), cellValueOrDash(filled)]).toEqual([
    line,
    lineOrNothing,
    cell,
  ]);
});

test('shows text in a cell without formatting it', () => {
  // `Number` gives NaN for this text, so it skips the money format, which would drop the words and
  // leave "1,000,000".
  expect(cellValueOrDash({...row, value: '1000000 (ตามทุน)'})).toBe('1000000 (ตามทุน)');
});

test('an accident policy shows each cover as excluded unless its value is "yes"', () => {
  const record = {med: 'yes', hap: 'no', plan: 1};
  // `funeral_fee` isn't in the record but still gets an answer, while `plan` passes through
  // unchanged.
  expect(withAnswersInWords(record)).toEqual({med: 'คุ้มครอง', hap: 'ไม่มี', funeral_fee: 'ไม่มี', plan: 1});
  // The input must keep its stored answer, so the words have to go into a copy.
  expect(record.med).toBe('yes');
});
