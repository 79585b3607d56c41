import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {getParams} from '@/core/navigation/navigate';
import {packParams} from '@/core/navigation/parcels';
import {GET_DEFAULT_PARAMS, GET_DEFAULT_WORK1, GET_FROM_SEARCH_NON} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET, POST} from '@/core/net/request';
import {requireResult} from '@/core/net/response';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {naturalPerson} from '@/forms/fields/holder';
import {useServerForm} from '@/forms/fields/useServerForm';
import {selectPlan} from '../cards/selectPlan';
import {searchRules, searchValues} from './searchValues';

type Plans = readonly NonMotorPlan[];

const startValues = {
  title: '',
  name: '',
  lastname: '',
  tel: '',
  type_holder: naturalPerson,
  province: '',
  amphoe: '',
  district: '',
  zipcode: '',
};

/** What the search of a line begins with. */
interface SearchStart {
  /** Goes to the screen's parameters, for the filter in the header. */
  kept: OpenRecord;
  /** The first prices, if there is nothing to answer before them. */
  plans?: Plans;
}

/** Lets the user select among the plans that are shown. Other plans begin without a selection. */
function usePlanSelection(shown: Plans | undefined) {
  const [selection, setSelection] = useState<{from?: Plans; plans: Plans}>({plans: []});
  const plansOf = ({from, plans}: typeof selection) => (from === shown ? plans : (shown ?? []));
  return {
    plans: shown && plansOf(selection),
    onSelect: (index: number) => setSelection((current) => ({from: shown, plans: selectPlan(plansOf(current), index)})),
  };
}

/**
 * The plans for one line of insurance: what the search starts from, the questions that the server has for it, and the
 * plans that were found last, be it by this screen or by the filter in its header.
 */
export function usePriceSearch(props: ScreenProps) {
  const params = getParams<'CompareNonMotor'>(props);
  const {flow, header, pricelists_params: filtered = [], search: isFiltered} = params;
  const navigation = useNavigation();
  const hasQuestions = flow !== 'TRANS';
  const form = useServerForm({...startValues, flow}, searchRules(flow));
  const [found, setFound] = useState<Plans>();
  const request = useRequest();

  /** The header's filter goes on from what stands in the parameters. */
  const keep = (more: OpenRecord) => navigation.setParams(packParams({...more, flow, header}) as never);
  const fetchPrices = (answers: OpenRecord) => POST(getServiceURL('price', flow) ?? '', answers);

  const loadFirstPrices = async (defaults: OpenRecord): Promise<SearchStart> => {
    const plans = await requireResult(fetchPrices(defaults));
    return {kept: {...defaults, items: {...defaults}, default_items: defaults}, plans: plans ?? []};
  };

  const loadQuestions = async (defaults: OpenRecord): Promise<SearchStart> => {
    const responses = await Promise.all([
      GET(getServiceURL('defaultNon', flow) ?? ''),
      getShared(GET_DEFAULT_WORK1()),
      POST(GET_FROM_SEARCH_NON, {flow}),
    ]);
    const refusal = responses.find(({success}) => !success);
    if (refusal) throw refusal;

    const [{result: lists}, {result: work}, {result: search}] = responses;
    const loaded = {
      ...lists,
      ...defaults,
      flow,
      data_province: work.data_province,
      form: search.form,
      default_items: defaults,
    };
    // Only journeys have a handler. It doesn't need the postcode table, which would take long to copy for it.
    if (flow === 'TRAVEL') await form.load({...loaded, function_str: search.function_str}, []);
    else await form.load(loaded, work.address ?? []);
    return {kept: {...defaults, ...search, default_items: defaults}};
  };

  const load = useLoad(
    async (): Promise<ResponseEnvelope<SearchStart>> => {
      const defaults = await requireResult(POST(GET_DEFAULT_PARAMS, {flow}));
      const result = await (hasQuestions ? loadQuestions(defaults) : loadFirstPrices(defaults));
      return {success: true, message: '', result};
    },
    {
      onLoaded({kept, plans}) {
        keep(kept);
        setFound(plans);
      },
    },
  );

  const search = useBusy(() => {
    const answers = searchValues(flow, header, form.getLatest(), form.getShownAnswers());
    return request(
      () => fetchPrices(answers),
      (plans) => {
        keep({...answers, items: answers, default_items: form.getLatest().default_items});
        setFound(plans ?? []);
      },
    );
  });

  const shown = isFiltered || filtered.length ? filtered : found;
  const {plans, onSelect} = usePlanSelection(shown);
  return {
    load,
    form,
    search,
    /** Whether the questions of the search are still to be answered. */
    isAsking: hasQuestions && !!load.result && !shown,
    /** `undefined` before the first search. */
    plans,
    onSelect,
  };
}
