import {settings} from '@/core/config';
import type {SharedLink} from '@/platform/shareLink';

/** The user who sends an invitation. */
export interface Inviter {
  cuscode: string;
  tel: string;
  name: string;
  /** Set if the invited person is to become a referrer. */
  shared?: unknown;
}

/** The page that an invitation opens: `register` is the sign-up form, `member` also introduces the company. */
export type SignUpPage = 'register' | 'member';

const lines = (...texts: string[]) => `${texts.join('\n')}\n\n`;
const nameLine = ({name}: Inviter) => `🔸ผู้แนะนำ: ${name}`;
const codeLine = ({cuscode}: Inviter) => `🔸รหัสผู้แนะนำ: ${cuscode}`;
const phoneLine = ({tel}: Inviter) => `📱เบอร์โทร: ${tel}`;

/** Returns an invitation to sign up, with the inviter's code in its URL. */
export const signUpLinkAndMessage = (user: Inviter, page: SignUpPage = 'member'): SharedLink => ({
  url: `${settings.webSite}/${page}?uid=${encodeURIComponent(user.cuscode)}${user.shared ? '&t=2' : ''}`,
  message: lines('📌กดสมัครสมาชิกตามลิงค์นี้📌', nameLine(user), codeLine(user), phoneLine(user)),
});

/** Returns a link to the online shop, with the user's code in its URL. */
export const shopLinkAndMessage = (user: Inviter): SharedLink => ({
  url: `${settings.onlineShop}/${encodeURIComponent(user.cuscode)}`,
  message: lines('📌แชร์ลิ้งค์ขายประกันออนไลน์📌', '🔸ประกันรถ ประกันเดินทาง', codeLine(user), phoneLine(user)),
});

/** Returns an invitation to the customers' app, whose URL comes from the server. */
export const appLinkAndMessage = (user: Inviter, url: string): SharedLink => ({
  url,
  message: lines(
    '📌ดาวน์โหลดได้แล้ววันนี้',
    '🔸แอปพลิเคชัน "คูฟ ประกันรถ"',
    '🔸สำหรับสมาชิกคูฟซื้อใช้เอง',
    '🔸ซื้อประกันง่ายๆ พร้อมสิทธิพิเศษ',
    nameLine(user),
    codeLine(user),
    phoneLine(user),
  ),
});
