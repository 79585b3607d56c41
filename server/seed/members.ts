import {day} from '../clock';
import type {Member} from '../world/team';

const names = 'กิตติ ขวัญใจ คมสัน จินดา ชลธิชา ดารุณี ทศพล ธิดา นพดล บงกช ปิยะ พรทิพย์ ภูมิ มณี'.split(' ');

/** Two teams, three steps deep. */
export const members = (): Member[] =>
  names.map((name, index) => ({
    cuscode: `KV1${String(100 + index).padStart(4, '0')}`,
    name: `${name} ${names[(index + 5) % names.length]}พงษ์`,
    tel: `08300000${String(index).padStart(2, '0')}`,
    rank: index < 5 ? 2 : 1,
    adviser: index < 5 ? 'KV10001' : index < 8 ? 'KV40001' : `KV1${String(100 + (index % 3)).padStart(4, '0')}`,
    registered: day(-30 * (index + 1)),
    sale: 12_000 + index * 7_350,
  }));
