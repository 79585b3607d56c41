import {WEB} from '../world/files';
import type {Member} from '../world/team';

const names = 'กิตติ ขวัญใจ คมสัน จินดา ชลธิชา ดารุณี ทศพล ธิดา นพดล บงกช ปิยะ พรทิพย์ ภูมิ มณี'.split(' ');

/** Returns a successful team member with a very long name, and one who has just started. */
const others = (): Member[] => [
  {
    cuscode: 'KV10201',
    name: 'ชนกนันท์รดา ศรีสุวรรณประเสริฐวงศ์ไพศาล',
    tel: '0830000201',
    rank: 3,
    adviser: 'KV10001',
    sale: 1_284_500.5,
    profile_img: `${WEB}/asset/portrait/${encodeURIComponent('ชนกนันท์รดา')}.png`,
  },
  {
    cuscode: 'KV10202',
    name: 'วรเมธ ตั้งต้นดี',
    tel: '0830000202',
    rank: 1,
    adviser: 'KV10001',
    sale: 0,
  },
];

/** Returns the code of the user who recruited the member at this index of `teams`. */
function adviserOf(index: number) {
  if (index < 5) return 'KV10001';
  return index < 8 ? 'KV40001' : `KV1${String(100 + (index % 3)).padStart(4, '0')}`;
}

/** Returns small teams for the agent and the referrer. */
const teams = (): Member[] =>
  names.map((name, index) => ({
    cuscode: `KV1${String(100 + index).padStart(4, '0')}`,
    name: `${name} ${names[(index + 5) % names.length]}พงษ์`,
    tel: `08300000${String(index).padStart(2, '0')}`,
    rank: index < 5 ? 2 : 1,
    adviser: adviserOf(index),
    sale: 12_000 + index * 7_350,
  }));

const people = 'กานต์ เกศินี จิรายุ ชนิดา ณัฐวุฒิ ดวงใจ ธนา นงลักษณ์ ปกรณ์ ปวีณา พิชัย มาลินี'.split(' ');

/**
 * The levels of a large branch of the agent's team, from top to bottom. The first member of each level has recruited
 * the next level.
 */
const levels = [
  {family: 'รุ่งเรือง', size: 12},
  {family: 'แก้วมณี', size: 3},
  {family: 'สุขเกษม', size: 8},
  {family: 'ทองดี', size: 2},
  {family: 'พูนทรัพย์', size: 9},
];
const codeOf = (step: number, index = 0) => `KV1${2000 + 100 * step + index}`;
const branch = (): Member[] =>
  levels.flatMap(({family, size}, step) =>
    people.slice(0, size).map((name, index) => ({
      cuscode: codeOf(step, index),
      name: `${name} ${family}`,
      tel: index % 4 === 3 ? '' : `0831${step}000${String(index).padStart(2, '0')}`,
      rank: step === 0 && index === 0 ? 3 : 1,
      adviser: step === 0 ? 'KV10001' : codeOf(step - 1),
      sale: 2_400 + index * 610.5,
    })),
  );

export const members = (): Member[] => [...teams(), ...branch(), ...others()];
