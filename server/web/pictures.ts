/*
 * Draws the pictures that the web server offers, most of them as SVG text that is rendered to PNG
 * data. `pictureAt` is the way in: it answers from a cache shared by all requests and calls `draw`
 * only for a path it has not kept yet. `draw` reduces the path to its last folder and file name,
 * then tries known names and folders in a fixed order. The first match decides, so the order of
 * its lines is part of the behaviour.
 */
import {colourOf, logoPicture, namedLogoPicture, portrait} from '../drawing/logos';
import {renderPng, svg, svgText} from '../drawing/svg';
import {campaignPictures} from './campaignPictures';
import {gameBackground, rewardPicture} from './gamePictures';
import {newsPictures} from './newsPictures';

/**
 * Sizes follow the shape of the image, while the left margin stays at 48. At the default 750 ×
 * 360, `side` is min(360, 375) = 360, so the title has size 57.6. At 800 × 1130, it is min(1130,
 * 400) = 400 and the title has size 64. The title also selects the background colour, so banners
 * with the same title share it.
 */
const banner = (title: string, line: string, width = 750, height = 360) => {
  // Limits the font size, so that the texts also fit into portrait images.
  const side = Math.min(height, width / 2);
  return renderPng(
    svg(
      width,
      height,
      `<rect width="${width}" height="${height}" fill="${colourOf(title)}"/>
      <circle cx="${width * 0.9}" cy="${height * 0.2}" r="${height * 0.45}" fill="#FFFFFF" opacity="0.14"/>
      <circle cx="${width * 0.78}" cy="${height * 0.95}" r="${height * 0.35}" fill="#FFFFFF" opacity="0.1"/>
      ${svgText({text: title, x: 48, y: height * 0.3, size: side * 0.16, bold: true, colour: '#FFFFFF'})}
      ${svgText({text: line, x: 48, y: height * 0.3 + side * 0.26, size: side * 0.09, colour: '#FFFFFF'})}`,
    ),
    width,
  );
};

/** Draws a photo of a car on the road. The whole car stays visible, however the app crops the image. */
const carPhoto = () =>
  renderPng(
    svg(
      900,
      1500,
      `<rect width="900" height="1500" fill="#CFE6F5"/>
      <circle cx="700" cy="300" r="80" fill="#FFF3C4"/>
      <path d="M0 700 Q150 560 330 660 T640 620 T900 690 V900 H0Z" fill="#9CC8A4"/>
      <rect y="820" width="900" height="680" fill="#8E949E"/>
      <path d="M0 1180h140v16H0zM260 1180h220v16H260zM600 1180h220v16H600z" fill="#F4F5F7"/>
      <ellipse cx="450" cy="962" rx="330" ry="26" fill="#5F646D"/>
      <path d="M150 900 Q140 800 240 784 L330 680 Q350 656 390 656 H560 Q596 656 620 684 L690 780 Q760 792 764 860 V900 Q764 926 740 926 H176 Q152 926 150 900Z" fill="#EE363A"/>
      <path d="M290 780 L354 702 Q362 692 378 692 H440 V780ZM466 692 H550 Q570 692 582 708 L636 780 H466Z" fill="#E4F3FB"/>
      <path d="M716 812h44q6 30 4 40h-40zM152 830h34v34h-36z" fill="#FFD98A"/>
      <g fill="#2B2E35"><circle cx="280" cy="920" r="62"/><circle cx="630" cy="920" r="62"/></g>
      <g fill="#C9CDD4"><circle cx="280" cy="920" r="30"/><circle cx="630" cy="920" r="30"/></g>`,
    ),
    900,
  );

/** Draws one card of each type that can be charged online. */
const cards = () =>
  renderPng(
    svg(
      750,
      180,
      Object.entries({VISA: '#1A3C8C', MASTERCARD: '#3B3F46', JCB: '#2E9E6B'})
        .map(
          ([name, colour], index) =>
            `<g transform="translate(${20 + index * 242} 16)"><rect width="226" height="148" rx="16" fill="${colour}"/>
            <circle cx="206" cy="16" r="80" fill="#FFFFFF" opacity="0.1"/>
            <rect x="20" y="24" width="40" height="30" rx="6" fill="#FFD98A"/>
            ${svgText({text: name, x: 20, y: 92, size: 30, bold: true, colour: '#FFFFFF'})}</g>`,
        )
        .join(''),
    ),
    1500,
  );

/**
 * Fragments in the 120 × 150 coordinates that `gift` sets up. They have no `svg` element of their
 * own and rely on `gift` for the background.
 */
const giftShapes: Record<string, string> = {
  GIFT01: `<path d="M48 30h24v14H48z" fill="#2B2E35"/><rect x="40" y="46" width="40" height="78" rx="9" fill="#698FF2"/>
    <path d="M40 84h40v10H40z" fill="#FFFFFF" opacity="0.6"/>`,
  GIFT02: `<path d="M60 76v38a9 9 0 0 1-18 0" fill="none" stroke="#2B2E35" stroke-width="5" stroke-linecap="round"/>
    <path d="M16 78a44 44 0 0 1 88 0q-11-9-22 0-11-9-22 0-11-9-22 0-11-9-22 0z" fill="#EE363A"/>`,
  GIFT03: `<path d="M54 34h12v18H54z" fill="#8E949E"/><rect x="20" y="50" width="80" height="48" rx="10" fill="#2B2E35"/>
    <circle cx="60" cy="74" r="17" fill="#8E949E"/><circle cx="60" cy="74" r="9" fill="#698FF2"/>
    <circle cx="88" cy="62" r="4" fill="#EE363A"/>`,
};

/**
 * An unknown code gives the bare background instead of `undefined`, so a path in the gift folder
 * always leads to an image.
 */
const gift = (code: string) =>
  renderPng(svg(120, 150, `<rect width="120" height="150" fill="#FFF1E6"/>${giftShapes[code] ?? ''}`), 240);

/**
 * The keys are file names without their ending, and they match in whatever folder the path names.
 * Each tuple is spread into the parameters of `banner`, so its order must stay the same as theirs.
 * Entries without a size get 750 × 360.
 */
const banners: Record<string, [title: string, line: string, width?: number, height?: number]> = {
  campaign1: ['แคมเปญชั้น 1', 'เบี้ยเริ่มต้น 11,900 บาท', 800, 1130],
  campaign2: ['แคมเปญชั้น 2+', 'เบี้ยเริ่มต้น 6,500 บาท', 800, 1130],
  guide1: ['เริ่มต้นใช้งาน', 'วิดีโอแนะนำ'],
  guide2: ['เช็คเบี้ยออโต้', 'วิดีโอแนะนำ'],
  guide3: ['แจ้งงาน', 'วิดีโอแนะนำ'],
  ocr_preview2: ['ตัวอย่างบัตรประชาชน', 'วางบัตรให้เต็มกรอบ เห็นตัวอักษรชัดเจน'],
  ocr_bookcar: ['ตัวอย่างสมุดรถ', 'ถ่ายหน้ารายการจดทะเบียนให้เต็มหน้า'],
  example_idcard2: ['สำเนาบัตรประชาชน', 'เซ็นสำเนาถูกต้องทุกครั้ง'],
  'carcap-thaisri': ['ตัวอย่างรูปถ่ายรถ', 'ถ่ายให้ครบ 8 มุม'],
  'carcap-asia': ['ตัวอย่างรูปถ่ายรถ', 'ถ่ายให้ครบ 8 มุม'],
};

/**
 * The key is the path as received, before decoding. Entries are never removed, so a picture stays
 * as first drawn until the process ends.
 */
const cache = new Map<string, Buffer>();

/** Returns the image for the path of a URL, or `undefined` if there is none. Images are cached. */
export function pictureAt(path: string): Buffer | undefined {
  if (!cache.has(path)) {
    const picture = draw(path);
    // A path without a picture is not stored, so `draw` runs again the next time it is requested.
    if (!picture) return undefined;
    cache.set(path, picture);
  }
  return cache.get(path);
}

function draw(path: string): Buffer | undefined {
  // Decoding comes first, so that names with Thai letters or spaces arrive readable. Only the last
  // two segments count: "/asset/commission/12.png" gives the folder "commission" and the name
  // "12". If the pattern doesn't match, both are empty and no case below is meant to apply.
  const [, folder = '', name = ''] = decodeURIComponent(path).match(/([^/]+)\/([^/]+)\.(?:png|jpg)$/) ?? [];
  // Tests on the name alone come before those on the folder, so "logo/carcap.png" gives the car
  // photo and not a logo.
  if (campaignPictures[name]) return campaignPictures[name]();
  if (newsPictures[name]) return newsPictures[name]();
  if (name === 'carcap') return carPhoto();
  if (name === 'creditcard3') return cards();
  if (banners[name]) return banner(...banners[name]);
  if (folder === 'gift') return gift(name);
  if (folder === 'logo') return logoPicture(name);
  if (folder === 'named-logo') return namedLogoPicture(name);
  if (folder === 'portrait') return portrait(name);
  if (folder === 'commission') return banner('โอนค่าคอมแล้ว', `สัปดาห์ ${name}`, 600, 900);
  if (folder === 'reward') return rewardPicture(name);
  if (name === 'bg_splashscreen') return gameBackground();
  if (folder === 'film-coupon') return banner('คูปองติดฟิล์ม', `รหัส ${name}`, 750, 1100);
  // Cuts off the six letters of "coupon" and shows the rest as the amount: "coupon100" becomes a
  // coupon for 100 baht. Files in the folder "film-coupon" never get here, because the line above
  // has already taken them.
  if (name.startsWith('coupon')) return banner(`คูปอง ${name.slice(6)} บาท`, 'สำหรับสมาชิกใหม่', 712, 400);
  return undefined;
}
