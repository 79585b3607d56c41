import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {PADDING} from '@/components/layout';
import {CarouselNews} from '@/components/rows/CarouselNews';
import {PinNews} from '@/components/rows/PinNews';
import type {HomeNews} from '@/core/records/home';
import {NewsFailed} from './NewsFailed';

/** Height that is reserved for pinned news until the news has loaded. */
const PIN_HEIGHT = 56;

interface NewsAreaProps {
  /** `undefined` until the news has loaded. */
  result?: HomeNews;
  isLoading: boolean;
  onRetry: () => void;
}

/** The news carousel, with the pinned news below. */
export function NewsArea({result, isLoading, onRetry}: NewsAreaProps) {
  const ofType = (newsType: string) => result?.news?.filter(({type}) => type === newsType) ?? [];
  const pinned = ofType('pin');
  return (
    <>
      <View style={styles.carousel}>
        {result || isLoading ? (
          <CarouselNews data={ofType('news')} classicDesign={false} />
        ) : (
          <NewsFailed onRetry={onRetry} />
        )}
      </View>
      {pinned.length > 0 && <PinNews data={pinned} />}
      {!result && <Blank height={PIN_HEIGHT} />}
    </>
  );
}

// Cancels the page's margin, as the carousel is as wide as the window.
const styles = StyleSheet.create({carousel: {marginHorizontal: -PADDING}});
