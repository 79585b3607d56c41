import type {RankingRow} from '@/core/records/ranking';

const firstNames = 'กนกวรรณ จิรายุ ณัฐพล ดวงใจ ธนวัฒน์ นภัสสร ปกรณ์ พัชรินทร์ มนัสวี ยุทธนา รัตนา ลลิตา วรพจน์ ศิริพร สมศักดิ์ อภิชาติ'.split(
  ' ',
);
const lastNames = 'กิจเจริญ จันทรเกษมสุข ชัยวัฒน์ ตั้งตระกูลวงศ์ ธาราทิพย์ นิลรัตน์ บุญประเสริฐ พรหมสวัสดิ์ มหาโชค รุ่งเรืองศรี วงศ์สุวรรณ'.split(
  ' ',
);

/** Two sales totals: the first just reaches the target of a campaign, the second just misses it. */
const salesAroundTarget = [2_000_000, 1_999_999.99];

/** Returns the best sellers of the whole country, in the order of their sales. */
export const topSellers = (): RankingRow[] =>
  Array.from(
    {length: 60},
    (_, index): RankingRow => ({
      cuscode: `KV2${String(4_000 + index * 37)}`,
      name: `${firstNames[(index * 5) % firstNames.length]} ${lastNames[(index * 3) % lastNames.length]}`,
      total_sale: salesAroundTarget[index - 12] ?? Math.round(486_235_075 * 0.93 ** index) / 100,
    }),
  );
