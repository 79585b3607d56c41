import type {UserProfile} from '@/core/records/account';

/** A user with everything that the profile endpoint tells of them. */
export interface Profile extends UserProfile {
  name: string;
  user_email: string;
  tel: string;
  idcard: string;
  /** Empty for the general public. */
  type_agent: 'sell' | 'shared' | 'buy' | '';
  isKVX: boolean;
  rank: number;
  rank_type: string;
  user_registered: string;
  title?: string;
  birthDate?: string;
  app_version?: string;
  /** A new member is offered a coupon. */
  welcome?: boolean;
  /** What the home screen asks for. */
  ask_card?: boolean;
  ask_member?: boolean;
  /** When another staff member, or a higher rank by sales or by card, was asked for. */
  adviser_asked?: string;
  rank_asked_sale?: string;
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

/** A device on which a user signed in. */
export interface Device {
  device_id: string;
  cuscode: string;
  token_noti: string;
  biometric_key: string;
  /** Ids of the muted chat groups joined by ",", or "NULL". */
  mute_at: string;
  status_mute: 0 | 1;
}
