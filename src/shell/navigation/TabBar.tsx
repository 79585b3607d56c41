import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {Platform, Pressable, StyleSheet, View} from 'react-native';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {tabMenu} from '@/constants/menus/choice';
import {delay} from '@/core/clock';
import {route} from '@/core/navigation/navigate';
import {GET_UNREAD_COUNT_ALL} from '@/core/net/endpoints';
import {apiChatAfterStart, POST} from '@/core/net/request';
import {socketManager} from '@/core/net/socketManager';
import {isTablet, normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {useLowerInset} from '@/platform/useLowerInset';
import {openChatSocket} from '../chat/openChatSocket';

const CHAT = 'แชท';

/** The tab bar below the first screen of each tab, with a badge for unread chat messages. */
export const TabBar = observer(({state}: BottomTabBarProps) => {
  const {unread} = sessionStore;
  // Whether another screen covers the first screen of the tab. When a tab is opened for the first time, `state` is
  // still missing, but `params` contains the screen to open on top, if any.
  const {state: screens, params} = state.routes[state.index];
  const isCovered = Boolean(screens ? screens.index : params);
  useUnreadCount(!isCovered);
  const bottom = useLowerInset();
  // Android's navigation buttons need their full inset. The home indicator of an iPhone may be closer to the icons. On
  // iPads, `normalize` would enlarge the extra 20 points, although the home indicator needs no more room there.
  const needsFullInset = Platform.OS === 'android' || isTablet;
  const height = needsFullInset ? normalize(60) + bottom : normalize(bottom ? 80 : 60);
  const paddingBottom = needsFullInset ? bottom : bottom / 2;

  if (isCovered) return null;
  return (
    <View role="tablist" style={[styles.bar, {height, paddingBottom}]}>
      {tabMenu(sessionStore).map(({id, label, routeName, icon, showBadge}) => {
        const isActive = id === state.index;
        return (
          <Pressable
            key={id}
            role="tab"
            aria-label={label}
            aria-selected={isActive}
            style={({pressed}) => [styles.item, pressed && styles.pressed]}
            onPress={() => route(routeName)}
          >
            {icon(isActive)}
            {!isActive && <Text style={styles.label}>{label}</Text>}
            {label === CHAT && showBadge && unread > 0 && (
              <View style={styles.badge}>
                <Text style={styles.count}>{unread > 99 ? `${unread}+` : unread}</Text>
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
});

/** Pause after each request for the count of unread messages, in milliseconds. */
const PAUSE = 3000;

/** Keeps the count of unread chat messages up to date while the tab bar is visible. */
function useUnreadCount(isInView: boolean) {
  const startRequest = useLatestRequest();

  useEffect(() => {
    if (!isInView) return;
    const loadCount = async () => {
      const isLatest = startRequest();
      try {
        const body = {user_id: sessionStore.cuscode};
        const response = await POST(GET_UNREAD_COUNT_ALL, body, apiChatAfterStart);
        if (response.success && isLatest()) sessionStore.set({unread: response.result.totalUnreadCount ?? 0});
      } catch {
        // The badge keeps its previous count.
      }
    };

    // The chat server may notify all members of a group each time one of them reads a message. To avoid a request for
    // each event, all events during a request and the pause after it lead to a single further request.
    let isOutdated = false;
    let isUpdating = false;
    const updateCount = async () => {
      isOutdated = true;
      if (isUpdating) return;
      isUpdating = true;
      while (isOutdated) {
        isOutdated = false;
        await loadCount();
        await delay(PAUSE);
      }
      isUpdating = false;
    };

    openChatSocket();
    const events = ['connect', 'RecieveMeassage', 'ReadMessage'];
    for (const event of events) socketManager.setEvent(event, updateCount);
    // Without a connection, the `connect` event calls `updateCount` later.
    if (socketManager.getSocket()?.connected) void updateCount();
    return () => {
      isOutdated = false;
      for (const event of events) socketManager.unSetEvent(event, updateCount);
    };
  }, [startRequest, isInView]);
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: '#fff',
    opacity: 0.8,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)',
  },
  item: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.9},
  label: {fontFamily: fontType.medium, fontSize: size.s16, color: color.gray},
  badge: {
    position: 'absolute',
    top: normalize(5),
    right: normalize(28),
    minWidth: normalize(18),
    height: normalize(18),
    paddingHorizontal: normalize(3),
    borderRadius: normalize(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.red_main,
  },
  count: {fontFamily: fontType.bold, fontSize: size.s12, color: '#fff'},
});
