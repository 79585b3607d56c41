/*
 * Derives a form from the miscellaneous one instead of defining it from scratch. The customer and
 * insurance sections are carried over, and a flow listed in `about` gets a section of its own
 * between them. Other flows get just the two carried-over sections.
 */
import {ask, choose, pick} from '@/catalogue/blocks/numbered';
import {always, group, is, section} from '@/catalogue/fields';
import type {FormDefinition, FormField, FormGroup} from '@/core/types/form';

const places = (): FormField[] => [
  pick(undefined, 'departure', 'ต้นทาง', 'data_location', 'เลือกต้นทาง'),
  pick(undefined, 'destination', 'ปลายทาง', 'data_location', 'เลือกปลายทาง'),
];
/**
 * `type` and `format` come after the spread so that they replace anything `ask` sets under those
 * keys.
 */
const day = (ref: string, label: string): FormField => ({
  ...ask(undefined, ref, label),
  type: 'DATE_V2',
  format: 'date',
});

/** What the offer is about, for the lines whose forms the app doesn't know. */
const about: Record<string, () => FormGroup[]> = {
  TRANS: () => [
    group(1, always, [
      choose(undefined, 'trans_type', 'เส้นทางขนส่ง', ['ในประเทศ', 'ต่างประเทศ']),
      ...places(),
      ask(undefined, 'groupproduct', 'กลุ่มสินค้า', {placeholder: 'กรอกกลุ่มสินค้า'}),
    ]),
  ],
  // Group 2 compares `travel_type` with an answer offered in group 1, so the two strings must stay
  // identical.
  TRAVEL: () => [
    group(1, always, [choose(undefined, 'travel_type', 'ประเภทการเดินทาง', ['ในประเทศ', 'ต่างประเทศ'])]),
    group(2, is('travel_type', 'ต่างประเทศ'), [
      choose(undefined, 'travel_type_detail', 'ทิศทางการเดินทาง', ['ขาเข้า', 'ขาออก']),
    ]),
    group(3, always, [
      choose(undefined, 'traveler_type', 'ประเภทผู้เดินทาง', ['เดี่ยว', 'กลุ่ม', 'ครอบครัว']),
      choose(undefined, 'travel_time', 'ระยะเวลา', ['รายเที่ยว', 'เต็มปี']),
      ...places(),
      day('start_date', 'วันที่เดินทาง'),
      day('end_date', 'วันที่เดินทางกลับ'),
    ]),
  ],
};

/** The customer and the money are asked as for miscellaneous cover, without the name of the insurance. */
export function smallKeyInForm(flow: string, [miscellaneous]: FormDefinition): FormDefinition {
  // Relies on position: customer first, insurance second. Later sections would be dropped.
  const [customer, insurance] = miscellaneous.section!;
  // Copies the groups, so the miscellaneous definition itself keeps `type_ins`.
  const money = insurance.section_form.map((each) => ({
    ...each,
    form_input: each.form_input.filter(({ref}) => ref !== 'type_ins'),
  }));
  return [
    {
      ...miscellaneous,
      section: [
        customer,
        ...(about[flow] ? [section('about', 'รายละเอียดความคุ้มครอง', about[flow]())] : []),
        {...insurance, section_form: money},
      ],
    },
  ];
}
