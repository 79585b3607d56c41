/** Draws the app's icons. Each file is named after the icon's key in the theme's icon table. */
import {join} from 'node:path';
import {carFrom} from './lib/carViews';
import {at, badge, bahtCoin, centredText, circle, coin, disc, searched} from './lib/compose';
import {documentOf, inked, plain, RED, type Tone, tinted, tone, WHITE} from './lib/paint';
import {
  bars,
  box,
  burningHouse,
  cardByMonth,
  commission,
  editing,
  fileOf,
  headAndShoulders,
  healthyHeart,
  leaf,
  luckyWheel,
  medal,
  penAndSignature,
  people,
  promptPay,
  renewed,
  risingSalesChart,
  sheet,
  staff,
  stagesWithCheckMarks,
  strokedPath,
  thaiQrHeading,
} from './lib/signs';
import {writePicture} from './lib/writePicture';

/**
 * Composes SVG fragments into icons and writes each one as a picture under the icons folder, which
 * is found relative to this script and not to the working directory. Helpers from `compose`,
 * `signs`, `paint` and `carViews` return fragments drawn on a square of 256 units. The `sized`
 * wrappers attach a size in points without touching the fragment. The table is filled while the
 * module loads, so every fragment exists before the last statement wraps them in documents and
 * starts the writing.
 */
const folder = join(__dirname, '../../src/resource/icons');

/** An icon with its size in points. */
interface Icon {
  /**
   * An SVG fragment without the enclosing document. It is 256 units high whatever the icon's size,
   * and 256 units wide if the icon is square. A wider icon gets more units across, so a square
   * drawing has to be shifted to stay in the middle.
   */
  drawing: string;
  width: number;
  height: number;
}

/**
 * Works in two steps: the size comes first and gives a function that can be reused for many
 * drawings. Without a height the icon is square, so `sized(24)` is 24 by 24 points. The size is
 * only recorded here. The drawing is not rescaled, because the final step derives the document's
 * proportions from these two numbers.
 */
const sized =
  (width: number, height = width) =>
  (drawing: string): Icon => ({drawing, width, height});
/**
 * At 24 points, one point covers about 10.7 units of the drawing, so fine detail is lost. That is
 * why strokes are heavy here: the 22 units of `drawer` come out about 2 points thick.
 */
const small = sized(24);
/**
 * At 48 points, one point covers about 5.3 units. A `badge` has a radius of 52 units inside a
 * cut-out of 64, so the transparent ring around it is 12 units, or about 2.25 points. `badge`,
 * `coin` and `searched` first shrink the main drawing to 236 units and push it to the upper left,
 * which makes room for the sign.
 */
const menu = sized(48);
/**
 * Shows the same fragments 1.5 times as large as `menu`. `trackstatus` and `member/follow` are the
 * same composition in the two sizes, so a drawing never needs to know where it will be used.
 */
const tile = sized(72);
/**
 * Used by `scene` alone. The pale circle there reaches from 24 to 232 units across, and the
 * confetti lies outside it, near the edges of the square. A drawing passed to `scene` is scaled to
 * 150 units and stays well inside the circle.
 */
const large = sized(100);

/** Returns the icon of a payment option. The drawing has to be white, as the app shows it on a coloured background. */
const onPad = (drawing: string): Icon =>
  sized(50, 35)(`<g transform="translate(55 0)">${at(drawing, 128, 128, 206)}</g>`);

/** Returns two icons for a payment method: a grey one, and a red one for the selected method. */
const choice = (name: string) => ({
  plain: menu(circle(128, 128, 124, '#f0f0f4') + at(tinted(name, '#8a8a96'), 128, 128, 150)),
  active: menu(disc(tinted(name, WHITE), 'red', 150)),
});

/** Returns an illustration: an icon on a pale circle, with some confetti. */
const scene = (drawing: string) =>
  large(
    circle(128, 132, 104, tone('pink')) +
      at(drawing, 128, 130, 150) +
      circle(34, 62, 8, '#ffa115') +
      circle(226, 54, 6, RED) +
      circle(238, 186, 8, '#ffb3b8') +
      circle(20, 170, 5, '#698ff2') +
      strokedPath('M206 22v16M198 30h16', '#ffa115', 5) +
      strokedPath('M58 22v12M52 28h12', '#ff9aa0', 5),
  );

/**
 * The shoulders are an ellipse that ends at 316 units, far below the square, so the clip path is
 * needed to cut them off along the round edge. The head ends at 148 and the shoulders start at
 * 164, which leaves a pink neck gap of 16 units. The radius of 128 fills the square with no
 * margin. The id `face` has to stay unique within a document, so a drawing combined with this one
 * needs another id.
 */
const avatar =
  circle(128, 128, 128, tone('pink')) +
  `<clipPath id="face"><circle cx="128" cy="128" r="128"/></clipPath><g clip-path="url(#face)"><circle cx="128" cy="104" r="44" fill="${tone('red')}"/><ellipse cx="128" cy="240" rx="88" ry="76" fill="${tone('red')}"/></g>`;

/**
 * The edge colour is not derived from the metal, so a new metal needs a matching pair.
 * `crown_yellow` and `crown_gray` below do not go through this function: they give `inked` a tone
 * and leave out the last two arguments, so a change here does not reach them.
 */
const crown = (metal: Tone, edge: string) => menu(inked('crown', metal, WHITE, edge));

/**
 * One call makes both states from the same symbol, so they cannot drift apart. Both use a circle
 * with a radius of 124 and a symbol of 150 units. The symbol therefore stays in place when the app
 * swaps the grey icon for the red one.
 */
const qr = choice('qr-code');
/**
 * Both states are drawn at once, as plain values and not as functions. The table only has to place
 * `plain` and `active` under two keys, and both keys are needed for the pair to reach the disk.
 */
const slip = choice('receipt');
/**
 * `payment/credit` shows the same symbol but is built separately with `onPad`, in white without a
 * circle and at 50 by 35 points. Another symbol here would leave that icon as it is.
 */
const card = choice('credit-card');
/**
 * Ends up under the `payment/toc2p` keys, so the variable's name does not match the file names.
 * `nonmotor/online` also shows a globe, but is drawn by its own call.
 */
const online = choice('globe');

/**
 * Each key is a path below the icons folder, and a slash puts the file in a subfolder. Keys are
 * plain strings to the compiler, so a misspelt one is not noticed here. For the car photos,
 * `carFrom` takes the viewing angle and then the height angle, which is 14 degrees if left out. It
 * fits the scale to the visible length: from the side, 216 / 3.64 gives about 59 units per metre
 * of the model, while from the front 216 / 1.72 gives about 126, which is capped at 112.
 */
const icons: Record<string, Icon> = {
  // Menus
  drawer: small(strokedPath('M40 68H216M40 128H160M40 188H216', WHITE, 22)),
  checkgpf: menu(badge(inked('bank'), 'percent', 'amber')),
  checkprice: menu(searched(inked('car'))),
  waitins: menu(badge(inked('clipboard-text'), 'clock', 'amber')),
  checkprb: menu(inked('certificate')),
  trackstatus: menu(searched(inked('clipboard-text'))),
  installment: menu(coin(inked('calendar-blank'))),
  check_ins: menu(coin(inked('shield-check'))),
  manual: menu(inked('folder-open')),
  customer: menu(inked('book-bookmark')),
  mycoupon: menu(inked('ticket')),
  exp: menu(badge(inked('shield'), 'clock', 'amber')),
  sale_home: menu(bars),
  wheel_home: menu(luckyWheel),
  re_order: menu(badge(inked('clipboard-text'), 'first-aid', 'green')),
  customer_database: menu(inked('address-book')),
  date_reminder: menu(badge(inked('calendar-blank'), 'bell', 'amber')),
  campaign: menu(inked('megaphone')),
  new_lucky: menu(
    `<g transform="rotate(-12 128 128)"><rect x="10" y="72" width="236" height="112" rx="40" fill="${tone('red')}"/>${centredText('NEW', 128, 158, 84, WHITE, 800)}</g>`,
  ),
  calendar: menu(leaf(at(plain('star', RED, 'fill'), 128, 154, 100))),
  check_ins_new: menu(searched(inked('shield-check'))),
  cal_com: menu(badge(inked('calculator'), 'percent', 'amber')),
  contrat_new: menu(staff()),
  customer_new: menu(inked('book-open-text')),
  installment_new: menu(badge(inked('wallet'), 'clock', 'amber')),
  manual_new: menu(badge(inked('folder'), 'star', 'amber')),
  mycoupon_new: menu(badge(inked('ticket'), 'percent', 'amber')),
  sale_home_new: menu(inked('piggy-bank')),
  sendworkins_new: menu(badge(inked('paper-plane-tilt'), 'clock', 'amber')),
  trackstatus_new: menu(stagesWithCheckMarks),
  renew: menu(renewed),
  sale_new: menu(risingSalesChart),
  camera_new: menu(inked('camera')),
  com_new: menu(commission),

  // Member menu, and places nearby
  'member/buy': tile(badge(inked('shopping-bag'), 'shield-check')),
  'member/follow': tile(searched(inked('clipboard-text'))),
  'member/install_mem': tile(coin(inked('calendar-blank'))),
  'member/map': tile(inked('map-trifold')),
  'member/cover': tile(inked('umbrella')),
  'member/wait_time': tile(inked('hourglass-medium')),
  'member/police': tile(inked('police-car', 'blue')),
  'member/hospital': tile(inked('hospital')),
  mark: tile(inked('map-pin')),

  // Lines of business
  'nonmotor/car': tile(inked('car-profile')),
  'nonmotor/car_ev': tile(badge(inked('car'), 'lightning', 'green')),
  'nonmotor/vif': tile(badge(inked('garage'), 'check', 'green')),
  'nonmotor/home': tile(burningHouse),
  'nonmotor/online': tile(inked('globe')),
  'nonmotor/trans': tile(inked('airplane-tilt')),
  'nonmotor/disease': tile(inked('heartbeat')),
  'nonmotor/group': tile(people()),
  'nonmotor/self': tile(inked('bandaids')),
  'nonmotor/health': tile(inked('first-aid-kit')),
  'nonmotor/covid_ins': tile(badge(inked('virus'), 'shield-check', 'green')),
  'nonmotor/vcc': tile(inked('syringe')),
  'nonmotor/phone': tile(inked('device-mobile')),
  'nonmotor/all': tile(inked('squares-four')),
  'nonmotor/wait_ins': tile(badge(inked('shield-check'), 'hourglass', 'amber')),
  'nonmotor/home_acc': tile(inked('house-line')),
  'nonmotor/pa_acc': tile(badge(headAndShoulders(), 'bandaids', 'amber')),
  'nonmotor/transport': tile(inked('truck')),
  'nonmotor/iar': tile(inked('factory')),
  'nonmotor/oother': tile(inked('shapes')),
  covid: tile(inked('virus')),

  // Life insurance
  'life/annuities': tile(inked('armchair')),
  'life/bestseller': tile(medal('gold')),
  'life/endowment': tile(inked('piggy-bank')),
  'life/term': tile(inked('timer')),
  'life/wholeLife': tile(healthyHeart),
  'life/annuities_clean': tile(inked('armchair')),
  'life/endowment_clean': tile(inked('piggy-bank')),
  'life/term_clean': tile(inked('timer')),
  'life/wholeLife_clean': tile(healthyHeart),
  'life/leftVector': sized(30)(disc(plain('caret-left', RED, 'bold'), 'pink', 130)),
  'life/rightVector': sized(30)(disc(plain('caret-right', RED, 'bold'), 'pink', 130)),
  'life/goldcrown': crown('gold', '#a86a00'),
  'life/silvercrown': crown('silver', '#6f7988'),
  'life/bronzecrown': crown('bronze', '#84461c'),
  'life/redCorrect': small(circle(128, 128, 120, tone('red')) + at(plain('check', WHITE, 'bold'), 128, 130, 160)),
  'life/continue': menu(inked('arrow-circle-right')),
  'life/save': menu(inked('floppy-disk')),
  'life/saveImg': menu(badge(inked('image'), 'arrow-down', 'green')),
  'life/barChart': menu(bars),
  'life/quotation': menu(coin(sheet())),
  'life/sign': menu(penAndSignature),
  'life/docfiles': menu(inked('files')),
  'life/foa': menu(badge(sheet(), 'pencil-simple', 'amber')),
  'life/life': tile(inked('hand-heart')),

  // Payment
  'ThaiQR/qr': qr.plain,
  'ThaiQR/qr_active': qr.active,
  'ThaiQR/slip': slip.plain,
  'ThaiQR/slip_active': slip.active,
  'ThaiQR/payqr': menu(inked('qr-code')),
  'ThaiQR/thaiqr': sized(150, 45)(thaiQrHeading),
  'ThaiQR/promptpay': sized(140, 40)(promptPay),
  'payment/toc2p': online.plain,
  'payment/toc2p_active': online.active,
  'payment/card': card.plain,
  'payment/card_active': card.active,
  'payment/trans_ch': onPad(tinted('arrows-left-right', WHITE)),
  'payment/credit': onPad(tinted('credit-card', WHITE)),
  'payment/cre_ins': onPad(cardByMonth),
  'payment/installment_ch': onPad(tinted('calendar-dots', WHITE)),
  'payment/bank': menu(disc(plain('bank', WHITE, 'fill'), 'red')),
  'payment/scb': menu(disc(plain('bank', WHITE, 'fill'), 'violet')),
  'payment/kbank': menu(disc(plain('bank', WHITE, 'fill'), 'green')),
  'payment/payment': menu(inked('wallet')),

  // Job forms and documents
  camera: menu(tinted('camera')),
  'car/img_car': menu(carFrom(42)),
  'car/car1': menu(carFrom(0, 4)),
  'car/car2': menu(carFrom(180, 6)),
  'car/car3': menu(carFrom(90, 4)),
  'car/car4': menu(carFrom(-90, 4)),
  'car/car5': menu(carFrom(-42, 16)),
  'car/car6': menu(carFrom(42, 16)),
  'car/car7': menu(carFrom(-138, 16)),
  'car/car8': menu(carFrom(138, 16)),
  'car/car9': menu(tinted('speedometer')),
  'car/car10': menu(tinted('images')),
  ocr: menu(tinted('identification-card')),
  bookcar: menu(tinted('notebook')),
  engine: menu(tinted('engine')),
  document: menu(sheet()),
  file: tile(tinted('file-text')),
  addfile: menu(tinted('file-plus')),
  filesuccess: scene(badge(sheet(), 'check', 'green')),
  jpg: tile(fileOf('JPG', 'blue')),
  pdf: tile(fileOf('PDF', 'red')),
  pic_cam: tile(inked('camera')),
  pic_img: tile(inked('image')),
  upload: tile(badge(inked('image'), 'arrow-up', 'green')),
  preview: tile(inked('eye')),

  // Detail cards
  icon_car: menu(inked('car')),
  icons_insurance: menu(inked('shield-check')),
  icons_commission: menu(commission),
  ins: menu(inked('scroll')),
  edit: menu(editing),
  problem: menu(inked('warning', 'amber')),
  add_covid: menu(inked('map-pin-line')),
  com_covid: menu(inked('buildings')),
  profile_covid: menu(headAndShoulders()),
  ins_covid: menu(inked('shield-plus')),
  cover_covid: menu(inked('umbrella')),
  reward: menu(inked('gift')),
  wheel: menu(luckyWheel),
  address: menu(inked('package')),

  // Profile, sales, team and sign-in
  money: menu(bahtCoin(128, 128, 112)),
  member: menu(people()),
  profile: tile(avatar),
  card_profile: menu(inked('identification-card')),
  card_profile_new: menu(inked('identification-card', 'gold')),
  cardNew: tile(inked('identification-badge')),
  gold: menu(medal('gold')),
  position: menu(badge(headAndShoulders(), 'plus', 'green')),
  position_new: menu(badge(headAndShoulders('gold'), 'plus', 'green')),
  person: menu(headAndShoulders()),
  person_g: menu(headAndShoulders('grey')),
  sharealt: small(inked('share-network', 'gold')),
  tagso: small(inked('tag', 'gold')),
  touch_id: tile(tinted('fingerprint')),
  face_id: tile(tinted('scan-smiley')),
  coupon: sized(36, 28)(`<g transform="translate(37 0)">${inked('ticket')}</g>`),
  change: sized(
    36,
    28,
  )(`<g transform="translate(37 0)">${badge(headAndShoulders(), 'arrows-left-right', 'amber')}</g>`),
  check: small(box(true)),
  uncheck: small(box(false)),

  // Sharing a sign-up link
  sh_regis: tile(inked('link')),
  sh_member: tile(inked('buildings')),

  // Contact, help, chat and notifications
  call: menu(disc(plain('phone', WHITE, 'fill'), 'blue', 140)),
  call_r: menu(disc(plain('phone', WHITE, 'fill'), 'red', 140)),
  call_g: menu(disc(plain('phone', WHITE, 'fill'), 'green', 140)),
  mail: menu(disc(plain('envelope-simple', WHITE, 'fill'), 'red', 140)),
  mail_y: menu(disc(plain('envelope-simple', WHITE, 'fill'), 'amber', 140)),
  line: menu(disc(plain('chat-circle-dots', WHITE, 'fill'), 'green', 180)),
  contact: scene(staff()),
  guid: scene(inked('monitor-play')),
  chat_img: menu(disc(plain('chats-circle', WHITE, 'fill'), 'red', 150)),
  noti: scene(inked('bell-ringing')),

  // Results
  success: menu(circle(128, 128, 120, WHITE) + at(plain('check', '#00b02a', 'bold'), 128, 130, 160)),
  new: scene(inked('rocket-launch')),
  sad: scene(inked('smiley-sad', 'amber')),
  empty: scene(inked('folder-open', 'grey')),

  // Quotation and renewal
  save_plan: menu(inked('floppy-disk')),
  save_img: menu(badge(inked('image'), 'arrow-down', 'green')),
  next: menu(inked('arrow-circle-right')),
  shared_quo: menu(inked('share-network')),
  btn_exp: menu(inked('arrows-clockwise')),
  btn_sms: menu(inked('chat-text')),
  btn_share: menu(inked('share-fat')),

  // Reward games
  play: menu(inked('game-controller', 'red', tone('red'))),
  history: menu(inked('clock-counter-clockwise')),
  return: small(plain('arrow-left', WHITE, 'bold')),
  game_icon: menu(inked('star', 'gold')),
  crown_red_main: menu(inked('crown')),
  crown_yellow: menu(inked('crown', 'gold')),
  crown_gray: menu(inked('crown', 'grey')),
};

/**
 * The height of every document in drawing units; the width follows from the icon's proportions. An
 * icon of 36 by 28 points gets 256 * 36 / 28, or about 329 units, so a square drawing is moved by
 * (329 - 256) / 2, or about 37. The shift of 55 in `onPad` comes from 50 by 35 points in the same
 * way. The fragments have 256 built into their coordinates, so this number cannot change on its
 * own.
 */
const HEIGHT = 256;
// Starts writing all icons without waiting for one before the next. The order does not matter, as
// each key has its own file. `writePicture` gets the width in points, while the height reaches it
// only through the proportions of the document.
Promise.all(
  Object.entries(icons).map(([name, {drawing, width, height}]) =>
    writePicture(join(folder, name), documentOf(drawing, (HEIGHT * width) / height, HEIGHT), width),
  ),
);
