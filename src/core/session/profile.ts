import {isSet} from '@/core/forms/given';
import {checkTeleSale} from '@/core/lib/account/customerCode';
import type {UserProfile} from '@/core/records/account';
import type {ResponseEnvelope} from '@/core/types/records';
import type {SessionFields, SessionRecord} from './sessionStore';

const AGENT_LEVELS = ['platinum', 'elite', 'gold'];
const SHARED_KEYS = [
  'cuscode',
  'profile_img',
  'file_bookbank',
  'tel',
  'type_user',
  'type_sub',
  'kuv_sale',
  'rank_type',
  'user_adviser',
  'type_agent',
  'card_ins_type_life',
  'pdpa1',
  'pdpa2',
  'isAcademy',
  'card_ins',
  'user_registered',
  'idcard',
  'province_cur',
  'area_cur',
  'signature',
] as const satisfies readonly (keyof SessionFields & keyof UserProfile)[];

/** Returns the address on one line. The spaces around missing parts are kept. */
const addressLine = (profile: UserProfile) =>
  (['address', 'district', 'city', 'province', 'postcode'] as const).map((part) => profile[part] || '').join(' ');

/** Returns the fields that `SessionStore.updateProfile` reloads while the user is signed in. */
export const changeableFields = (profile: UserProfile): SessionFields => ({
  fullname: profile.name,
  email: profile.user_email,
  tel: profile.tel,
  profile_img: profile.profile_img,
  file_bookbank: profile.file_bookbank,
  address: addressLine(profile),
  province_cur: profile.province_cur,
  area_cur: profile.area_cur,
  signature: profile.signature,
  need_form_agent: isSet(profile.need_form_agent),
  need_khet: profile.province_cur === 'กรุงเทพมหานคร' && !profile.area_cur,
});

/** The chat server's responses about the user's groups and unread messages; `undefined` for a failed request. */
export type ChatResponses = [
  groups?: ResponseEnvelope<unknown>,
  unread?: ResponseEnvelope<{totalUnreadCount?: number}>,
];

export const chatFields = ([groups, unread]: ChatResponses) => ({
  knowsChat: Boolean(groups?.success),
  showChat: Boolean(groups?.success && Array.isArray(groups.result) && groups.result.length),
  unread: (unread?.success && unread.result?.totalUnreadCount) || 0,
});

/**
 * Returns the fields that the session store sets after restoring a session or signing in. Values from the profile
 * override those from the stored session record.
 */
export const signedInFields = (
  sessionRecord: SessionRecord,
  profile: UserProfile,
  chat: ChatResponses,
): SessionFields => ({
  ...sessionRecord,
  ...Object.fromEntries(SHARED_KEYS.map((key) => [key, profile[key]])),
  ...changeableFields(profile),
  holiday: profile.holiday ?? [],
  user_level: profile.level,
  user_status: Number(profile.user_status),
  rank: Number(profile.rank),
  isTele: checkTeleSale(profile.cuscode),
  isKVX: isSet(profile.isKVX),
  isTeam: profile.type_agent === 'shared',
  isMember: profile.type_agent === 'buy',
  agent_class: !isSet(profile.isKVX) && AGENT_LEVELS.includes(profile.level ?? '') && profile.type_agent === 'sell',
  pdpa: profile.pdpa1 === 'yes' && profile.pdpa2 === 'yes',
  ...chatFields(chat),
});

/**
 * Returns the first screen after the app's start or a sign-in. This is the consent screen (`Policy`) if `pdpa1` or
 * `pdpa2` is "no", but not if they are missing.
 */
export const firstRoute = (profile: Pick<UserProfile, 'pdpa1' | 'pdpa2' | 'type_agent'>) => {
  if (profile.pdpa1 === 'no' || profile.pdpa2 === 'no') return 'Policy';
  return profile.type_agent === 'shared' ? 'TeamDrawer' : 'MainDrawer';
};
