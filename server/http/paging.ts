/** One page of a list. Pages count from 1. */
export const page = <T>(list: readonly T[], number: unknown, size: unknown = 10): T[] => {
  const length = Number(size) || 10;
  const start = (Math.max(1, Number(number) || 1) - 1) * length;
  return list.slice(start, start + length);
};
