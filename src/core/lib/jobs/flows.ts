import type {Flow} from '@/core/records/nonMotor';

/** Lines of insurance: the code that screens pass to each other, and the name in the server's records. */
const names: Record<string, string> = {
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
  ['ประกันอัคคีภัยบ้านอยู่อาศัย', names.HOME],
  ['ประกันอัคคีภัยทั่วไป', names.HOME],
  ['ประกันอัคคีภัยSME', names.HOME],
  ['ประกันอุบัติเหตุกลุ่ม', names.PA],
  ['ประกันอุบัติเหตุกลุ่มนักเรียน', names.PA],
  ['ประกันสุขภาพกลุ่ม', names.HEALTH],
  ['ประกันสุขภาพกลุ่มนักเรียน', names.HEALTH],
]);
const codes = new Map(Object.entries(names).map(([code, name]) => [name, code]));

/** The Thai name of a flow code. The other codes are stages of motor insurance. */
export const getFlow = (flow = 'AUTO'): string => (Object.hasOwn(names, flow) ? names[flow] : names.AUTO);

/** Whether a code is that of motor insurance or of one of its stages. */
export const isMotor = (flow?: string): boolean => getFlow(flow) === names.AUTO;

/** The flow code of a Thai name, AUTO for one without a code of its own. */
export const getFlowInvert = (name = 'ประกันรถ'): string => codes.get(name) ?? 'AUTO';

/** The Thai name of the line to which an insurance type belongs. */
export const findLineOfBusiness = (type = ''): string => subTypes.get(type) ?? type;

/** The flow code of that line. */
export const findFlowOfType = (type?: string): string => getFlowInvert(findLineOfBusiness(type));
