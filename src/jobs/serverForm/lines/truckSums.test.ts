/*
 * Checks how a new answer changes the sums and amounts of lorries when 1,000,000 is insured.
 */
import {evaluateTruckAnswer, noSums, truckClasses} from './truckSums';

const at = truckClasses.indexOf('truck_10');
const sums = (truck_6: number, truck_10: number) => noSums.map((_, i) => ({0: truck_6, [at]: truck_10})[i] ?? 0);
const answers = {
  truck_6_detail: '2',
  truck_6_per_vehicle: '200,000',
  truck_10: 'yes',
  truck_10_detail: '3',
  truck_10_per_vehicle: '50000',
};

test('a class of lorries that is deselected and selected again needs a new sum insured', () => {
  // Deselecting sets the amount to "0", which is still there after "yes" is selected again.
  const back = {...answers, ...evaluateTruckAnswer('truck_10', 'no', answers, 1_000_000).patch, truck_10: 'yes'};
  expect(evaluateTruckAnswer('truck_10_detail', '1', back, 1_000_000).patch).toEqual({truck_10_per_vehicle: ''});
});

// `truck_6` takes 2 × 200,000 = 400,000, which leaves 600,000 for `truck_10`. Exactly 3 × 200,000
// or 12 × 50,000 is still accepted, while 3 × 200,001 or 13 × 50,000 clears the amount. The crane
// isn't one of the classes, so its amount changes nothing.
test.each([
  // field, value, sums afterwards, changed answers
  ['truck_10_per_vehicle', '200000', sums(400_000, 600_000), undefined],
  ['truck_10_per_vehicle', '200001', sums(400_000, 0), {truck_10_per_vehicle: ''}],
  ['truck_10_detail', '12', sums(400_000, 600_000), undefined],
  ['truck_10_detail', '13', sums(400_000, 0), {truck_10_per_vehicle: ''}],
  ['truck_10', 'no', sums(400_000, 0), {truck_10_per_vehicle: '0', truck_10_detail: ''}],
  ['truck_10', 'yes', sums(400_000, 150_000), undefined],
  ['crane_per_vehicle', '900000', sums(400_000, 150_000), undefined],
])('recalculates the sums insured of the lorries when the field %s changes to "%s"', (ref, value, after, patch) => {
  const change = evaluateTruckAnswer(ref, value, answers, 1_000_000);
  expect([change.sums, change.patch]).toEqual([after, patch]);
  expect(!!change.exceedsSumInsured).toBe(['200001', '13'].includes(value));
});
