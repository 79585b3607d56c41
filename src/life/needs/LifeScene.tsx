import {useMemo, useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {data_gender} from '@/constants/options';
import {route} from '@/core/navigation/navigate';
import {GET_DEFAULT_PA} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeNeeds} from '@/core/records/life';
import type {FieldOption} from '@/core/types/form';
import {FormCards} from '@/forms/fields/FormCards';
import {numeric, requiredForm} from '@/forms/fields/fields';
import {overrideFields} from '@/forms/fields/overrideFields';
import {isTextAllowed} from '@/forms/fields/typedText';
import {type FieldChange, useFormScreen} from '@/forms/fields/useFormScreen';
import {form_life, subform_life} from '@/forms/life/lifePackage';

const incomeForm = requiredForm(numeric(5, 'income', 'รายได้สูงสุดต่อปี', {format: 'money', inputProp: {numPlus: 50_000}}));
/** The fields about the payer. Their IDs have a prefix, as the form also contains the same fields about the insured. */
const payerForm = overrideFields(subform_life, {personal_age: {maxLength: undefined}}).map((field) => ({
  ...field,
  id: `payer ${field.id}`,
}));

/** Returns `undefined` to store a typed income, `false` to reject it, or a patch that clears the field. */
function incomePatch(income: unknown) {
  if (Number(income) > 0 || income === '') return undefined;
  // Clears the field if only zeros are left, as happens when the user deletes the first digit of 500,000.
  return /^00+$/.test(String(income)) ? {income: ''} : false;
}

/** Returns `undefined` to store a new answer, `false` to reject it, or a patch that replaces it. */
function needsPatch({ref, value, field}: FieldChange) {
  if (ref === 'age') return isTextAllowed(field, String(value), true) ? undefined : false;
  return ref === 'income' ? incomePatch(value) : undefined;
}

interface NeedsAnswers extends LifeNeeds {
  data_gender: readonly FieldOption[];
  data_career?: readonly FieldOption[] | null;
}

/** The screen that asks about the insured and the payer, before life insurance packages are suggested. */
const LifeScene = () => {
  const scrollView = useRef<ScrollViewInstance>(null);
  const screen = useFormScreen<NeedsAnswers>(
    {question2: '', data_gender},
    {storedKey: 'value', keepsFormatting: true, onChange: needsPatch},
  );
  const {result, load, ...loading} = useLoad(() => GET(GET_DEFAULT_PA), {
    onLoaded: ({data_carreer}) => screen.set({data_career: data_carreer}),
  });

  const {values} = screen;
  const hasPayer = values.question2 === 'ไม่ใช่';
  const form = useMemo(() => [...form_life, ...(hasPayer ? payerForm : []), ...incomeForm], [hasPayer]);

  const showPackages = () => {
    const {data_gender, data_career, ...item} = values;
    route('LifeSuggestScene', {flow: 'LIFE', item, header: 'เลือกแบบประกัน'});
  };

  return (
    <FormPage ref={scrollView} type_ins="ประกันชีวิต" header="เลือกรายละเอียดความคุ้มครอง">
      {result ? (
        <FormCards cards={[{form}]} screen={screen} scrollView={scrollView} title="เช็คแผนประกัน" onNext={showPackages} />
      ) : (
        <LoadState {...loading} onRetry={load} />
      )}
    </FormPage>
  );
};

export default screenWrapper()(LifeScene);
