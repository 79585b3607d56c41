import {useState} from 'react';
import type {FormProps} from '@/components/inputs/Form';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {isEmptyAnswer} from '@/core/forms/empty';
import {toList} from '@/core/forms/given';
import {findMissingFieldAndMessage} from '@/core/forms/missing';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {filterRowsBy} from '@/core/lib/text/text';
import {GET_DEFAULT_HOME, GET_DEFAULT_PA, GET_DEFAULT_TRANS, type Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {SearchLists} from '@/core/records/nonMotor';
import type {FormField, ValueMap} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import {type FieldChange, useFormScreen} from '@/forms/fields/useFormScreen';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {form_home, form_pa, form_trans} from '@/forms/nonmotor/nonMotor';
import {type PanelProps, PricePanel} from './PricePanel';
import {
  defaultsPatch,
  initialSearchAnswers,
  pickedValueAndLabelPatch,
  priceSearchRequestBody,
  replaceValuesWithLabels,
  resetAnswersToDefaults,
} from './searchCriteria';

/** The answers on which the fields or option lists of a search panel depend. */
interface SearchAnswers {
  /** Use (`detail_type`) and type of a building. */
  detail_type?: string;
  type?: string;
  /** Number of insured people. */
  personal?: string;
  /** Whether goods are transported in Thailand or abroad. */
  trans_type?: unknown;
  /** The search form for transport insurance. */
  form_trans?: readonly FormField[] | null;
}

/** Settings of `FlatPanel` for a line of business. */
interface LineSearch {
  flow: string;
  iconType?: string;
  /** Endpoint for the option lists of the form fields. */
  endpoint: Path<SearchLists>;
  form: (values: SearchAnswers) => readonly FormField[];
  /** Returns the option lists that match the current answers. */
  lists: (answers: SearchAnswers, serverLists: SearchLists) => ValueMap;
  /** Returns the form values that depend on the changed answer. */
  onChange?: (change: FieldChange, values: SearchAnswers, serverLists: SearchLists) => ValueMap | undefined;
  /** Whether prices can be requested before all fields are filled in. */
  isAlwaysReady?: boolean;
}

/** Whether a field has no answer. An amount of 0 counts as missing. */
const isMissing = ({type, ref = ''}: FormField, values: ValueMap) =>
  type === 'NUMERIC' ? !Number(convertFormatToStr(values[ref])) : isEmptyAnswer(values[ref]);

function FlatPanel({line, default: params, onChangeValue}: PanelProps & {line: LineSearch}) {
  const {flow, iconType, endpoint, form, lists, onChange, isAlwaysReady} = line;
  const [start] = useState(
    (): ValueMap => ({...initialSearchAnswers(params), flow, iconType: iconType ?? params.iconType}),
  );
  const screen = useFormScreen(start, {
    storedKey: 'value',
    onChange: (change, values) => ({
      ...(change.option && pickedValueAndLabelPatch(change.field, change.option, values)),
      ...(change.value !== values[change.ref] && onChange?.(change, values, load.result ?? {})),
    }),
  });
  const load = useLoad<SearchLists>(() => GET(endpoint), {
    onLoaded(serverLists) {
      const values = {...screen.getLatest(), ...defaultsPatch(serverLists, screen.getLatest())};
      screen.set({...values, ...lists(replaceValuesWithLabels(values), serverLists)});
    },
  });
  const clear = () => {
    const serverLists = load.result ?? {};
    const initial = {...start, ...defaultsPatch(serverLists, start)};
    const values = resetAnswersToDefaults(screen.getLatest(), initial, params.default_items);
    screen.set({...values, ...lists(values, serverLists)});
  };

  const fields = form(screen.values);
  const isUnanswered = (field: FormField) => field.isRequire && isMissing(field, screen.values);
  const missing = isAlwaysReady ? undefined : findMissingFieldAndMessage(fields, screen.values, isUnanswered, true);
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  const onChangeText: FormProps['onChangeText'] = (ref, value, item) => {
    // Raises negative numbers to 0, as the minus button of an amount field can go below 0.
    const allowed = typeof value === 'number' ? Math.max(0, value) : value;
    screen.field.onChangeText?.(ref, allowed, item);
  };
  return (
    <>
      <PricePanel
        scrollView={scrollView}
        showMissing={showMissing}
        load={load}
        isReady={!missing}
        onClear={clear}
        onSubmit={() => onChangeValue(priceSearchRequestBody(screen.getLatest()))}
      >
        <FormFields form={fields} screen={{field: {...screen.field, onChangeText}}} partViews={partViews} />
      </PricePanel>
      <SelectForm {...screen.sheet} />
    </>
  );
}

const DWELLING = 'อยู่อาศัย';
const CONDO = 'คอนโด';

/**
 * Returns the options for the type and the floor area of a building. Business premises have their own types, and condos
 * their own floor areas.
 */
const buildingLists = ({detail_type, type}: SearchAnswers, serverLists: SearchLists) => ({
  data_type: detail_type === DWELLING ? serverLists.data_type : serverLists.data_type_sme,
  data_area: type === CONDO ? serverLists.data_area_condo : serverLists.data_area,
});

const home: LineSearch = {
  flow: 'HOME',
  iconType: 'ประกันบ้าน',
  endpoint: GET_DEFAULT_HOME,
  form: () => form_home,
  lists: buildingLists,
  onChange({ref, option}, _values, serverLists) {
    const label = option?.label;
    if (ref === 'area') return {area: label};
    if (ref === 'type')
      return {
        area: label === CONDO ? '20-30 ตรม.' : '100-150 ตรม.',
        data_area: buildingLists({type: label}, serverLists).data_area,
      };
    if (ref === 'detail_type')
      return {
        type: label === DWELLING ? 'บ้าน' : 'สำนักงาน',
        data_type: buildingLists({detail_type: label}, serverLists).data_type,
      };
  },
};

/** Search panel for home insurance. */
export const HomeIns = (props: PanelProps) => <FlatPanel line={home} {...props} />;

/** Returns the options for the type of insured people, which depend on the selected number of people (`personal`). */
function getPeopleLists({personal}: SearchAnswers, {personal_no, personal_type}: SearchLists) {
  const number = toList(personal_no).find(({label}) => String(label) === String(personal))?.value ?? personal;
  return {filter_type: filterRowsBy(toList(personal_type), 'personal', number)};
}

const accident: LineSearch = {
  flow: 'PA',
  endpoint: GET_DEFAULT_PA,
  form: () => form_pa,
  lists: getPeopleLists,
  onChange: ({ref, option}, _values, serverLists) =>
    ref === 'personal' ? {type_personal: '', ...getPeopleLists({personal: option?.label}, serverLists)} : undefined,
};

/** Search panel for personal accident insurance. */
export const PAInsScene = (props: PanelProps) => <FlatPanel line={accident} {...props} />;

const DOMESTIC = 'ในประเทศ';

const getPlaceLists = ({trans_type = DOMESTIC}: SearchAnswers, {data_location}: SearchLists) => ({
  data_location_filter: toList(data_location).filter(({type}) => type === trans_type),
});

const transport: LineSearch = {
  flow: 'TRANS',
  iconType: 'ประกันขนส่ง',
  endpoint: GET_DEFAULT_TRANS,
  form: ({form_trans: serverForm}) => serverForm ?? form_trans,
  // Also restores the form when the search is cleared, as `onChange` may have disabled one of its fields.
  lists: (answers, serverLists) => ({...getPlaceLists(answers, serverLists), form_trans: serverLists.form_trans}),
  onChange({ref, value}, values, serverLists) {
    if (ref !== 'trans_type') return undefined;
    const isDomestic = value === DOMESTIC;
    const form = values.form_trans ?? form_trans;
    return {
      departure: isDomestic ? 'กรุงเทพมหานคร' : 'ไทย',
      destination: isDomestic ? 'ขอบเขตในประเทศ' : '',
      form_trans: form.map((field, i) =>
        i === 2 ? {...field, inputProp: {...field.inputProp, editable: isDomestic}} : field,
      ),
      ...getPlaceLists({trans_type: value}, serverLists),
    };
  },
  isAlwaysReady: true,
};

/** Search panel for transport insurance. If the server sends a form, it replaces the built-in one. */
export const TransIns = (props: PanelProps) => <FlatPanel line={transport} {...props} />;
