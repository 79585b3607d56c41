/*
 * Loads a saved life plan and reshapes it for the app. Failed requests and unusable replies end in
 * the same unsuccessful envelope, so callers check `success` instead of catching errors.
 */
import {GET_INFORMATION_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeInformation, SavedLifeInformation} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import {sexName} from './sex';

function toInformation(saved: SavedLifeInformation): LifeInformation {
  const {name, lastname, quo_num, title, tel, sex, main, additional} = saved;
  const {total_premium, total_premium_per_period, pay_period} = saved;
  const age = Number(saved.age);
  // The sex is kept in two forms: `gender` is the Thai word, while `DetailObj.gender` stays the
  // server's code.
  return {
    fullName: `${name} ${lastname}`,
    quo_num,
    assuredTitle: title,
    assuredName: name,
    assuredLastname: lastname,
    assuredTel: tel,
    age,
    gender: sexName(sex),
    DetailObj: {age, gender: sex, main, additional, total_premium, total_premium_per_period, pay_period},
  };
}

/** Fetches a saved life plan with the insured's data. If this fails, resolves to a message for the user. */
export async function getLifeInformation(quo_num: string): Promise<ResponseEnvelope<LifeInformation>> {
  const response = await GET(GET_INFORMATION_LIFE(quo_num)).catch(() => undefined);
  // A reply without a quotation number also counts as failed. The empty `result` only satisfies
  // the type, so don't read its fields.
  if (!response?.success || !response.result?.quo_num)
    return {success: false, result: {} as LifeInformation, message: 'ดึงข้อมูลไม่สำเร็จ'};
  return {...response, result: toInformation(response.result)};
}
