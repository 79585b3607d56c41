/*
 * Each mounted alert registers itself as a layer in the shared `alertLayers` store and observes
 * the store's message. The layer that is on top slides in with that message, and a press on it
 * hides the message for all layers. A copy of the message is kept locally, because the store's
 * message may be gone while the alert is still sliding out.
 */
import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {Animated, Image, Pressable, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {useVisibleTop} from '@/platform/useVisibleTop';
import {alertLayers} from './alertLayers';
import {usePresence} from './usePresence';

/**
 * An alert that drops down from the top and disappears by itself. The app and each open dialog or sheet render their
 * own `DropDownAlert`, but only the topmost one shows the message.
 */
export const DropDownAlert = observer(() => {
  // Identifies this instance. The initialiser runs once per mount, and symbols are unique even
  // with the same description.
  const [layer] = useState(() => Symbol('window'));
  useEffect(() => alertLayers.add(layer), [layer]);

  const isShown = alertLayers.message !== null && alertLayers.isTop(layer);
  const {isRendered, progress} = usePresence(isShown);
  const top = useVisibleTop();
  const [lastMessage, setLastMessage] = useState(alertLayers.message);
  // Setting state while rendering makes React render again at once, before anything outdated is
  // displayed. The comparison ends the loop after one repetition. While the alert isn't shown, the
  // old message stays, so that the closing animation still has its text.
  if (isShown && lastMessage !== alertLayers.message) setLastMessage(alertLayers.message);
  if (!isRendered || !lastMessage) return null;

  const isSuccess = lastMessage.type === 'success';
  // Progress 0 places the alert `normalize(140)` above its final position, 0.5 half as far, and 1
  // at `top`.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [-normalize(140), 0]});
  const backgroundColor = isSuccess ? color.green : 'orange';
  return (
    <Animated.View style={[styles.container, {top, backgroundColor, transform: [{translateY}]}]}>
      <Pressable role="alert" style={styles.row} onPress={() => alertLayers.hide()}>
        {isSuccess && <Image source={require('@/resource/icons/success.png')} style={styles.icon} />}
        <View style={styles.texts}>
          <Text isBalanced style={styles.title}>
            {lastMessage.header}
          </Text>
          {!!lastMessage.desc && (
            <Text isBalanced style={styles.message}>
              {lastMessage.desc}
            </Text>
          )}
        </View>
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  container: {position: 'absolute', left: 0, right: 0, zIndex: 999, paddingTop: normalize(34)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(10),
  },
  icon: {width: normalize(32), height: normalize(32)},
  texts: {flex: 1},
  title: {marginLeft: normalize(12), fontFamily: fontType.medium, fontSize: size.hlabel, color: '#fff'},
  message: {marginLeft: normalize(12), fontFamily: fontType.medium, fontSize: size.s18, color: '#fff'},
});
