/*
 * Builds the data that fills in a life application and stores the submitted answers on the job.
 * `insuredOf` settles the age, and both reading and saving pass its `isAdult` to `questions`, so
 * the questions demanded on saving follow the same rules as those sent out. Saving completes its
 * checks before it first writes to the job, so a refused application changes nothing.
 */
import {GET_INFORMATION_LIFE, SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import type {LifeApplication, LifeCover, SavedLifeInformation} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import {Refusal} from '../../http/refusal';
import {get, type Needs, post, type Route, type SignedCall} from '../../http/routes';
import {logo} from '../../seed/insurers';
import {ageOf} from '../../world/age';
import {assignFields} from '../../world/assignFields';
import type {Job} from '../../world/job';
import {view} from '../../world/jobView';
import {amountOf, sum} from '../../world/money';
import {QUOTATION, requestedJob} from '../requestedJob';

/**
 * The age from which the insured counts as an adult, with 20 itself included. It decides both the
 * health questions and the required answers.
 */
const ADULT = 20;

/**
 * Returns the person to be insured. For manually entered plans, only the age is known until the application contains
 * the date of birth.
 */
function insuredOf(job: Job) {
  const {application = {}, title = '', firstname, lastname, tel} = job;
  const birthDate = application.birthDate ?? job.birthDate ?? '';
  // A birth date outweighs the stored age. Without a date, a missing or zero age becomes 30, which
  // makes the insured an adult.
  const age = birthDate ? ageOf(birthDate) : Number(job.age) || 30;
  // If the job has no sex, the start of the title decides: 'นาย' gives 'M', while 'นาง' and
  // 'นางสาว' match none of the patterns and give 'F'. An empty title gives 'F' as well.
  const sex = job.sex ?? (/^(นาย|เด็กชาย|ว่าที่)/.test(title) ? 'M' : 'F');
  return {
    title,
    name: firstname ?? job.name.split(' ')[0],
    lastname: lastname ?? '',
    tel,
    sex,
    birthDate,
    age,
    isAdult: age >= ADULT,
  } satisfies Partial<SavedLifeInformation>;
}

/**
 * Returns the health questions for the insured, and for the payer if the insured is a minor. Manually entered plans
 * have no questions. Plans without riders have none for the insured.
 */
function questions({type_status, additional = []}: Job, isAdult: boolean) {
  const asksInsured = type_status !== 'key' && additional.length > 0;
  const insuredQuestions = isAdult ? ['Q1', 'Q4', 'Q7', 'Q12'] : ['Q10', 'Q17'];
  // The payer's questions don't depend on riders: for a minor on a plan of type 'auto' without
  // riders, the insured's list is empty but the payer still gets Q4 and Q7.
  return {
    questionList: asksInsured ? insuredQuestions : [],
    questionList_payer: type_status === 'key' || isAdult ? [] : ['Q4', 'Q7'],
  } satisfies Partial<SavedLifeInformation>;
}

function informationOf(job: Job): SavedLifeInformation {
  const insured = insuredOf(job);
  const {company = ''} = job;
  // The cover is spread last, so a company or logo of its own wins over the job's.
  const withInsurer = (cover: LifeCover): LifeCover => ({company, logo_path: logo(company), ...cover});
  // A job without a stored main cover gets one built from its plan fields, with the amounts
  // converted to numbers.
  const main = withInsurer(
    job.main ?? {
      name_package: job.p_name,
      sum_insured: amountOf(job.assured_insurance_capital1),
      premium: amountOf(job.amount_inc),
    },
  );
  const additional = (job.additional ?? []).map(withInsurer);
  // The insured's fields follow the view and replace entries of the same name.
  return {
    ...view(job),
    ...insured,
    main,
    additional,
    pay_period: job.pay_period || 'รายปี',
    total_premium: job.total_premium ?? sum([main, ...additional], 'premium'),
    total_premium_per_period: job.total_premium_per_period ?? job.amount_inc,
    ...questions(job, insured.isAdult),
  };
}

const commonAnswers: Needs<LifeApplication> = {
  title: 'คำนำหน้าชื่อ',
  name: 'ชื่อ',
  lastname: 'นามสกุล',
  tel: 'เบอร์โทรศัพท์',
  email: 'อีเมล',
  birthDate: 'วันเกิด',
  idcard: 'เลขบัตรประชาชน',
  house_number: 'บ้านเลขที่',
  zipcode: 'รหัสไปรษณีย์',
  payback_method: 'ช่องทางรับเงิน',
  FATCA: 'การรับรองสถานะ',
};
/**
 * These answers depend on the insured's age, so `saveApplication` checks them itself, whereas the
 * common ones are declared on the route.
 */
const adultAnswers: Needs<LifeApplication> = {carreer: 'อาชีพ', annual_income: 'รายได้ต่อปี', work_zipcode: 'ที่อยู่ที่ทำงาน'};
const minorAnswers: Needs<LifeApplication> = {
  father_name: 'ชื่อบิดา',
  mother_name: 'ชื่อมารดา',
  payer_birthDate: 'ผู้ชำระเบี้ย',
};
/**
 * Required as soon as `payer_birthDate` is filled in. Since a minor's application must have that
 * date, it can't be saved without these answers either.
 */
const payerAnswers: Needs<LifeApplication> = {
  payer_name: 'ชื่อผู้ชำระเบี้ย',
  payer_idcard: 'เลขบัตรประชาชนผู้ชำระเบี้ย',
  payer_zipcode: 'ที่อยู่ผู้ชำระเบี้ย',
};

/** Saves a life insurance application. Rejects it if a required answer is missing or the ID card number is invalid. */
function saveApplication(call: SignedCall<LifeApplication>) {
  const {body, user} = call;
  const job = requestedJob(call);
  // The age is judged by what the job held before this request, not by the birth date in `body`.
  const {isAdult} = insuredOf(job);
  const requiredAnswers = {...(isAdult ? adultAnswers : minorAnswers), ...(body.payer_birthDate && payerAnswers)};
  const answers: OpenRecord = body;
  // An empty string counts as missing, just like an absent field. The labels of all missing
  // answers are joined into one message.
  const missing = Object.entries(requiredAnswers).filter(([key]) => !answers[key]);
  if (missing.length) throw new Refusal(`กรุณาระบุ${missing.map(([, name]) => name).join(', ')}`);
  // Exactly 13 digits are accepted, so a number written with hyphens or spaces is refused.
  if (!/^\d{13}$/.test(body.idcard ?? '')) throw new Refusal('เลขบัตรประชาชนไม่ถูกต้อง');
  // An application without beneficiaries passes, but each one listed needs a title and both names.
  if (body.beneficiary?.some(({title, name, lastname}) => !title || !name || !lastname))
    throw new Refusal('กรุณาระบุชื่อผู้รับผลประโยชน์ให้ครบ');

  const {questionList, questionList_payer} = questions(job, isAdult);
  // `every` is true for an empty list, so a plan without questions passes even if no answers were
  // sent.
  const isAnswered = (codes: readonly string[], answers: OpenRecord = {}) => codes.every((code) => answers[code]);
  if (!isAnswered(questionList, body.question) || !isAnswered(questionList_payer, body.question_payer))
    throw new Refusal('กรุณาตอบแบบสอบถามให้ครบ');

  // The answers replace the earlier application as a whole instead of being merged into it.
  job.application = body;
  const {house_number, village, moo, alley, road, district, amphoe, province, zipcode} = body;
  // Empty parts are dropped before joining, so they leave no double spaces: house number '12' and
  // moo '3' alone give '12 หมู่ 3'.
  const address = [house_number, village, moo && `หมู่ ${moo}`, alley, road].filter(Boolean).join(' ');
  const {idcard, birthDate} = body;
  assignFields(job, {address, district, amphoe, province, zipcode, idcard, birthDate});
  // Manually entered plans are signed on paper. Members who had to answer health questions don't have to sign.
  const hasQuestions = questionList.length > 0 || questionList_payer.length > 0;
  // For example, an adult on an 'auto' plan with one rider has four questions: a 'buy' member then
  // goes straight to 'wait-key', while other users go to 'sign'.
  const needsSignature = job.type_status !== 'key' && !(user.profile.type_agent === 'buy' && hasQuestions);
  // The job stays paid if its application is corrected after the payment.
  if (job.status !== 'tran-succ') job.status = needsSignature ? 'sign' : 'wait-key';
  return {quo_num: job.quo_num};
}

export const applications: Route[] = [
  get(GET_INFORMATION_LIFE, (call) => informationOf(requestedJob(call)), QUOTATION),
  post(SAVE_INFORMATION_LIFE, saveApplication, {...QUOTATION, ...commonAnswers}),
];
