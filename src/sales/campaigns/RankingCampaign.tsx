import {HeadSelfRenew} from '@/components/headers/HeadSelf';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_CAMPAIGN_SALE_RENEW} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RankingPage} from './RankingPage';

/** Sellers that arrive count, whatever the answer says of its success. */
async function loadRenewals() {
  const answer = await GET(GET_CAMPAIGN_SALE_RENEW);
  return {...answer, success: answer.success || !!answer.result?.log};
}

/** Who renews most in the renewal campaign. */
const RankingCampaign = () => {
  const loaded = useLoad(loadRenewals);
  const {result} = loaded;
  return (
    <RankingPage
      loaded={loaded}
      rows={result?.log}
      pattern="cover"
      own={
        <HeadSelfRenew
          percent={result && (result.self?.percent || 0)}
          total_amount={result && (result.self?.total_amount || 0)}
        />
      }
    />
  );
};

export default screenWrapper()(RankingCampaign);
