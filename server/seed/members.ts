import {day} from '../clock';
import type {Member} from '../world/team';
import {logo} from './insurers';

const names = 'กิตติ ขวัญใจ คมสัน จินดา ชลธิชา ดารุณี ทศพล ธิดา นพดล บงกช ปิยะ พรทิพย์ ภูมิ มณี'.split(' ');

/** A member with much to show, and one who has just begun. */
const others = (): Member[] => [
  {
    cuscode: 'KV10201',
    name: 'ชนกนันท์รดา ศรีสุวรรณประเสริฐวงศ์ไพศาล',
    tel: '0830000201',
    rank: 3,
    adviser: 'KV10001',
    registered: day(-700),
    sale: 1_284_500.5,
    profile_img: logo('ชนกนันท์รดา'),
  },
  {
    cuscode: 'KV10202',
    name: 'วรเมธ ตั้งต้นดี',
    tel: '0830000202',
    rank: 1,
    adviser: 'KV10001',
    registered: day(-4),
    sale: 0,
  },
];

/** Two teams, three steps deep. */
export const members = (): Member[] => [
  ...names.map((name, index) => ({
    cuscode: `KV1${String(100 + index).padStart(4, '0')}`,
    name: `${name} ${names[(index + 5) % names.length]}พงษ์`,
    tel: `08300000${String(index).padStart(2, '0')}`,
    rank: index < 5 ? 2 : 1,
    adviser: index < 5 ? 'KV10001' : index < 8 ? 'KV40001' : `KV1${String(100 + (index % 3)).padStart(4, '0')}`,
    registered: day(-30 * (index + 1)),
    sale: 12_000 + index * 7_350,
  })),
  ...others(),
];
