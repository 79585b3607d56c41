import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoad} from '@/components/screen/useLoad';
import {GET_LIFE_KEY_PACKAGE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeKeyPackages} from '@/core/records/life';

const noPlans = {success: true, result: {main: [], additional: []}, message: ''};

/** Loads the main plans and riders that an insurer sells outside its packages, or none if `company` is empty. */
export function useInsurerPlans(company: string, onLoaded: (offer: LifeKeyPackages) => void) {
  const {isLoading, hasFailed, message, load} = useLoad(
    async () => (company ? POST(GET_LIFE_KEY_PACKAGE, {company}) : noPlans),
    {subject: company, onLoaded},
  );
  return {
    /** An error message with a retry button if the plans couldn't be loaded. */
    notice: hasFailed && <LoadNotice onRetry={load} />,
    /** Returns a message that explains why the list of plans is empty. */
    getEmptyMessage: () => {
      if (!company) return 'กรุณาเลือกบริษัทก่อน';
      return isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : (message ?? `ไม่พบแบบประกันของ${company}`);
    },
  };
}
