/*
 * Builds a long form by repeating five kinds of field, and keeps its answers in one state object.
 * A change in one field creates a new object that goes to every field, so the whole list takes
 * part in each keystroke.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {Form} from '@/components/inputs/Form';
import {PADDING} from '@/components/layout';
import type {FormField, ValueMap} from '@/core/types/form';

const kinds: FormField[] = [
  {type: 'INPUT', label: 'ชื่อผู้เอาประกันภัย', isRequire: true},
  {type: 'INPUT', label: 'ทุนประกัน', format: 'money'},
  {type: 'DROPDOWN', label: 'จังหวัด', data: 'provinces'},
  {
    type: 'RADIO',
    label: 'เพศ',
    data: [
      {label: 'ชาย', value: 'm'},
      {label: 'หญิง', value: 'f'},
    ],
  },
  {type: 'NUMERIC', label: 'ค่ารักษาพยาบาล'},
];

/**
 * Read once, when the module loads. Where there is no `location`, or no `fields` parameter, the
 * count is 150.
 */
const count = Number(new URLSearchParams(globalThis.location?.search).get('fields') ?? 150);

const fields: FormField[] = Array.from({length: count}, (_, id) => {
  // The remainder cycles through the kinds: id 7 gives 7 % 5 = 2, the dropdown, with ref `field_7`
  // and a label ending in 8.
  const kind = kinds[id % kinds.length];
  return {...kind, id, ref: `field_${id}`, label: `${kind.label} ${id + 1}`};
});

/**
 * A form with 150 fields, for measuring the cost of a keystroke. `?page=form150&fields=5` sets the number of fields.
 */
export default function Form150() {
  const [answers, setAnswers] = useState<ValueMap>({});
  const change = (ref: string, value: unknown) => setAnswers({...answers, [ref]: value});
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      {fields.map((item) => (
        <Form key={item.id} item={item} value={answers} onChangeText={change} />
      ))}
    </ScrollView>
  );
}
