import {
  GEN_COVID_COVER,
  GET_COVID_DEFAULT,
  GET_COVID_PLAN,
  GET_DETAIL_FOLLOW_COVID,
  GET_DETAIL_PLAN_COVID,
  GET_FOLLOW_COVID_ALL,
  SAVE_COVID_PAYMENT,
  SAVE_COVID_PLAN,
} from '@/core/net/endpoints';
import {Refusal} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {postalRows} from '../seed/addresses';
import {covidPlans} from '../seed/covidPlans';
import {birthLists, careers, relations} from '../seed/formLists';
import {logo} from '../seed/insurers';
import {titles} from '../seed/options';
import type {Job} from '../world/job';
import {paper} from '../world/jobView';
import {handIn} from '../world/progress';
import {saveQuotation} from './system/savedQuotation';
import {QUOTATION} from './system/waiting';

const planOf = ({company, name_product}: Job) =>
  covidPlans.find((plan) => plan.company === company && plan.name_package === name_product) ?? covidPlans[0];

const jobOf = ({body, query, world, user}: SignedCall) => world.jobOf(body.quo_num ?? query.quo_num, user);

function save(call: SignedCall) {
  const {body} = call;
  const plan = {
    p_name: body.name_product,
    company: body.company,
    company_url: logo(body.company),
    assured_insurance_capital1: planOf(body as Job).detail3,
    amount_inc: Number(body.beanet_price),
    amount_prb: 0,
    deductible: 0,
  };
  return saveQuotation(call, 'COVID', [plan], {
    prb: 'no',
    nameplan: `${body.name} ${body.lastname}`,
    tel: body.telplan,
  });
}

export const covid: Route[] = [
  get(GET_COVID_PLAN, () => covidPlans),
  get(GET_COVID_DEFAULT, () => ({
    address: postalRows,
    per_tax: 0.03,
    data_title: titles,
    career: careers,
    personal: relations,
    ...birthLists(),
  })),
  post(SAVE_COVID_PLAN, save, {company: 'บริษัทประกัน', name: 'ชื่อ', idcard: 'เลขบัตรประชาชน'}),
  get(
    GET_DETAIL_PLAN_COVID,
    (call) => {
      const job = jobOf(call);
      return {...job, Sex: job.sex, birthDate: job.date_birthday, package: [planOf(job)]};
    },
    QUOTATION,
  ),
  post(
    SAVE_COVID_PAYMENT,
    (call) => {
      const job = jobOf(call);
      if (!call.files.length && job.status !== 'tran-succ') throw new Refusal('กรุณาแนบสลิปการโอนเงิน');
      for (const file of call.files) job[file.field] = call.world.files.save(file);
      handIn(job);
      return {quo_num: job.quo_num};
    },
    QUOTATION,
  ),
  post(GEN_COVID_COVER, (call) => ({url: paper('covernote', jobOf(call))}), QUOTATION),
  get(GET_FOLLOW_COVID_ALL, ({world, user}) =>
    world
      .jobsOf(user)
      .filter(({flow, submitted}) => flow === 'COVID' && submitted)
      .map((job) => ({...job, com_tax: job.comtax, status_com: 'รอจ่าย'})),
  ),
  get(
    GET_DETAIL_FOLLOW_COVID,
    (call) => {
      const job = jobOf(call);
      const {nameplan, telplan, idcard, email, date_birthday, address, district, amphoe, province, zipcode} = job;
      const {company, name_product, personal, date_warranty, date_exp, beanet_price, combefore, tax, comtax} = job;
      return {
        customer: {nameplan, telplan, idcard, email, date_birthday},
        cus_address: {address, district, amphoe, province, zipcode},
        insurance: {
          typeins: job.typecovid,
          company,
          name_product,
          personal,
          datekey: job.datestart,
          date_warranty,
          date_exp,
        },
        coverage: planOf(job),
        other: {
          beanet_price,
          combefore,
          tax,
          comtax,
          status_com: 'รอจ่าย',
          file_ins: paper('covernote', job),
          file1: job.img_covid_idcard ?? '',
          file2: job.img_covid_bill ?? '',
        },
      };
    },
    QUOTATION,
  ),
];
