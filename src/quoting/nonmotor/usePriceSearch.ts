import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {completeJourneyDefaults} from '@/core/forms/journey';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {getParams} from '@/core/navigation/navigate';
import {packParams} from '@/core/navigation/parcels';
import {GET_DEFAULT_PARAMS, GET_DEFAULT_WORK1, GET_FROM_SEARCH_NON} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET, POST} from '@/core/net/request';
import {unwrapResponse} from '@/core/net/response';
import type {ComparedFlow, NonMotorPlan, SearchCriteria} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';
import {naturalPerson} from '@/forms/fields/holder';
import {type ServerForm, useServerForm} from '@/forms/fields/useServerForm';
import {togglePlan} from '../cards/togglePlan';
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

const fetchPlans = (flow: ComparedFlow, criteria: SearchCriteria) => POST(getServiceURL('price', flow) ?? '', criteria);

/** Returns the screen's parameters after a search. The filter in the header also reads them. */
const searchedParams = (criteria: SearchCriteria, plans: Plans | null | undefined, default_items: SearchCriteria) => ({
  ...criteria,
  items: criteria,
  default_items,
  pricelists_params: plans ?? [],
  search: true,
});

/**
 * Searches for plans with the default answers, as the line of business has no search form. Returns the screen's
 * parameters.
 */
async function searchWithDefaults(flow: ComparedFlow, defaults: SearchCriteria) {
  const plans = await unwrapResponse(fetchPlans(flow, defaults));
  return searchedParams(defaults, plans, defaults);
}

/** Loads the search form of a line of business. Returns the screen's parameters. */
async function loadQuestions(form: ServerForm, flow: ComparedFlow, defaults: OpenRecord): Promise<OpenRecord> {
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
  // Only the travel form uses a handler from the server (`function_str`). The handler doesn't need the postcode table,
  // which would take long to copy to its sandbox.
  if (flow === 'TRAVEL') await form.load({...loaded, function_str: search.function_str}, []);
  else await form.load(loaded, work.address ?? []);
  return {...defaults, ...search, default_items: defaults};
}

/** Manages which plans are selected. A new search clears the selection. */
function usePlanSelection(shownPlans: Plans | undefined) {
  // `from` contains the plans that the search has found. `plans` is a copy in which the selected ones are marked.
  const [selection, setSelection] = useState<{from?: Plans; plans: Plans}>({plans: []});
  const getCurrentPlans = ({from, plans}: typeof selection) => (from === shownPlans ? plans : (shownPlans ?? []));
  return {
    plans: shownPlans && getCurrentPlans(selection),
    onSelect: (index: number) =>
      setSelection((current) => ({from: shownPlans, plans: togglePlan(getCurrentPlans(current), index)})),
  };
}

/**
 * Loads the search form of a line of business, if it has one, and searches for plans. Stores the plans in the screen's
 * parameters, where the filter in the header can replace them.
 */
export function usePriceSearch(props: ScreenProps) {
  const {flow, header, pricelists_params, search: hasSearched} = getParams<'CompareNonMotor'>(props);
  const navigation = useNavigation();
  const hasQuestions = flow !== 'TRANS';
  const form = useServerForm({...initialAnswers, flow}, searchRules(flow));
  const request = useRequest();

  const updateScreenParams = (params: OpenRecord) =>
    navigation.setParams(packParams({...params, flow, header}) as never);

  const loading = useLoad(
    async () => {
      const sent = await unwrapResponse(POST(GET_DEFAULT_PARAMS, {flow}));
      const defaults = flow === 'TRAVEL' ? completeJourneyDefaults(sent) : sent;
      const result = await (hasQuestions ? loadQuestions(form, flow, defaults) : searchWithDefaults(flow, defaults));
      return {success: true, message: '', result};
    },
    {onLoaded: updateScreenParams},
  );

  const search = useBusy(() => {
    const criteria = priceSearchBody(flow, header, form.getLatest(), form.getShownAnswers());
    return request(
      () => fetchPlans(flow, criteria),
      (plans) => updateScreenParams(searchedParams(criteria, plans, form.getLatest().default_items)),
    );
  });

  const {plans, onSelect} = usePlanSelection(hasSearched ? pricelists_params : undefined);
  return {
    loading,
    form,
    search,
    /** Whether the user still has to fill in the search form. */
    needsSearchAnswers: hasQuestions && !!loading.result && !plans,
    /** The plans of the latest search; `undefined` until a search has succeeded. */
    plans,
    onSelect,
  };
}
