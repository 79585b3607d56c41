/*
 * Shows the forms of one module, each under the name of its export. The module is chosen from the
 * address when the page loads, and its exports are filtered down to field lists. Each render
 * copies those lists and draws their fields, with the answers kept in a single state object.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {Form} from '@/components/inputs/Form';
import {PADDING} from '@/components/layout';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField, ValueMap} from '@/core/types/form';
import * as person from '@/forms/account/person';
import {copyForm} from '@/forms/fields/copyForm';
import * as job from '@/forms/jobs/job';
import * as smallForms from '@/forms/jobs/smallForms';
import * as lifeApplicant from '@/forms/life/lifeApplicant';
import * as lifePackage from '@/forms/life/lifePackage';
import * as lifePayer from '@/forms/life/lifePayer';
import * as lifePolicy from '@/forms/life/lifePolicy';
import * as car from '@/forms/motor/car';
import * as codes from '@/forms/motor/codes';
import * as motorKey from '@/forms/motor/motorKey';
import * as quotation from '@/forms/motor/quotation';
import * as covid from '@/forms/nonmotor/covid';
import * as nonMotor from '@/forms/nonmotor/nonMotor';
import * as payment from '@/forms/payment/payment';
import {Text} from '@/platform/Text';

/**
 * The keys are the names that `file` accepts in the address, so renaming one changes the links to
 * this page.
 */
const files = {
  car,
  codes,
  covid,
  job,
  lifeApplicant,
  lifePackage,
  lifePayer,
  lifePolicy,
  motorKey,
  nonMotor,
  payment,
  person,
  quotation,
  smallForms,
};

/**
 * Null without the parameter, which selects `motorKey` below. The cast checks nothing, so the name
 * must be a key of `files`.
 */
const file = new URLSearchParams(globalThis.location?.search).get('file') as keyof typeof files | null;

/**
 * Modules can export other things than forms. An export is kept if it is an array whose first item
 * has a `type`; the array test comes first because `in` needs an object to look at.
 */
const forms = Object.entries<unknown>(files[file ?? 'motorKey']).filter(
  (entry): entry is [string, FormField[]] => Array.isArray(entry[1]) && 'type' in entry[1][0],
);

/** The forms that a file in `src/forms` exports. The file is selected with `?page=forms&file=job`. */
export default function Forms() {
  // Shared by all the forms on the page, so fields with the same `ref` in two forms show the same
  // answer.
  const [answers, setAnswers] = useState<ValueMap>({});
  return (
    <ScrollView contentContainerStyle={{padding: PADDING, backgroundColor: 'white'}}>
      {forms.map(([name, form]) => [
        <Text key={name} style={[fontStyle.Bold16, {marginTop: 24}]}>
          {name}
        </Text>,
        ...copyForm(form).map((item, index) => (
          <Form
            // biome-ignore lint/suspicious/noArrayIndexKey: the fields are never reordered, and some share an id
            key={`${name}_${index}`}
            item={item}
            value={answers}
            onChangeText={(ref, value) => setAnswers({...answers, [ref]: value})}
          />
        )),
      ])}
    </ScrollView>
  );
}
