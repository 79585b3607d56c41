/*
 * Checks the rules by which a rank request is built, explained and released, for requests based on
 * sales and on a licence card. The tables start from one fully eligible user and change a flag or
 * a form value per case. Warnings and the final permission are tested side by side, because the
 * screen text and the ability to send must agree for the same eligibility. The last test fixes the
 * exact fields, values and order of the upload.
 */
import type {RankHolder} from '@/core/records/ranking';
import type {PickedFile} from '@/core/types/files';
import {
  BY_CARD,
  BY_SALES,
  canSendRankRequest,
  createRankRequest,
  getRankWarnings,
  needsCardDetails,
  type RankAnswers,
} from './rankRequest';

/**
 * These texts are written out again because `rankRequest` keeps them private. The comparison is
 * exact, so a new wording or a moved line break there has to be repeated here.
 */
const WAITING = 'ส่งคำขอแล้ว รอตรวจสอบ';
const TOO_EARLY = 'ระดับปัจจุบันของคุณ ยังไม่ครบ 30 วัน\nยังไม่สามารถปรับระดับถัดไปได้';
const NO_SALES = 'คุณยังไม่มียอดสะสมใน 3 เดือนนี้\nยังไม่สามารถปรับระดับตามยอดสะสมได้';
const DONE = 'คุณปรับระดับด้วยบัตรนายหน้าไปแล้ว\nไม่สามารถส่งคำขอได้อีก';
const TOO_HIGH = 'การส่งคำขอขึ้นระดับแบบมีบัตรนายหน้า\nสำหรับระดับ 1 และ ระดับ 2 เท่านั้น';

/**
 * With these flags both kinds of request are accepted. Each case overrides just the flags it is
 * about, so a wrong result points to that rule.
 */
const open = {isOver30: true, isWait: false, isWaitCard: false, isCardIns: true, checkRank: true};
/**
 * The amount has more than six digits and a single decimal, so the expected '1,250,000.50' proves
 * both the grouping and the padding to two decimals.
 */
const holder = {cuscode: 'KV1', rank_type: '2', sale: 1250000.5};
const filecheck: PickedFile = {name: 'card.png', file: 'image', type: 'image/png', uri: 'file:///card.png'};
/**
 * Complete card answers without a `type`, so that each test picks the kind of request itself.
 */
const card = {filecheck, type_card: 'A', type_insure: 'B'};

// The flags of one kind must not affect the other: a sales request stays open with all three card
// flags against it, and a card request stays open while a sales request waits. The case with both
// `isWait: true` and `isOver30: false` fixes the priority, as a pending request hides the 30-day
// warning.
test.each([
  [BY_SALES, {}, [], true],
  [BY_SALES, {isOver30: false}, [TOO_EARLY], false],
  [BY_SALES, {isWait: true}, [WAITING], false],
  [BY_SALES, {isWait: true, isOver30: false}, [WAITING], false],
  [BY_SALES, {isWaitCard: true, isCardIns: false, checkRank: false}, [], true],
  [BY_CARD, {}, [], true],
  [BY_CARD, {isWaitCard: true}, [WAITING], false],
  [BY_CARD, {isCardIns: false}, [DONE], false],
  [BY_CARD, {checkRank: false}, [TOO_HIGH], false],
  [BY_CARD, {isWait: true, isOver30: false}, [], true],
])('a rank request of the type "%s" with the eligibility %j has the warnings %j', (type, more, warnings, isOpen) => {
  // `more` is spread last so that it wins over the defaults in `open`.
  const check = {...open, ...more};
  expect(getRankWarnings({type, ...check})).toEqual(warnings);
  // The request is complete for both kinds here, so the outcome depends on the eligibility flags
  // alone.
  expect(canSendRankRequest(createRankRequest(holder, {type, ...card}), check)).toBe(isOpen);
});

// `hasNoSales` is true in all three cases. It gives a warning by itself, gives way to the 30-day
// warning, and is ignored once `more` switches the type to a card request.
test('warns about missing sales only if there is no other warning', () => {
  const warnings = (more: object) => getRankWarnings({type: BY_SALES, ...open, hasNoSales: true, ...more});
  expect([warnings({}), warnings({isOver30: false}), warnings({type: BY_CARD})]).toEqual([[NO_SALES], [TOO_EARLY], []]);
});

// A rank that is too high (`checkRank: false`) still leaves the card form visible, although
// `getRankWarnings` reports it and the request can't be sent. Only a pending or an already used
// card request hides the form. `not.toContain(true)` passes only if all three results are false.
test('asks for card details only if the request is based on a licence card', () => {
  const asks = (type: string, more = {}) => needsCardDetails({type, ...open, ...more});
  expect([asks(BY_CARD), asks(BY_CARD, {checkRank: false})]).toEqual([true, true]);
  expect([asks(BY_SALES), asks(BY_CARD, {isWaitCard: true}), asks(BY_CARD, {isCardIns: false})]).not.toContain(true);
});

// The eligibility is always `open` here, so only missing values can block a request. Each kind
// checks its own fields: a card request with `sale: null` passes because its amount is blanked and
// never checked, while an image doesn't rescue a sales request without sales. The empty holder in
// the last case leaves `kwb` and `rank_now` undefined.
test.each<[string, RankAnswers, RankHolder, boolean]>([
  ['a request based on sales needs no image', {type: BY_SALES}, holder, true],
  ['a request based on sales needs sales above 0', {type: BY_SALES, filecheck}, {...holder, sale: 0}, false],
  ['sales of "0.00" are treated as no sales', {type: BY_SALES}, {...holder, sale: '0.00'}, false],
  ['a request based on a licence card needs an image', {...card, type: BY_CARD, filecheck: undefined}, holder, false],
  ['a request based on a licence card needs the card type', {...card, type: BY_CARD, type_card: ''}, holder, false],
  [
    'a request based on a licence card needs the insurance type',
    {...card, type: BY_CARD, type_insure: ''},
    holder,
    false,
  ],
  ['a request based on a licence card needs no sales', {...card, type: BY_CARD}, {...holder, sale: null}, true],
  ["a request needs the user's code and rank", {...card, type: BY_CARD}, {}, false],
])('only complete rank requests can be sent: %s', (_, answers, whose, ready) =>
  expect(canSendRankRequest(createRankRequest(whose, answers), open)).toBe(ready),
);

// The fields are compared as a list of entries because `toEqual` ignores the key order of objects.
// In this form, a changed field order fails the test.
test('sends only the form values that belong to the selected kind of rank request', () => {
  // Both kinds get the same full answers, card details included, so any difference in the output
  // comes from `createRankRequest`.
  const sent = (type: string) => Object.entries(createRankRequest(holder, {type, ...card}));
  const head = (type: string) => [
    ['type', type],
    ['kwb', 'KV1'],
    ['rank_now', '2'],
  ];
  // The image is passed on even for a sales request. Only the card type and the insurance type are
  // blanked.
  expect(sent(BY_SALES)).toEqual([
    ...head(BY_SALES),
    ['amount_sale', '1,250,000.50'],
    ['filecheck', filecheck],
    ['type_card', ''],
    ['type_insure', ''],
  ]);
  // The amount stays empty although the holder has sales, since a card request doesn't rest on
  // them.
  expect(sent(BY_CARD)).toEqual([
    ...head(BY_CARD),
    ['amount_sale', ''],
    ['filecheck', filecheck],
    ['type_card', 'A'],
    ['type_insure', 'B'],
  ]);
});
