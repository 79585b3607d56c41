import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {ProfileChange, UserProfile} from '@/core/records/account';
import type {Places} from '@/core/records/job';
import type {SessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressLists, addressPatchForPostcode, type PostalTable} from '@/forms/fields/address';

type KnownContact = Pick<SessionStore, 'fullname' | 'tel' | 'email'>;

/**
 * The form values of the profile. `amphoe` is the district, `district` the sub-district. The form doesn't show `kuv_sale`
 * and `idcard`, but they are sent back to the server.
 */
export interface ProfileAnswers extends Pick<UserProfile, 'kuv_sale' | 'idcard'> {
  name: string;
  tel: string;
  email: string;
  address: string;
  zipcode: string;
  amphoe: string;
  district: string;
  province: string;
  numbookbank: string;
  bank: string;
}

/** Returns the answers that are known before the profile has loaded. */
export const initialProfileAnswers = ({fullname, tel, email}: KnownContact): ProfileAnswers => ({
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

function loadedAddress(
  {postcode = '', city = '', district = '', province = ''}: UserProfile,
  table: PostalTable,
): ValueMap {
  const address = {zipcode: postcode, amphoe: city, district, province};
  return {...address, ...addressLists(table, address)};
}

/** Returns the answers from the loaded profile, but keeps what the user has already typed. */
export const loadedProfilePatch = (
  typed: ProfileAnswers,
  known: Pick<KnownContact, 'email'>,
  profile: UserProfile,
  {provinces, bank}: Places,
): ValueMap => ({
  email: (typed.email === known.email ? profile.user_email : typed.email) ?? '',
  address: typed.address || (profile.address ?? ''),
  numbookbank: typed.numbookbank || (profile.numbookbank ?? ''),
  bank: typed.bank || (profile.bank ?? ''),
  ...(typed.zipcode ? addressPatchForPostcode(provinces, typed.zipcode) : loadedAddress(profile, provinces)),
  kuv_sale: profile.kuv_sale,
  idcard: profile.idcard,
  data_bank: bank,
});

/**
 * Groups of fields that are only valid together, such as a bank and its account number. If the user has changed one
 * field, `answersToSave` saves its whole group as it is in the form.
 */
const answerGroups: readonly (keyof ProfileAnswers)[][] = [
  ['name'],
  ['email'],
  ['tel'],
  ['address', 'zipcode', 'amphoe', 'district', 'province'],
  ['bank', 'numbookbank'],
];

/**
 * Returns the answers to save. Answers that the user hasn't changed since the profile was loaded are replaced by the
 * server's latest values, as another device or the staff may have changed them.
 */
export function answersToSave(
  profile: UserProfile,
  places: Places,
  answers: ProfileAnswers,
  loaded: Partial<ProfileAnswers>,
): ProfileAnswers {
  const known = {fullname: profile.name ?? '', tel: profile.tel ?? '', email: profile.user_email ?? ''};
  const latest = {
    ...initialProfileAnswers(known),
    ...loadedProfilePatch(initialProfileAnswers(known), known, profile, places),
  };
  const unchangedKeys = answerGroups.filter((keys) => keys.every((key) => answers[key] === loaded[key])).flat();
  return {...answers, ...Object.fromEntries(unchangedKeys.map((key) => [key, latest[key]]))};
}

/** Returns the loaded answers without those that the user has changed since. */
export const unchangedAnswers = (loaded: ValueMap, answers: ValueMap): ValueMap =>
  Object.fromEntries(Object.entries(loaded).filter(([key, value]) => answers[key] === value));

/** Returns the request bodies for the main API and the back office. Some of their field names differ. */
export function profileBodies(answers: ProfileAnswers, cuscode: string | null) {
  const {name, email, address, district, amphoe: city, province, zipcode: postcode, bank, numbookbank} = answers;
  const shared: ProfileChange = {
    name,
    tel: convertFormatToStr(answers.tel),
    address,
    district,
    city,
    province,
    postcode,
  };
  return {
    profile: {...shared, email, bank, numbookbank} satisfies ProfileChange,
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
