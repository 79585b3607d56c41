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
  /** What `useLoad` gives. */
  loaded: Pick<ReturnType<typeof useLoad<T>>, 'result' | 'isLoading' | 'hasFailed' | 'message' | 'load'>;
  rows?: readonly RankingRow[] | null;
  list?: Ref<FlatList<RankingRow>>;
  /** How the pattern behind the rows fills its place. */
  patternMode: ImageResizeMode;
  /** Where the user stands; it stays in sight. */
  ownRank: ReactNode;
  /** Floats over the end of the rows; above them on a tablet, which shows few at once. */
  children?: ReactNode;
}

/** The sellers of a campaign in their order, and the user's own place below. */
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
