import {memo, useDeferredValue, useMemo, useRef, useState} from 'react';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {lifeDetailHeader} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {GET_SUMMARY_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeSummary} from '@/core/records/life';
import {isTablet} from '@/core/scaling';
import {ModalLifeDetail, type ModalLifeDetailHandle} from '@/dialogs/modals/life/ModalLifeDetail';
import {PhoneSummary} from './PhoneSummary';
import {policyYearAmounts} from './policyYearAmounts';
import {RBLifeCoverage, type RBLifeCoverageHandle} from './RBLifeCoverage';
import {RBLifeMainDetail, type RBLifeMainDetailHandle} from './RBLifeMainDetail';
import type {SummaryProps} from './summaryProps';
import {TabletSummary} from './TabletSummary';

type SummaryParams = Routes['LifeSummaryScene'];
type Actions = Omit<SummaryProps, 'summary' | 'figures' | 'onAgeChange'>;

const Phone = memo(PhoneSummary);
const Tablet = memo((props: SummaryProps) => (
  <KeyboardComponent>
    <TabletSummary {...props} />
  </KeyboardComponent>
));

/** The screen with the yearly costs and benefits of a life plan and its riders. */
const LifeSummaryScene = screenWrapper()((props: ScreenProps) => {
  const params = getParams<'LifeSummaryScene'>(props);
  const fetchSummary = () => POST(GET_SUMMARY_LIFE, params.item.summaryObj);
  const {result, load, ...state} = useLoad(fetchSummary, {onLoaded: requireYears});
  return result ? <SummaryLayout summary={result} params={params} /> : <LoadState {...state} onRetry={load} />;
});

export default LifeSummaryScene;

/** Throws if the plan has no policy years, as there is nothing to show without them. */
const requireYears = ({table}: LifeSummary) => {
  if (!table?.length) throw new Error('The life plan has no policy years.');
};

function SummaryLayout({summary, params: {flow, item, typedCustomer}}: {summary: LifeSummary; params: SummaryParams}) {
  const [selectedAge, onAgeChange] = useState(summary.age);
  // Keeps the slider responsive on slow phones: the figures may lag behind it.
  const age = useDeferredValue(selectedAge);
  const figures = useMemo(() => policyYearAmounts(summary, age), [summary, age]);
  const plan = useRef<RBLifeMainDetailHandle>(null);
  const rider = useRef<RBLifeCoverageHandle>(null);
  const year = useRef<ModalLifeDetailHandle>(null);
  // Created only once, as new functions would re-render the memoised layouts.
  const [actions] = useState<Actions>(() => ({
    openPlan: () => plan.current?.open(summary.main),
    openRider: (shown) => rider.current?.open(shown),
    openYear: (...values) => year.current?.open(...values),
    onRoute: () => route('LifeDetailScene', {flow, item, header: lifeDetailHeader(), typedCustomer}),
  }));

  const Layout = isTablet ? Tablet : Phone;
  return (
    <>
      <Layout summary={summary} figures={figures} onAgeChange={onAgeChange} {...actions} />
      <RBLifeMainDetail ref={plan} />
      <RBLifeCoverage ref={rider} />
      <ModalLifeDetail ref={year} />
    </>
  );
}
