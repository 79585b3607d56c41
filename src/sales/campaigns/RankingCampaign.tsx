import {HeadSelfRenew} from '@/components/headers/HeadSelf';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_CAMPAIGN_SALE_RENEW} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RankingPage} from './RankingPage';

/** Fetches the ranking. A response with a list of sellers is treated as successful, even if `success` isn't set. */
async function fetchRenewals() {
  const response = await GET(GET_CAMPAIGN_SALE_RENEW);
  return {...response, success: response.success || !!response.result?.log};
}

/** The ranking of the sellers in the renewal campaign. */
const RankingCampaign = () => {
  const loaded = useLoad(fetchRenewals);
  const {result} = loaded;
  return (
    <RankingPage
      loaded={loaded}
      rows={result?.log}
      patternMode="cover"
      ownRank={
        <HeadSelfRenew
          percent={result && (result.self?.percent || 0)}
          total_amount={result && (result.self?.total_amount || 0)}
        />
      }
    />
  );
};

export default screenWrapper()(RankingCampaign);
