import type {FormField} from '@/core/types/form';
import {body, idCard, names, nationality, tel, title} from '../blocks/person';
import {workRows} from '../blocks/policyAddress';
import {choose, headed, question, specify, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentForm,
  born,
  career,
  declare,
  fields,
  hospital,
  insured,
  insuredElsewhere,
  named,
  otherIncome,
  placeOfIssue,
  position,
  positionAndWork,
  provinceOfIssue,
  receiver,
  receiverAddress,
  receiverPhone,
  refused,
  second,
  shortReceiver,
  taxConsent,
  treatedFor,
  treatment,
  yearlyIncome,
} from './blocks';
import {asked, type Illness, illnesses} from './questions';

const refusedAny = () => refused(asked.refusedAny);
const FIRST = 'ผู้รับผลประโยชน์ คนที่ 1';
const first = receiver('benefit');
const illness = (ref: Illness) => choose(ref, illnesses[ref], ...yesNo);

export const FORM_PA_JP = accidentForm(
  'เจมาร์ทประกันภัย',
  insured([nationality()], [placeOfIssue('อำเภอที่ออกบัตร'), provinceOfIssue()]),
  fields(born()),
  fields(...(body().rowitems as FormField[]), career(), positionAndWork(), yearlyIncome(), otherIncome()),
  group('receiver', always, [first.title, first.names, receiverPhone(), first.relation, ...receiverAddress()], FIRST),
  headed('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  hospital(treatedFor(specify('admit_detail', 'ลักษณะของการบาดเจ็บ'), treatment.period())),
  fields(
    illness('convulsion'),
    illness('heart_disease'),
    illness('hypertension'),
    illness('hiv'),
    illness('diabetes'),
    illness('cancer'),
    illness('musculoskeletal'),
  ),
  declare.senses(),
  declare.disabled(),
  declare.narcotics(),
  declare.conviction(),
);

/**
 * The fields for the second beneficiary are only visible if `benefit_type` is "name". This form doesn't ask for it, so
 * the value has to come from the job's data.
 */
export const FORM_PA_SJNK = accidentForm(
  'ซมโปะประกันภัย',
  insured(),
  fields(born()),
  fields(career(), choose('place_contact', 'สถานที่สะดวกให้ติดต่อ', 'บ้าน', 'ที่ทำงาน')),
  group('workplace', always, [...workRows(true), yearlyIncome(), otherIncome()], 'รายละเอียดที่ทำงาน'),
  group('receiver', always, shortReceiver('benefit'), FIRST),
  named(second(shortReceiver('benefit')), 'ผู้รับผลประโยชน์คนที่ 2'),
  headed('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับซมโปะประกันภัยหรือบริษัทอื่นหรือไม่')),
  refusedAny(),
  declare.disease(),
  taxConsent(undefined, yesNo),
);

export const FORM_PA_TPB = accidentForm(
  'ไทยไพบูลย์ประกันภัย',
  fields(title(), names(), tel()),
  fields(idCard(), placeOfIssue(), provinceOfIssue()),
  fields(born()),
  fields(career(), position(), positionAndWork(), yearlyIncome()),
  group('receiver', always, [first.title, first.names, idCard('benefit_id_card'), first.relation], FIRST),
  headed('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับบริษัทนี้หรือบริษัทอื่นหรือไม่')),
  refusedAny(),
  question('convulsion', illnesses.convulsion),
  question('heart_disease', illnesses.heart_disease),
  question('hypertension', illnesses.hypertension),
  question('musculoskeletal', illnesses.musculoskeletal),
  declare.senses(),
  declare.narcotics(),
  taxConsent(undefined, yesNo),
);
