import type {UserProfile} from '@/core/records/account';

/** A user, with all data that the profile endpoint returns. */
export interface Profile extends UserProfile {
  name: string;
  user_email: string;
  tel: string;
  idcard: string;
  /** "sell" for agents and tele-sales staff, "shared" for referrers, "buy" for members, empty for general users. */
  type_agent: 'sell' | 'shared' | 'buy' | '';
  isKVX: boolean;
  rank: number;
  rank_type: string;
  user_registered: string;
  title?: string;
  birthDate?: string;
  app_version?: string;
  /** Whether the home screen offers a welcome coupon until the user has collected it. */
  welcome?: boolean;
  /** Whether the home screen asks for the user's broker licences (`ask_card`) or type of user (`ask_member`). */
  ask_card?: boolean;
  ask_member?: boolean;
  /** When the user requested a different contact person at the broker. */
  adviser_asked?: string;
  /** When the user requested a higher rank because of their sales. */
  rank_asked_sale?: string;
  /** When the user requested a higher rank because of their licence card. */
  rank_asked_card?: string;
}

export interface Account {
  password: string;
  profile: Profile;
}

export interface Session {
  cuscode: string;
  expires: number;
}

/** A device on which a user has signed in. */
export interface Device {
  device_id: string;
  cuscode: string;
  token_noti: string;
  biometric_key: string;
  /** Ids of the muted chat groups, separated by commas, or "NULL" if there are none. */
  mute_at: string;
  status_mute: 0 | 1;
}
