import {entryKey} from '@/core/forms/fields';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ValueMap} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import {withFields} from '@/forms/fields/withFields';
import {form_edit_work1, passport} from '@/forms/jobs/job';
import {isCompany} from '../holderName';
import {shouldAcceptPassport} from '../idNumber';

const optional = {isRequire: false};

const companyForm = holderForm(form_edit_work1, juristicPerson);
const {format, minLength, maxLength} = passport;
/** A passport is known by the same name. */
const foreignerForm = withFields(form_edit_work1, {
  id_card: {
    format,
    minLength,
    maxLength,
    inputProp: {keyboardType: 'numbers-and-punctuation', returnKeyType: 'done'},
  },
});
/** What a number is asked for that is still the one that was handed in. */
const anyLength = {minLength: undefined, maxLength: undefined};

function holderFormOf({id_card}: ValueMap, answers: ValueMap) {
  if (isCompany(answers)) return companyForm;
  return !id_card || shouldAcceptPassport({idcard: id_card}, answers) ? foreignerForm : form_edit_work1;
}

function holderCard(job: ValueMap, answers: ValueMap): FormCard {
  // Most hauliers hand in no birthday, and nobody should make one up for them. A company may turn out to be a person.
  const hasBirthday = job.birth_year || isCompany(job);
  // Some insurers ask for no phone.
  const hasPhone = job.tel || answers.tel;
  const isSameNumber = convertFormatToStr(answers.id_card) === convertFormatToStr(job.id_card);
  return {
    title: 'ข้อมูลลูกค้า',
    form: withFields(holderFormOf(job, answers), {
      tel: !hasPhone && optional,
      id_card: isSameNumber && anyLength,
    }).filter((entry) => hasBirthday || entryKey(entry) !== 'birth_day'),
  };
}

const places = {zipcode: optional, amphoe: optional, district: optional, province: optional, sendtype: optional};
const withoutPlaces = (card: FormCard): FormCard => ({...card, form: withFields(card.form, places)});

/**
 * What a correction asks for: no more than the job had when it was handed in.
 * @param others the cards below the policy holder
 */
export function correctionCards(job: ValueMap, answers: ValueMap, others: readonly FormCard[]): FormCard[] {
  // Visitors from abroad are asked for their address in one line, and not where the policy goes.
  const hasPlaces = [job, answers].some(({zipcode}) => /\d/.test(String(zipcode ?? '')));
  return [holderCard(job, answers), ...(hasPlaces ? others : others.map(withoutPlaces))];
}
