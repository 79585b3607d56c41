/*
 * Checks that `withActiveChip` marks one chip on a copy of a shared row, and which chips
 * `installmentChips` leaves in.
 */
import {filter_follow_nonmotor, installmentChips, withActiveChip} from './filters';

const chosen = (row: ReturnType<typeof withActiveChip>) => row.filter(({active}) => active).map(({label}) => label);

// A test that matches nothing falls back to index 0, the car chip.
test('selecting a filter chip does not change the shared list of chips', () => {
  const row = withActiveChip(filter_follow_nonmotor, ({value}) => value === 'ประกันการเดินทาง');
  expect(chosen(row)).toEqual(['เดินทาง']);
  expect(chosen(withActiveChip(filter_follow_nonmotor, () => false))).toEqual(['ประกันรถ']);
  expect(filter_follow_nonmotor.every(({active}) => active === 0)).toBe(true);
});

// Of 13 chips, 12 remain without life insurance, so group insurance moves from index 12 to 11.
test('selects a filter chip for instalments by its index or by its value', () => {
  const shown = installmentChips();
  expect(shown).toHaveLength(12);
  expect(chosen(withActiveChip(shown, (_chip, position) => position === 11))).toEqual(['ประกันกลุ่ม']);
  expect(chosen(withActiveChip(installmentChips('LIFE'), ({value}) => value === 'ประกันชีวิต'))).toEqual(['ประกันชีวิต']);
});
