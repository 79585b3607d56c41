/*
 * Builds a form definition of the shape a server would send and runs it through `useServerForm`.
 * The field lists are placed into sections, whose conditions and rules refer to the answers of
 * other fields by `ref`, so renaming a `ref` means changing each place that mentions it. After
 * mounting, `load` receives the definition together with the source text of the event handler. The
 * hook's `form` is then spread into `SectionForm`, which draws the fields.
 */
import {useEffect} from 'react';
import {ScrollView} from 'react-native';
import {journeyRules} from '@/core/forms/serverRules';
import {icon} from '@/core/theme/icons';
import type {FormDefinition, FormField} from '@/core/types/form';
import {useServerForm} from '@/forms/fields/useServerForm';
import {InputSearch} from '@/kit/fields/InputSearch';
import {SectionForm} from '@/kit/forms/SectionForm';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {kitTheme} from '../kitTheme';
import {picture} from '../picture';

/**
 * Shared by the groups that don't depend on an answer. No field of this form has the ref `show`.
 */
const always = [{ref: 'show', value: true}];

/**
 * The row takes its options from the `cities` entry of the initial values, through `dataName`. The
 * postcode can't be edited, so what it shows comes from the initial `zip`.
 */
const applicant: FormField[] = [
  {ref: 'name', type: 'INPUT', label: 'ชื่อผู้เอาประกันภัย', placeholder: 'ชื่อ-นามสกุล', rule: {require: true}},
  {ref: 'tel', type: 'INPUT', label: 'เบอร์โทรศัพท์', format: 'phone_number', rule: {require: true, length: 10}},
  {
    type: 'ROW',
    rowitems: [
      {ref: 'house', type: 'INPUT', label: 'บ้านเลขที่', isRequire: true},
      {ref: 'city', type: 'DROPDOWN', label: 'จังหวัด', placeholder: 'เลือกจังหวัด', dataName: 'cities', isRequire: true},
      {ref: 'zip', type: 'INPUT', label: 'รหัสไปรษณีย์', inputProp: {editable: false}},
    ],
  },
];

/**
 * Label and value are the same text here. The condition on the country field compares against that
 * value, so the two texts must stay identical.
 */
const journey: FormField[] = [
  {
    ref: 'travel_type',
    type: 'RADIO',
    label: 'ลักษณะการเดินทาง',
    isRequire: true,
    data: ['ในประเทศ', 'ต่างประเทศ'].map((label) => ({label, value: label})),
  },
];

/**
 * Both fields are made from one template and differ in `ref` and label. They share the same first
 * and last date, given as names instead of actual dates.
 */
const dates: FormField[] = [
  {
    type: 'ROW',
    rowitems: ['start_date', 'end_date'].map((ref) => ({
      ref,
      type: 'DATE_V2',
      label: ref === 'end_date' ? 'วันเดินทางกลับ' : 'วันเดินทางไป',
      format: 'date',
      isRequire: true,
      firstDate: 'travelStart',
      lastDate: 'travelEnd3month',
    })),
  },
];

/**
 * `share` isn't editable because the event handler fills it in: when `sum` changes to 500,000, it
 * becomes 250,000. Changes to other fields leave the answers as they are. The `pdf` field starts
 * with a file from the initial values and `img` without one; the last file cell has only an `id`
 * and stores no answer of its own.
 */
const cover: FormField[] = [
  {ref: 'sum', type: 'NUMERIC', label: 'ทุนประกันภัย', rule: {numPlus: 50000, require: true}},
  {ref: 'share', type: 'INPUT_CUSTOM', label: 'ความคุ้มครองทรัพย์สิน', format: 'money', rule: {editable: false}},
  {
    ref: 'pay',
    type: 'RADIO_LIST',
    label: 'ช่องทางการชำระเงิน',
    data: [
      {label: 'โอนเงิน/Thai QR', value: 'qr', icon: icon.trans_ch},
      {label: 'บัตรเครดิตเต็มจำนวน', value: 'credit', icon: icon.credit},
    ],
  },
  {type: 'BRANDS', brand: 'ก', icon: picture('#4678B2', 60, 60)},
  {
    type: 'ROW',
    rowitems: [
      {ref: 'img', type: 'FILE', label: 'บัตรประชาชน'},
      {ref: 'pdf', type: 'FILE', label: 'กรมธรรม์เดิม'},
      {id: 99, type: 'FILE'},
    ],
  },
];

/**
 * Fields appear step by step. The country is tied to the choice of travel abroad, while the dates
 * need just any choice of `travel_type`. The section about cover depends on `name`, a field of the
 * first section, so it stays out until the applicant's name is filled in.
 */
const form: FormDefinition = [
  {
    section: [
      {
        section_headline: 'ข้อมูลผู้เอาประกันภัย',
        section_form: [{form_condition: always, form_input: applicant}],
      },
      {
        section_headline: 'การเดินทาง',
        section_form: [
          {form_condition: always, form_input: journey},
          {
            form_condition: [{ref: 'travel_type', value: 'ต่างประเทศ'}],
            form_headline: 'ประเทศปลายทาง',
            form_input: [{ref: 'country', type: 'INPUT', label: 'ประเทศ', isRequire: true}],
          },
          {form_rule: [{ref: 'travel_type', value: 'NOT_NULL'}], form_input: dates},
        ],
      },
      {
        section_headline: 'ความคุ้มครอง',
        section_rule: [{ref: 'name', value: 'NOT_NULL'}],
        card_show: false,
        section_container: {marginVertical: 16},
        section_form: [{form_input: cover}],
      },
    ],
  },
];

/** The source code of the form's event handler, which sets the cover for belongings to half the sum insured. */
const function_str = `function ({ref, obj, text, state}) {
  return ref === 'sum' ? {...obj, share: Number(text) / 2} : obj;
}`;

/** A form as sent by the server, with most types of fields. More fields appear as the form is filled in. */
export default function SectionedForm() {
  // The initial values mix answers, such as `zip` and `pdf`, with the option list `cities`, all
  // found by name in the same map.
  const screen = useServerForm(
    {
      cities: ['กรุงเทพมหานคร', 'พระนครศรีอยุธยา', 'เชียงใหม่'].map((label) => ({label, value: label})),
      zip: '10230',
      pdf: {uri: '', type: 'application/pdf', name: 'policy.pdf'},
    },
    journeyRules,
  );
  const {load} = screen;
  // `void` discards the result of `load`, since an effect may return only a cleanup function or
  // nothing. With `load` as the dependency, the form is loaded again only if the hook returns a
  // new function.
  useEffect(() => void load({form, function_str}), [load]);
  return (
    <KuvProvider theme={kitTheme}>
      <ScrollView>
        <InputSearch />
        <SectionForm style={{padding: 14}} {...screen.form} />
      </ScrollView>
    </KuvProvider>
  );
}
