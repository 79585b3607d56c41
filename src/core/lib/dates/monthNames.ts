/**
 * Creates a function that returns the name of a month by its index (0 for January), or `undefined` if the index is out
 * of range.
 */
const createMonthLookup = (names: string) => {
  const list = names.split(' ');
  return (index: unknown): string | undefined =>
    typeof index === 'number' && index >= 0 && index < list.length ? (list[index] ?? '') : undefined;
};

export const getMonthInThailand = createMonthLookup(
  'มกราคม กุมภาพันธ์ มีนาคม เมษายน พฤษภาคม มิถุนายน กรกฎาคม สิงหาคม กันยายน ตุลาคม พฤศจิกายน ธันวาคม',
);
export const getMonthInEnglish = createMonthLookup('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec');
export const getFullMonthInEnglish = createMonthLookup(
  'January February March April May June July August September October November December',
);
export const getMonthInChinese = createMonthLookup('一月 二月 三月 四月 五月 六月 七月 八月 九月 十月 十一月 十二月');
