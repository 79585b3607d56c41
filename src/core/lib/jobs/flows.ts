import type {Flow} from '@/core/records/nonMotor';

/** Lines of insurance: the code that screens pass to each other, and the name in the server's records. */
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

/** The finer types that records may name in place of their line. */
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

/** The Thai name of a flow code. The other codes are stages of motor insurance. */
export const getFlow = (flow = 'AUTO'): string => (Object.hasOwn(lineNames, flow) ? lineNames[flow] : lineNames.AUTO);

/** Whether a code is that of motor insurance or of one of its stages. */
export const isMotor = (flow?: string): boolean => getFlow(flow) === lineNames.AUTO;

/** The flow code of a Thai name, AUTO for one without a code of its own. */
export const getFlowInvert = (name = 'ประกันรถ'): string => flowCodes.get(name) ?? 'AUTO';

/** The Thai name of the line to which an insurance type belongs. */
export const findLineOfBusiness = (type = ''): string => subTypes.get(type) ?? type;

/** The flow code of that line. */
export const findFlowOfType = (type?: string): string => getFlowInvert(findLineOfBusiness(type));
