/*
 * Draws four cards of form fields from lists of descriptions, then a card of checkboxes and marks.
 * All answers live in one map keyed by each field's ref. Every Form receives the whole map and
 * reports a change as a ref and a value, which `change` writes back into the map. Fields with the
 * same ref therefore share an answer.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {CheckboxCovid} from '@/components/inputs/CheckboxCovid';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {CheckboxCustomKpi} from '@/components/inputs/CheckboxCustomKpi';
import {Form} from '@/components/inputs/Form';
import {InputSearch} from '@/components/inputs/InputSearch';
import {NumberButton, Radio} from '@/components/inputs/marks';
import {CardForm, PADDING, Row} from '@/components/layout';
import {icon} from '@/core/theme/icons';
import type {FormField, ValueMap} from '@/core/types/form';
import {tileRow} from '@/forms/fields/tiles';
import {picture} from '../picture';

/**
 * The starting answer for the bank matches neither value here, so the dropdown begins with a text
 * that isn't among its options.
 */
const banks = [
  {label: 'ธนาคารกรุงไทย', value: 'ktb'},
  {label: 'ธนาคารไทยพาณิชย์', value: 'scb'},
];

/**
 * Covers required, optional, formatted and locked text fields, and rows holding two fields. The
 * `data` of a dropdown is either a name, as with 'provinces', or the options themselves, as with
 * the banks. The ref 'locked' occurs twice, so the plate field and the branch dropdown both
 * receive the same answer; neither is editable. The ids serve as React keys and need to be unique
 * only within one list, which is why each list starts at 1 again.
 */
const texts: FormField[] = [
  {id: 1, ref: 'name', type: 'INPUT', label: 'ชื่อผู้เอาประกันภัย', isRequire: true},
  {id: 2, ref: 'heir', type: 'INPUT', label: 'ผู้รับผลประโยชน์'},
  {id: 3, ref: 'tel', type: 'INPUT', label: 'เบอร์โทรศัพท์มือถือ', format: 'phone_number', isRequire: true},
  {id: 4, ref: 'locked', type: 'INPUT', label: 'ทะเบียนรถ', inputProp: {editable: false}},
  {id: 5, ref: 'sum', type: 'INPUT', label: 'ทุนประกัน', format: 'money', inputProp: {styleType: 'underline'}},
  {
    id: 6,
    type: 'ROW',
    rowitems: [
      {ref: 'house', type: 'INPUT', label: 'บ้านเลขที่', isRequire: true},
      {ref: 'province', type: 'DROPDOWN', label: 'จังหวัด/เขตการปกครอง', data: 'provinces', isRequire: true},
    ],
  },
  {
    id: 7,
    type: 'ROW',
    rowitems: [
      {ref: 'bank', type: 'DROPDOWN', label: 'ธนาคาร', data: banks, isRequire: true},
      {ref: 'locked', type: 'DROPDOWN', label: 'สาขา', inputProp: {editable: false}},
    ],
  },
  {id: 8, ref: 'cover', type: 'NUMERIC', label: 'ค่ารักษาพยาบาล (บาท)', isRequire: true},
];

/**
 * None of these fields has a starting answer, so they all begin empty. The two dates of the trip
 * name the same first and last date, and the return date is locked.
 */
const dates: FormField[] = [
  {id: 1, ref: 'pay_date', type: 'DATE', label: 'วันที่ชำระเงิน', format: 'date', isRequire: true},
  {
    id: 2,
    type: 'ROW',
    rowitems: [
      {
        ref: 'start_date',
        type: 'DATE_V2',
        label: 'วันที่ออกเดินทาง',
        format: 'date',
        isRequire: true,
        firstDate: 'travelStart',
        lastDate: 'travelEnd3month',
      },
      {
        ref: 'end_date',
        type: 'DATE_V2',
        label: 'วันที่เดินทางกลับ',
        format: 'date',
        firstDate: 'travelStart',
        lastDate: 'travelEnd3month',
        inputProp: {editable: false},
      },
    ],
  },
  {id: 3, ref: 'birthday', type: 'DATE_V3', label: 'วันเกิด', format: 'date'},
  {id: 4, ref: 'typed_date', type: 'DATEINPUT', label: 'วันที่ (ดด/วว/ปปปป)'},
];

/**
 * Options may be hidden or disabled one by one, as in the first group. Its answer starts as the
 * text '1' although the option's value is the number 1, so the page also covers an answer kept as
 * text. The seats use text for both the options and the answer.
 */
const choices: FormField[] = [
  {
    id: 1,
    ref: 'holder',
    type: 'RADIO',
    label: 'ประเภทผู้เอาประกัน',
    isRequire: true,
    data: [
      {label: 'บุคคลธรรมดา', value: 1},
      {label: 'ซ่อน', value: 2, hidden: true},
      {label: 'นิติบุคคล', value: 3},
      {label: 'ชาวต่างชาติ', value: 4, disabled: true},
    ],
  },
  {
    id: 2,
    ref: 'channel',
    type: 'RADIO_LIST',
    label: 'ช่องทางการชำระเงิน',
    data: [
      {label: 'โอนเงิน/Thai QR', value: 'qr', icon: icon.trans_ch},
      {label: 'บัตรเครดิตเต็มจำนวน', value: 'credit', icon: icon.credit},
    ],
  },
  {
    id: 3,
    ref: 'seats',
    type: 'RADIOSQUARE',
    label: 'จำนวนผู้โดยสาร',
    lastword: 'คน',
    data: ['1', '2', '4', '6', '7', '10', '12'].map((seats) => ({label: seats, value: seats})),
  },
];

/**
 * The answer to a file field is an object with a uri, a type and a name. Only 'photo' and 'pdf'
 * start with one, an image and a PDF; the other tiles start without a file. The last tile has no
 * ref, so no entry in the answers belongs to it.
 */
const files: readonly FormField[] = [
  tileRow(1, [
    {ref: 'photo', type: 'FILE', label: 'บัตรประชาชน *'},
    {ref: 'pdf', type: 'FILE', label: 'กรมธรรม์เดิม', ic: icon.file},
    {ref: 'none', type: 'FILE', label: 'อื่น ๆ หรือ\nเอกสาร PDPA'},
  ]),
  tileRow(2, [
    {ref: 'front', type: 'FILE', label: 'สำเนารถ *'},
    {ref: 'back', type: 'FILE', label: 'ส่วนลดกล้อง'},
    {id: 99, type: 'FILE'},
  ]),
];

/** Examples of the fields in forms without sections. */
export default function Inputs() {
  // Holds only the refs that should start filled in; a ref that is missing reads as undefined
  // until its first change. The long texts, such as the heir and the bank, try out how a field
  // deals with more text than fits, and the heir's also has Thai marks above and below the
  // letters. 'agree' is shared by three checkboxes, so ticking one changes all three.
  const [answers, setAnswers] = useState<ValueMap>({
    heir: 'ผู้รับผลประโยชน์ตามกฎหมายที่ปู่น้ำฎฐูญี่ปุ่น',
    locked: 'ลาดพร้าว 71',
    sum: '1000000',
    bank: 'ธนาคารเพื่อการเกษตรและสหกรณ์การเกษตร',
    cover: 50000,
    holder: '1',
    channel: 'qr',
    seats: '4',
    photo: {uri: picture('#4678B2', 200, 200), type: 'image/jpeg', name: 'card.jpg'},
    pdf: {uri: '', type: 'application/pdf', name: 'กรมธรรม์เดิม-2567.pdf'},
    agree: true,
  });
  // Builds on the previous map rather than on the one from this render, so two changes made before
  // the next render are both kept. Only the given ref is replaced: change('seats', '6') leaves the
  // other answers as they were.
  const change = (ref: string, value: unknown) => setAnswers((before) => ({...before, [ref]: value}));
  // Each card takes its key from the ref of its first field: 'name', 'pay_date' and 'holder'. The
  // fallback 'files' can serve just one list without such a ref, since a second would repeat the
  // key.
  return (
    <ScrollView contentContainerStyle={{paddingBottom: PADDING}}>
      <InputSearch onSubmitEditing={() => {}} />
      {[texts, dates, choices, files].map((fields) => (
        <CardForm key={fields[0].ref ?? 'files'} viewStyle={{marginHorizontal: PADDING, marginBottom: PADDING}}>
          {fields.map((item) => (
            <Form key={item.id} item={item} value={answers} onChangeText={change} />
          ))}
        </CardForm>
      ))}
      <CardForm viewStyle={{marginHorizontal: PADDING}}>
        <CheckboxCustom item={{ref: 'agree', label: 'ยอมรับเงื่อนไข'}} value={answers.agree} onChangeText={change} />
        <CheckboxCustom
          item={{ref: 'news', label: 'ยินยอมให้ใช้ข้อมูลส่วนบุคคลเพื่อการเสนอผลิตภัณฑ์ประกันภัย'}}
          value={answers.news}
          onChangeText={change}
        />
        <CheckboxCustomKpi
          item={{ref: 'agree', label: 'อุบัติเหตุส่วนบุคคล', label_price: '1,200'}}
          value={answers.agree}
          onChangeText={change}
        />
        <CheckboxCovid item={{ref: 'agree', label: 'เปรียบเทียบแผนนี้'}} value={answers.agree} onChangeText={change} />
        <Row style={{gap: 8}}>
          <Radio />
          <Radio active={false} />
          <NumberButton active />
          <NumberButton number={2} />
        </Row>
      </CardForm>
    </ScrollView>
  );
}
