import {GET_INFORMATION_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeInformation, SavedLifeInformation} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';

function toInformation(saved: SavedLifeInformation): LifeInformation {
  const {name, lastname, quo_num, title, tel, sex, main, additional} = saved;
  const {total_premium, total_premium_per_period, pay_period} = saved;
  const age = Number(saved.age);
  return {
    fullName: `${name} ${lastname}`,
    quo_num,
    assuredTitle: title,
    assuredName: name,
    assuredLastname: lastname,
    assuredTel: tel,
    age,
    gender: sex === 'M' ? 'ชาย' : 'หญิง',
    DetailObj: {age, gender: sex, main, additional, total_premium, total_premium_per_period, pay_period},
  };
}

const FAILED = 'ดึงข้อมูลไม่สำเร็จ';

/** Reads a saved life application; the record is empty when the server refuses it. */
export async function getLifeInformation(quo_num: string): Promise<LifeInformation | Record<string, never>> {
  try {
    const answer = await GET(GET_INFORMATION_LIFE(quo_num));
    return answer.success ? toInformation(answer.result) : {};
  } catch {
    throw new Error(FAILED);
  }
}

/** The same for `useRequest`, which tells the user of a failure. */
export async function askLifeInformation(quo_num: string): Promise<ResponseEnvelope<LifeInformation>> {
  const life = await getLifeInformation(quo_num).catch(() => ({}) as Record<string, never>);
  return {success: Boolean(life.quo_num), result: life as LifeInformation, message: FAILED};
}
