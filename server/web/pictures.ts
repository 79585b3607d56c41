import {drawn, textMark} from '../world/document';

const colours = ['#EE363A', '#698FF2', '#2E9E6B', '#F08A24', '#8A5CC2', '#1E8FA8'];

/** The same text always gets the same colour. */
const colourOf = (text: string) =>
  colours[[...text].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % colours.length];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** The first consonant or letter: a Thai name may begin with a vowel sign. */
const initial = (name: string) => name.match(/[ก-ฮA-Za-z0-9]/)?.[0] ?? '•';

const logo = (name: string) =>
  drawn(
    svg(
      120,
      120,
      `<rect width="120" height="120" rx="28" fill="${colourOf(name)}"/>${textMark({text: initial(name), x: 0, y: 16, size: 84, bold: true, colour: '#FFFFFF', width: 120, align: 'center'})}`,
    ),
    240,
  );

const banner = (title: string, line: string, width = 750, height = 360) =>
  drawn(
    svg(
      width,
      height,
      `<rect width="${width}" height="${height}" fill="${colourOf(title)}"/>
      <circle cx="${width * 0.9}" cy="${height * 0.2}" r="${height * 0.45}" fill="#FFFFFF" opacity="0.14"/>
      <circle cx="${width * 0.78}" cy="${height * 0.95}" r="${height * 0.35}" fill="#FFFFFF" opacity="0.1"/>
      ${textMark({text: title, x: 48, y: height * 0.3, size: height * 0.16, bold: true, colour: '#FFFFFF'})}
      ${textMark({text: line, x: 48, y: height * 0.56, size: height * 0.09, colour: '#FFFFFF'})}`,
    ),
    width,
  );

const known: Record<string, [title: string, line: string, width?: number, height?: number]> = {
  news1: ['ประกันรถชั้น 1', 'ผ่อน 0% นาน 10 งวด'],
  news2: ['เดินทางอุ่นใจ', 'คุ้มครองทุกทริปทั่วโลก'],
  news3: ['อบรมตัวแทนใหม่', 'เรียนออนไลน์ ฟรีทุกเดือน'],
  campaign1: ['แคมเปญชั้น 1', 'เบี้ยเริ่มต้น 11,900 บาท', 800, 1130],
  campaign2: ['แคมเปญชั้น 2+', 'เบี้ยเริ่มต้น 6,500 บาท', 800, 1130],
  guide1: ['เริ่มต้นใช้งาน', 'วิดีโอแนะนำ'],
  guide2: ['เช็คเบี้ยออโต้', 'วิดีโอแนะนำ'],
  guide3: ['แจ้งงาน', 'วิดีโอแนะนำ'],
  ocr_preview2: ['ตัวอย่างบัตรประชาชน', 'วางบัตรให้เต็มกรอบ เห็นตัวอักษรชัดเจน'],
  ocr_bookcar: ['ตัวอย่างสมุดรถ', 'ถ่ายหน้ารายการจดทะเบียนให้เต็มหน้า'],
  creditcard3: ['บัตรที่เข้าร่วมรายการ', 'VISA  MASTERCARD  JCB', 750, 180],
  example_idcard2: ['สำเนาบัตรประชาชน', 'เซ็นสำเนาถูกต้องทุกครั้ง'],
  'carcap-thaisri': ['ตัวอย่างรูปถ่ายรถ', 'ถ่ายให้ครบ 8 มุม'],
  'carcap-asia': ['ตัวอย่างรูปถ่ายรถ', 'ถ่ายให้ครบ 8 มุม'],
  carcap: ['ตัวอย่างรูปถ่ายรถ', 'ถ่ายให้ครบ 8 มุม'],
};

const cache = new Map<string, Buffer>();

/** Draws the picture of an address on the file store; nothing when there is none. */
export function pictureAt(path: string): Buffer | undefined {
  if (!cache.has(path)) {
    const picture = draw(path);
    if (!picture) return undefined;
    cache.set(path, picture);
  }
  return cache.get(path);
}

function draw(path: string): Buffer | undefined {
  const [, folder = '', name = ''] = decodeURIComponent(path).match(/([^/]+)\/([^/]+)\.(?:png|jpg)$/) ?? [];
  if (known[name]) return banner(...known[name]);
  if (folder === 'logo') return logo(name);
  if (folder === 'reward') return banner(name === 'empty' ? 'ไม่ได้รางวัล' : `รางวัล ${name}`, 'เกมส์ลุ้นโชค', 400, 400);
  if (folder === 'film-coupon') return banner('คูปองติดฟิล์ม', `รหัส ${name}`, 750, 1100);
  if (name.startsWith('coupon')) return banner(`คูปอง ${name.slice(6)} บาท`, 'สำหรับสมาชิกใหม่', 712, 400);
  return undefined;
}
