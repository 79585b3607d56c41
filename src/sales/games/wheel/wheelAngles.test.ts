import {fillSegments, pointerAngle, stopAngle} from './wheelAngles';

/**
 * Returns the segment at the top of a wheel after a rotation, and the distance of the pointer from the nearest edge of
 * the segment, as a fraction of the segment's width.
 */
const shown = (turned: number, count: number) => {
  const place = ((((-turned * count) / 360 + 0.5) % count) + count) % count;
  return {segment: Math.floor(place), edge: Math.min(place % 1, 1 - (place % 1))};
};

test.each([6, 7, 8, 12, 25])(
  'a wheel with %i segments stops with the given segment under the upright pointer',
  (count) => {
    let turned = 0;
    for (const random of [0, 0.37, 0.9999])
      for (let segment = 0; segment < count; segment++) {
        const stop = stopAngle(segment, count, turned, 6, () => random);
        expect(shown(stop, count).segment).toBe(segment);
        expect(shown(stop, count).edge).toBeGreaterThan(0.15);
        expect(pointerAngle(stop, count)).toBeCloseTo(0);
        expect([stop - turned >= 6 * 360, stop - turned < 7 * 360]).toEqual([true, true]);
        turned = stop;
      }
  },
);

test('repeats the prizes until they fill the wheel', () => {
  expect(
    [['a'], ['a', 'b'], ['a', 'b', 'c', 'd'], [...'abcdefg']].map((entries) => fillSegments(entries).join('')),
  ).toEqual(['aaaaaa', 'ababab', 'abcdabcd', 'abcdefg']);
});
