/** A slice of the pie chart. `start`, `length` and `label` are fractions of the full circle, clockwise from the top. */
interface Slice {
  /** Percentage of all premiums. */
  share: number;
  start: number;
  length: number;
  /** Position of the label's centre. */
  label: number;
}

/** Minimum distance between two labels, as a fraction of the full circle. Closer labels could overlap. */
const LEAST_DISTANCE = 0.11;

/** Returns the slices for the remaining premiums, the paid premiums and the cash-backs. */
export function pieSlices(paid: number, back: number): readonly [rest: Slice, paid: Slice, back: Slice] {
  const rest = Math.max(0, 100 - paid);
  const total = rest + paid + back;
  const toTurn = (shares: number) => (total ? shares / total : 0);
  const slice = (share: number, sharesBefore: number): Slice => ({
    share,
    start: toTurn(sharesBefore),
    length: toTurn(share),
    label: toTurn(sharesBefore + share / 2),
  });

  const paidSlice = slice(paid, rest);
  const backSlice = slice(back, rest + paid);
  const distance = backSlice.label - paidSlice.label;
  const shift = paid && back ? Math.max(0, LEAST_DISTANCE - distance) / 2 : 0;
  return [
    slice(rest, 0),
    {...paidSlice, label: paidSlice.label - shift},
    {...backSlice, label: backSlice.label + shift},
  ];
}
