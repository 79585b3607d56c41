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
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {homeMenu} from '@/constants/menus/choice';
import {delay} from '@/core/clock';
import {getParams, route} from '@/core/navigation/navigate';
import {pushService} from '@/core/push/pushService';
import {normalize, verticalScale} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalListContact, type ModalListContactHandle} from '@/dialogs/modals/ModalListContact';
import {RefreshControl} from '@/platform/RefreshControl';
import {FloatingBubble} from '../FloatingBubble';
import {BuyerCheckOverlay, LicenceCardOverlay, type OverlayHandle} from './DataCheckOverlays';
import {StartChecks, type StartChecksHandle} from './StartChecks';
import {useBroadcast} from './useBroadcast';
import {type HomeData, useHomeLoad} from './useHomeLoad';
import {useIncomingLinks} from './useIncomingLinks';

/** The height of the pinned news, whose place is kept until they have come. */
const PIN_NEWS = 56;

/** The first screen of the day: news, and the menu of the user's kind. */
const Home = observer((props: ScreenProps) => {
  const {navigation, openLoading, closeLoading, openFlashMessage} = props;
  const {isTele, isKVX, isClient} = sessionStore;
  const checks = useRef<StartChecksHandle>(null);
  const contacts = useRef<ModalListContactHandle>(null);
  const licence = useRef<OverlayHandle>(null);
  const buyer = useRef<OverlayHandle>(null);
  const scrolled = useRef(new Animated.Value(0)).current;
  const [hasBubble, setBubble] = useState(true);

  const onLoaded = ({coupons, checkCard, checkMember}: HomeData, hasNews: boolean) => {
    if (hasNews) {
      void checks.current?.onCheckVersion();
      void checks.current?.onCheckFormAgent();
      checks.current?.offerCoupon(coupons);
    }
    if (checkCard) licence.current?.open();
    if (checkMember) buyer.current?.open();
  };
  const {data, refreshing, setRefreshing, load} = useHomeLoad(onLoaded);

  useIncomingLinks();
  useEffect(() => {
    if (!sessionStore.handle_noti) void pushService.handleNotification();
    if (!sessionStore.user_status) checks.current?.welcome();
  }, []);

  useFocusEffect(
    useCallback(() => {
      setBubble(true);
      void checks.current?.checkDevice();
      void load();
    }, [load]),
  );

  useBroadcast(getParams(props), data, (message) => checks.current?.showBroadcast(message));

  const refresh = async () => {
    setRefreshing(true);
    await delay(500);
    await load();
  };
  const openContacts = () => contacts.current?.openModal(data.mycontact);
  const press = ({routeName = '', params}: MenuItem) =>
    routeName === 'Line' ? openContacts() : route(routeName, params);

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scrolled}}}], {useNativeDriver: false})}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor="#fff" />}
      >
        <BackgroundHomeClass>
          <Blank height={80} />
          {!isTele && (
            <View style={styles.wide}>
              <CarouselNews data={data.news} classicDesign={false} />
            </View>
          )}
          {!isTele && data.news_pin.length > 0 && <PinNews data={data.news_pin} />}
          {!isTele && !data.isLoaded && <Blank height={PIN_NEWS} />}
          {isKVX && (
            <HeadLineChat
              title="เมนูหลัก"
              titleStyle={styles.title}
              viewStyle={{marginTop: normalize(data.news_pin.length && !isTele ? -10 : 10)}}
              onPress={(what) => (what === 'Com' ? route('CalCom', {header: 'คำนวนค่าคอม'}) : openContacts())}
            />
          )}
          <View style={styles.grid}>
            {homeMenu(sessionStore, data.isLoaded).map((item, i) => (
              <View key={item.label ?? item.id} style={styles.cell}>
                <RenderMenuMain
                  item={item}
                  index={i}
                  home={!isKVX && !isClient}
                  classicDesign={isKVX}
                  onPress={() => press(item)}
                />
              </View>
            ))}
          </View>
          <Blank />
        </BackgroundHomeClass>
        {!isTele && hasBubble && (
          <FloatingBubble
            picture={require('@/resource/images/coupon.png')}
            label="เก็บคูปอง"
            onPress={() => route('Coupon')}
            onClose={() => setBubble(false)}
          />
        )}
      </Animated.ScrollView>
      <Animated.View style={[styles.bar, {backgroundColor: barColour(scrolled)}]}>
        <HeaderDrawer navigation={{openDrawer: () => navigation.dispatch(DrawerActions.openDrawer())}} />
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

const barColour = (scrolled: Animated.Value) =>
  scrolled.interpolate({
    inputRange: [0, verticalScale(200) - normalize(80)],
    outputRange: ['rgba(238, 54, 58, 0)', 'rgba(238, 54, 58, 1)'],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  screen: {flex: 1},
  // Room for the bubble, where a short menu ends above it.
  page: {flexGrow: 1, minHeight: 720},
  // The pictures are as wide as the window.
  wide: {marginHorizontal: -PADDING},
  title: {color: '#fff'},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '50%', flexDirection: 'row'},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, height: normalize(100), pointerEvents: 'box-none'},
});
