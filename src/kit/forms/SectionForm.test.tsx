/*
 * Tests sectioned forms from the definition to the screen: which parts the answers reveal, how
 * null in a definition is handled, and which keyboard a text field gets. `SectionForm` is
 * controlled, so a test in which answers change needs a parent that stores them, while the others
 * pass a fixed `state`. The helpers that collect and check answers run on the same definition as
 * the rendered form, so that both are known to accept it.
 */
import {shownOf} from '@test/shownOf';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {KuvProvider} from '../theme/KuvProvider';
import {getValuebyForm, isEmpty} from './formAnswers';
import {SectionForm} from './SectionForm';

/**
 * Used as a `form_rule` and as a `section_rule`, so that one answer reveals both a group and a
 * whole section.
 */
const abroad = {ref: 'travel_type', value: 'ต่างประเทศ'};
/**
 * No test sets `show`. The radio group appears all the same, so an unmet `form_condition` doesn't
 * hide a group, whereas an unmet `section_rule` hides its section. The second entry of the array
 * is there to check that only the first one is rendered.
 */
const form: FormDefinition = [
  {
    section: [
      {
        section_form: [
          {
            form_condition: [{ref: 'show', value: true}],
            form_input: [
              {
                type: 'RADIO',
                ref: 'travel_type',
                data: ['ในประเทศ', 'ต่างประเทศ'].map((label) => ({label, value: label})),
              },
            ],
          },
          {form_rule: [abroad], form_input: [{type: 'INPUT', ref: 'country', label: 'ประเทศ'}]},
        ],
      },
      {section_headline: 'วีซ่า', section_rule: [abroad], section_form: []},
      {section_headline: 'ซ่อน', section_rule: [{ref: 'show', value: true}], section_form: []},
    ],
  },
  {section: [{section_headline: 'แบบอื่น', section_form: []}]},
];

/**
 * Stores each answer and passes it back. Without this, a press on a radio button would never
 * change which parts are visible.
 */
function Screen() {
  const [state, setState] = useState<ValueMap>({});
  return (
    <KuvProvider>
      <SectionForm form={form} state={state} onChangeText={(ref, value) => setState({...state, [ref]: value})} />
    </KuvProvider>
  );
}

test('keeps the answers to hidden fields', () => {
  render(<Screen />);
  // A function, so that each call looks at the current screen.
  const shown = () => shownOf('ประเทศ', 'วีซ่า', 'ซ่อน', 'แบบอื่น');
  expect(shown()).toEqual([]);

  fireEvent.press(screen.getByText('ต่างประเทศ'));
  expect(shown()).toEqual(['ประเทศ', 'วีซ่า']);

  fireEvent.changeText(screen.getByLabelText('ประเทศ'), 'ญี่ปุ่น');
  // Hides the country field, but its answer stays in `state`. That is why the text is back once
  // the field is shown again.
  fireEvent.press(screen.getByText('ในประเทศ'));
  expect(shown()).toEqual([]);
  fireEvent.press(screen.getByText('ต่างประเทศ'));
  expect(screen.getByDisplayValue('ญี่ปุ่น')).toBeTruthy();
});

test('treats null in a form definition as a missing value', () => {
  // The other fields spread this one and replace what they need, so every setting that they don't
  // name stays null. On its own it is a row without a list of fields.
  const field = {type: 'ROW', rowitems: null, inputProp: null, rule: null, label: null};
  const fields = [
    null,
    field,
    {...field, type: 'INPUT', ref: 'name', label: 'ชื่อ', isRequire: true},
    {...field, type: 'RADIO', ref: 'sex', data: [null, {label: 'หญิง', value: 'f'}]},
    {...field, type: 'DROPDOWN', ref: 'city', label: 'จังหวัด', data: null},
    {...field, type: 'ROW', rowitems: [null, {...field, type: 'NUMERIC', ref: 'sum', label: 'ทุน'}]},
  ];
  const group = {form_condition: null, form_rule: null, form_headline: null, form_input: fields};
  const section = {section_headline: null, section_rule: null, section_container: null, section_form: [null, group]};
  const sections = [null, section, {section_form: null}, {section_form: [{form_input: null}]}];
  // The types don't allow null, but the server may send it, hence the detour through `unknown`.
  const sent = [{section: sections}] as unknown as FormDefinition;
  // The three forms put null at different depths: inside sections and groups, in place of the list
  // of sections, and in place of the whole definition.
  render(
    <KuvProvider>
      <SectionForm form={sent} state={{}} />
      <SectionForm form={[{section: null}] as unknown as FormDefinition} state={{}} />
      <SectionForm form={null as unknown as FormDefinition} state={{}} />
    </KuvProvider>,
  );
  for (const label of ['ชื่อ', 'จังหวัด', 'ทุน']) expect(screen.getByLabelText(label)).toBeTruthy();
  expect(screen.getByText('หญิง')).toBeTruthy();
  // A second render makes the memoised fields compare their old and new props, which has to work
  // with null in a row too. The new answer belongs to a field inside a row and has to reach the
  // screen.
  screen.rerender(
    <KuvProvider>
      <SectionForm form={sent} state={{sum: '5'}} />
    </KuvProvider>,
  );
  expect(screen.getByDisplayValue('5')).toBeTruthy();
  // Opening the sheet must not throw for a field whose `data` is null.
  fireEvent.press(screen.getByLabelText('จังหวัด'));
  // The field in the row is listed by its own ref, next to the others, and unanswered fields are
  // included.
  expect(getValuebyForm(sent, {name: 'ก'})).toEqual({name: 'ก', sex: '', city: '', sum: ''});
  // `name` is required and has no answer here.
  expect(isEmpty(sent, {}, 'sectionForm')).toBe(true);
});

// The children are rendered outside the list of sections, so they don't depend on a definition.
test('renders only its children if there is no form definition', () => {
  render(
    <KuvProvider>
      <SectionForm state={{}}>
        <Text>ต่อไป</Text>
      </SectionForm>
    </KuvProvider>,
  );
  expect(screen.getByText('ต่อไป')).toBeTruthy();
});

test('chooses a keyboard that fits the format of a field', () => {
  // The ref doubles as the label, so that each box can be found by its ref.
  const field = (ref: string, format: string, inputProp?: object) => ({
    type: 'INPUT',
    ref,
    label: ref,
    format,
    inputProp,
  });
  // A `keyboardType` in `inputProp` replaces the one for the format, as `holder` shows, but other
  // settings in `inputProp` leave it alone, as `card` shows.
  const fields = [
    field('tel', 'phone_number'),
    field('sum', 'money'),
    field('card', 'id_card', {editable: true}),
    field('mail', 'email'),
    field('holder', 'id_card', {keyboardType: 'phone-pad'}),
    // `phone-pad` has no decimal point on iPhones, nor has `numeric` in browsers. Both are replaced in fields that may
    // need one.
    field('premium', 'money', {keyboardType: 'phone-pad'}),
    field('price', 'money', {keyboardType: 'numeric'}),
    field('width', '', {keyboardType: 'phone-pad'}),
    field('weight', '', {keyboardType: 'numeric'}),
  ];
  render(
    <KuvProvider>
      <SectionForm form={[{section: [{section_form: [{form_input: fields}]}]}]} state={{}} />
    </KuvProvider>,
  );
  // Keeps the order of `fields`, so the expected keyboards below match them by position.
  const boxes = fields.map(({ref}) => screen.getByLabelText(ref).props);
  expect(boxes.map(({keyboardType}) => keyboardType)).toEqual([
    'phone-pad',
    'decimal-pad',
    'number-pad',
    'email-address',
    'phone-pad',
    'decimal-pad',
    'decimal-pad',
    'decimal-pad',
    'decimal-pad',
  ]);
  expect(boxes.map(({autoCorrect}) => autoCorrect)).toEqual(fields.map(() => false));
});
