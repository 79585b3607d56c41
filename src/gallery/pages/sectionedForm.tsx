import {useState} from 'react';
import {ScrollView} from 'react-native';
import {icon} from '@/core/theme/icons';
import type {FormField, ValueMap} from '@/core/types/form';
import {InputSearch} from '@/kit/fields/InputSearch';
import {Form} from '@/kit/forms/Form';
import {CardForm} from '@/kit/pieces/layout';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {kitTheme} from '../kitTheme';

const fields: FormField[] = [
  {ref: 'name', type: 'INPUT', label: 'ชื่อผู้เอาประกันภัย', placeholder: 'ชื่อ-นามสกุล', rule: {require: true}},
  {ref: 'tel', type: 'INPUT', label: 'เบอร์โทรศัพท์', format: 'phone_number', rule: {require: true, length: 10}},
  {ref: 'line', type: 'INPUT_CUSTOM', label: 'มูลค่าสินค้า', format: 'money'},
  {
    type: 'ROW',
    rowitems: [
      {ref: 'house', type: 'INPUT', label: 'บ้านเลขที่', isRequire: true},
      {ref: 'city', type: 'DROPDOWN', label: 'จังหวัด', placeholder: 'เลือกจังหวัด', dataName: 'cities', isRequire: true},
      {ref: 'zip', type: 'INPUT', label: 'รหัสไปรษณีย์', inputProp: {editable: false}},
    ],
  },
  {
    ref: 'kind',
    type: 'RADIO',
    label: 'ลักษณะการเดินทาง',
    isRequire: true,
    data: [
      {label: 'ในประเทศ', value: 'in'},
      {label: 'ต่างประเทศ', value: 'out'},
    ],
  },
  {
    ref: 'pay',
    type: 'RADIO_LIST',
    label: 'ช่องทางการชำระเงิน',
    data: [
      {label: 'โอนเงิน/Thai QR', value: 'qr', icon: icon.trans_ch},
      {label: 'บัตรเครดิตเต็มจำนวน', value: 'credit', icon: icon.credit},
    ],
  },
  {ref: 'sum', type: 'NUMERIC', label: 'ทุนประกันภัย', rule: {numPlus: 50000, require: true}},
  {
    type: 'ROW',
    rowitems: [
      {ref: 'start_date', type: 'DATE_V2', label: 'วันเริ่มต้น', format: 'date', isRequire: true},
      {ref: 'end_date', type: 'DATE_V2', label: 'วันสิ้นสุด', format: 'date', inputProp: {editable: false}},
    ],
  },
  {
    type: 'ROW',
    rowitems: [
      {ref: 'img', type: 'FILE', label: 'บัตรประชาชน'},
      {ref: 'pdf', type: 'FILE', label: 'กรมธรรม์เดิม'},
      {id: 99, type: 'FILE'},
    ],
  },
];

/** The fields of the server's forms. */
export default function SectionedForm() {
  const [state, setState] = useState<ValueMap>({
    cities: ['กรุงเทพมหานคร', 'พระนครศรีอยุธยา', 'เชียงใหม่'].map((label) => ({label, value: label})),
    zip: '10230',
    kind: 'in',
    line: 250000,
    pdf: {uri: '', type: 'application/pdf', name: 'policy.pdf'},
  });
  const change = (ref: string, value: unknown) => setState((before) => ({...before, [ref]: value}));
  return (
    <KuvProvider theme={kitTheme}>
      <ScrollView>
        <InputSearch />
        <CardForm style={{margin: 14}}>
          <Form
            form={fields}
            state={state}
            onChangeText={change}
            onPress={({ref = ''}, option) => change(ref, option?.label)}
            onPressImage={() => {}}
          />
        </CardForm>
      </ScrollView>
    </KuvProvider>
  );
}
