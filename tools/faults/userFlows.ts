/*
 * Describes journeys through the app as data: a function that brings a page to the start of a
 * journey, and the named steps that follow it. Small factories build most of the `begin`
 * functions; they sign in, navigate, and call `arm` right before the action from which faults may
 * occur. The steps have to survive being repeated, so many first check whether an earlier attempt
 * already got through, mostly by means of `reach`. The flows keep no state here: whatever a step
 * depends on is on the page, left there by the steps before it, so their order matters.
 */
import type {Locator, Page} from '@playwright/test';
import {openDrawer, typeAccount} from '../../e2e/app';
import {fillForm} from '../../e2e/fillForm';
import {answer, askPremium, childSteps, fillInsured, manee} from '../../e2e/lifeSteps';
import {
  attachAll,
  carSteps,
  chooseCover,
  deleteFirst,
  fillBuyer,
  follow,
  handIn,
  keyedJobSteps,
  newWorkSteps,
  openJobDocuments,
  payByQr,
  paySlip,
  pick,
  press,
  replace,
  row,
  SEARCH,
  type Step,
  sign,
} from '../../e2e/steps';

/**
 * A step is a pair of a name and a function that receives the page, which is why the helpers below
 * refer to the function's type as `Step[1]`.
 */
export interface UserFlow {
  /** Opens the first screen of the user flow. Faults are injected once it is open, or earlier if `arm` is called. */
  begin(page: Page, arm: () => void): Promise<unknown>;
  /** The steps that follow. Each must also work when it is repeated after a failure. */
  steps: readonly Step[];
}

/** The year that the flows select in reports. The current year has little or no sample data in January. */
const lastYear = new Date().getFullYear() - 1;

/**
 * Takes the last match because a text may occur more than once, and Playwright refuses to wait for
 * a locator that matches several elements. A string also matches as part of a longer text; pass a
 * pattern with `^` or `$` to be stricter.
 */
const see = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor();
/**
 * Resolves once the user code field is visible, so callers can start typing at once.
 */
const openApp = (page: Page) => page.goto('/').then(() => page.getByLabel('รหัสผู้ใช้งาน').waitFor());

/**
 * Signs in and waits for the home screen to settle. It never arms the faults itself; callers do
 * that afterwards, so signing in is undisturbed. Flows that need the data or rights of another
 * account pass its user code.
 */
async function home(page: Page, cuscode = 'KV10001') {
  await openApp(page);
  await typeAccount(page, cuscode);
  await page.getByRole('tablist').waitFor();
  await page.waitForTimeout(1800); // Until then, the home screen sends requests that don't belong to the flow.
}

/**
 * Returns a `begin` function that presses the given texts in turn, starting on the home screen. Faults are only
 * injected from the last press on.
 */
const from =
  (...texts: readonly string[]): UserFlow['begin'] =>
  async (page, arm) => {
    // Everything up to the last press is mere preparation and has to succeed, as `begin` contains
    // no retries.
    await home(page);
    for (const [index, text] of texts.entries()) {
      // The exact match matters: 'ประกันรถ' would otherwise also match longer texts such as the
      // news about 'ประกันรถชั้น 1'.
      const target = page.getByText(text, {exact: true}).first();
      // Waits before arming, so that the screen holding the last text has got far enough to show
      // it before any fault can occur.
      await target.waitFor();
      // With three texts, `arm` is called at index 2, after two presses. It has to come before the
      // click, because the click itself may start the requests of the flow's first screen.
      if (index === texts.length - 1) arm();
      await target.click();
    }
  };

/** Returns a `begin` function that opens an entry of the side drawer. */
const fromDrawer =
  (entry: string): UserFlow['begin'] =>
  async (page, arm) => {
    await home(page);
    // Arms before the drawer opens, so requests that are sent while opening it are affected too,
    // unlike the earlier presses in `from`.
    arm();
    await openDrawer(page, entry);
  };

/** Returns a `begin` function that presses a link or a button on the profile. */
const fromProfile =
  (role: 'link' | 'button', name: string | RegExp, cuscode?: string): UserFlow['begin'] =>
  async (page, arm) => {
    await home(page, cuscode);
    // Still without faults: the profile is only the way to the flow's first screen.
    await page.getByRole('tab', {name: /โปรไฟล์/}).click();
    const target = page.getByRole(role, {name}).first();
    // The link or button may depend on data that the profile has yet to load. Arming before it is
    // visible could make the profile itself fail, and `begin` would never get to the click.
    await target.waitFor();
    arm();
    await target.click();
  };

/** The message about a prize that was just won, or about one that was recorded after an interrupted play. */
const WON = /ยินดีด้วย คุณได้รับรางวัล|บันทึกของรางวัลจากการเล่นครั้งก่อนแล้ว/;

/** Adds a fake clock to the `begin` function of a game, so that `playOnce` can skip time. */
const toGame =
  (begin: UserFlow['begin']): UserFlow['begin'] =>
  async (page, arm) => {
    // The clock has to be replaced before `begin` opens the app, so that the timers the app sets
    // from its start on follow the fake clock.
    await page.clock.install();
    await begin(page, arm);
  };

/**
 * Plays the game once, or resumes an interrupted play. Skips a minute first, as the app may wait that long before it
 * resumes a play.
 */
const playOnce = async (page: Page, name: string) => {
  // Needs the clock that `toGame` installs, so use this function only in flows whose `begin` is
  // wrapped in it. The jump of 60,000 milliseconds makes timers that are due within that minute
  // fire without a real wait.
  await page.clock.fastForward(60_000);
  const play = page.getByRole('button', {name, exact: true});
  // This button takes precedence over the play button, as it belongs to an attempt that has
  // already failed.
  const again = page.getByRole('button', {name: 'ลองอีกครั้ง', exact: true});
  // `isVisible` answers at once, whereas `isEnabled` waits for the button to exist and throws if
  // it doesn't, hence the short timeout and the `catch`. If neither button can be used, nothing is
  // pressed, and the surrounding `reach` goes on waiting for the outcome of the play.
  if (await again.isVisible()) await again.click();
  // The play button may be missing or disabled, because a play is running or no points are left.
  else if (await play.isEnabled({timeout: 500}).catch(() => false)) await play.click();
};

/**
 * Shared by the flows for motor insurance. They start where the buyer's details can be entered,
 * and end on the screen that offers to continue with the quotation.
 */
const quote: Step[] = [
  ['buyer', fillBuyer],
  [
    'quotation',
    async (page) => {
      // The step isn't finished with the press: it waits for a text of the next screen, so that a
      // failed request makes this step fail rather than the one after it.
      await press(page, 'ออกใบเสนอราคา');
      await see(page, 'ทำรายการต่อ');
    },
  ],
];

/**
 * Returns a function that calls `act`, and waits until `sign`, a text or an element, is visible. It skips `act` if
 * `sign` is already visible, as it may be after a failed attempt.
 */
const reach =
  (sign: string | RegExp | ((page: Page) => Locator), act: Step[1]): Step[1] =>
  async (page) => {
    // In here, `sign` is the parameter and hides the imported function of the same name. A
    // function is called for its locator, which is used as it is, so it has to match a single
    // element; for a text, the last match counts.
    const end = typeof sign === 'function' ? sign(page) : page.getByText(sign).last();
    // Turns the rejection after a timeout into `false`, since a missing sign is the normal case on
    // the first attempt. It waits up to a second instead of looking once, because the screen may
    // still be changing after the previous attempt.
    const isThere = await end.waitFor({timeout: 1000}).then(
      () => true,
      () => false,
    );
    // Repeating `act` could fail here, as its button may be gone with the previous screen. For the
    // same reason, choose a sign that isn't visible before `act`: otherwise the step is skipped on
    // its first run and still counts as done.
    if (isThere) return;
    await act(page);
    // Without this second wait, the step would succeed as soon as the button was pressed, even if
    // the app then showed an error.
    await end.waitFor();
  };

/**
 * Shared by several flows that pay by bank transfer. It expects the screen for attaching the slip,
 * and ends on the screen for submitting the job.
 */
const pay: Step = [
  'pay',
  async (page) => {
    // Has to be the exact heading, as the same word is part of other texts, such as 'รอแจ้งงาน'
    // and 'แจ้งงานสำเร็จ'.
    const job = page.getByRole('heading', {name: 'แจ้งงาน', exact: true});
    // An earlier attempt may have paid already, and then there is no slip left to attach.
    if (await job.isVisible()) return;
    await paySlip(page);
    await job.waitFor();
  },
];

/** Returns the step that opens the tracking list, and finds the submitted job in it. */
const followed = (customer: string): Step => [
  'track',
  reach(
    (page) => row(page, customer),
    (page) => follow(page, customer),
  ),
];

/** Returns the steps from the payment screen of a non-motor quotation to the new job in the tracking list. */
const nonMotorJob = (name: string, ...documents: readonly string[]): Step[] => [
  [
    'confirm',
    reach('แนบสลิป', async (page) => {
      // These choices are made again on a repeated attempt. That does no harm to the radio button,
      // as clicking a selected one leaves it selected.
      await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
      await chooseCover(page);
      await press(page, 'ทำรายการต่อ');
    }),
  ],
  pay,
  [
    'form',
    reach('กรุณาแนบเอกสาร', async (page) => {
      // The button at the end of the form shows that the form has arrived; before that, there may
      // be no fields to fill in.
      await see(page, 'ถัดไป');
      await fillForm(page);
      await press(page, 'ถัดไป');
    }),
  ],
  ['documents', (page) => attachAll(page, ...documents)],
  ['signature', sign],
  ['submit', reach('แจ้งงานสำเร็จ', (page) => press(page, 'ยืนยันแจ้งงาน'))],
  followed(name),
];

/** A question by which the flows recognise the application form for life insurance. */
const APPLICATION = 'ท่านใช้จักรยานยนต์ในการทำงานหรือไม่';

/** Opens a saved quotation by its customer's name. */
async function chooseWaiting(page: Page, name: string) {
  // Doesn't wait for the screen that opens, so call it within `reach` with a text of that screen.
  await page.getByLabel(SEARCH).fill(name);
  await row(page, name).click();
}

/**
 * The key is the name of the flow. The steps look for particular customers, insurers and amounts,
 * so a change to the data that the app shows has to be matched here. Each step relies on the
 * screen that the previous one leaves behind, and can't simply be moved or left out.
 */
export const userFlows: Readonly<Record<string, UserFlow>> = {
  signIn: {
    begin: (page, arm) => {
      // The only flow that arms before the app is opened, so that loading the app and its sign-in
      // screen is covered as well.
      arm();
      return openApp(page);
    },
    steps: [
      [
        'sign in',
        async (page) => {
          // If the previous attempt signed in after all, the fields that `typeAccount` fills in
          // are no longer there.
          if (await page.getByRole('tablist').isVisible()) return;
          await typeAccount(page, 'KV10001');
          // Has its own limit of 9 seconds, so that a sign-in that gets stuck ends as a failed
          // step, which can then be repeated.
          await page.getByRole('tablist').waitFor({timeout: 9000});
        },
      ],
      ['home', (page) => see(page, 'เช็คเบี้ยประกัน')],
      ['news', (page) => page.getByRole('link', {name: /ประกันรถชั้น 1/}).waitFor()],
    ],
  },
  motorSale: {
    begin: from('เช็คเบี้ยประกัน', 'ประกันรถ', 'เช็คเบี้ยออโต้'),
    steps: [
      ...carSteps('ชั้น 1 ซ่อมอู่'),
      ['plan', (page) => page.getByRole('checkbox', {name: 'ภูผาประกันภัย'}).first().check()],
      ...quote,
      ['save', (page) => press(page, 'บันทึกรายการ')],
      ['listed', (page) => see(page, 'มานี มีนา')],
    ],
  },
  compulsoryCover: {
    begin: from('เช็คเบี้ยประกัน', 'ประกันรถ', 'แจ้งงานพรบ'),
    steps: [...carSteps(), ['insurer', (page) => pick(page, 'เลือกบริษัทที่ต้องการ', /^ซมโปะประกันภัย/)], ...quote],
  },
  quotedAnswers: {
    begin: from('แจ้งเตือน'),
    steps: [
      ['notification', (page) => page.getByText('ประกันตอบกลับงานใหม่แล้ว').click()],
      ['replies', (page) => see(page, 'ข้อมูลใบคำขอ')],
      ['quotations', reach('ทำรายการต่อ', (page) => press(page, 'ออกใบเสนอราคา'))],
      ['save', (page) => press(page, 'บันทึกรายการ')],
      ['listed', (page) => see(page, 'ประเสริฐ คงมั่น')],
    ],
  },
  commission: {
    begin: from('คำนวนค่าคอม'),
    steps: [
      ['insurer', (page) => pick(page, 'บริษัทประกัน', 'ภูผาประกันภัย')],
      ['car', (page) => pick(page, 'รหัสรถ', /^110 รถเก๋ง ส่วนบุคคล/)],
      ['class', (page) => pick(page, 'ประเภทประกันภัย', 'ชั้น 1 ซ่อมอู่')],
      ['compulsory cover', (page) => pick(page, 'ราคา พรบ', '645.21')],
      [
        'premium',
        async (page) => {
          // Entering the price is the last input the calculation needs; the result is expected
          // without pressing a button. For 15000 and the choices of the previous steps, it is
          // 2,778.64.
          await page.getByLabel('ราคาเบี้ยเต็ม').fill('15000');
          // Presses the retry button here, as `walk.mts` would also press the button that leads to the home screen.
          const again = page.getByRole('button', {name: 'ลองอีกครั้ง'});
          // Waits for whichever comes first, the retry button or the result, so neither outcome
          // has to run into a timeout.
          await again.or(page.getByText('2,778.64').last()).waitFor();
          if (await again.isVisible()) {
            // Waits until `walk.mts` has seen the error message, as it only reads the page twice a second.
            await page.waitForTimeout(600);
            await again.click();
          }
          // Checks the result on both paths. Without a failure it is already visible, and this
          // returns immediately.
          await see(page, '2,778.64');
        },
      ],
    ],
  },
  waitingList: {
    begin: from('รอแจ้งงาน'),
    steps: [
      ['choose', (page) => row(page, 'สมหญิง รักดี').click()],
      [
        'buy',
        async (page) => {
          // The index starts at 0, so this buys the second offer of the quotation.
          await page.getByRole('button', {name: 'เลือกซื้อ'}).nth(1).click();
          await see(page, 'ชำระเงิน');
        },
      ],
    ],
  },
  paidSale: {
    begin: from('รอแจ้งงาน'),
    steps: [
      [
        'choose',
        async (page) => {
          await row(page, 'วิชัย พูนผล').click();
          // Checks the exact heading, because 'ชำระเงิน' is also part of 'สรุปรายการชำระเงิน',
          // which the next step waits for separately.
          await page.getByRole('heading', {name: 'ชำระเงิน', exact: true}).waitFor();
        },
      ],
      ['amounts', (page) => see(page, 'สรุปรายการชำระเงิน')],
      [
        'confirm',
        async (page) => {
          await press(page, 'ทำรายการต่อ');
          await see(page, 'แนบสลิป');
        },
      ],
      pay,
      ['job', (page) => see(page, 'ที่อยู่หน้ากรมธรรม์')],
      ['documents', openJobDocuments],
      [
        'submit',
        async (page) => {
          await handIn(page);
          await see(page, 'แจ้งงานสำเร็จ');
        },
      ],
      followed('วิชัย พูนผล'),
    ],
  },
  qrPayment: {
    begin: from('รอแจ้งงาน'),
    steps: [
      ['choose', reach('สรุปรายการชำระเงิน', (page) => row(page, 'วิชัย พูนผล').click())],
      ['confirm', reach('หมดอายุวันที่', (page) => press(page, 'ทำรายการต่อ'))],
      ['pay', reach('ชำระเงินเรียบร้อยแล้ว', payByQr)],
      ['job', reach('ที่อยู่หน้ากรมธรรม์', (page) => press(page, 'ยืนยันการทำรายการ'))],
    ],
  },
  nonMotorSale: {
    begin: from('เช็คเบี้ยประกัน', 'ประกันอุบัติเหตุ'),
    steps: [
      [
        'search',
        reach('แผนประกันที่เหมาะกับคุณที่สุด!', async (page) => {
          // Makes sure the form is there before it is filled in. The same button then submits it.
          await see(page, 'ตกลง');
          await fillForm(page, 'ตกลง');
          await press(page, 'ตกลง');
        }),
      ],
      [
        'plans',
        async (page) => {
          // `all` returns the matches of this moment without waiting, so it relies on the previous
          // step, which ends when the heading of the plans is visible. `check` leaves a ticked box
          // as it is, so a repeated step doesn't untick any plan, as clicking would.
          for (const plan of await page.getByRole('checkbox', {name: /สยามมั่นคงประกันภัย/}).all()) await plan.check();
          // Without the exact match, labels that merely contain this word would be found too.
          await page.getByLabel('ชื่อ', {exact: true}).fill('มานี มีนา');
        },
      ],
      ['quotation', reach('ทำรายการต่อ', (page) => press(page, 'ออกใบเสนอราคา'))],
      ['save', reach('เลือกซื้อ', (page) => press(page, 'ทำรายการต่อ'))],
      ['choose', reach('สรุปรายการชำระเงิน', (page) => press(page, /^เลือกซื้อ /))],
      ...nonMotorJob('มานี มีนา', 'บัตรประชาชน *'),
    ],
  },
  keyedJob: {
    begin: from('รอแจ้งงาน', 'แจ้งงานคีย์มือ', 'ประกันรถ'),
    steps: [
      ['form', (page) => see(page, 'ยืนยัน')],
      ...keyedJobSteps,
      ['quotation', reach('ทำรายการต่อ', (page) => press(page, 'ยืนยัน'))],
      ['save', reach('มานี มีนา', (page) => press(page, 'บันทึกรายการ'))],
    ],
  },
  keyedOffer: {
    begin: from('รอแจ้งงาน', 'แจ้งงานคีย์มือ', 'ประกันขนส่ง'),
    steps: [
      [
        'offer',
        reach('ทำรายการต่อ', async (page) => {
          // Waits for the form to load, as in `nonMotorSale`. The whole step is skipped if the
          // offer has already been accepted.
          await see(page, 'ยืนยัน');
          await fillForm(page, 'ยืนยัน');
          await press(page, 'ยืนยัน');
        }),
      ],
      ['save', reach('สรุปรายการชำระเงิน', (page) => press(page, 'ทำรายการต่อ'))],
    ],
  },
  lifeQuotation: {
    begin: from('แจ้งเตือน', 'แพ็กเกจประกันชีวิตใหม่'),
    steps: [
      ['types', (page) => press(page, 'เช็คเบี้ยออโต้')],
      ['packages', (page) => page.getByText('สะสมทรัพย์').last().click()],
      ['package', (page) => page.getByText('ออมมั่นคง รับเงินคืนทุก 2 ปี').last().click()],
      ['insured', (page) => fillInsured(page, manee)],
      ['premium', reach('31,620 บาท', (page) => askPremium(page, manee))],
      ['summary', reach('เบี้ยรวมสะสม', (page) => press(page, 'สรุปผล'))],
      ['confirm', reach('ข้อมูลแบบประกันและสัญญาเพิ่มเติม', (page) => press(page, 'ออกใบเสนอราคา'))],
      ['quotation', reach('ทำรายการต่อ', (page) => press(page, 'ออกใบเสนอราคา'))],
      ['save', reach('มานี มีนา', (page) => press(page, 'บันทึกรายการ'))],
    ],
  },
  keyedLifePlan: {
    begin: from('แจ้งเตือน', 'แจ้งงานประกันชีวิตนอกแพ็กเกจ'),
    steps: [
      ['insurers', (page) => see(page, 'ยืนยัน')],
      [
        'plan',
        async (page) => {
          await page.getByRole('button', {name: 'ประกันหลัก'}).click();
          // Looks inside the dialogue that the previous line opened, the last one in the document
          // if there are several, and chooses its second button, as the index starts at 0.
          await page.locator('[aria-modal=true]').last().getByRole('button').nth(1).click();
          await page.getByLabel('ทุนประกัน').first().fill('500000');
          await pick(page, 'งวดการชำระ', 'รายปี');
          // The step 'correct' changes this to 13000 after going back, so the form is saved twice
          // with different values.
          await page.getByLabel('เบี้ยประกันหลัก').fill('12501');
        },
      ],
      [
        'insured',
        async (page) => {
          // The fields can be filled in again after a failure, as `fill` replaces the old value
          // instead of adding to it.
          await pick(page, 'คำนำหน้า', 'นางสาว');
          await page.getByLabel('ชื่อ', {exact: true}).fill('มานี');
          await page.getByLabel('นามสกุล').fill('มีนา');
          await page.getByLabel('เบอร์โทร').fill('0812345678');
          await page.getByLabel('อายุ').fill('35');
          await pick(page, 'เพศ', 'หญิง');
        },
      ],
      ['save', reach(APPLICATION, (page) => press(page, 'ยืนยัน'))],
      ['back', reach('เบี้ยประกันหลัก', (page) => press(page, 'ย้อนกลับ'))],
      ['correct', (page) => page.getByLabel('เบี้ยประกันหลัก').fill('13000')],
      ['save again', reach(APPLICATION, (page) => press(page, 'ยืนยัน'))],
    ],
  },
  lifeCorrection: {
    // Written out rather than built with `from`, as it needs another account and has to fill in
    // forms on the way. All of this runs without faults, which leaves only saving, going back and
    // correcting to be tested.
    begin: async (page, arm) => {
      await home(page, 'KV50001');
      await page.getByRole('tab', {name: /แจ้งเตือน/}).click();
      await page.getByText('แพ็กเกจประกันชีวิตใหม่').click();
      await press(page, 'เช็คเบี้ยออโต้');
      // An exact match, so that longer texts that contain the word 'สุขภาพ' aren't pressed
      // instead.
      await page.getByText('สุขภาพ', {exact: true}).click();
      await page.getByText('แข็งแรงทุกวัน').click();
      await askPremium(page, manee);
      await press(page, 'ดำเนินการต่อ');
      await fillInsured(page, manee);
      // The form is complete but not yet saved, so the first request that can fail is the one
      // caused by the step 'save'.
      arm();
    },
    steps: [
      ['save', reach(APPLICATION, (page) => press(page, 'ดำเนินการต่อ'))],
      ['back', reach('ข้อมูลแบบประกันและสัญญาเพิ่มเติม', (page) => press(page, 'ย้อนกลับ'))],
      ['correct', (page) => page.getByLabel('นามสกุล').fill('มีนาคม')],
      ['save again', reach(APPLICATION, (page) => press(page, 'ดำเนินการต่อ'))],
    ],
  },
  lifeApplication: {
    begin: from('รอแจ้งงาน'),
    steps: [
      ['choose', reach('กรอกข้อมูลผู้เอาประกัน', (page) => chooseWaiting(page, 'พิชญาภา'))],
      ...childSteps,
      ['questions', reach('ข้อที่ 1.', (page) => press(page, 'ถัดไป'))],
      ['health', (page) => answer(page, 'ใช่')],
      ['next', (page) => press(page, 'ข้อต่อไป')],
      ['treatments', (page) => answer(page, 'ไม่เคย')],
      ['payer', reach('แบบสอบถามของผู้ชำระเบี้ย', (page) => press(page, 'ถัดไป'))],
      ['drugs', (page) => answer(page, 'ไม่เคย')],
      ['next', (page) => press(page, 'ข้อต่อไป')],
      [
        'height and weight',
        async (page) => {
          // Both numbers have a decimal, so the flow also covers input that isn't a whole number.
          await page.getByLabel('ส่วนสูง (ซ.ม.)').fill('170.5');
          await page.getByLabel('น้ำหนัก (ก.ก.)').fill('65.5');
          await answer(page, 'ไม่เปลี่ยน');
        },
      ],
      ['save', reach('เซ็นออฟไลน์', (page) => press(page, 'ถัดไป'))],
    ],
  },
  lifeSigning: {
    begin: from('รอแจ้งงาน'),
    steps: [
      ['choose', reach('เซ็นออฟไลน์', (page) => chooseWaiting(page, 'พิมพ์ชนก'))],
      ['signing method', reach('เขียนที่', (page) => press(page, 'เซ็นออฟไลน์'))],
      ['place', (page) => page.getByLabel('เขียนที่', {exact: true}).fill('กรุงเทพฯ')],
      [
        'signature',
        async (page) => {
          // The name of the tab says that the person has signed, so it serves as proof of an
          // earlier success. Signing a second time is then unnecessary.
          const signed = page.getByRole('tab', {name: 'ผู้เอาประกันภัย ลงลายมือชื่อแล้ว'});
          if (await signed.isVisible()) return;
          // After a failure, the signature is still on the pad, and only has to be confirmed.
          if (await page.getByLabel('ลายมือชื่อ', {exact: true}).isVisible()) await press(page, 'ยืนยัน');
          else await sign(page, 'ลงลายมือชื่อ');
          // Both branches end here: the step is only done when the tab reports the signature, not
          // when the pad has been confirmed.
          await signed.waitFor();
        },
      ],
      ['confirm', reach('กรุณากรอกรายละเอียด', (page) => press(page, 'ยืนยัน'))],
      [
        'pay',
        reach('แนบสลิป', async (page) => {
          // The following step `pay` attaches a slip, so the flow has to choose the bank transfer
          // here.
          await page.getByRole('radio', {name: 'โอนเงิน', exact: true}).click();
          await press(page, 'ทำรายการต่อ');
        }),
      ],
      pay,
      ['job', (page) => see(page, 'กรุณาแนบเอกสาร')],
      ['documents', (page) => attachAll(page, 'บัตรประชาชน *')],
      ['submit', reach('แจ้งงานสำเร็จ', (page) => press(page, 'ยืนยันแจ้งงาน'))],
      followed('พิมพ์ชนก วงศ์สวัสดิ์'),
    ],
  },
  covidSale: {
    begin: from('รอแจ้งงาน'),
    steps: [
      [
        'choose',
        reach('แนบเอกสารที่จำเป็น', async (page) => {
          // Names no label, so this works only as long as the screen has a single text box. The
          // Enter key submits the search, and then the customer can be selected.
          await page.getByRole('textbox').fill('อรทัย');
          await page.keyboard.press('Enter');
          await press(page, 'เลือก');
        }),
      ],
      ['documents', (page) => attachAll(page, 'สำเนาบัตรประชาชน *', 'สลิปโอนเงิน *')],
      [
        'order',
        async (page) => {
          // This radio button belongs to the list that appears after the order, and so tells
          // whether the order went through.
          const list = page.getByRole('radio', {name: 'โควิด'});
          // Returns without ordering again if the list is already open, where the order button
          // can't be expected any more.
          if (await list.isVisible()) return;
          await press(page, 'สั่งซื้อกรมธรรม์');
          await list.waitFor();
        },
      ],
      ['listed', (page) => see(page, 'อรทัย ใจงาม')],
    ],
  },
  newCovidSale: {
    begin: from('แจ้งเตือน', 'ประกันโควิดและแพ้วัคซีน'),
    steps: [
      ['plan', (page) => page.getByRole('checkbox').first().check()],
      ['consent', (page) => page.getByRole('checkbox', {name: /ยอมรับเงื่อนไข/}).check()],
      [
        'insured',
        async (page) => {
          // The exact match keeps 'ชื่อ' apart from 'ชื่อ ผู้รับผลประโยชน์', which is filled in
          // further down. If a label occurs twice, the first field is used.
          const type = (label: string, text: string) => page.getByLabel(label, {exact: true}).first().fill(text);
          await type('เลขบัตรประชาชน', '1100200300405');
          await type('อีเมลสำหรับรับกรมธรรม์', 'manee@example.com');
          await type('เบอร์มือถือ', '0812345678');
          await type('ชื่อ', 'มานี');
          await type('นามสกุล', 'มีนา');
          await pick(page, 'วันเกิด', '05');
          await pick(page, 'เดือนเกิด', '05');
          // A year of the Buddhist calendar, which is 543 ahead: 2533 is 1990.
          await pick(page, 'ปีเกิด', '2533');
          await page.getByRole('radio', {name: 'งานใหม่', exact: true}).click();
          await page.getByRole('radio', {name: 'หญิง', exact: true}).click();
          // Answers every question that offers this choice, however many the form has. The
          // questions must be on the screen by now, as `all` doesn't wait for them.
          for (const no of await page.getByRole('radio', {name: 'ไม่ใช่', exact: true}).all()) await no.click();
          await pick(page, 'อาชีพ ผู้เอาประกัน', 'ค้าขาย');
          await pick(page, 'ผู้รับผลประโยชน์', 'บิดา');
          // `all` returns locators by position, which are looked up again at each click. The
          // buttons must therefore keep this label in their names after a title has been chosen,
          // or the later positions no longer match.
          for (const title of await page.getByRole('button', {name: 'คำนำหน้าชื่อ'}).all()) {
            await title.click();
            await press(page, 'นาย');
          }
          await type('ชื่อ ผู้รับผลประโยชน์', 'มานะ');
          await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
          await type('ที่อยู่', '99/1-2');
          await type('รหัสไปรษณีย์', '10400');
        },
      ],
      ['save', reach('แนบเอกสารที่จำเป็น', (page) => press(page, 'ยืนยันข้อมูล'))],
      ['documents', (page) => attachAll(page, 'สำเนาบัตรประชาชน *', 'สลิปโอนเงิน *')],
      [
        'order',
        reach(
          (page) => page.getByRole('radio', {name: 'โควิด', exact: true}),
          (page) => press(page, 'สั่งซื้อกรมธรรม์'),
        ),
      ],
    ],
  },
  priceCheck: {
    begin: from('เช็คเบี้ยประกัน', 'ประกันรถ', 'โอนโค้ด/งานใหม่'),
    steps: [
      ['new work', (page) => page.getByRole('tab', {name: 'เช็คเบี้ยงานใหม่'}).click()],
      ['list', (page) => see(page, 'NEW00004')],
      ['form', reach('กรุณากรอกข้อมูลเพิ่มเช็คเบี้ย', (page) => press(page, 'เช็คเบี้ย'))],
      ...newWorkSteps,
    ],
  },
  payInstalment: {
    begin: from('ติดตามค่างวด'),
    steps: [
      ['contract', reach('แนบสลิป', (page) => row(page, '4กบ1357').click())],
      ['instalment', reach('วันที่ชำระเงิน', (page) => press(page, /^แนบสลิป งวดที่/))],
      [
        'slip',
        async (page) => {
          // The pattern matches only the beginning of the bank's name, so the rest of the option's
          // text may change.
          await pick(page, 'เลือกธนาคารที่ต้องการโอน', /^ธนาคารกสิกร/);
          await attachAll(page, 'สลิปค่างวด');
        },
      ],
      ['pay', reach('กรุณายืนยันที่อยู่', (page) => press(page, 'ยืนยันการชำระเงิน'))],
      ['address', reach('รอตรวจสอบ', (page) => press(page, 'ยืนยัน'))],
    ],
  },
  followUp: {
    begin: from('ติดตามงาน'),
    steps: [
      ['job', (page) => row(page, 'วิชัย พูนผล').click()],
      ['policy', (page) => page.getByRole('button', {name: /ส่งสำเนากรมธรรม์/}).click()],
      [
        'endorsement',
        async (page) => {
          // Replaces the text on a repeated attempt, so the request is never sent with the
          // description entered twice.
          await page.getByLabel('รายละเอียด', {exact: true}).fill('บ้านเลขที่ 99/1-2');
          await press(page, 'แจ้งสลักหลัง');
          await see(page, 'แจ้งสลักหลังสำเร็จ');
        },
      ],
    ],
  },
  instalments: {
    begin: from('ติดตามค่างวด'),
    steps: [
      ['contract', (page) => row(page, '1กข1234').click()],
      [
        'reminder',
        async (page) => {
          const send = page.getByRole('button', {name: 'ส่งข้อความ'});
          // After a failed attempt, the message may still be open with its send button. Opening it
          // again through the invoice is needed only if it isn't.
          if (!(await send.isVisible())) {
            await press(page, 'ใบแจ้งหนี้ งวดที่ 3');
            await press(page, 'sms แจ้งเตือน');
          }
          await send.click();
          // The confirmation is the only sign of success that this step accepts, as the button may
          // stay visible after a failure.
          await see(page, 'ระบบส่งข้อความแจ้งเตือนให้ลูกค้าเรียบร้อยแล้ว');
        },
      ],
    ],
  },
  renewal: {
    begin: from('รายงานต่ออายุ'),
    steps: [
      ['figures', (page) => see(page, /^\d+%$/)],
      ['policies', reach('ดูรายละเอียด', (page) => press(page, /ทั้งหมด/))],
      [
        'delete',
        async (page) => {
          // Reads the number before deleting, as it can't be found out afterwards. A repeated
          // attempt reads it anew, and so follows whichever policy is then the first.
          const number = await page.getByText(/^KV\d/).first().innerText();
          await deleteFirst(page);
          // The state 'hidden' is also reached when the element has been removed from the page, so
          // this ends once the deleted policy has left the list.
          await page.getByText(number).waitFor({state: 'hidden'});
        },
      ],
    ],
  },
  pastJob: {
    begin: fromDrawer('ประวัติ/ฐานข้อมูลลูกค้า'),
    steps: [
      ['jobs', reach('ข้อมูลค่าคอม', (page) => row(page, 'ชุติมา แก้วกาญจน์').click())],
      ['payment', reach('วิธีการจ่ายเงิน', (page) => press(page, 'ข้อมูลการจ่ายเงิน'))],
    ],
  },
  policy: {
    begin: fromProfile('link', 'ดูกรมธรรม์ทั้งหมด', 'KV50001'),
    steps: [
      ['line', (page) => page.getByRole('radio', {name: 'อัคคีภัย'}).click()],
      ['policy', reach('ติดต่อบริษัทประกัน', (page) => page.getByRole('button', {name: 'ดูข้อมูล'}).last().click())],
    ],
  },
  campaignFile: {
    begin: from('ไฟล์แคมเปญ'),
    steps: [
      ['insurer', reach('ประกันรถ ชั้น 2+ & 3+', (page) => page.getByRole('radio', {name: 'ภูผาประกันภัย'}).click())],
      ['file', reach('ดาวน์โหลดเอกสาร', (page) => press(page, 'ประกันรถ ชั้น 2+ & 3+'))],
      ['pages', (page) => page.locator('canvas').first().waitFor()],
    ],
  },
  policyChase: {
    begin: fromDrawer('รายงานตามกรมธรรม์'),
    steps: [
      ['log', reach('กดตามกรมธรรม์', (page) => row(page, '6กผ8642').click())],
      ['chase', reach('รอการตอบกลับ', (page) => press(page, 'กดตามกรมธรรม์'))],
    ],
  },
  commissionReport: {
    begin: fromDrawer('รายงานค่าคอม'),
    steps: [
      ['jobs', (page) => page.getByRole('button', {name: 'ดูข้อมูล'}).first().waitFor()],
      ['line', reach('ชาญชัย วัฒนกิจ', (page) => page.getByRole('radio', {name: 'โรคร้ายแรง'}).click())],
      ['paid', (page) => page.getByRole('tab', {name: 'จ่ายแล้ว'}).click()],
      ['year', (page) => pick(page, 'เลือกปี', String(lastYear))],
      ['week', reach('ใบเสร็จรับเงิน', (page) => pick(page, 'เลือกสัปดาห์', /^สัปดาห์ที่/))],
    ],
  },
  salesReport: {
    begin: fromDrawer('รายงานยอดขาย'),
    steps: [
      ['year', reach('มกราคม', (page) => pick(page, 'เลือกปี', String(lastYear)))],
      ['type', (page) => page.getByRole('radio', {name: 'ยอดสะสม'}).click()],
      ['team', (page) => page.getByRole('radio', {name: 'ยอดทีม'}).click()],
    ],
  },
  taxReport: {
    begin: fromDrawer('หนังสือรับรองการหักภาษี'),
    steps: [
      ['this year', (page) => see(page, /^(เอกสารประจำวันที่|ไม่มีหนังสือรับรองการหักภาษี)/)],
      ['year', reach(`เอกสารประจำวันที่ 28-12-${lastYear + 543}`, (page) => pick(page, 'เลือกปี', String(lastYear)))],
    ],
  },
  correction: {
    begin: from('ติดตามงาน'),
    steps: [
      ['job', (page) => row(page, 'ธนากร ลิ้มเจริญ').click()],
      ['form', reach('บันทึกข้อมูล', (page) => press(page, 'แก้ไขข้อมูล'))],
      ['name', (page) => page.getByLabel('ชื่อ', {exact: true}).fill('มานี')],
      ['document', (page) => replace(page, 'สำเนารถ *')],
      ['save', reach('ข้อมูลสถานะ', (page) => press(page, 'บันทึกข้อมูล'))],
    ],
  },
  coupon: {
    begin: from('เก็บคูปอง'),
    steps: [['collect', reach('FIVE', (page) => page.getByRole('button', {name: 'รับสิทธิ์'}).last().click())]],
  },
  myCoupons: {
    begin: from('คูปองของฉัน'),
    steps: [
      ['usable', (page) => see(page, 'KUV100')],
      ['expired', reach('เดือนที่แล้ว', (page) => page.getByRole('tab', {name: 'คูปองที่หมดอายุ'}).click())],
    ],
  },
  nineBoxes: {
    begin: toGame(fromDrawer('เกมส์ลุ้นของรางวัล')),
    steps: [
      ['tutorial', (page) => press(page, 'ปิิด')],
      ['play without a prize', reach('เสียใจด้วย', (page) => playOnce(page, 'กล่องที่ 5'))],
      ['close', (page) => press(page, 'ปิด')],
      ['play with a prize', reach(WON, (page) => playOnce(page, 'กล่องที่ 7'))],
    ],
  },
  slotMachine: {
    begin: toGame(fromProfile('link', 'กดใช้สิทธิ์')),
    steps: [
      ['play without a prize', reach('เสียใจด้วย', (page) => playOnce(page, 'กดเพื่อเล่น'))],
      ['again', (page) => press(page, 'เล่นอีกครั้ง')],
      ['play with a prize', reach(WON, (page) => playOnce(page, 'กดเพื่อเล่น'))],
      [
        'prizes',
        reach('ข้อมูลการจัดส่ง', async (page) => {
          // The button for the prizes isn't there in every case. If it is missing, the flow leaves
          // the game and opens the history from the side drawer, which leads to the same sign.
          const prizes = page.getByRole('button', {name: 'ดูของรางวัล'});
          if (await prizes.isVisible()) return prizes.click();
          await press(page, 'ย้อนกลับ');
          await openDrawer(page, 'ประวัติการเล่นเกมส์วงล้อ');
        }),
      ],
    ],
  },
  team: {
    begin: fromProfile('link', /^สมาชิกทีม/),
    steps: [
      ['member', reach('ยอดขายทีม', (page) => press(page, /^กานต์ รุ่งเรือง/))],
      ['step down', reach('กานต์ สุขเกษม', (page) => page.getByRole('link', {name: 'กดเพื่อดูสมาชิก'}).first().click())],
    ],
  },
  teamSales: {
    begin: from('ยอดสะสม'),
    steps: [
      ['period', (page) => page.getByRole('radio', {name: '6เดือน'}).click()],
      ['member', reach('รายละเอียด', (page) => page.getByRole('link', {name: /^กิตติ ดารุณีพงษ์/}).click())],
      ['jobs', (page) => see(page, /^KV\d{4}-/)],
    ],
  },
  referralFees: {
    begin: fromProfile('link', /^รอจ่าย .* รายการ/),
    steps: [
      ['weeks', (page) => page.getByRole('radio', {name: 'ทั้งหมด'}).click()],
      [
        'fee',
        reach('ราคาเบี้ย', (page) =>
          page
            .getByRole('button', {name: /กดดูเพิ่มเติม/})
            .first()
            .click(),
        ),
      ],
    ],
  },
  rankRequest: {
    begin: fromProfile('button', 'ปรับระดับ', 'ZR20001'),
    steps: [
      [
        'kind',
        async (page) => {
          // The choices are made in this order, and each click waits until its radio button
          // exists, so a question may also appear only after the previous answer.
          for (const choice of ['มีบัตรนายหน้า', 'ประกันชีวิต', 'บัตรตัวแทน'])
            await page.getByRole('radio', {name: choice, exact: true}).click();
        },
      ],
      ['card', (page) => attachAll(page, 'กรุณาแนบบัตรนายหน้า*')],
      ['send', reach('ส่งคำขอสำเร็จ', (page) => press(page, 'ส่งคำขอ'))],
    ],
  },
  bonus: {
    begin: fromProfile('button', 'การจัดอันดับ'),
    steps: [
      ['campaign', reach('ยอดขายของคุณ', (page) => press(page, 'Kuv Special Bonus 2%'))],
      ['month', reach(`ยอดขาย สิงหาคม ${lastYear + 543}`, (page) => pick(page, 'เลือกเดือน', 'สิงหาคม'))],
    ],
  },
  profile: {
    begin: from('โปรไฟล์'),
    steps: [['ranking', (page) => see(page, 'การจัดอันดับ')]],
  },
  editProfile: {
    begin: from('โปรไฟล์', 'ข้อมูลส่วนตัว'),
    steps: [
      ['type', (page) => page.getByLabel('ที่อยู่').fill('99/1-2, หมู่บ้านสุขใจ')],
      [
        'save',
        async (page) => {
          await press(page, 'บันทึก');
          // There is no text to wait for; the step takes the disappearance of the save button as
          // its sign that the profile was saved. The exact name excludes longer ones that start
          // with the same word, such as 'บันทึกรายการ'.
          await page.getByRole('button', {name: 'บันทึก', exact: true}).waitFor({state: 'hidden'});
        },
      ],
    ],
  },
  chat: {
    // Arms after the home screen has settled, because opening the chat is itself the first step,
    // and can therefore be repeated when it fails.
    begin: (page, arm) => home(page).then(arm),
    steps: [
      ['groups', (page) => page.getByRole('tab', {name: 'แชท'}).click()],
      ['group', (page) => page.getByRole('button', {name: /^ปรึกษางานประกันรถ/}).click()],
      [
        'send',
        async (page) => {
          // Fills in the message on each attempt, whether or not a failed one has left its text in
          // the field.
          await page.getByLabel('ข้อความที่ต้องการส่ง').fill('สวัสดีครับ');
          await press(page, 'ส่ง');
          await see(page, 'สวัสดีครับ');
        },
      ],
    ],
  },
};
