import {entryKey} from '@/core/forms/fields';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {FormCard} from '@/forms/fields/FormCards';
import {holderForm, juristicPerson} from '@/forms/fields/holder';
import {overrideFields} from '@/forms/fields/overrideFields';
import {form_edit_work1, passportSettings} from '@/forms/jobs/job';
import type {EditedJob} from '../formAnswers';
import {isCompany} from '../holderName';
import {shouldAcceptPassport} from '../idNumber';

const optional = {isRequire: false};

const companyForm = holderForm(form_edit_work1, juristicPerson);
const {format, minLength, maxLength} = passportSettings;
/** The policyholder's fields, with an ID number field that also accepts a passport number. */
const foreignerForm = overrideFields(form_edit_work1, {
  id_card: {
    format,
    minLength,
    maxLength,
    inputProp: {keyboardType: 'numbers-and-punctuation', returnKeyType: 'done'},
  },
});
/** Settings that remove the length limits, for an ID number that the user hasn't changed. */
const anyLength = {minLength: undefined, maxLength: undefined};

function chooseHolderForm({id_card}: EditedJob, answers: EditedJob) {
  if (isCompany(answers)) return companyForm;
  return !id_card || shouldAcceptPassport({idcard: id_card}, answers) ? foreignerForm : form_edit_work1;
}

function holderCard(job: EditedJob, answers: EditedJob): FormCard {
  // If a person's job was submitted without a birthday, the correction form doesn't ask for one either.
  const hasBirthday = job.birth_year || isCompany(job);
  // The phone number is optional if the job was submitted without one, as some insurers don't ask for it.
  const hasPhone = job.tel || answers.tel;
  const isSameNumber = convertFormatToStr(answers.id_card) === convertFormatToStr(job.id_card);
  return {
    title: 'ข้อมูลลูกค้า',
    form: overrideFields(chooseHolderForm(job, answers), {
      tel: !hasPhone && optional,
      id_card: isSameNumber && anyLength,
    }).filter((entry) => hasBirthday || entryKey(entry) !== 'birth_day'),
  };
}

const optionalPlaces = {
  zipcode: optional,
  amphoe: optional,
  district: optional,
  province: optional,
  sendtype: optional,
};
const withOptionalPlaces = (card: FormCard): FormCard => ({...card, form: overrideFields(card.form, optionalPlaces)});

/**
 * Returns the cards of the correction form. A birthday, phone number or postcode that the submitted job lacks isn't
 * required.
 * @param otherCards the cards below the policyholder's card
 */
export function correctionCards(job: EditedJob, answers: EditedJob, otherCards: readonly FormCard[]): FormCard[] {
  // Visitors from abroad have no postcode. Without one, province, districts and delivery option are optional.
  const hasPostcode = [job, answers].some(({zipcode}) => /\d/.test(String(zipcode ?? '')));
  return [holderCard(job, answers), ...(hasPostcode ? otherCards : otherCards.map(withOptionalPlaces))];
}
