import {useState} from 'react';
import {ButtonRank} from '@/components/buttons/ButtonRank';
import {HeadSelf} from '@/components/headers/HeadSelf';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_RANK_SALE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {RankingPage} from './RankingPage';

/** The best sellers of the travel campaign. */
const Ranking = () => {
  const loaded = useLoad(() => GET(GET_RANK_SALE));
  const [isOfTeam, setOfTeam] = useState(false);
  const {result, load} = loaded;

  const onSwitch = () => {
    setOfTeam(!isOfTeam);
    void load();
  };

  return (
    <RankingPage
      loaded={loaded}
      rows={result?.allRank}
      pattern="repeat"
      own={<HeadSelf currentPosition={result ? result.selfRank?.current_posotion || 0 : 'xx'} />}
    >
      {!!result?.enable_team && <ButtonRank title={isOfTeam ? 'ดูลำดับตัวเอง' : 'ดูลำดับสายงาน'} onPress={onSwitch} />}
    </RankingPage>
  );
};

export default screenWrapper()(Ranking);
