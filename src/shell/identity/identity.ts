import {dateText, toDate} from '@/core/lib/dates/dates';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {TitleRecord} from '@/core/records/account';
import type {SessionStore} from '@/core/session/sessionStore';
import type {FormField, ValueMap} from '@/core/types/form';
import {form_verify_identity} from '@/forms/account/person';

/** Stands until a title is chosen. */
export const NO_TITLE = ' ';

/** The definition is made for showing; here it is filled in. A card number with its dashes needs more room. */
export const identityForm: readonly FormField[] = form_verify_identity.map((field) => ({
  ...field,
  inputProp: {...field.inputProp, editable: true},
  ...(field.ref === 'citizenId' && {inputStyle: [field.inputStyle, {width: '56%'}]}),
}));

/** What the profile already tells. Only the first two words of the name count. */
export function initialIdentityAnswers({
  fullname,
  tel,
  idcard,
}: Pick<SessionStore, 'fullname' | 'tel' | 'idcard'>): ValueMap {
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
    ] satisfies TitleRecord[],
  };
}

/** The answers as the provider wants them. */
export const identityBody = ({firstName, lastName, tel, titles, data_title, dateOfBirth, citizenId}: ValueMap) => ({
  firstName,
  lastName,
  phoneNumber: convertFormatToStr(tel),
  title: (data_title as TitleRecord[]).find(({title}) => title === titles),
  dateOfBirth: dateText(toDate(dateOfBirth) as Date),
  citizenId: convertStrToFormat(convertFormatToStr(citizenId), 'id_card'),
});
