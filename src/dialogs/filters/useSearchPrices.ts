import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {animationSlide} from '@/core/lib/animationSlide';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {POST} from '@/core/net/request';
import type {PriceFilterResult} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';

/**
 * Returns a function that requests prices for search criteria (`asked`). It calls `take` with the plans and the
 * criteria, as parameters of the comparison screen.
 */
export function useSearchPrices(card: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const request = useRequest(card);
  return (asked: OpenRecord, take: (result: PriceFilterResult) => unknown) =>
    request(
      () => POST(getServiceURL('price', asked.flow) ?? '', asked),
      (plans) => {
        animationSlide();
        return take({...asked, pricelists_params: plans ?? [], count: 0, items: asked, search: true});
      },
    );
}
