import {accounts, PASSWORD} from '../accounts';
import {escaped} from '../drawing/svg';
import type {Job} from '../world/job';
import {customersOf} from '../world/lifeApplication';
import {money} from '../world/money';
import type {Invoice} from '../world/paid';

/** Creates a simple web page. `content` is HTML. */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="th"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escaped(title)}</title>
<style>
body{font:18px/1.6 sans-serif;margin:0;color:#333;background:#f6f6f6}
header{background:#ee363a;color:#fff;padding:16px 24px;font-weight:700}
main{max-width:640px;margin:24px auto;padding:24px;background:#fff;border-radius:12px}
button{font:inherit;color:#fff;background:#ee363a;border:0;border-radius:8px;padding:10px 24px}
li{margin:16px 0}
</style>
<header>คูฟ อินชัวรันส์ โบรคเกอร์</header><main><h1>${escaped(title)}</h1>${content}</main></html>`;

/** Titles of the placeholders for external pages, keyed by the first segment of the path. */
export const externalPages: Record<string, string> = {
  track: 'ติดตามพัสดุ',
  paper: 'ดูเอกสาร',
  directions: 'เส้นทาง',
  shop: 'ร้านค้าออนไลน์',
  'customer-app': 'แอปพลิเคชันสำหรับลูกค้า',
  'store-ios': 'App Store',
  'store-android': 'Google Play',
  'guide-video': 'วิดีโอแนะนำการใช้งาน',
  'contact-us': 'ติดต่อเรา',
  register: 'สมัครนายหน้า',
  member: 'สมัครสมาชิก',
  news: 'ข่าวสาร',
  line: 'ติดต่อทาง LINE',
  meeting: 'ประชุมออนไลน์',
};

export const externalPage = (title: string, address: string) =>
  page(title, `<p>ระบบจำลองเปิดหน้านี้ด้วยที่อยู่</p><p><code>${escaped(address)}</code></p>`);

/** Returns a page that displays the image version of a PDF, as web views on Android can't display PDFs. */
export const viewerPage = (address: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><title>ดูเอกสาร</title>
  <body style="margin:0"><img alt="" style="width:100%" src="${escaped(address.replace(/\.pdf$/i, '.png'))}">`;

export const homePage = () =>
  page(
    'ระบบจำลองของคูฟ',
    `<p><a href="/bank">ธนาคารจำลอง</a> สำหรับจ่าย Thai QR</p><p>บัญชีทดลอง รหัสผ่าน <code>${PASSWORD}</code></p>
    <ul>${accounts.map(({cuscode, kind}) => `<li><code>${cuscode}</code> ${escaped(kind)}</li>`).join('')}</ul>`,
  );

const payForm = ({reference, quo_num, amount}: Invoice) =>
  `<form method="post" action="/pay/${encodeURIComponent(reference)}">
  <p>ใบเสนอราคา ${escaped(quo_num)}<br>ยอดชำระ <b>${money(amount)} บาท</b></p><button>ชำระเงิน</button></form>`;

export const cardPage = (invoice: Invoice) => page('ชำระเงินด้วยบัตรเครดิต', payForm(invoice));

/** Returns the page on which customers sign a life insurance application, with a link to the document. */
export const signPage = (job: Job) =>
  page(
    'ลงลายมือชื่อออนไลน์',
    `<p>ใบคำขอ ${escaped(job.quo_num)} <a href="/documents/application/${encodeURIComponent(job.quo_num)}.pdf">ดูเอกสาร</a></p>
    <ul>${customersOf(job)
      .map(({who, name}) => `<li>${escaped(who)} <b>${escaped(name)}</b></li>`)
      .join('')}</ul>
    <form method="post" action="/sign/${encodeURIComponent(job.quo_num)}"><button>ลงลายมือชื่อ</button></form>`,
  );

export const signedPage = () => page('ลงลายมือชื่อเรียบร้อยแล้ว', '<p>กลับไปที่แอปพลิเคชันเพื่อทำรายการต่อ</p>');

/** Returns the page on which testers pay the Thai QR codes that the app displays. */
export const bankPage = (invoices: readonly Invoice[]) =>
  page(
    'ธนาคารจำลอง',
    invoices.length
      ? `<p>รายการที่รอการชำระเงิน</p><ul>${invoices.map((invoice) => `<li>${payForm(invoice)}</li>`).join('')}</ul>`
      : '<p>ไม่มีรายการรอชำระ เปิดหน้าชำระเงินแบบสแกนจ่ายในแอปก่อน</p>',
  );
