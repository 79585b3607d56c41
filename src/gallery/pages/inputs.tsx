import {useState} from 'react';
import {ScrollView} from 'react-native';
import {InputLabel} from '@/components/inputs/InputLabel';
import {PADDING} from '@/components/layout';
import type {FormField, ValueMap} from '@/core/types/form';

const fields: FormField[] = [
  {id: 1, ref: 'name', type: 'INPUT', label: 'ชื่อผู้เอาประกันภัย', isRequire: true},
  {id: 2, ref: 'plain', type: 'INPUT', label: 'ที่อยู่ที่ติดต่อได้'},
  {id: 3, ref: 'tel', type: 'INPUT', label: 'เบอร์โทรศัพท์มือถือ', format: 'phone_number', isRequire: true},
  {id: 4, ref: 'locked', type: 'INPUT', label: 'อ่านอย่างเดียว', inputProp: {editable: false}},
  {id: 5, ref: 'line', type: 'INPUT', label: 'ทุนประกัน', inputProp: {styleType: 'underline'}},
];

/** The fields of the flat forms. */
export default function Inputs() {
  const [answers, setAnswers] = useState<ValueMap>({
    plain: 'ผู้รับผลประโยชน์ตามกฎหมายที่ปู่น้ำฎฐูญี่ปุ่น',
    locked: 'กรุงเทพมหานคร',
    line: '1000000',
  });
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      {fields.map((item) => (
        <InputLabel
          key={item.id}
          item={item}
          value={answers[item.ref ?? '']}
          onChangeText={(ref, value) => setAnswers({...answers, [ref]: value})}
        />
      ))}
    </ScrollView>
  );
}
