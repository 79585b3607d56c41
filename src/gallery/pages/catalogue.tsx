/*
 * Renders forms from the catalogue module for visual inspection, filled with prepared sets of
 * answers. The page keeps the name of the chosen form; the inner component keeps the current
 * answers, starting from the first prepared set. Edits in the form pass through one change
 * function, and a press on a numbered button replaces the answers as a whole.
 */
import {useMemo, useState} from 'react';
import {ScrollView, View} from 'react-native';
import * as catalogue from '@/catalogue';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {SectionForm} from '@/kit/forms/SectionForm';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {Text} from '@/platform/Text';
import {formStates} from '../formStates';
import {kitTheme} from '../kitTheme';

/**
 * The cast lets exports be looked up by name. Nothing checks them at run time, so an export that
 * isn't a form would still get a button.
 */
const forms = catalogue as unknown as Record<string, FormDefinition>;

const Choice = ({name, isChosen, onPress}: {name: string; isChosen: boolean; onPress: () => void}) => (
  <Text
    role="button"
    onPress={onPress}
    style={[fontStyle.Bold16, {padding: 8, color: isChosen ? color.red_main : color.gray}]}
  >
    {name}
  </Text>
);

/** A form with a button for each set of answers from `formStates`. Together, the sets make all fields visible. */
function FormStates({form}: {form: FormDefinition}) {
  // The highlight below compares `answers === state` by identity, so the sets must stay the same
  // objects between renders.
  const states = useMemo(() => formStates(form), [form]);
  // The initial value is read on mount only. The page gives this component `key={name}`, so
  // choosing another form mounts it again with that form's first set.
  const [state, setState] = useState<ValueMap>(states[0] ?? {});
  // Builds on the latest state, so two changes before a render are both kept. The copy is a new
  // object, so after an edit no button is highlighted.
  const change = (ref: string, value: unknown) => setState((before) => ({...before, [ref]: value}));
  return (
    <>
      <ScrollView horizontal style={{flexGrow: 0}}>
        {states.map((answers, index) => (
          <Choice
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            key={index}
            name={`สถานะ ${index + 1}`}
            isChosen={answers === state}
            onPress={() => setState(answers)}
          />
        ))}
      </ScrollView>
      <ScrollView>
        <SectionForm
          style={{padding: 14}}
          form={form}
          state={state}
          onChangeText={change}
          onPress={({ref = '', labelKey = 'label'}, option) => change(ref, option?.[labelKey])}
        />
      </ScrollView>
    </>
  );
}

/** The forms that `src/catalogue` exports, one at a time. */
export default function Catalogue() {
  const [name, setName] = useState(Object.keys(forms)[0]);
  return (
    <KuvProvider theme={kitTheme}>
      <View style={{flex: 1}}>
        <ScrollView horizontal style={{flexGrow: 0, backgroundColor: '#fff'}}>
          {Object.keys(forms).map((each) => (
            <Choice key={each} name={each} isChosen={each === name} onPress={() => setName(each)} />
          ))}
        </ScrollView>
        <FormStates key={name} form={forms[name]} />
      </View>
    </KuvProvider>
  );
}
