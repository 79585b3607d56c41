import {dateText} from '@/core/lib/dates/dates';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {IdentityRequest, TitleRecord} from '@/core/records/account';
import type {SessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import {form_verify_identity} from '@/forms/account/person';

/** Value of the title field until the user selects a title. */
const NO_TITLE = ' ';

/**
 * The fields of the identity check. They are read-only in `form_verify_identity`, so they are made editable here. The
 * ID card number needs a wider input for its dashes.
 */
export const identityForm: readonly FormField[] = form_verify_identity.map((field) => ({
  ...field,
  inputProp: {...field.inputProp, editable: true},
  ...(field.ref === 'citizenId' && {inputStyle: [field.inputStyle, {width: '56%'}]}),
}));

interface IdentityAnswers {
  citizenId: string;
  /** The selected title, one of `data_title`. */
  titles: string;
  firstName: string;
  lastName: string;
  tel: string;
  /** Missing until the user selects a date. */
  dateOfBirth?: Date;
  data_title: readonly TitleRecord[];
}

/** Returns the initial answers, prefilled from the profile. Only the first two words of the name are used. */
export function initialIdentityAnswers({
  fullname,
  tel,
  idcard,
}: Pick<SessionStore, 'fullname' | 'tel' | 'idcard'>): IdentityAnswers {
  const [firstName = '', lastName = ''] = (fullname ?? '').trim().split(/\s+/);
  return {
    citizenId: convertStrToFormat(idcard, 'id_card'),
    titles: NO_TITLE,
    firstName,
    lastName,
    tel: convertStrToFormat(tel, 'phone_number'),
    data_title: [
      {title: 'นาย', title_code: '005', sex: 'M'},
      {title: 'นาง', title_code: '002', sex: 'F'},
    ],
  };
}

/** Returns the request body for the provider of the identity check. */
export const identityBody = (answers: IdentityAnswers): IdentityRequest => ({
  firstName: answers.firstName,
  lastName: answers.lastName,
  phoneNumber: convertFormatToStr(answers.tel),
  title: answers.data_title.find(({title}) => title === answers.titles),
  dateOfBirth: answers.dateOfBirth ? dateText(answers.dateOfBirth) : '',
  citizenId: convertStrToFormat(convertFormatToStr(answers.citizenId), 'id_card'),
});
