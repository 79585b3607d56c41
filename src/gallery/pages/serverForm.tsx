/*
 * Builds a form definition, a postcode table and the source text of an event handler, and hands
 * them to `load` after the page has mounted. What the hook returns then drives both the form and
 * the button below it. Keys tie the parts together: typing in `zipcode_7` fills `province_7`,
 * whose options come from the list called `provinces`.
 */
import {useEffect} from 'react';
import {ScrollView} from 'react-native';
import {jobRules} from '@/core/forms/serverRules';
import type {FormDefinition, FormField} from '@/core/types/form';
import {useServerForm} from '@/forms/fields/useServerForm';
import {SectionForm} from '@/kit/forms/SectionForm';
import {ButtonMain} from '@/kit/pieces/ButtonMain';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {kitTheme} from '../kitTheme';

/**
 * The name and postcode are required for the first person only. Every `ref` ends with the person's
 * number, which keeps the keys of the 30 sections apart.
 */
const insured = (person: number): FormField[] => [
  {ref: `name_${person}`, type: 'INPUT', label: `ชื่อผู้เอาประกันภัย ${person}`, isRequire: person === 1},
  {ref: `tel_${person}`, type: 'INPUT', label: `เบอร์โทรศัพท์ ${person}`, format: 'phone_number', maxLength: 10},
  {ref: `id_card_${person}`, type: 'INPUT', label: `เลขบัตรประชาชน ${person}`, format: 'id_card', maxLength: 13},
  {
    type: 'ROW',
    rowitems: [
      {ref: `zipcode_${person}`, type: 'INPUT', label: `รหัสไปรษณีย์ ${person}`, isRequire: person === 1, maxLength: 5},
      {ref: `province_${person}`, type: 'DROPDOWN', label: `จังหวัด ${person}`, data: 'provinces'},
    ],
  },
];

/** A form with five fields for each of 30 insured people. */
const form: FormDefinition = [
  {
    section: Array.from({length: 30}, (_, index) => ({
      section_headline: `ผู้เอาประกันภัยคนที่ ${index + 1}`,
      section_form: [{form_input: insured(index + 1)}],
    })),
  },
];

/**
 * The row with index 250 is sub-district 251, with postcode 10250, in district 32 and province 3.
 * Postcodes run from 10000 to 16999 without duplicates, so a lookup matches one row at most.
 */
const places = Array.from({length: 7000}, (_, index) => ({
  province: `จังหวัดที่ ${1 + Math.floor(index / 100)}`,
  province_code: String(1 + Math.floor(index / 100)),
  amphoe: `อำเภอที่ ${1 + Math.floor(index / 8)}`,
  amphoe_code: String(1 + Math.floor(index / 8)),
  district: `ตำบลที่ ${1 + index}`,
  district_code: String(1 + index),
  zipcode: String(10000 + index),
}));

/**
 * Returns `obj` unchanged until a postcode field contains five characters. A postcode missing from
 * the table empties the province.
 */
const function_str = `function ({ref, obj, text, postlist}) {
  if (!ref.startsWith('zipcode_') || text.length < 5) return obj;
  const place = postlist.find(({zipcode}) => zipcode === text);
  return {...obj, [ref.replace('zipcode', 'province')]: place ? place.province : ''};
}`;

/**
 * There are 70 options because each province covers 100 of the 7,000 rows. Their labels are
 * spelled like `province` in those rows.
 */
const provinces = Array.from({length: 70}, (_, index) => ({label: `จังหวัดที่ ${index + 1}`, value: index + 1}));

/**
 * A form with 150 fields. Its event handler looks up typed postcodes in a table of 7,000 sub-districts, about as many
 * as in Thailand.
 */
export default function ServerForm() {
  const screen = useServerForm({provinces}, jobRules);
  const {load} = screen;
  // `void` discards the promise, as an effect may only return a cleanup function.
  useEffect(() => void load({form, function_str}, places), [load]);
  return (
    <KuvProvider theme={kitTheme}>
      <ScrollView contentContainerStyle={{padding: 14}} keyboardShouldPersistTaps="handled">
        <SectionForm {...screen.form} />
        <ButtonMain title="ถัดไป" disabled={!screen.isReady} />
      </ScrollView>
    </KuvProvider>
  );
}
