/*
 * Holds the Thai wording of questions for the accident forms in two lookup tables. `questions` is
 * keyed by topic, and the form picks the ref separately, while a key of `illnesses` also serves as
 * the ref of the field that asks it. Some entries come ready-made from `common`, and others are
 * built by `had` from the names of diseases.
 */
import {common, had} from '../blocks/questions';

/** Questions that several accident insurers ask, keyed by topic. */
export const questions = {
  insuredBefore: 'ท่านเคยทำประกันอุบัติเหตุไว้กับบริษัทอื่นหรือไม่',
  insuredElsewhere: 'ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับบริษัทอื่นหรือไม่',
  refused: 'ท่านเคยถูกปฏิเสธการขอเอาประกันอุบัติเหตุ หรือการต่ออายุสัญญาประกันภัยหรือไม่',
  refusedAny: 'ท่านเคยถูกปฏิเสธการขอเอาประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิต หรือการต่ออายุสัญญาประกันภัยหรือไม่',
  hospital: 'ในระยะ 2 ปีที่ผ่านมา ท่านเคยบาดเจ็บร้ายแรงจนต้องเข้ารักษาตัวในโรงพยาบาลหรือไม่',
  disease: had(
    'โรคลมชัก โรคหัวใจ โรคความดันโลหิต โรคกระดูกหรือกล้ามเนื้อ โรคเบาหวาน โรคมะเร็ง โรคเอดส์หรือติดเชื้อเอชไอวี หรือโรคพิษสุราเรื้อรัง',
  ),
  disabled: 'ท่านมีอวัยวะส่วนใดผิดปกติหรือพิการหรือไม่',
  senses: 'ท่านมีความผิดปกติทางสายตาหรือการได้ยินหรือไม่',
  narcotics: 'ท่านเคยใช้ยาเสพติดให้โทษร้ายแรงหรือไม่',
  conviction: 'ท่านเคยต้องโทษในคดียาเสพติดหรือไม่',
  drinks: 'ท่านดื่มสุราหรือเครื่องดื่มที่มีแอลกอฮอล์หรือไม่',
  rides: 'ท่านขับขี่หรือโดยสารรถจักรยานยนต์หรือไม่',
  taxConsent: common.taxConsent,
  taxDeduction: 'ท่านประสงค์จะนำเบี้ยประกันภัยไปใช้สิทธิลดหย่อนภาษีเงินได้หรือไม่',
  taxExemption: common.taxExemption,
  payerExemption: 'ผู้ชำระเบี้ยประกันภัยประสงค์จะใช้สิทธิขอยกเว้นภาษีเงินได้ตามกฎหมายภาษีอากรสำหรับกรมธรรม์ฉบับนี้หรือไม่',
} as const;

/** Questions about single illnesses, keyed by the ref of the field. */
export const illnesses = {
  convulsion: had('โรคลมชัก'),
  heart_disease: had('โรคหัวใจ'),
  hypertension: had('โรคความดันโลหิตสูง'),
  hiv: common.hiv,
  diabetes: had('โรคเบาหวาน'),
  cancer: common.cancer,
  musculoskeletal: had('โรคกระดูกและ/หรือกล้ามเนื้อ'),
} as const;
/**
 * Derived from the table, so a new entry above widens the type by itself. A form that passes a key
 * without wording, such as `illness('asthma')`, doesn't compile.
 */
export type Illness = keyof typeof illnesses;
