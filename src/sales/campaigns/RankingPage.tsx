import type {ReactNode, Ref} from 'react';
import {type FlatList, type ImageResizeMode, StyleSheet, View} from 'react-native';
import {HeaderRank} from '@/components/headers/HeaderRank';
import {WorkList} from '@/components/lists/WorkList';
import type {useLoad} from '@/components/screen/useLoad';
import {toList} from '@/core/forms/given';
import type {RankingPictures, RankingRow} from '@/core/records/ranking';
import {isTablet, normalize} from '@/core/scaling';
import {image} from '@/core/theme/images';
import {ImageBackground} from '@/platform/ImageBackground';
import {useLowerInset} from '@/platform/useLowerInset';
import {RenderRanking} from './RenderRanking';

interface RankingPageProps<T extends RankingPictures> {
  /** The ranking, as returned by `useLoad`. */
  loaded: Pick<ReturnType<typeof useLoad<T>>, 'result' | 'isLoading' | 'hasFailed' | 'message' | 'load'>;
  rows?: readonly RankingRow[] | null;
  list?: Ref<FlatList<RankingRow>>;
  /** Resize mode of the background pattern. */
  patternMode: ImageResizeMode;
  /** The user's own result, such as the rank. Always visible below the list. */
  ownRank: ReactNode;
  /** A button that floats over the bottom of the list. On tablets, it is above the rows instead. */
  children?: ReactNode;
}

/** The ranking of a campaign's sellers, with the user's own result below it. */
export function RankingPage<T extends RankingPictures>({
  loaded,
  rows,
  list,
  patternMode,
  ownRank,
  children,
}: RankingPageProps<T>) {
  const {result, load, ...state} = loaded;
  const lowerInset = useLowerInset();
  return (
    <View style={styles.screen}>
      <HeaderRank event="TopSale" imgExam={result?.img_exam} imgBanner={result?.imgBanner} />
      <ImageBackground source={image.bg_rank_logo} resizeMode={patternMode} style={styles.screen}>
        <WorkList
          ref={list}
          header={isTablet && <View style={styles.switch}>{children}</View>}
          rows={toList(rows)}
          getKey={({cuscode}) => cuscode}
          renderRow={(item) => <RenderRanking item={item} />}
          emptyLabel="ไม่พบข้อมูล"
          {...state}
          onRefresh={load}
        />
        {!isTablet && <View style={[styles.switch, styles.floating]}>{children}</View>}
      </ImageBackground>
      <View style={[styles.own, {paddingBottom: normalize(15) + lowerInset}]}>{ownRank}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  switch: {alignSelf: 'center', pointerEvents: 'box-none'},
  floating: {position: 'absolute', bottom: normalize(20)},
  own: {backgroundColor: '#EB4E51'},
});
