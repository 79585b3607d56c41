import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {animationSlide} from '@/core/lib/animationSlide';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {POST} from '@/core/net/request';
import type {PriceFilterResult} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';

/** Returns a function that requests prices, and calls `handleResult` with the plans and the search criteria. */
export function useFetchPlans(loadingCard: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const request = useRequest(loadingCard);
  return (criteria: OpenRecord, handleResult: (result: PriceFilterResult) => unknown) =>
    request(
      () => POST(getServiceURL('price', criteria.flow) ?? '', criteria),
      (plans) => {
        animationSlide();
        return handleResult({...criteria, pricelists_params: plans ?? [], count: 0, items: criteria, search: true});
      },
    );
}
