import type {Mark} from '@/core/types/records';
import type {ReferralCommissionSummary} from './commission';
import type {MoneyValue} from './payment';

/** Who is signed in, as the server knows them. */
export interface UserProfile {
  cuscode: string;
  name?: string;
  user_email?: string;
  tel?: string;
  idcard?: string;
  /** Picture addresses. */
  profile_img?: string;
  file_bookbank?: string;

  // The address. The district is a part of the city.
  address?: string;
  district?: string;
  city?: string;
  province?: string;
  postcode?: string;
  /** Where they work. */
  province_cur?: string;
  area_cur?: string;

  bank?: string;
  numbookbank?: string;

  /** "sell" for agents, "shared" for referrers, "buy" for members. */
  type_agent?: string;
  /** "client" for general users. */
  type_user?: string;
  type_sub?: string;
  isKVX?: Mark;
  isAcademy?: Mark;
  level?: string;
  rank?: number | string;
  rank_type?: number | string;
  user_status?: number | string;
  user_registered?: string;
  /** Codes of the staff member who looks after them, and of whoever brought them in. */
  kuv_sale?: string;
  user_adviser?: string;

  /** What they have agreed to: "yes" or "no". */
  pdpa1?: string;
  pdpa2?: string;
  card_ins?: string;
  card_ins_type_life?: string;
  signature?: string;
  need_form_agent?: Mark;
  /** Days on which no cover begins. */
  holiday?: string[] | null;
}

/** A device on which a user has signed in. */
export interface UserDevice {
  device_id?: string;
  /** The ids of the muted chat groups, joined by ",". */
  mute_at?: string | null;
  status_mute?: Mark;
}

/** The staff member who looks after the user, and those who could. */
export interface AdviserDetail {
  cuscode: string;
  mem: string;
  namesale: string;
  telsale: string;
  /** A chat address. */
  line: string;
  data_sale_mem: {label: string; value: string}[];
  /** An earlier request stops a new one. */
  status_send: Mark;
  datesend: string;
}

/** Someone of the staff who look after agents. */
export interface SalesContact {
  mem: string;
  name?: string;
  tel?: string;
  email?: string;
  /** A chat address. */
  line_ac: string;
}

/** The one who brought the user in. */
export interface Referrer {
  name?: string | null;
  cuscode?: string | null;
  rank_type?: string | number | null;
  /** The name of the rank. */
  n_rank?: string | number | null;
  tel?: string | null;
}

/** A user as their figures name them. */
export interface FigureHolder {
  cuscode?: string;
  name?: string;
  rank_type?: number | string;
  level?: string;
}

/** The points for the reward games. */
export interface GamePoints {
  total_point?: number | string;
  total_history?: number | string;
}

/** Sales and team. */
export interface SellerFigures {
  sale?: MoneyValue;
  total_members?: number;
  /** How many per cent are paid by instalments. */
  per_ins?: number;
}

/** What a seller by telephone has sold and earned. */
export interface TeleFigures {
  sale?: MoneyValue;
  total_sale_list?: number;
  total_com?: MoneyValue;
  per_com?: number;
  total_comcheer?: MoneyValue;
  total_list?: number;
}

/** What the profile tells of its user. Each kind of user gets a part of it. */
export interface Dashboard {
  profile?: FigureHolder | null;
  com?: ReferralCommissionSummary | null;
  lucky?: GamePoints | null;
  /** Null when there is none. */
  adviser?: Referrer | null;
  members?: SellerFigures | null;
  kvx_com?: TeleFigures | null;
  /** The user's place among the sellers is shown. */
  rank_btn?: Mark;
  /** Another staff member can be asked for. */
  btn_change_mem?: Mark;
  /** What the user can share: the shop, and the sign-up of referrers. */
  shared_web?: Mark;
  shared_ads?: Mark;
}

/** A title that the identity check knows. */
export interface TitleRecord {
  title: string;
  title_code: string;
  sex: 'M' | 'F';
}

/** What can be read off an ID card, or off a car's registration book. */
export interface ReadPaper {
  title?: string | null;
  name?: string | null;
  lastname?: string | null;
  id_card?: string | null;
  birthDate?: string | null;
  /** The year is of the Buddhist era. */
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
