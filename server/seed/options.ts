/**
 * Provides label and value pairs for selection lists, and number ranges. `options` converts its
 * arguments to text, and the title and bank lists are built from it on loading.
 */
export interface Option {
  label: string;
  value: string;
}

/** Creates options whose value is the same as their label. */
export const options = (...labels: readonly (string | number)[]): Option[] =>
  labels.map((label) => ({label: String(label), value: String(label)}));

/**
 * Includes both ends and counts down if `first` is larger: `range(3, 1)` gives 3, 2, 1.
 */
export const range = (first: number, last: number): number[] => {
  const step = first <= last ? 1 : -1;
  return Array.from({length: Math.abs(last - first) + 1}, (_, index) => first + index * step);
};

export const titles = [
  ...options('นาย', 'นาง', 'นางสาว', 'เด็กชาย', 'เด็กหญิง', 'ว่าที่ร้อยตรี', 'พระ').map((title) => ({
    ...title,
    type: 'บุคคลทั่วไป',
  })),
  ...options('บริษัท', 'ห้างหุ้นส่วนจำกัด', 'มูลนิธิ', 'โรงเรียน').map((title) => ({...title, type: 'นิติบุคคล'})),
];

export const banks = options(
  'ธนาคารกสิกรไทย',
  'ธนาคารไทยพาณิชย์',
  'ธนาคารกรุงศรีอยุธยา',
  'ธนาคารกรุงเทพ',
  'ธนาคารกรุงไทย',
  'ธนาคารออมสิน',
  'ธนาคารทหารไทยธนชาต',
);
