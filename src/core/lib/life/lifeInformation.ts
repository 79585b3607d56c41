import {GET_INFORMATION_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';
import type {LifePlan} from './lifePrice';

/** The plan of a life quotation with the insured's age and sex ("M" or another code). */
export interface LifeDetail extends LifePlan {
  age: number;
  gender: string;
}

/** A saved life application, as its screens pass it on. */
export interface LifeInformation {
  fullName: string;
  quo_num: string;
  assuredTitle: string;
  assuredName: string;
  assuredLastname: string;
  assuredTel: string;
  age: number;
  gender: 'ชาย' | 'หญิง';
  DetailObj: LifeDetail;
}

function toInformation(saved: OpenRecord): LifeInformation {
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

/** Reads a saved life application; the record is empty when the server refuses it. */
export async function getLifeInformation(quo_num: string): Promise<LifeInformation | Record<string, never>> {
  try {
    const answer = await GET(GET_INFORMATION_LIFE(quo_num));
    return answer.success ? toInformation(answer.result) : {};
  } catch {
    throw new Error('ดึงข้อมูลไม่สำเร็จ');
  }
}
