import type {LifeDocumentSet} from '@/core/records/life';
import {sheetAddress} from './campaignFiles';
import {lifeInsurers} from './insurers';
import {options} from './options';

interface LifeOffer {
  company: string;
  /** Main plans (`main`) and riders (`additional`) that are sold without a package. */
  main: readonly string[];
  additional: readonly string[];
  documents: readonly string[];
}

const riders = [
  'ค่ารักษาพยาบาลเหมาจ่าย',
  'ชดเชยรายวันกรณีเข้าพักรักษาตัวในโรงพยาบาล',
  'คุ้มครองโรคร้ายแรง 48 โรค',
  'อุบัติเหตุส่วนบุคคล อ.1',
  'ยกเว้นเบี้ยประกันภัยกรณีทุพพลภาพ',
  'ผู้ชำระเบี้ยประกันภัย',
];
const forms = ['ใบคำขอเอาประกันชีวิต', 'หนังสือยินยอมหักบัญชีธนาคารเพื่อชำระเบี้ยประกันภัยรายงวด', 'แบบฟอร์มเปลี่ยนผู้รับประโยชน์'];

const offers: readonly Omit<LifeOffer, 'company'>[] = [
  {
    main: ['ตลอดชีพ 99/20', 'สะสมทรัพย์ 15/7', 'บำนาญ 60 แบบลดหย่อนภาษีได้'],
    additional: riders,
    documents: [...forms, 'ใบแถลงสุขภาพ', 'คู่มือการพิจารณารับประกัน', 'ใบเสนอชื่อโรงพยาบาลคู่สัญญา'],
  },
  {main: ['มรดกเพิ่มพูน 90/15', 'ออมสบาย 12/6'], additional: riders.slice(2), documents: []},
  {main: [], additional: [], documents: forms},
  {main: ['คุ้มครองสินเชื่อบ้าน 20/20'], additional: riders.slice(0, 4), documents: forms.slice(0, 1)},
];

/**
 * The plans and documents that life insurers offer in addition to their packages. Some insurers have no such plans,
 * others no documents.
 */
export const lifeOffers: readonly LifeOffer[] = lifeInsurers.map(({name}, at) => ({
  company: name,
  ...offers[at % offers.length],
}));

export const lifePlansOf = (name: unknown) => {
  const {main = [], additional = []} = lifeOffers.find(({company}) => company === name) ?? {};
  return {main: options(...main), additional: options(...additional)};
};

const filesOf = (company: string, names: readonly string[]) =>
  names.map((filename) => ({filename, path: sheetAddress(company, `${filename}.pdf`)}));

/** Documents of the life insurers, such as application forms. Insurers without documents are left out. */
export const lifeDocuments: readonly LifeDocumentSet[] = lifeOffers
  .filter(({documents}) => documents.length)
  .map(({company, documents}) => ({company, files: filesOf(company, documents)}));

const brochures = [
  ['โบรชัวร์แผนออมทรัพย์ 15 ปี', 'โบรชัวร์แผนสุขภาพเหมาจ่าย', 'ตารางเบี้ยแผนบำนาญ 60+'],
  ['โบรชัวร์มรดกเพิ่มพูน', 'โปรโมชั่น ผ่อน 0% & รับคูปอง'],
  ['โบรชัวร์คุ้มครองสินเชื่อบ้าน'],
];

/** The insurers' brochures. The last insurer has none. */
export const lifeBrochures: readonly LifeDocumentSet[] = lifeInsurers.slice(0, -1).map(({name}, at) => ({
  company: name,
  files: filesOf(name, brochures[at % brochures.length]),
}));
