import {DrawerActions, useFocusEffect} from '@react-navigation/native';
import {observer} from 'mobx-react-lite';
import {useCallback, useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {BackgroundHomeClass} from '@/components/cards/BackgroundHomeClass';
import {useBarSize} from '@/components/headers/barStyles';
import {HeaderDrawer} from '@/components/headers/HeaderDrawer';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {delay} from '@/core/clock';
import {getParams, goBack} from '@/core/navigation/navigate';
import {CHECK_CARD, GET_NEWS_ALL, GET_NOTI} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize, verticalScale} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {ModalListContact, type ModalListContactHandle} from '@/dialogs/modals/ModalListContact';
import {RefreshControl} from '@/platform/RefreshControl';
import {useHasScreenBelow} from '../navigation/useHasScreenBelow';
import {CouponBubble, getCouponBubbleSpace} from './CouponBubble';
import {HomeDialogs} from './HomeDialogs';
import {HomeMenu} from './HomeMenu';
import {NewsArea} from './NewsArea';
import {type CheckHandle, StartChecks} from './StartChecks';

/** Loads the data of the home screen. `refresh` reloads it, and also calls `runChecks`. */
function useHomeData(runChecks: () => void) {
  // Loaded separately, so that a failed request only affects its own part of the screen.
  const news = useLoad(() => GET(GET_NEWS_ALL), {reloadOnFocus: true});
  const notification = useLoad(() => GET(GET_NOTI), {reloadOnFocus: true});
  const missingData = useLoad(() => GET(CHECK_CARD), {reloadOnFocus: true});

  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await delay(500);
    runChecks();
    await Promise.all([news.load(), notification.load(), missingData.load()]);
    setRefreshing(false);
  };

  return {
    news: news.result,
    latestNotification: notification.result,
    missingData: missingData.result,
    /** `true` during a refresh, and while the news is loading if none has been loaded yet. */
    isLoading: isRefreshing || (news.isLoading && !news.result),
    refresh,
  };
}

/** The home screen. Its news and menu depend on the kind of user. */
const Home = observer((props: ScreenProps) => {
  const {navigation, openLoading, closeLoading, openFlashMessage} = props;
  const {isTele} = sessionStore;
  const isSecond = useHasScreenBelow();
  const contacts = useRef<ModalListContactHandle>(null);
  const scrolled = useRef(new Animated.Value(0)).current;
  const {height: barHeight} = useBarSize(normalize(100));

  const checks = useRef<CheckHandle>(null);
  const runChecks = useCallback(() => checks.current?.run(), []);
  const {news, latestNotification, missingData, isLoading, refresh} = useHomeData(runChecks);
  const hasPinnedNews = !isTele && Boolean(news?.news?.some(({type}) => type === 'pin'));

  /**
   * Whether to render `HomeDialogs`: once the user has seen this screen, unless it was opened on top of another screen,
   * for example by a notification.
   */
  const [isSeen, setSeen] = useState(false);
  const [isBubbleOpen, setBubbleOpen] = useState(true);
  const hasBubble = isBubbleOpen && !isTele;
  useFocusEffect(
    useCallback(() => {
      if (isSecond) return;
      setSeen(true);
      setBubbleOpen(true);
    }, [isSecond]),
  );

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scrolled}}}], {useNativeDriver: false})}
        refreshControl={
          <RefreshControl
            refreshing={isLoading}
            onRefresh={refresh}
            tintColor="#fff"
            // Below the header, which would otherwise cover it.
            progressViewOffset={barHeight}
            style={styles.refresh}
          />
        }
      >
        <BackgroundHomeClass>
          <View style={{height: barHeight - normalize(20)}} />
          {!isTele && <NewsArea result={news} isLoading={isLoading} onRetry={refresh} />}
          <HomeMenu
            canHideChatTile={Boolean(news)}
            isUnderPinnedNews={hasPinnedNews}
            openContacts={() => contacts.current?.openModal(news?.mycontact ?? {})}
          />
          <View style={{height: hasBubble ? getCouponBubbleSpace() : normalize(50)}} />
        </BackgroundHomeClass>
      </Animated.ScrollView>
      {hasBubble && <CouponBubble onClose={() => setBubbleOpen(false)} />}
      <Animated.View style={[styles.bar, {height: barHeight, backgroundColor: barColour(scrolled, isTele)}]}>
        <HeaderDrawer
          navigation={{openDrawer: () => navigation.dispatch(DrawerActions.openDrawer())}}
          onBack={isSecond ? goBack : undefined}
        />
      </Animated.View>
      <StartChecks
        ref={checks}
        params={getParams(props)}
        latestNotification={latestNotification}
        openLoading={openLoading}
        closeLoading={closeLoading}
        openFlashMessage={openFlashMessage}
      >
        {isSeen && (
          <HomeDialogs
            runChecks={runChecks}
            coupon={news?.coupons}
            missingData={missingData}
            openLoading={openLoading}
            closeLoading={closeLoading}
          />
        )}
      </StartChecks>
      <ModalListContact ref={contacts} />
    </View>
  );
});

export default screenWrapper()(Home);

/**
 * Returns the colour of the header, which becomes opaque as the page scrolls. Tele-sales staff see no news above the
 * menu, so for them the header is opaque sooner.
 */
const barColour = (scrolled: Animated.Value, isTele: boolean) =>
  scrolled.interpolate({
    inputRange: [0, isTele ? normalize(20) : verticalScale(200) - normalize(80)],
    outputRange: ['rgba(238, 54, 58, 0)', 'rgba(238, 54, 58, 1)'],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {flexGrow: 1},
  // `progressViewOffset` moves the refresh indicator down into the page, which would otherwise cover it on iOS.
  refresh: {zIndex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
