import type {Flow} from '@/core/records/nonMotor';

/** The names of the lines of business in the server's records, keyed by flow code. */
const lineNames: Record<string, string> = {
  AUTO: 'ประกันรถ',
  HOME: 'ประกันบ้าน',
  COVID: 'ประกันโควิด',
  PA: 'ประกันอุบัติเหตุส่วนบุคคล',
  TRANS: 'ประกันขนส่ง',
  TRAVEL: 'ประกันการเดินทาง',
  HEALTH: 'ประกันสุขภาพ',
  DISEASE: 'ประกันโรคร้ายแรง',
  RISK: 'ประกันความเสี่ยงภัย(IAR)',
  MISCELL: 'ประกันเบ็ดเตล็ด',
  GROUP: 'ประกันกลุ่ม',
  LIFE: 'ประกันชีวิต',
} satisfies Record<Flow, string>;

/** Maps insurance types to their line of business, as some records only contain the type. */
const subTypes = new Map([
  ['ประกันอัคคีภัยบ้านอยู่อาศัย', lineNames.HOME],
  ['ประกันอัคคีภัยทั่วไป', lineNames.HOME],
  ['ประกันอัคคีภัยSME', lineNames.HOME],
  ['ประกันอุบัติเหตุกลุ่ม', lineNames.PA],
  ['ประกันอุบัติเหตุกลุ่มนักเรียน', lineNames.PA],
  ['ประกันสุขภาพกลุ่ม', lineNames.HEALTH],
  ['ประกันสุขภาพกลุ่มนักเรียน', lineNames.HEALTH],
]);
const flowCodes = new Map(Object.entries(lineNames).map(([code, name]) => [name, code]));

/**
 * Returns the Thai name for a flow code. Codes that aren't in `lineNames`, such as "PRB" and "KEY", stand for motor
 * insurance.
 */
export const getFlow = (flow = 'AUTO'): string => (Object.hasOwn(lineNames, flow) ? lineNames[flow] : lineNames.AUTO);

/** Whether a flow code stands for motor insurance. Also true for codes that aren't in `lineNames`. */
export const isMotor = (flow?: string): boolean => getFlow(flow) === lineNames.AUTO;

/** Returns the flow code for the Thai name of a line of business, or AUTO for an unknown name. */
export const getFlowInvert = (name = 'ประกันรถ'): string => flowCodes.get(name) ?? 'AUTO';

/** Returns the Thai name of the line of business to which an insurance type belongs, or the type if it is unknown. */
export const lineOfBusinessName = (type = ''): string => subTypes.get(type) ?? type;

/** Returns the flow code of the line of business to which an insurance type belongs, or AUTO for an unknown type. */
export const flowOfInsuranceType = (type?: string | null): string => getFlowInvert(lineOfBusinessName(type ?? ''));
