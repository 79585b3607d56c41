/*
 * Covers the path from the filled-in form to the saved quotation: `isQuotable` decides whether a
 * request is allowed, `manualQuotationBody` builds it, and `manualQuotationItem` joins it with the
 * server's response. The cases start from `complete`, a set of answers that passes the check, and
 * change a few values. The last test also runs `idCardPatch`, since the address is added to the
 * quotation only after the scanned card has been compared with the form.
 */
import type {ValueMap} from '@/core/types/form';
import type {KeyAnswers} from './keyAnswers';
import {idCardPatch, initialKeyAnswers} from './keyForm';
import {isQuotable, manualQuotationBody, manualQuotationItem} from './keyQuotation';

const both = {label: 'ซื้อประกัน + พรบ', value: 'yes'};
/**
 * `label_prb` has to match an entry of `data_choose_prb`, or no request is built. The price of the
 * compulsory cover comes from the initial answers.
 */
const complete: KeyAnswers = {
  ...initialKeyAnswers(),
  title: 'นาย',
  name: 'ก',
  lastname: 'ข',
  tel: '0812345678',
  id_card: '1',
  brand: 'SIAMA',
  year: '2024',
  series: 'ARUNA',
  sub_series: '1.5',
  number_car: 'กก1',
  carprovince: 'น่าน',
  no_car: '110',
  type_work: 'งานใหม่',
  company: 'A',
  type_company: 'ชั้น 1 ซ่อมอู่',
  cuscode: 'KV1',
  label_prb: both.label,
  prb: both.value,
  amount_inc: '10,743',
  amount_before_vat: '10,000',
  data_choose_prb: [both],
};
/**
 * The last name is optional for this type of policyholder; the same empty value is rejected for a
 * person.
 */
const company = {type_holder: 'นิติบุคคล', lastname: ''};
/**
 * A premium of 0 normally blocks the request, but premiums aren't checked when `prb` is "yeson".
 */
const onlyCompulsory = {prb: 'yeson', amount_inc: '0', amount_before_vat: '0'};

// The sum insured "abc" parses to `NaN`, which is ignored for class 3 only. The check looks for
// "ชั้น 3 " with the space, so 3+ doesn't count as class 3.
test.each<[ValueMap, boolean, isTeleSales?: boolean]>([
  [{}, true],
  [{carprovince: ''}, false],
  [{lastname: ''}, false],
  [company, true],
  [{tel: '081234567'}, false],
  [{assured_insurance_capital1: 'abc'}, false],
  [{assured_insurance_capital1: 'abc', type_company: 'ชั้น 3 ซ่อมอู่'}, true],
  [{assured_insurance_capital1: 'abc', type_company: 'ชั้น 3+ ซ่อมอู่'}, false],
  [{amount_inc: '0'}, false],
  [{amount_inc: 'abc'}, false],
  [{amount_prb: ''}, false],
  [{amount_prb: '', prb: 'no'}, true],
  [onlyCompulsory, true],
  [{...onlyCompulsory, amount_prb: ''}, false],
  [{show_ins: 'yes', condition_install: ''}, false],
  [{show_ins: 'yes', condition_install: '000002'}, true],
  [{}, false, true],
  [{chanel_buy: 'LINE'}, true, true],
])(
  'allows a quotation request only if the form values are complete and valid (%j: %s)',
  (values, expected, isTeleSales = false) => {
    expect(isQuotable({...complete, ...values}, isTeleSales)).toBe(expected);
  },
);

test('sends the number of instalments as a number', () => {
  // `type_pay` starts as text here, and the other three values must arrive unchanged.
  const chosen = {show_ins: 'yes', type_pay: '6', condition_install: '257502', discount: '100'};
  expect(manualQuotationBody({...complete, ...chosen})).toMatchObject({...chosen, type_pay: 6});
});

test("creates no quotation request if the insurer doesn't offer the selected cover", () => {
  expect(manualQuotationBody({...complete, data_choose_prb: []})).toBeUndefined();
});

// "yeson" takes precedence over the given flow. An `undefined` flow falls back to the default
// parameter "KEY".
test.each([
  ['KEY', 'yes', 'KEY'],
  [undefined, 'yes', 'KEY'],
  ['AUTO', 'no', 'KEY'],
  ['PRB', 'yes', 'KEY'],
  ['KEY', 'yeson', 'PRB_KEY'],
])('a quotation with the flow %s and prb "%s" is saved with the flow %s', (flow, prb, expected) => {
  // The name equals the one in `complete`, so the card's address is used. `birth_day` must not
  // reach the item, as `birthDate` is the key that gets copied.
  const card = {name: 'ก', address: '9', zipcode: '55000', birth_day: '01'};
  const item = manualQuotationItem(
    {prb},
    {...complete, card},
    {url: 'UERG', url_img: 'a.png', filename: 'a.pdf'},
    flow,
  );
  // `toEqual` ignores keys that are `undefined`, such as the district that this card lacks.
  expect(item).toEqual({
    prb,
    address: '9',
    zipcode: '55000',
    quo_url: 'UERG',
    quo_img: 'a.png',
    filename: 'a.pdf',
    flow: expected,
  });
});

const issuedQuotation = {url: '', url_img: '', filename: ''};

test('adds the address from the ID card to the quotation only if the card belongs to the policyholder', () => {
  // The request is empty, so an address in the result can come only from the card.
  const address = (values: ValueMap) => manualQuotationItem({}, values, issuedQuotation).address;
  const card = {title: 'นาย', name: 'ก', lastname: 'ข', id_card: '1100200300405', address: '9'};
  // The patch fills in the form and also keeps the card's data in `card`, so both agree until a
  // case changes one.
  const read = {...complete, ...idCardPatch(card, complete)};
  expect(address(read)).toBe('9');
  // The name or the number may have been misread, so one match is enough.
  expect(address({...read, id_card: '1100200300413'})).toBe('9');
  // Here the name differs and the number alone makes the match.
  expect(address({...read, name: 'ค', id_card: '1100200300405'})).toBe('9');
  expect(address({...read, name: 'ค', id_card: '1100200300413'})).toBeUndefined();
  // Empty ID numbers aren't a match.
  expect(address({...complete, card: {name: 'ก', address: '9'}, name: 'ค', id_card: ''})).toBeUndefined();
  expect(address({...read, type_holder: 'นิติบุคคล'})).toBeUndefined();
  // Scanned text may encode the same characters differently.
  const spelt = {name: 'ส\u0E4D\u0E32ลี', address: 'ต.ส\u0E4D\u0E32โรง'};
  // With no ID number, the match depends on the name. It succeeds because the form's name and the
  // card's name both went through `scannedAnswersPatch`, and the address comes out in the composed
  // spelling too.
  expect(address({...complete, id_card: '', ...idCardPatch(spelt, complete)})).toBe('ต.สำโรง');
  // The new `card` replaces the first one as a whole, so the address "9" must not survive the
  // second scan.
  const other = {...read, ...idCardPatch({name: 'ค', lastname: null}, read)};
  expect(address(other)).toBeUndefined();
  // Values of the first card are cleared, even if they couldn't be read from the second card.
  expect(other).toMatchObject({title: '', name: 'ค', lastname: '', id_card: ''});
});
