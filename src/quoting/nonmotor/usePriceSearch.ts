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
import {GET, POST} from '@/core/net/request';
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

/**
 * The plans for one line of insurance: what the search starts from, the questions that the server has for it, and the
 * plans that were found last, be it by this screen or by the filter in its header.
 */
export function usePriceSearch(props: ScreenProps) {
  const params = getParams<'CompareNonMotor'>(props);
  const {flow, header, pricelists_params: filtered = [], search: isFiltered} = params;
  const navigation = useNavigation();
  const asksFirst = flow !== 'TRANS';
  const form = useServerForm({...startValues, flow}, searchRules(flow));
  const [found, setFound] = useState<Plans>();
  const request = useRequest();

  /** The header's filter goes on from what stands in the parameters. */
  const keep = (more: OpenRecord) => navigation.setParams(packParams({...more, flow, header}) as never);
  const askPrices = (asked: OpenRecord) => POST(getServiceURL('price', flow) ?? '', asked);

  const load = useLoad(
    async (): Promise<ResponseEnvelope<{kept: OpenRecord; plans?: Plans}>> => {
      const start = await POST(GET_DEFAULT_PARAMS, {flow});
      if (!start.success) return start as never;
      const defaults = start.result;
      if (!asksFirst) {
        const prices = await askPrices(defaults);
        const kept = {...defaults, items: {...defaults}, default_items: defaults};
        return {...prices, result: {kept, plans: prices.result ?? []}};
      }
      const answers = await Promise.all([
        GET(getServiceURL('defaultNon', flow) ?? ''),
        GET(GET_DEFAULT_WORK1()),
        POST(GET_FROM_SEARCH_NON, {flow}),
      ]);
      const refused = answers.find(({success}) => !success);
      if (refused) return refused as never;
      const [{result: lists}, {result: known}, {result: asked}] = answers;
      const {address, data_province} = known;
      const own = {data_province, form: asked.form, default_items: defaults};
      // Only journeys have a handler. It knows nothing of places, whose table would take long to copy for it.
      await (flow === 'TRAVEL'
        ? form.load({...lists, ...defaults, flow, ...own, function_str: asked.function_str}, [])
        : form.load({...lists, ...defaults, flow, ...own}, address ?? []));
      return {...start, result: {kept: {...defaults, ...asked, default_items: defaults}}};
    },
    {
      onLoaded({kept, plans}) {
        keep(kept);
        setFound(plans);
      },
    },
  );

  const search = useBusy(() => {
    const asked = searchValues(flow, header, form.getLatest(), form.answers());
    return request(
      () => askPrices(asked),
      (plans) => {
        keep({...asked, items: asked, default_items: form.getLatest().default_items});
        setFound(plans ?? []);
      },
    );
  });

  const shown = isFiltered || filtered.length ? filtered : found;
  const [chosen, choose] = useState<{from?: Plans; plans: Plans}>({plans: []});
  const plansOf = (choice: typeof chosen) => (choice.from === shown ? choice.plans : (shown ?? []));
  return {
    load,
    form,
    search,
    /** Whether the questions of the search are still to be answered. */
    isAsking: asksFirst && !!load.result && !shown,
    /** Nothing before the first search. */
    plans: shown && plansOf(chosen),
    /** Chooses a plan or drops it. Another list begins without chosen plans. */
    onSelect: (index: number) => choose((before) => ({from: shown, plans: selectPlan(plansOf(before), index)})),
  };
}
