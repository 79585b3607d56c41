import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoad} from '@/components/screen/useLoad';
import {GET_LIFE_KEY_PACKAGE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeKeyPackages} from '@/core/records/life';

const noPlans = {success: true, result: {main: [], additional: []}, message: ''};

/** Asks what an insurer sells outside the packages whenever another one is chosen. */
export function useInsurerPlans(company: string, onLoaded: (offer: LifeKeyPackages) => void) {
  const {isLoading, hasFailed, message, load} = useLoad(
    async () => (company ? POST(GET_LIFE_KEY_PACKAGE, {company}) : noPlans),
    {subject: company, onLoaded},
  );
  return {
    /** Stands where the offer is missing. */
    notice: hasFailed && <LoadNotice onRetry={load} />,
    /** Why there is nothing to choose from. */
    getEmptyMessage: () => {
      if (!company) return 'กรุณาเลือกบริษัทก่อน';
      return isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : (message ?? `ไม่พบแบบประกันของ${company}`);
    },
  };
}
