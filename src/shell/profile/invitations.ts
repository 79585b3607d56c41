import {settings} from '@/core/config';
import type {SharedLink} from '@/platform/shareLink';

/** The one who invites. */
export interface Inviter {
  cuscode: string;
  tel: string;
  name: string;
  /** The invited becomes a referrer, too. */
  shared?: unknown;
}

/** The page on which the invited signs up, or first reads about the company. */
export type SignUpPage = 'register' | 'member';

const lines = (...texts: string[]) => `${texts.join('\n')}\n\n`;
const nameLine = ({name}: Inviter) => `🔸ผู้แนะนำ: ${name}`;
const codeLine = ({cuscode}: Inviter) => `🔸รหัสผู้แนะนำ: ${cuscode}`;
const phoneLine = ({tel}: Inviter) => `📱เบอร์โทร: ${tel}`;

/** Invites to sign up under the user. */
export const signUpLink = (user: Inviter, page: SignUpPage = 'member'): SharedLink => ({
  url: `${settings.webSite}/${page}?uid=${encodeURIComponent(user.cuscode)}${user.shared ? '&t=2' : ''}`,
  message: lines('📌กดสมัครสมาชิกตามลิงค์นี้📌', nameLine(user), codeLine(user), phoneLine(user)),
});

/** Leads to the web shop, whose sales count for the user. */
export const shopLink = (user: Inviter): SharedLink => ({
  url: `${settings.onlineShop}/${encodeURIComponent(user.cuscode)}`,
  message: lines('📌แชร์ลิ้งค์ขายประกันออนไลน์📌', '🔸ประกันรถ ประกันเดินทาง', codeLine(user), phoneLine(user)),
});

/** Invites to the customers' app; the server makes the address. */
export const appLink = (user: Inviter, url: string): SharedLink => ({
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
