import {
  card_health_select,
  card_home_select,
  card_miscell_select,
  card_pa_select,
  card_trans_select,
  card_travel_select,
} from '@/constants/jobs/planCards';
import {cellValueOrDash} from '@/core/lib/text/displayText';
import {bahtText} from '@/core/lib/text/formats';
import type {ComparedFlow, NonMotorPlan} from '@/core/records/nonMotor';
import type {SavedPlan} from '@/core/records/quotation';
import type {RowsOf} from '@/core/types/tables';

interface PlanFigure {
  label: string;
  value: string;
  numberOfLines?: number;
}

/** Formats the value of a cover, which the server sends as a number or text. Returns "-" for 0 or a missing value. */
export const coverText = (value: unknown) => cellValueOrDash({label: '', value, format: 'money'}) ?? '-';

/** Returns the rows that a price list shows below a plan's premium. */
export function rowsBelowPremium({data}: NonMotorPlan, flow: string): PlanFigure[] {
  const isHealth = flow === 'HEALTH';
  const figures: (PlanFigure | false | undefined | '')[] = [
    !['TRAVEL', 'MISCELL'].includes(flow) && {
      label: isHealth ? 'คุ้มครองสูงสุด' : 'ทุนประกัน',
      value: bahtText(data.tunprakun),
    },
    !isHealth && Boolean(data.min_age) && {label: 'ช่วงอายุ', value: `${data.min_age} - ${data.max_age} ปี`},
    isHealth && data.protect_11 !== undefined && {label: 'ผู้ป่วยนอก', value: coverText(data.protect_11)},
    flow === 'TRAVEL' && {label: 'การรักษาพยาบาล', value: coverText(data.protect_2), numberOfLines: 1},
    flow === 'TRAVEL' && {label: 'การสูญหายของสินทรัพย์', value: coverText(data.protect_9), numberOfLines: 1},
    data.material_type && {label: 'ลักษณะสิ่งปลูกสร้าง', value: data.material_type},
    data.groupproduct && {label: 'กลุ่มสินค้า', value: data.groupproduct, numberOfLines: 1},
  ];
  return figures.filter((figure) => !!figure);
}

/**
 * Returns a label that says whether a health plan covers only inpatients (IPD) or also outpatients (IPD+OPD).
 * `protect_11` is the amount for outpatients.
 */
export const healthCoverText = ({data}: NonMotorPlan) =>
  `ความคุ้มครองแบบ ${coverText(data.protect_11) === '-' ? 'IPD' : 'IPD+OPD'}`;

const planCardRows: Partial<Record<string, RowsOf<SavedPlan>>> = {
  HOME: card_home_select,
  PA: card_pa_select,
  HEALTH: card_health_select,
  TRANS: card_trans_select,
  TRAVEL: card_travel_select,
  MISCELL: card_miscell_select,
} satisfies Record<ComparedFlow, RowsOf<SavedPlan>>;

/** Returns the rows for the card of a saved plan; an empty list for lines of business that have none. */
export const getPlanCardRows = (flow = ''): RowsOf<SavedPlan> => planCardRows[flow] ?? [];

const yesNoText = (answer: unknown, yes: string, no: string) => (answer === 'yes' ? yes : no);

/** Replaces the yes/no values of a personal accident plan with Thai words. Returns other plans unchanged. */
export const planInWords = (plan: SavedPlan): SavedPlan =>
  plan.flow === 'PA'
    ? {
        ...plan,
        med: yesNoText(plan.med, 'คุ้มครอง', 'ไม่คุ้มครอง'),
        hap: yesNoText(plan.hap, 'มี', 'ไม่มี'),
        funeral_fee: yesNoText(plan.funeral_fee, 'มี', 'ไม่มี'),
      }
    : plan;
