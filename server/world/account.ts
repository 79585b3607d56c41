import type {UserDevice, UserProfile} from '@/core/records/account';

/** A profile with the fields that the mock server always sets. */
type CompleteProfile = UserProfile &
  Required<
    Pick<UserProfile, 'name' | 'user_email' | 'tel' | 'idcard' | 'isKVX' | 'rank' | 'rank_type' | 'user_registered'>
  >;

/** A user, with all data that the profile endpoint returns. */
export interface Profile extends CompleteProfile {
  /** "sell" for agents and tele-sales staff, "shared" for referrers, "buy" for members, empty for general users. */
  type_agent: 'sell' | 'shared' | 'buy' | '';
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

/** A device on which a user has signed in, with its token for push notifications. */
export interface Device extends UserDevice {
  token_noti: string;
}
