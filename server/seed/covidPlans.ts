/*
 * Crosses two kinds of cover with the first three insurers when the module loads, so plan `C23` is
 * the second kind from the third insurer. `covidSale` takes type, name and price from the first
 * plan. It works out its dates at each call, so that the policy ends 365 days after it started.
 */
import {NEW_WORK} from '@/constants/jobs/workTypes';
import type {CovidPlan} from '@/core/records/covid';
import {day} from '../clock';
import type {Job} from '../world/job';
import {insurers, logo} from './insurers';

/**
 * Amounts for the first insurer. The second gets double and the third triple, so `detail1` runs
 * 50,000, 100,000, 150,000.
 */
const detail = [50_000, 30_000, 100_000, 300, 200_000, 3_000];

export const covidPlans: readonly CovidPlan[] = ['ประกันโควิด', 'ประกันแพ้วัคซีน'].flatMap((typecovid, kind) =>
  insurers.slice(0, 3).map(({name}, index): CovidPlan => {
    // The third insurer's plan of the second kind costs 250 + 300 + 40 = 590.
    const amount = 250 + index * 150 + kind * 40;
    return {
      no: `C${kind + 1}${index + 1}`,
      typecovid,
      company: name,
      logo_path: logo(name),
      name_package: `${kind ? 'อุ่นใจวัคซีน' : 'เจอ จ่าย จบ'} ${index + 1}`,
      amount,
      amount_before_vat: Math.round(amount / 1.0743),
      per_com: 15,
      age: '1-65',
      waiting_time: 14,
      ...Object.fromEntries(Array.from({length: 9}, (_, at) => [`remark${at + 1}`, at ? '' : 'ไม่คุ้มครองโรคที่เป็นมาก่อน'])),
      ...Object.fromEntries(detail.map((value, at) => [`detail${at + 1}`, value * (index + 1)])),
      ...Object.fromEntries(detail.slice(0, 5).map((value, at) => [`va_detail${at + 1}`, value * (index + 1)])),
    };
  }),
);

/** Returns the data of a COVID policy that was sold `days` ago, as the app sends it. */
export const covidSale = (days: number): Partial<Job> => {
  const [plan] = covidPlans;
  // `combefore`, `tax` and `comtax` are fixed strings that fit the first plan: 250 / 1.0743 rounds
  // to 233, 15% of that is 34.95, and 34.95 - 1.05 = 33.90. Change them together with its price.
  return {
    typecovid: plan.typecovid,
    name_product: plan.name_package,
    beanet_price: plan.amount,
    combefore: '34.95',
    tax: '1.05',
    comtax: '33.90',
    career: 'ค้าขาย',
    personal: 'บิดา',
    title_2: 'นาย',
    personal_name: 'สมบูรณ์',
    personal_lastname: 'สุขเกษม',
    sex: 'F',
    date_birthday: '1990-05-15',
    date_warranty: day(-days),
    date_exp: day(365 - days),
    email: 'customer@example.com',
    choice1: 'no',
    choice2: 'no',
    choice3: 'no',
    detailchoice: '',
    typeworkcovid: NEW_WORK,
    show_price: '',
  };
};
