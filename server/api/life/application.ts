import {GET_INFORMATION_LIFE, SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {kindOf} from '../../seed/lifePackages';
import {ageOf} from '../../world/age';
import {view} from '../../world/jobView';
import {QUOTATION} from '../system/waiting';

const jobOf = ({body, query, world, user}: SignedCall) => world.jobOf(body.quo_num ?? query.quo_num, user);

/** The health questions of an application. Savings plans ask adults none. */
function questions(setName: unknown, isAdult: boolean) {
  if (!isAdult) return {questionList: ['Q10', 'Q17'], questionList_payer: ['Q4', 'Q7']};
  const isSaving = kindOf(setName).set_type === 'สะสมทรัพย์';
  return {questionList: isSaving ? [] : ['Q1', 'Q4', 'Q7', 'Q12'], questionList_payer: []};
}

export const applications: Route[] = [
  get(
    GET_INFORMATION_LIFE,
    (call) => {
      const job = jobOf(call);
      const age = Number(job.age) || (job.birthDate ? ageOf(job.birthDate) : 30);
      return {
        ...view(job),
        ...job.application,
        name: job.firstname ?? job.name.split(' ')[0],
        lastname: job.lastname ?? '',
        sex: job.sex ?? 'M',
        age,
        isAdult: age >= 20,
        pay_period: job.pay_period ?? 'รายปี',
        total_premium: job.total_premium ?? job.amount_inc,
        total_premium_per_period: job.total_premium_per_period ?? job.amount_inc,
        main: job.main ?? {
          name_package: job.p_name,
          sum_insured: job.assured_insurance_capital1,
          premium: job.amount_inc,
        },
        additional: job.additional ?? [],
        ...questions(job.set_package_name, age >= 20),
      };
    },
    QUOTATION,
  ),
  post(
    SAVE_INFORMATION_LIFE,
    (call) => {
      const job = jobOf(call);
      job.application = {...job.application, ...call.body};
      job.status = 'sign';
      return {quo_num: job.quo_num};
    },
    QUOTATION,
  ),
];
