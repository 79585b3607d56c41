import {withAnswersInWords} from '@/core/lib/jobs/accidentAnswers';
import {cellText, rowText, withValue} from './displayText';

const row = {label: '', ref: 'amount', format: 'money'};

test.each([
  // value, row, row that may be left out, cell
  [undefined, '-', '-', '-'],
  [null, '-', null, '-'],
  ['', '-', null, '-'],
  [0, '0', null, '-'],
  ['0', '0', null, null],
  ['0.00', '0', null, null],
  [1500.5, '1,500.50', '1,500.50', '1,500.50'],
])('%j reads %j on a line, %j when zero is left out, and %j in a cell', (amount, line, lineOrNothing, cell) => {
  const filled = withValue(row, {amount});
  expect([rowText(filled), rowText({...filled, isEmpty: true}), cellText(filled)]).toEqual([line, lineOrNothing, cell]);
});

test('a cell shows words as they are', () => {
  expect(cellText({...row, value: '1000000 (ตามทุน)'})).toBe('1000000 (ตามทุน)');
});

test('any accident answer but yes counts as no', () => {
  const record = {med: 'yes', hap: 'no', plan: 1};
  expect(withAnswersInWords(record)).toEqual({med: 'คุ้มครอง', hap: 'ไม่มี', funeral_fee: 'ไม่มี', plan: 1});
  expect(record.med).toBe('yes');
});
