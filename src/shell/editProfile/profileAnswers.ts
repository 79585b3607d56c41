import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {UserProfile} from '@/core/records/account';
import type {Places} from '@/core/records/job';
import type {SessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressLists, addressOfPostcode, type PostalTable} from '@/forms/fields/address';

type Known = Pick<SessionStore, 'fullname' | 'tel' | 'email'>;

/** What the app knows before the profile has come. */
export const startOfProfile = ({fullname, tel, email}: Known): ValueMap => ({
  name: fullname,
  tel: convertStrToFormat(tel, 'phone_number'),
  email,
  address: '',
  zipcode: '',
  amphoe: '',
  district: '',
  province: '',
  numbookbank: '',
  bank: '',
});

function addressOf(
  {postcode = '', city = '', district = '', province = ''}: UserProfile,
  table: PostalTable,
): ValueMap {
  const address = {zipcode: postcode, amphoe: city, district, province};
  return {...address, ...addressLists(table, address)};
}

/** The loaded profile as answers. What the user typed after a load that failed stays. */
export const loadedAnswers = (
  typed: ValueMap,
  known: Pick<Known, 'email'>,
  profile: UserProfile,
  {provinces, bank}: Places,
): ValueMap => ({
  email: (typed.email === known.email ? profile.user_email : typed.email) ?? '',
  address: typed.address || (profile.address ?? ''),
  numbookbank: typed.numbookbank || (profile.numbookbank ?? ''),
  bank: typed.bank || (profile.bank ?? ''),
  ...(typed.zipcode ? addressOfPostcode(provinces, typed.zipcode) : addressOf(profile, provinces)),
  kuv_sale: profile.kuv_sale,
  idcard: profile.idcard,
  data_bank: bank,
});

/** The answers as the main API and the back office each want them. */
export function savedProfile(answers: ValueMap, cuscode: string | null) {
  const {name, email, address, district, amphoe: city, province, zipcode: postcode, bank, numbookbank} = answers;
  const shared = {name, tel: convertFormatToStr(answers.tel), address, district, city, province, postcode};
  return {
    profile: {...shared, email, bank, numbookbank},
    backOffice: {
      ...shared,
      cuscode,
      user_email: email,
      salemem: answers.kuv_sale,
      idcard: answers.idcard,
      gobalcurrent_userlogin: cuscode,
      send_from: 'app',
      interface_cus_type: 'update_cus',
    },
  };
}
