/** A slice of the pie. Lengths and places are parts of a turn, clockwise from the top. */
interface Slice {
  /** In percent of all premiums. */
  share: number;
  start: number;
  length: number;
  /** Where the middle of its label stands. */
  label: number;
}

/** Two labels nearer to each other would overlap. */
const LEAST_DISTANCE = 0.11;

/** The slices for what is still to be paid, what has been paid and what was given back. */
export function pieSlices(paid: number, back: number): readonly [rest: Slice, paid: Slice, back: Slice] {
  const shares = [Math.max(0, 100 - paid), paid, back];
  const sum = shares.reduce((one, other) => one + other);
  let start = 0;
  const slices = shares.map((share) => {
    const length = sum ? share / sum : 0;
    start += length;
    return {share, start: start - length, length, label: start - length / 2};
  });
  const missing = back && paid ? LEAST_DISTANCE - (slices[2].label - slices[1].label) : 0;
  if (missing > 0) {
    slices[1].label -= missing / 2;
    slices[2].label += missing / 2;
  }
  return slices as unknown as ReturnType<typeof pieSlices>;
}
