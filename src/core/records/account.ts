import type {PickedFile} from '@/core/types/files';
import type {ServerFlag} from '@/core/types/records';
import type {ReferralCommissionSummary} from './commission';
import type {MoneyValue} from './payment';

/** The profile of the signed-in user. */
export interface UserProfile {
  cuscode: string;
  name?: string;
  user_email?: string;
  tel?: string;
  idcard?: string;
  /** URL of the profile image. */
  profile_img?: string;
  file_bookbank?: string;

  // The address. `city` is the district, `district` the sub-district.
  address?: string;
  district?: string;
  city?: string;
  province?: string;
  postcode?: string;
  /** Province (`province_cur`) and district (`area_cur`) where the agent works. */
  province_cur?: string;
  area_cur?: string;

  bank?: string;
  numbookbank?: string;

  /** "sell" for agents and tele-sales staff, "shared" for referrers, "buy" for members. */
  type_agent?: string;
  /** "client" for general users. */
  type_user?: string;
  type_sub?: string;
  isKVX?: ServerFlag;
  isAcademy?: ServerFlag;
  level?: string;
  rank?: number | string;
  rank_type?: number | string;
  user_status?: number | string;
  user_registered?: string;
  /** Codes of the staff member responsible for the user (`kuv_sale`) and of the user's recruiter (`user_adviser`). */
  kuv_sale?: string;
  user_adviser?: string;

  /** Consent to storing personal data (`pdpa1`) and to the terms of the privacy notice (`pdpa2`): "yes" or "no". */
  pdpa1?: string;
  pdpa2?: string;
  card_ins?: string;
  card_ins_type_life?: string;
  signature?: string;
  need_form_agent?: ServerFlag;
  /** The broker's holidays, on which cover usually can't start. */
  holiday?: string[] | null;
}

/** Changes to the user's profile. */
export interface ProfileChange
  extends Partial<
    Pick<
      UserProfile,
      'name' | 'tel' | 'address' | 'district' | 'city' | 'province' | 'postcode' | 'bank' | 'numbookbank'
    >
  > {
  email?: string;
  /** The version of the app that the user has installed. */
  app_version?: string;
}

/**
 * Answers to the questions that the home screen asks if the profile lacks them: whether the user buys or sells insurance
 * (`type_agent`), or which broker licences the user holds.
 */
export interface ProfileAnswers extends Pick<UserProfile, 'type_agent' | 'card_ins_type_life'> {
  /** Licence for non-life insurance. */
  card_ins_type?: string;
  /** Images of the licence cards. */
  file_card_ins?: PickedFile | '';
  file_card_ins_life?: PickedFile | '';
}

/** Which chat groups are muted on a device. */
export interface ChatMutes {
  /** Comma-separated ids of the muted chat groups, or "NULL" if none is muted. */
  mute_at?: string | null;
  status_mute?: ServerFlag;
}

/** A device on which a user has signed in. */
export interface UserDevice extends ChatMutes {
  device_id: string;
  cuscode: string;
  /** The user's public key for signing in by fingerprint or face. */
  biometric_key?: string | null;
}

/** The staff member responsible for the user, and the staff members whom the user can request instead. */
export interface AdviserDetail {
  cuscode: string;
  mem: string;
  namesale: string;
  telsale: string;
  /** URL of the staff member's LINE chat. */
  line: string;
  data_sale_mem: {label: string; value: string}[];
  /** Whether the user has already requested a different staff member. A second request isn't possible. */
  status_send: ServerFlag;
  datesend: string;
}

/** A request for another staff member. */
export interface StaffRequest {
  cuscode?: string;
  /** The current staff member (`mem`), and the `value` of the new one from `data_sale_mem`. */
  present_mem?: string;
  new_mem?: string;
  /** The user's rank. */
  rank_now: UserProfile['rank_type'] | false;
}

/** Contact details of a member of the sales staff. */
export interface SalesContact {
  mem: string;
  name?: string;
  tel?: string;
  email?: string;
  /** URL of the LINE chat. */
  line_ac: string;
}

/** The person who recruited the user. */
export interface Recruiter {
  name?: string | null;
  cuscode?: string | null;
  rank_type?: string | number | null;
  /** Name of the rank. */
  n_rank?: string | number | null;
  tel?: string | null;
}

/** The user to whom the dashboard figures belong. */
export interface FigureHolder {
  cuscode?: string;
  name?: string;
  rank_type?: number | string;
  level?: string;
}

/** Points for the reward games: unused ones (`total_point`) and used ones (`total_history`). */
export interface GamePoints {
  total_point?: number | string;
  total_history?: number | string;
}

/** Sales and team size of a seller. */
export interface SellerFigures {
  sale?: MoneyValue;
  total_members?: number;
  /** Percentage of sales that are paid by instalments. */
  per_ins?: number;
}

/** Sales and earnings of a tele-sales user. */
export interface TeleFigures {
  sale?: MoneyValue;
  total_sale_list?: number;
  total_com?: MoneyValue;
  per_com?: number;
  total_comcheer?: MoneyValue;
  total_list?: number;
}

/** Figures and options for the profile screen. Each dashboard endpoint returns some of them. */
export interface Dashboard {
  profile?: FigureHolder | null;
  com?: ReferralCommissionSummary | null;
  lucky?: GamePoints | null;
  /** The user's recruiter; null for none. */
  adviser?: Recruiter | null;
  members?: SellerFigures | null;
  kvx_com?: TeleFigures | null;
  /** Whether the profile screen has a link to the campaign rankings. */
  rank_btn?: ServerFlag;
  /** Whether the user can request another staff member (see `AdviserDetail`). */
  btn_change_mem?: ServerFlag;
  /** Whether the user can share the online shop (`shared_web`) and the sign-up link for referrers (`shared_ads`). */
  shared_web?: ServerFlag;
  shared_ads?: ServerFlag;
}

/** A title (such as Mr) that users can select when they verify their identity. */
export interface TitleRecord {
  title: string;
  title_code: string;
  sex: 'M' | 'F';
}

/** The personal data with which a user verifies their identity. */
export interface IdentityRequest {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  title?: TitleRecord;
  dateOfBirth: string;
  citizenId: string;
}

/** Data read by OCR from an ID card or a car registration book. */
export interface ScannedDocument {
  title?: string | null;
  name?: string | null;
  lastname?: string | null;
  id_card?: string | null;
  birthDate?: string | null;
  /** Date of birth (`birth_day`, `birth_month` and `birth_year`). The year is in the Buddhist era. */
  birth_day?: string | null;
  birth_month?: string | null;
  birth_year?: string | null;
  address?: string | null;
  district?: string | null;
  amphoe?: string | null;
  province?: string | null;
  zipcode?: string | null;
  idcar?: string | null;
  carprovince?: string | null;
  id_motor1?: string | null;
  id_motor2?: string | null;
}
