type Fill = (typed: string) => object | null;

const fills: [name: string, load: () => Fill, sample: object][] = [
  [
    'the COVID application',
    () => require('./nonmotor/covidTestFill').covidTestFill,
    {personal: 'ทายาทโดยชอบธรรม', amount: 743.74},
  ],
  [
    'the life application',
    () => require('./life/lifeTestFill').lifeTestFill,
    {payer_work_tel: '0200000000', inheritName: 'หนึ่ง', inherit_percent: '5'},
  ],
];
afterEach(() => Object.assign(globalThis, {__DEV__: true}));

test.each(fills)(
  'fills in %s with sample answers only if the trigger text is entered in a development build',
  (_, load, sample) => {
    const fill = (trigger: string | undefined, typed: string, isDevelopment = true) => {
      jest.resetModules();
      jest.doMock('@/core/config', () => ({settings: {covidTestTrigger: trigger, lifeTestTrigger: trigger}}));
      Object.assign(globalThis, {__DEV__: isDevelopment});
      return load()(typed);
    };
    expect(fill('เติมข้อมูล', 'เติมข้อมูล')).toMatchObject(sample);
    expect(fill('เติมข้อมูล', 'สมชาย')).toBeNull();
    expect(fill('', '')).toBeNull();
    expect(fill(undefined, '')).toBeNull();
    expect(fill('เติมข้อมูล', 'เติมข้อมูล', false)).toBeNull();
  },
);
