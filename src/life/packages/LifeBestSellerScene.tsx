/*
 * Loads the best-selling life packages and shows them as a ranked list with the best-seller type
 * as its header; `PackageList` gets the whole load state, not just the rows.
 */
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_BEST_SELLER_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {PackageList} from './PackageList';
import {PackageTypeHeader} from './PackageTypeHeader';
import {BEST_SELLER} from './packageTypes';

const LifeBestSellerScene = () => {
  const packages = useLoad(() => GET(GET_BEST_SELLER_LIFE));
  return (
    <PackageList packages={packages} isRanking refusesInvalidTyping={false}>
      <PackageTypeHeader {...BEST_SELLER} />
    </PackageList>
  );
};

export default screenWrapper()(LifeBestSellerScene);
