import {DrawerActions, useFocusEffect} from '@react-navigation/native';
import {observer} from 'mobx-react-lite';
import {useCallback, useEffect, useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {BackgroundHomeClass} from '@/components/cards/BackgroundHomeClass';
import {Blank} from '@/components/display/Blank';
import {HeaderDrawer} from '@/components/headers/HeaderDrawer';
import {HeadLineChat} from '@/components/headers/HeadLineChat';
import {PADDING} from '@/components/layout';
import {CarouselNews} from '@/components/rows/CarouselNews';
import {PinNews} from '@/components/rows/PinNews';
import {RenderMenuMain} from '@/components/rows/RenderMenuMain';
import {onNextDay} from '@/components/screen/onNextDay';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {homeMenu} from '@/constants/menus/choice';
import {delay} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {getParams, goBack, route} from '@/core/navigation/navigate';
import {openEntry} from '@/core/navigation/openEntry';
import {CHECK_CARD, GET_NEWS_ALL, GET_NOTI} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {pushService} from '@/core/push/pushService';
import {normalize, verticalScale} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalListContact, type ModalListContactHandle} from '@/dialogs/modals/ModalListContact';
import {RefreshControl} from '@/platform/RefreshControl';
import {bubbleRoom, FloatingBubble} from '../FloatingBubble';
import {useIsSecond} from '../navigation/useIsSecond';
import {BuyerCheckOverlay, LicenceCardOverlay, type OverlayHandle} from './DataCheckOverlays';
import {NewsFailed} from './NewsFailed';
import {StartChecks, type StartChecksHandle} from './StartChecks';
import {useBroadcast} from './useBroadcast';
import {useIncomingLinks} from './useIncomingLinks';

const CHECKS_AFTER = 300;
/** The height of the pinned news, whose place is kept until they have come. */
const PIN_NEWS = 56;
const BUBBLE = 75;

/** The first screen of the day: news, and the menu of the user's kind. */
const Home = observer((props: ScreenProps) => {
  const {navigation, openLoading, closeLoading, openFlashMessage} = props;
  const {isTele, isKVX, isClient} = sessionStore;
  const isCompact = !isKVX && !isClient;
  const checks = useRef<StartChecksHandle>(null);
  const contacts = useRef<ModalListContactHandle>(null);
  const licence = useRef<OverlayHandle>(null);
  const buyer = useRef<OverlayHandle>(null);
  const scrolled = useRef(new Animated.Value(0)).current;
  const [isBubbleOpen, setBubble] = useState(true);
  const hasBubble = isBubbleOpen && !isTele;

  // Each part stands for itself: one that can't be loaded takes no other with it.
  const news = useLoad(() => GET(GET_NEWS_ALL), {reloadOnFocus: true});
  const notice = useLoad(() => GET(GET_NOTI), {reloadOnFocus: true});
  const card = useLoad(() => GET(CHECK_CARD), {reloadOnFocus: true});
  const {news: items, coupons, mycontact} = news.result ?? {};
  const pinned = items?.filter(({type}) => type === 'pin') ?? [];

  // The screen is drawn ahead while the user signs in. What lies over it or leads away waits until it is seen.
  const [isSeen, setSeen] = useState(false);
  // A second home screen shows a broadcast to who was doing something else. The first one has run the checks.
  const isSecond = useIsSecond();
  useFocusEffect(
    useCallback(() => {
      if (isSecond) return;
      setSeen(true);
      setBubble(true);
      // First the screen is shown.
      const check = () => checks.current?.run();
      const timer = setTimeout(check, CHECKS_AFTER);
      const stop = onNextDay(check);
      return () => {
        clearTimeout(timer);
        stop();
      };
    }, [isSecond]),
  );
  useEffect(() => {
    if (!isSeen) return;
    if (!sessionStore.handle_noti) void pushService.handleNotification();
    if (!sessionStore.user_status) checks.current?.welcome();
  }, [isSeen]);
  useIncomingLinks(isSeen);
  useBroadcast(getParams(props), notice.result, (message) => checks.current?.showBroadcast(message));

  useEffect(() => {
    if (isSeen && coupons) checks.current?.offerCoupon(coupons);
  }, [isSeen, coupons]);
  useEffect(() => {
    if (!isSeen) return;
    if (isSet(card.result?.checkCard)) licence.current?.open();
    if (isSet(card.result?.checkMember)) buyer.current?.open();
  }, [isSeen, card.result]);

  const [isPulled, setPulled] = useState(false);
  const refresh = async () => {
    setPulled(true);
    await delay(500);
    checks.current?.run();
    await Promise.all([news.load(), notice.load(), card.load()]);
    setPulled(false);
  };
  const isWaiting = isPulled || (news.isLoading && !news.result);
  const openContacts = () => contacts.current?.openModal(mycontact ?? {});
  // The last tiles' margin and the page's are part of the room.
  const roomBelow = hasBubble ? bubbleRoom(BUBBLE) - normalize(isCompact ? 5 : 10) - PADDING : normalize(50);
  const press = (item: MenuItem) => (item.routeName === 'Line' ? openContacts() : openEntry(item));

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scrolled}}}], {useNativeDriver: false})}
        refreshControl={<RefreshControl refreshing={isWaiting} onRefresh={refresh} tintColor="#fff" />}
      >
        <BackgroundHomeClass>
          <Blank height={80} />
          {!isTele && (
            <View style={styles.wide}>
              {news.result || isWaiting ? (
                <CarouselNews data={items?.filter(({type}) => type === 'news') ?? []} classicDesign={false} />
              ) : (
                <NewsFailed onRetry={refresh} />
              )}
            </View>
          )}
          {!isTele && pinned.length > 0 && <PinNews data={pinned} />}
          {!isTele && !news.result && <Blank height={PIN_NEWS} />}
          {isKVX && (
            <HeadLineChat
              title="เมนูหลัก"
              titleStyle={styles.title}
              viewStyle={{marginTop: normalize(pinned.length && !isTele ? -10 : 10)}}
              onPress={(what) => (what === 'Com' ? route('CalCom', {header: 'คำนวนค่าคอม'}) : openContacts())}
            />
          )}
          <View style={styles.grid}>
            {homeMenu(sessionStore, Boolean(news.result)).map((item, i) => (
              <View key={item.label ?? item.id} style={styles.cell}>
                <RenderMenuMain
                  item={item}
                  index={i}
                  home={isCompact}
                  classicDesign={isKVX}
                  onPress={() => press(item)}
                />
              </View>
            ))}
          </View>
          <View style={{height: roomBelow}} />
        </BackgroundHomeClass>
      </Animated.ScrollView>
      {hasBubble && (
        <FloatingBubble
          picture={require('@/resource/images/coupon.png')}
          label="เก็บคูปอง"
          onPress={() => route('Coupon')}
          onClose={() => setBubble(false)}
          side={BUBBLE}
        />
      )}
      <Animated.View style={[styles.bar, {backgroundColor: barColour(scrolled, isTele)}]}>
        <HeaderDrawer
          navigation={{openDrawer: () => navigation.dispatch(DrawerActions.openDrawer())}}
          onBack={isSecond ? goBack : undefined}
        />
      </Animated.View>
      <StartChecks ref={checks} {...{openLoading, closeLoading, openFlashMessage}}>
        <LicenceCardOverlay ref={licence} />
        <BuyerCheckOverlay ref={buyer} />
      </StartChecks>
      <ModalListContact ref={contacts} />
    </View>
  );
});

export default screenWrapper()(Home);

/** Without news the page is short, and the menu's title soon lies under the logo. */
const barColour = (scrolled: Animated.Value, isTele: boolean) =>
  scrolled.interpolate({
    inputRange: [0, isTele ? normalize(20) : verticalScale(200) - normalize(80)],
    outputRange: ['rgba(238, 54, 58, 0)', 'rgba(238, 54, 58, 1)'],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {flexGrow: 1},
  // The pictures are as wide as the window.
  wide: {marginHorizontal: -PADDING},
  title: {color: '#fff'},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '50%', flexDirection: 'row'},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, height: normalize(100), pointerEvents: 'box-none'},
});
