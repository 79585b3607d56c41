import {useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {ButtonRank} from '@/components/buttons/ButtonRank';
import {HeadSelf} from '@/components/headers/HeadSelf';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {isSet} from '@/core/forms/given';
import {GET_RANK_SALE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {RankingRow} from '@/core/records/ranking';
import {RankingPage} from './RankingPage';

/** The ranking of the sellers in the travel campaign. */
const Ranking = () => {
  const loaded = useLoad(() => GET(GET_RANK_SALE));
  const [showsTeam, setShowsTeam] = useState(false);
  const list = useRef<FlatList<RankingRow>>(null);
  const {result, load} = loaded;

  /** Changes the button's label (own rank or team) and reloads the ranking, which is the same in both cases. */
  const switchRanking = () => {
    setShowsTeam(!showsTeam);
    // Scrolls to the top, so that the user sees the start of the reloaded ranking or the error message.
    list.current?.scrollToOffset({offset: 0});
    void load();
  };

  return (
    <RankingPage
      loaded={loaded}
      rows={result?.allRank}
      list={list}
      patternMode="repeat"
      ownRank={<HeadSelf currentPosition={result ? result.selfRank?.current_posotion || 0 : 'xx'} />}
    >
      {isSet(result?.enable_team) && (
        <ButtonRank title={showsTeam ? 'ดูลำดับตัวเอง' : 'ดูลำดับสายงาน'} onPress={switchRanking} />
      )}
    </RankingPage>
  );
};

export default screenWrapper()(Ranking);
