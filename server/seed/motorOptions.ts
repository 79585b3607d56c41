const coded = (rows: readonly (readonly [value: string, label: string])[]) =>
  rows.map(([value, label]) => ({value, label}));

export const usageCodes = coded([
  ['110', '110 รถเก๋ง ส่วนบุคคล'],
  ['110.1', '110 รถเก๋ง ดัดแปลง'],
  ['120', '120 รถเก๋ง เพื่อการพาณิชย์'],
  ['210', '210 รถตู้ ส่วนบุคคล'],
  ['210.1', '210 กระบะ 4 ประตู'],
  ['220', '220 รถตู้ เพื่อการพาณิชย์'],
  ['230', '230 รถตู้ รับจ้างสาธารณะ'],
  ['320', '320 กระบะบรรทุก เพื่อการพาณิชย์'],
  ['610', '610 รถจักรยานยนต์ ส่วนบุคคล'],
  ['620', '620 รถจักรยานยนต์ เพื่อการพาณิชย์'],
  ['630', '630 รถจักรยานยนต์ รับจ้างสาธารณะ'],
  ['730', '730 รถแท็กซี่'],
]);

/** Classes of cover. The app uses their codes (`value`) to suggest a sum insured. */
export const motorTypes = coded([
  ['T1', 'ชั้น 1 ซ่อมอู่'],
  ['T1H', 'ชั้น 1 ซ่อมห้าง'],
  ['T2', 'ชั้น 2+ ซ่อมอู่'],
  ['T3', 'ชั้น 3+ ซ่อมอู่'],
  ['T4', 'ชั้น 2 ซ่อมอู่'],
  ['T5', 'ชั้น 3 ซ่อมอู่'],
  ['T6', 'ชั้น 2+ ซ่อมห้าง'],
  ['PRB', 'พรบอย่างเดียว'],
]);

/** Classes of voluntary cover, with the label as `value`. Used for answered price checks and renewals. */
export const coverClasses = motorTypes.filter(({value}) => value !== 'PRB').map(({label}) => ({label, value: label}));

const prices: Record<string, number> = {
  '110': 645.21,
  '110.1': 645.21,
  '120': 1_182.35,
  '210': 1_182.35,
  '210.1': 967.28,
  '220': 2_493.1,
  '230': 2_493.1,
  '320': 967.28,
  '610': 323.14,
  '620': 376.64,
  '630': 376.64,
  '730': 1_926,
};

/** Returns the price of compulsory cover, including taxes. */
export const compulsoryPrice = (usage: unknown) => prices[String(usage)] ?? prices['110'];

export const compulsoryPrices = Object.entries(prices).map(([idcar, price]) => ({
  label: price.toFixed(2),
  value: price.toFixed(2),
  idcar,
}));

const addonNames = (...names: string[]) => names.map((name) => ({label: name, value: name}));

export const addons = {
  noAdd: addonNames('ไม่มี'),
  addon: addonNames('ไม่มี', 'ตู้ทึบ', 'คอกสูง', 'หลังคาแครี่บอย', 'ติดแก๊ส'),
  addTaxi: addonNames('แท็กซี่บุคคล', 'แท็กซี่นิติบุคคล', 'แท็กซี่สหกรณ์'),
};

export const salesChannels = addonNames('โทรศัพท์', 'LINE', 'Facebook', 'แนะนำบอกต่อ');
export const workTypes = addonNames('งานใหม่', 'งานโอนโค้ด');

export const compulsoryChoices = coded([
  ['no', 'ซื้อประกัน อย่างเดียว'],
  ['yeson', 'ซื้อพรบ อย่างเดียว'],
  ['yes', 'ซื้อประกัน + พรบ'],
]);

/** Percentage points by which instalments reduce the commission, keyed by the number of instalments. */
export const installmentCost = Object.fromEntries([3, 4, 6, 7, 8, 10, 11].map((count) => [count, count]));

/**
 * Returns the field for selecting the instalment conditions, such as a first instalment of 25 %. The app only displays
 * the second option for some numbers of instalments.
 */
export const installmentConditions = (isTaxi: boolean) => ({
  id: 9,
  ref: 'condition_install',
  type: 'RADIO',
  label: 'เงื่อนไขการผ่อนค่างวด',
  isRequire: true,
  data: [
    {label: isTaxi ? 'งวดแรก 2,500 บาท' : 'งวดแรก25%', value: '257502', sub_title: 'จ่ายค่าคอมงวดที่ 2'},
    {label: isTaxi ? 'งวดแรก 2,000 บาท' : 'งวดแรก20%', value: '208002', sub_title: 'จ่ายค่าคอมงวดที่ 2', hidden: true},
    {label: 'หารเท่ากัน', value: '000002', sub_title: 'จ่ายค่าคอมงวดที่ 2'},
  ],
});

const amounts = (...values: number[]) =>
  values.map((value) => ({label: value.toLocaleString('en'), value: String(value)}));

export const deductibles = amounts(0, 1_000, 2_000, 3_000, 5_000, 10_000);

/** Selectable cover amounts for manually entered motor quotations. */
export const liabilities = {
  respon1s: amounts(300_000, 500_000, 1_000_000, 2_000_000),
  respon2s: amounts(5_000_000, 10_000_000, 20_000_000),
  respon3s: amounts(600_000, 1_000_000, 2_500_000, 5_000_000),
  respon4s: amounts(50_000, 100_000, 200_000),
  respon5s: amounts(50_000, 100_000, 200_000),
  respon6s: amounts(50_000, 100_000, 200_000),
  respon7s: amounts(200_000, 300_000, 500_000),
};
