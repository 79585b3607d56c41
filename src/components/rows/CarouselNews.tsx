import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Rect} from 'react-native-svg';
import {Carousel} from '@/components/display/Carousel';
import {ContentLoad} from '@/components/display/ContentLoad';
import {SlideDots} from '@/components/display/SlideDots';
import type {NewsItem} from '@/core/records/home';
import {normalize, verticalScale, width} from '@/core/scaling';
import {NEWS_HEIGHT, NEWS_MARGIN, RenderNews} from './RenderNews';

const EDGE = 9;
const HEIGHT = NEWS_HEIGHT + verticalScale(5);
/** Height of the carousel in the classic design, which has a title below the image. */
const CLASSIC_HEIGHT = normalize(160);

interface CarouselNewsProps {
  data: readonly NewsItem[];
  classicDesign?: boolean;
}

/** The news carousel of the home screen. Shows an animated placeholder while `data` is empty. */
export function CarouselNews({data, classicDesign = true}: CarouselNewsProps) {
  const [current, setCurrent] = useState(0);
  if (data.length === 0)
    return (
      <ContentLoad viewBox={`0 0 ${width} ${HEIGHT}`} svgStyle={{width, height: HEIGHT}}>
        <Rect x={NEWS_MARGIN} y={verticalScale(2.5)} width={width - 2 * NEWS_MARGIN} height={NEWS_HEIGHT} rx="5" />
      </ContentLoad>
    );
  return (
    <View>
      <Carousel
        data={data}
        width={width}
        height={classicDesign ? CLASSIC_HEIGHT : HEIGHT}
        layout={classicDesign ? 'stack' : 'row'}
        edge={normalize(EDGE)}
        interval={4000}
        onChange={setCurrent}
        renderItem={(item, index) => (
          <View style={[styles.slide, classicDesign && styles.stacked]}>
            <RenderNews item={item} index={index} classicDesign={classicDesign} />
          </View>
        )}
      />
      {!classicDesign && (
        <SlideDots count={data.length} current={current} color="#fff" currentColor="#fff" style={styles.dots} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: {alignItems: 'center'},
  // Leaves space to the right of the front card for the visible edges of the cards behind it.
  stacked: {paddingRight: 2 * normalize(EDGE)},
  dots: {position: 'absolute', bottom: normalize(10), alignSelf: 'center'},
});
