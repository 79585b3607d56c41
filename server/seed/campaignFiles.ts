import type {CampaignFile} from '@/core/records/material';
import type {Paper} from '../world/document';
import {WEB} from '../world/files';
import {money} from '../world/money';
import {insurerOf, insurers, SOMPO} from './insurers';

/** Names of campaign files for motor insurance. Some contain characters with a special meaning in URLs. */
const motor = ['ประกันรถ ชั้น 1 ซ่อมห้าง.PDF', 'ประกันรถ ชั้น 2+ & 3+.pdf', 'ประกันรถ ชั้น 3.pdf', 'ลดเพิ่ม 10% #เฉพาะเดือนนี้.png'];
const nonMotor: Record<string, readonly string[]> = {
  HOME: ['ประกันอัคคีภัยบ้านอยู่อาศัย.pdf', 'ประกันอัคคีภัย SME.pdf'],
  PA: ['ประกันอุบัติเหตุส่วนบุคคล แผนครอบครัว.pdf'],
  TRAVEL: ['ประกันเดินทางต่างประเทศ & ในประเทศ.png'],
  HEALTH: ['ประกันสุขภาพเหมาจ่าย.pdf', 'ประกันสุขภาพ ผู้สูงอายุ 60+.pdf', 'ตารางเบี้ยประกันสุขภาพ.png'],
};

const withoutEnding = (name: string) => name.replace(/\.[^.]*$/, '');

/**
 * Returns the URL of an insurer's file. "+" and "&" in the file name stay unencoded, as they only have a special
 * meaning in a query.
 */
export const sheetAddress = (company: string, name: string) =>
  `${WEB}/sheets/${encodeURIComponent(company)}/${encodeURI(name).replaceAll('#', '%23')}`;

const filesOf = (company: string, names: readonly string[], type_insure: string, sub_type_insure = '') =>
  names.map((name) => ({
    campaign_name: withoutEnding(name),
    file1: sheetAddress(company, name),
    type_insure,
    sub_type_insure,
  }));

/** Returns the campaign files of an insurer. Some insurers have none, or only files for motor insurance. */
export function campaignFilesOf(company: string): CampaignFile[] {
  const position = insurers.findIndex(({name}) => name === company);
  if (position < 0 || company === SOMPO) return [];
  return [
    ...filesOf(company, motor.slice(0, motor.length - (position % 3)), 'ประกันรถ'),
    ...(position % 2
      ? []
      : Object.entries(nonMotor).flatMap(([line, names]) => filesOf(company, names, 'non-motor', line))),
  ];
}

/** Returns the content of a campaign file, or of a life insurer's document or brochure. */
export function sheetPaper(company: string, name: string): Paper {
  const {level, tel, email} = insurerOf(company);
  const page = (title: string, first: number): Paper => ({
    title,
    subtitle: company,
    facts: [
      ['โทรศัพท์', tel],
      ['อีเมล', email],
    ],
    table: {
      heads: ['แผน', 'ทุนประกัน', 'เบี้ยรวมต่อปี'],
      rows: [0, 1, 2, 3, 4].map((step) => {
        const sum = 100_000 * (first + step);
        return [`แผน ${first + step}`, money(sum), money(Math.round(sum * 0.024 * level))];
      }),
    },
    notes: ['เงื่อนไขเป็นไปตามที่บริษัทประกันกำหนด'],
  });
  const title = withoutEnding(name);
  return {...page(title, 1), next: page(`${title} (ต่อ)`, 6)};
}
