import type {OpenRecord} from '@/core/types/records';

/** A user with everything that the profile endpoint tells of them. */
export interface Profile extends OpenRecord {
  cuscode: string;
  name: string;
  user_email: string;
  tel: string;
  idcard: string;
  address: string;
  district: string;
  city: string;
  province: string;
  postcode: string;
  /** Empty for the general public. */
  type_agent: 'sell' | 'shared' | 'buy' | '';
  type_user: '' | 'client';
  type_sub: '' | 'zorrin';
  isKVX: boolean;
  level: string;
  rank: number;
  rank_type: string;
  pdpa1: 'yes' | 'no';
  pdpa2: 'yes' | 'no';
  user_status: number;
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
