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
import {priceSearchBody, searchRules} from './priceSearchBody';

type Plans = readonly NonMotorPlan[];

const initialAnswers = {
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

/** The initial data of a search. */
interface InitialSearch {
  /** Merged into the screen's parameters, which the filter in the header reads. */
  screenParams: OpenRecord;
  /** The first plans, if the line of business has no search form. */
  plans?: Plans;
}

/** Manages which of the shown plans are selected. After a new search, no plan is selected. */
function usePlanSelection(shown: Plans | undefined) {
  const [selection, setSelection] = useState<{from?: Plans; plans: Plans}>({plans: []});
  const getCurrentPlans = ({from, plans}: typeof selection) => (from === shown ? plans : (shown ?? []));
  return {
    plans: shown && getCurrentPlans(selection),
    onSelect: (index: number) =>
      setSelection((current) => ({from: shown, plans: selectPlan(getCurrentPlans(current), index)})),
  };
}

/**
 * Loads the search form of a line of business and searches for plans. Returns the plans of the latest search, whether
 * it was started on this screen or by the filter in its header.
 */
export function usePriceSearch(props: ScreenProps) {
  const params = getParams<'CompareNonMotor'>(props);
  const {flow, header, pricelists_params: filtered = [], search: isFiltered} = params;
  const navigation = useNavigation();
  const hasQuestions = flow !== 'TRANS';
  const form = useServerForm({...initialAnswers, flow}, searchRules(flow));
  const [found, setFound] = useState<Plans>();
  const request = useRequest();

  /** The filter in the header takes its initial answers from the screen's parameters. */
  const updateScreenParams = (more: OpenRecord) => navigation.setParams(packParams({...more, flow, header}) as never);
  const fetchPrices = (answers: OpenRecord) => POST(getServiceURL('price', flow) ?? '', answers);

  const loadFirstPrices = async (defaults: OpenRecord): Promise<InitialSearch> => {
    const plans = await requireResult(fetchPrices(defaults));
    return {screenParams: {...defaults, items: {...defaults}, default_items: defaults}, plans: plans ?? []};
  };

  const loadQuestions = async (defaults: OpenRecord): Promise<InitialSearch> => {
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
    // Only the travel form has a handler. It doesn't need the postcode table, which would take long to copy to the
    // handler.
    if (flow === 'TRAVEL') await form.load({...loaded, function_str: search.function_str}, []);
    else await form.load(loaded, work.address ?? []);
    return {screenParams: {...defaults, ...search, default_items: defaults}};
  };

  const loading = useLoad(
    async (): Promise<ResponseEnvelope<InitialSearch>> => {
      const defaults = await requireResult(POST(GET_DEFAULT_PARAMS, {flow}));
      const result = await (hasQuestions ? loadQuestions(defaults) : loadFirstPrices(defaults));
      return {success: true, message: '', result};
    },
    {
      onLoaded({screenParams, plans}) {
        updateScreenParams(screenParams);
        setFound(plans);
      },
    },
  );

  const search = useBusy(() => {
    const answers = priceSearchBody(flow, header, form.getLatest(), form.getShownAnswers());
    return request(
      () => fetchPrices(answers),
      (plans) => {
        updateScreenParams({...answers, items: answers, default_items: form.getLatest().default_items});
        setFound(plans ?? []);
      },
    );
  });

  const shown = isFiltered || filtered.length ? filtered : found;
  const {plans, onSelect} = usePlanSelection(shown);
  return {
    loading,
    form,
    search,
    /** Whether the user still has to fill in the search form. */
    needsSearchAnswers: hasQuestions && !!loading.result && !shown,
    /** `undefined` before the first search. */
    plans,
    onSelect,
  };
}
