import * as sheets from '@/constants/nonmotor/sheets';
import {isMotor} from '@/core/lib/jobs/flows';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {QuotationRequest} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {Plan} from './job';
import {amountOf} from './money';
import {incomeCover} from './nonMotorPrices';
import type {ComparedRow, ComparedSection} from './quotationPage';

/** Labels, keyed by the name of the property that they describe. */
export type Labels = Readonly<Record<string, string>>;

const sumInsured: Labels = {assured_insurance_capital1: 'ทุนประกัน'};

const motorCovers: Readonly<Record<string, Labels>> = {
  ความคุ้มครองรถยนต์: {...sumInsured, deductible: 'ค่าเสียหายส่วนแรก'},
  ความรับผิดต่อบุคคลภายนอก: {
    respon1: 'ชีวิต ร่างกาย (ต่อคน)',
    respon2: 'ชีวิต ร่างกาย (ต่อครั้ง)',
    respon3: 'ทรัพย์สิน (ต่อครั้ง)',
  },
  ความคุ้มครองตามเอกสารแนบท้าย: {
    respon4: 'อุบัติเหตุส่วนบุคคล ผู้ขับขี่',
    respon5: 'อุบัติเหตุส่วนบุคคล ผู้โดยสาร (ต่อคน)',
    respon6: 'ค่ารักษาพยาบาล (ต่อคน)',
    respon7: 'ประกันตัวผู้ขับขี่',
  },
};

/** The benefits of compulsory cover, which are set by law for all insurers. */
const compulsoryCovers = [
  {label: 'ค่ารักษาพยาบาล (ต่อคน)', value: '80,000'},
  {label: 'เสียชีวิตหรือทุพพลภาพถาวรสิ้นเชิง (ต่อคน)', value: '500,000'},
  {label: 'สูญเสียอวัยวะ สูงสุด (ต่อคน)', value: '500,000'},
  {label: 'ชดเชยรายวันเมื่อเป็นผู้ป่วยใน (ไม่เกิน 20 วัน)', value: '200'},
];

const otherCovers: Readonly<Record<string, readonly DisplayRow[] | undefined>> = {
  HOME: sheets.form_info_home,
  RISK: sheets.form_info_home,
  PA: sheets.form_info_pa,
  HEALTH: sheets.form_info_health,
  TRAVEL: sheets.form_info_travel,
};
/** Limits that keep a non-motor quotation on one page. A cover is omitted if its label is too long. */
const MOST_COVERS = 8;
const LONGEST_LABEL = 66;

const amountText = (value: unknown) => convertStrToFormat(amountOf(value), 'money') || '-';

/** Returns the rows of a comparison table. Omits a row if no plan has an amount for it. */
export const amountRows = (labels: Labels, plans: readonly OpenRecord[], textOf = amountText): ComparedRow[] =>
  Object.entries(labels)
    .filter(([key]) => plans.some((plan) => amountOf(plan[key])))
    .map(([key, label]) => [label, ...plans.map((plan) => textOf(plan[key]))]);

const commonRows = (covers: readonly DisplayRow[], plans: readonly Plan[]): ComparedRow[] =>
  covers.map(({label, value}) => [label, ...plans.map(() => String(value))]);

function highestCovers(flow: string, [plan]: readonly OpenRecord[]): Labels {
  const amountIn = ({ref = ''}: DisplayRow) => amountOf(plan[ref]);
  const highest = (otherCovers[flow] ?? [])
    .filter(({label}) => label.length <= LONGEST_LABEL)
    .sort((one, other) => amountIn(other) - amountIn(one))
    .slice(0, MOST_COVERS);
  return Object.fromEntries(highest.map(({ref = '', label}) => [ref, label]));
}

/** Returns the covers that a quotation lists for its plans. */
export function coverSections(flow: string, {prb, no}: QuotationRequest, plans: readonly Plan[]): ComparedSection[] {
  if (prb === 'yeson') return [{title: 'ความคุ้มครองตาม พ.ร.บ.', rows: commonRows(compulsoryCovers, plans)}];
  if (isMotor(flow))
    return Object.entries(motorCovers)
      .map(([title, labels]) => ({title, rows: amountRows(labels, plans)}))
      .filter(({rows}) => rows.length);
  const rows = amountRows({...sumInsured, ...highestCovers(flow, plans)}, plans);
  // For miscellaneous insurance, the benefits are only known for plans from a price comparison.
  const benefits = flow === 'MISCELL' && no ? commonRows(incomeCover, plans) : [];
  return [{title: 'ความคุ้มครอง', rows: [...rows, ...benefits]}];
}
