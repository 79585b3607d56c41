/*
 * Checks how the first step of a motor job derives, changes and validates its answers. `job`
 * builds a paid job, `initialMotorJobAnswers` turns it into starting answers, and a patch for a
 * new holder type or a scan is then spread over them, as a patch needn't repeat what stays the
 * same. A patch reads the answers from before the change, so it must be computed first and merged
 * last. The final group passes merged answers to `motorCards` and looks for the first one missing.
 */
import {jobDetail, paidRecord} from '@test/paidJob';
import {postalTable} from '@test/postalTable';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {findMissingInCards} from '@/forms/fields/FormCards';
import {motorCards} from './motorCards';
import {initialMotorJobAnswers, motorJobPatch, type PaidMotorJob, scannedDocumentPatch} from './motorJob';
import {allowedBirthYears, parseNamedDrivers} from './namedDrivers';

/**
 * One title for each holder type, so a filtered list has a single entry that shows which type it
 * was filtered for.
 */
const titles = [
  {label: 'นางสาว', type: 'บุคคลทั่วไป'},
  {label: 'บริษัท', type: 'นิติบุคคล'},
];
/**
 * Years of the Buddhist era, 543 ahead of the Gregorian calendar. Several lie on the edges of the
 * age bands: 2542 is 1999 and 2541 is 1998, 2516 is 1973 and 2515 is 1972. An edge that is off by
 * one would thus change the options.
 */
const years = [2569, 2548, 2542, 2541, 2530, 2516, 2515, 2500].map((year) => ({label: `${year}`, value: `${year}`}));
/**
 * `changes` overrides single fields of the payment record, but `more` replaces whole parts of the
 * job, so a caller who changes one field of `detail` has to spread the rest. The first two postal
 * rows differ only in the amphoe. Province ก therefore leaves the amphoe open, while province ข
 * determines the whole address.
 */
const job = (changes: object = {}, more: Partial<PaidMotorJob> = {}): PaidMotorJob => ({
  record: {quo_num: 'Q1', ...paidRecord, ...changes},
  drivers: [],
  detail: jobDetail,
  table: postalTable(['ก', 'เมือง', 'บางนา', '10002'], ['ก', 'สวน', 'บางนา', '10002'], ['ข', 'ท่า', 'ใน', '20001']),
  lists: {data_title: titles, data_year: years},
  ...more,
});
const labels = (options: readonly FieldOption[]) => options.map(({label}) => label);

describe('initial answers', () => {
  test("prefills the motor job form from the payment record and the server's data on the job", () => {
    // The blank `tel` and `chanel_main` in the server's data must not hide the values in the
    // payment record. The name there isn't blank, so it takes precedence and is split into first
    // and last name.
    const answers: ValueMap = initialMotorJobAnswers(
      job(
        {chanel_main: 'โอนเงิน'},
        {detail: {...job().detail, bill_exp: 'x', chanel_main: '', name: 'มานี มีนา', tel: ''}},
      ),
    );
    expect(answers).toMatchObject({
      type_holder: 'บุคคลทั่วไป',
      title: 'นางสาว',
      name: 'มานี',
      lastname: 'มีนา',
      tel: '081-234-5678',
      id_card: '1-2345-67890-12-3',
      birth_day: '07',
      birth_month: '05',
      birth_year: '2533',
      idcar: '1กข-1234',
      sendtype: 'ที่อยู่ตามกรมธรรม์',
      bill_exp: 'x',
      chanel_main: 'โอนเงิน',
    });
    // Postcode 10002 occurs in two rows with different amphoes, so both are offered. The provinces
    // come from the whole table, where ก occurs twice but is listed once.
    expect([labels(answers.data_title), answers.data_amphoes.length, answers.data_provinces.length]).toEqual([
      ['นางสาว'],
      2,
      2,
    ]);
  });

  test.each([
    ['a title that is in no list', {title: 'คุณ', name: 'มานี มีนา'}, ['บุคคลทั่วไป', 'มานี', 'มีนา']],
    ['no title', {title: null}, ['บุคคลทั่วไป', 'มานี', 'มีนา']],
    ['the whole name in one field', {title: '', name: 'นางสาวมานี มีนา', lastname: ''}, ['บุคคลทั่วไป', 'มานี', 'มีนา']],
    ['a company', {title: 'บริษัท', name: 'บริษัท เอ บี จำกัด'}, ['นิติบุคคล', 'บริษัท เอ บี จำกัด', undefined]],
    [
      'a company with its holder type as the title',
      {title: 'นิติบุคคล', name: 'บริษัท เอ บี จำกัด'},
      ['นิติบุคคล', 'บริษัท เอ บี จำกัด', undefined],
    ],
  ])("finds the policyholder's type and name in a payment record with %s", (_, changes, expected) => {
    // The title alone decides the type here. A title that is in no list counts as a person's, and
    // a company gets `undefined` as its last name, not an empty string.
    const {type_holder, name, lastname} = initialMotorJobAnswers(job(changes));
    expect([type_holder, name, lastname]).toEqual(expected);
  });

  test('prefills the separate delivery address of a job that the staff have returned', () => {
    const delivery = {
      name_new: 'มานะ ดี',
      address_new: '7',
      province_new: 'ข',
      amphoe_new: 'ท่า',
      district_new: 'ใน',
      zipcode_new: '20001',
    };
    // The phone number is kept out of `delivery` because it is the one value that changes on the
    // way: the record has bare digits, the form has dashes.
    const handedIn = {...delivery, tel_new: '0899999999'};
    const answers: ValueMap = initialMotorJobAnswers(job({...handedIn, sendtype: 'ที่อยู่ใหม่'}));
    expect(answers).toMatchObject({...delivery, sendtype: 'ที่อยู่ใหม่', tel_new: '089-999-9999', address: '9'});
    expect([answers.data_amphoes_new.length, answers.data_districts_new.length]).toEqual([1, 1]);
    // An address that isn't in use is dropped, so that the user's own address is offered instead.
    const own = initialMotorJobAnswers(job({...handedIn, sendtype: 'ที่อยู่ตามกรมธรรม์'}));
    expect([own.sendtype, own.name_new]).toEqual(['ที่อยู่ตามกรมธรรม์', undefined]);
  });

  test('leaves the birth year empty if the payment record has no valid birth date', () => {
    // A date of zeros has to count as no date, just like a missing one, instead of producing a
    // year.
    for (const birthDate of [undefined, '0000-00-00'])
      expect(initialMotorJobAnswers(job({birthDate})).birth_year).toBe('');
  });
});

describe("changing the policyholder's type", () => {
  // Acts like the form when the user picks a type. The patch is computed from the answers that
  // still have the old type, as an equal type yields no changes. It is spread last, so that its
  // `undefined` last name overwrites the person's.
  const choose = (answers: ValueMap, type_holder: string, opened = job()): ValueMap => {
    const change = motorJobPatch({ref: 'type_holder', value: type_holder, field: {}}, opened, answers);
    return {...answers, type_holder, ...change};
  };

  test('keeps separate answers for a person and a company when the user switches between them', () => {
    // The name differs from the one in the record, so the test can tell restored answers from ones
    // filled in again from the record.
    const person: ValueMap = {...initialMotorJobAnswers(job()), name: 'อ่านได้', lastname: 'จากบัตร'};
    const company = choose(person, 'นิติบุคคล');
    expect(company).toMatchObject({title: 'นิติบุคคล', lastname: undefined, id_card: '', data_title: [titles[1]]});
    expect(choose(company, 'บุคคลทั่วไป')).toMatchObject({
      title: 'นางสาว',
      name: 'อ่านได้',
      lastname: 'จากบัตร',
      id_card: person.id_card,
      data_title: [titles[0]],
    });
    // Choosing the current type again must change nothing, not even add a `holders` entry.
    expect(choose(person, 'บุคคลทั่วไป')).toEqual(person);
    const named = {name: 'เอ บี จำกัด', id_card: '0105500000001'};
    const mistaken = choose({...company, ...named}, 'บุคคลทั่วไป');
    expect(mistaken.name).toBe('อ่านได้');
    expect(choose(mistaken, 'นิติบุคคล')).toMatchObject(named);
    // Without the answers saved in `holders`, the title would come back as the default for
    // companies, นิติบุคคล, instead of บริษัท.
    const titled = initialMotorJobAnswers(job({title: 'บริษัท'}));
    expect(choose(choose(titled, 'บุคคลทั่วไป'), 'นิติบุคคล').title).toBe('บริษัท');
  });

  test('fills in the recorded company name when the policyholder changes to a company', () => {
    // The title is in no list, so the policyholder starts as a person although the record has a
    // company's name. The change to a company then brings back the whole recorded name, unless the
    // user has edited it.
    const asked = job({title: 'คุณ', name: 'บริษัท เอ บี จำกัด', lastname: ''});
    const start = initialMotorJobAnswers(asked);
    expect(choose(start, 'นิติบุคคล', asked).name).toBe('บริษัท เอ บี จำกัด');
    expect(choose({...start, name: 'เอ บี'}, 'นิติบุคคล', asked).name).toBe('เอ บี');
  });

  describe('a scanned ID card of a director', () => {
    const asked = job({title: 'คุณ', name: 'บริษัท เอ บี จำกัด', lastname: ''});
    const read = (answers: ValueMap, found: OpenRecord) => ({
      ...answers,
      ...scannedDocumentPatch(found, asked, answers),
    });
    const home = {address: '7', province: 'ก', amphoe: 'เมือง', district: 'บางนา', zipcode: '10002'};
    // The card lacks the postcode, as ID cards show none. The patch adds 10002, the only postcode
    // in the rows that match the other parts.
    const {zipcode: _, ...shown} = home;
    const card = {name: 'มานะ', lastname: 'ดี', id_card: '1100200300405', ...shown};
    const office = {address: '9', province: 'ข', amphoe: 'ท่า', district: 'ใน', zipcode: '20001'};
    const whole = 'บริษัท เอ บี จำกัด';
    const director = read({...initialMotorJobAnswers(asked), ...office}, card);

    // The second scan must not take the first card's data for the company's: address 7 still
    // equals what the first card filled in, so 9 stays the remembered one. Once the user types 5,
    // the address no longer counts as the card's and stays whole. In the last case the card
    // repeats the typed address, so nothing is reverted and the added postcode survives.
    test.each<[string, ValueMap, ValueMap]>([
      ['keeps its own name and address', director, {name: whole, ...office}],
      [
        'keeps its own name and address after a second card',
        read(director, {...card, name: 'ปิติ', address: '8'}),
        {name: whole, ...office},
      ],
      [
        'has the name that the user has typed after the scan',
        {...director, name: 'ซี จำกัด'},
        {name: 'ซี จำกัด', ...office},
      ],
      [
        'has the address that the user has typed after the scan',
        {...director, address: '5'},
        {name: whole, ...home, address: '5'},
      ],
      [
        'keeps the postcode that the card has added to its address',
        read({...initialMotorJobAnswers(asked), ...home, zipcode: ''}, card),
        {name: whole, ...home},
      ],
    ])("after a scan of its director's ID card, a company %s", (_, person, expected) => {
      const company = choose(person, 'นิติบุคคล', asked);
      expect(company).toMatchObject(expected);
      // The options have to follow the restored address, or the district could be missing from its
      // own list.
      expect(labels(company.data_districts)).toHaveLength(1);
    });

    test('restores the typed company name when the user switches to a person and back', () => {
      // The company's edits now differ from the data remembered before the scan. On the way back
      // both are available, and the answers in `holders` win: address 4, not 9.
      const typed = {...choose(director, 'นิติบุคคล', asked), name: 'ดี จำกัด', address: '4'};
      const person = choose(typed, 'บุคคลทั่วไป', asked);
      expect(person).toMatchObject({name: 'มานะ', lastname: 'ดี', ...home});
      expect(choose(person, 'นิติบุคคล', asked)).toMatchObject({...office, name: 'ดี จำกัด', address: '4'});
    });
  });
});

test.each([
  ['id_motor2', 'mr-0,53', 'MR053'],
  // A trailer has no engine number.
  ['id_motor1', '-', '-'],
])('stores the engine or chassis number (%s) "%s" as "%s"', (ref, value, stored) =>
  expect(motorJobPatch({ref, value, field: {}}, job(), {})).toEqual({[ref]: stored}),
);

describe('scanning a document', () => {
  const typed = {...initialMotorJobAnswers(job()), id_card: '1234567890123'};
  // A scan result in which nothing was read. Blank and `null` fields must leave the answers alone,
  // so each case adds just the fields that its document shows.
  const none = {title: '', name: '', lastname: '', id_card: null, birth_day: '', address: '', zipcode: ''};
  const company = {type_holder: 'นิติบุคคล', title: 'นิติบุคคล', name: 'เอ บี จำกัด', lastname: undefined};

  // The columns are the changes to the typed answers, the fields read and the expected answers.
  // With only province ก read, two rows match: they share the district บางนา, which is filled in,
  // but not the amphoe, which stays empty. An engine number of `undefined` must not turn into an
  // empty string, as that would make the field required.
  test.each<[string, ValueMap, ValueMap, ValueMap]>([
    [
      'keeps all answers if the scan finds no text',
      {},
      {seen: ''},
      {name: 'มานี', lastname: 'มีนา', zipcode: '10002', seen: ''},
    ],
    [
      'keeps the other answers if the document shows the same person',
      {},
      {name: 'มานี', birth_day: '08'},
      {lastname: 'มีนา', birth_day: '08'},
    ],
    [
      'recognizes the same name in another Unicode spelling',
      {name: 'ส\u0E4D\u0E32ลี'},
      {name: 'ส\u0E4D\u0E32ลี'},
      {name: 'สำลี', lastname: 'มีนา', id_card: '1234567890123'},
    ],
    [
      'clears the other personal data if the document shows another person',
      {},
      {name: 'มานะ'},
      {name: 'มานะ', lastname: '', id_card: '', birth_day: ''},
    ],
    [
      'formats the ID number and the licence plate',
      {},
      {id_card: '1100200300405', idcar: '4ขน975'},
      {id_card: '1-1002-00300-40-5', idcar: '4ขน-975'},
    ],
    [
      'fills in the postcode of the scanned address',
      {},
      {address: '7', province: 'ข', amphoe: 'ท่า', district: 'ใน'},
      {address: '7', province: 'ข', zipcode: '20001'},
    ],
    [
      'clears the district if the scanned parts of the address do not determine it',
      {},
      {address: '7', province: 'ก'},
      {amphoe: '', district: 'บางนา'},
    ],
    [
      'clears the other data of the car if the document shows another car',
      {},
      {idcar: 'กข 55', id_motor1: 'EN2'},
      {id_motor1: 'EN2', id_motor2: '', carprovince: '', name: 'มานี'},
    ],
    [
      'keeps the engine and chassis numbers if the document shows the same car',
      {},
      {idcar: '1กข 1234', carprovince: 'ข'},
      {id_motor2: 'CH1', carprovince: 'ข'},
    ],
    [
      'keeps the engine number optional if the job has none',
      {id_motor1: undefined},
      {idcar: 'กข55'},
      {id_motor1: undefined},
    ],
    [
      'ignores the person on the card if the policyholder is a company',
      company,
      {name: 'มานะ', lastname: 'ก', address: '7', id_motor2: 'X'},
      {
        ...company,
        address: '9',
        id_motor2: 'X',
      },
    ],
  ])('after a document scan, the job form %s', (_, changes, read, expected) => {
    const answers = {...typed, ...changes};
    // Compares the merged answers, so a case can also state what has to survive the scan.
    expect({...answers, ...scannedDocumentPatch({...none, ...read}, job(), answers)}).toMatchObject(expected);
  });
});

describe('named drivers', () => {
  // The empty string isn't valid JSON and ends in the `catch` branch, while `undefined` and `null`
  // are replaced by an empty list.
  test.each([
    ['[{"idx":1}]', 1],
    [[{idx: 1}, {idx: 2}], 2],
    ['', 0],
    [undefined, 0],
    [null, 0],
  ])('parses the named drivers %j into a list of length %d', (given, count) =>
    expect(parseNamedDrivers(given)).toHaveLength(count),
  );

  // Both ends of a band are included: 1987 allows 1973 to 1987, which is 2516 to 2530. The year
  // 1999 starts no band, so it is only an upper limit, and all older years are offered.
  test.each([
    ['2005-03-01', ['2548', '2542']],
    ['1998-01-01', ['2541']],
    ['1987-01-01', ['2530', '2516']],
    ['1973-01-01', ['2515', '2500']],
    ['1999-12-31', ['2542', '2541', '2530', '2516', '2515', '2500']],
    [undefined, years.map(({label}) => label)],
  ])('for a named driver quoted with the birth date %s, offers the birth years %j', (birthDate, expected) => {
    expect(labels(allowedBirthYears({idx: 1, birthDate}, years))).toEqual(expected);
  });
});

describe('the check for missing answers in the motor form', () => {
  // The first case below adds nothing to these answers and must pass. Otherwise the incomplete
  // cases could fail for an unrelated reason.
  const full = initialMotorJobAnswers(job());
  // A single digit is enough for the recipient's phone number, unlike for the policyholder's.
  const delivery = {
    sendtype: 'ที่อยู่ใหม่',
    name_new: 'ก',
    address_new: '1',
    tel_new: '0',
    zipcode_new: '10001',
    province_new: 'ก',
    amphoe_new: 'ก',
    district_new: 'ก',
  };
  // The number in the keys has to equal `idx` in `drivers`, as the driver's card builds its field
  // names from it.
  const driver = {
    driver2_title: 'นาย',
    driver2_sex: 'ชาย',
    driver2_name: 'ก',
    driver2_lastname: 'ข',
    driver2_birth_day: '01',
    driver2_birth_month: '01',
    driver2_birth_year: '2530',
    driver2_idcard: '1234567890123',
    driver2_driverLicense: '12345678',
    driver2_img_driverLicense: {uri: 'x'},
    drivers: [{idx: 2}],
  };
  const company = {type_holder: 'นิติบุคคล', lastname: undefined};

  test.each<[boolean, string, ValueMap]>([
    [true, 'with all answers', {}],
    [false, 'without a licence plate', {idcar: ''}],
    [false, 'with 12 digits of the ID number', {id_card: '123456789012'}],
    [false, 'with 9 digits of the phone number', {tel: '081-234-567'}],
    [true, 'for a company without a last name', company],
    [true, 'without an engine number, if the record has none', {id_motor1: undefined}],
    [false, 'with an engine number that was deleted', {id_motor1: ''}],
    [false, 'without a chassis number', {id_motor2: undefined}],
    [false, 'with blanks for a name', {name: '  '}],
    [true, 'with a separate delivery address', delivery],
    [false, 'with a separate delivery address without a recipient', {...delivery, name_new: ''}],
    [true, 'with a named driver', driver],
    [false, "without the image of a named driver's licence", {...driver, driver2_img_driverLicense: undefined}],
    [false, "with 7 digits of a named driver's licence number", {...driver, driver2_driverLicense: '1234567'}],
  ])('returns whether the motor form is complete: %s for a job %s', (isComplete, _, changes) => {
    const answers = {...full, ...changes};
    // The cards must come from the changed answers, as these decide which fields exist and which
    // are required.
    const {holder, address, drivers, car} = motorCards(answers);
    expect(!findMissingInCards([holder, address, ...drivers, car], answers)).toBe(isComplete);
  });

  // The names in these answers are in Thai letters, so a passport number isn't accepted yet, and
  // the hint tells foreigners to enter the name in English first.
  test.each<[string, ValueMap, string | undefined]>([
    ['the policyholder', {id_card: '123'}, 'ชาวต่างชาติ: กรอกชื่อเป็นภาษาอังกฤษก่อน จึงจะกรอกเลขหนังสือเดินทางได้'],
    ['a driver', {...driver, driver2_idcard: '123'}, 'ชาวต่างชาติ: กรอกชื่อเป็นภาษาอังกฤษก่อน จึงจะกรอกเลขหนังสือเดินทางได้'],
    ['a company', {...company, id_card: '123'}, undefined],
  ])('mentions passports in the hint about an incomplete ID number, except for companies (%s)', (_, changes, hint) => {
    const answers = {...full, ...changes};
    const {holder, drivers} = motorCards(answers);
    // The fallback makes a missing result fail in the comparison below instead of throwing here.
    const {header, desc} = findMissingInCards([holder, ...drivers], answers)?.why ?? {};
    expect([header, desc]).toEqual([expect.stringContaining('13 หลัก'), hint]);
  });
});
