import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {SlideInRight, SlideOutRight} from 'react-native-reanimated';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {startReadingTimer} from '@/core/startReadingTimer';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';

/** Display time of the hint in milliseconds. */
const HINT_DURATION = 3500;

/**
 * A hint over a list that explains how to swipe its cards. Once the user has seen it to the end, it isn't shown again
 * until the app restarts.
 */
export function SwipeBubble() {
  const [isShown, setShown] = useState(sessionStore.showDetail);
  useEffect(() => {
    if (!isShown) return;
    return startReadingTimer(() => {
      setShown(false);
      sessionStore.setShowDetail();
    }, HINT_DURATION);
  }, [isShown]);

  return (
    <View style={styles.layer}>
      {isShown && (
        <Animated.View
          entering={SlideInRight.duration(1000)}
          exiting={SlideOutRight.duration(500)}
          style={styles.bubble}
        >
          <AnimationPlayer source={animation.swipeleft} loop speed={3} style={styles.film} />
          <View accessibilityLiveRegion="polite">
            <Text style={styles.title}>ปัดการ์ดไปทางซ้าย</Text>
            <Text style={styles.text}>เพื่อดูรายละเอียด</Text>
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Hides the part of the bubble that is still outside the list while it slides in.
  layer: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  bubble: {
    position: 'absolute',
    top: '10%',
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    padding: normalize(10),
    paddingRight: normalize(20),
    borderTopLeftRadius: BORDER_RADIUS,
    borderBottomLeftRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  film: {width: normalize(72), height: normalize(50)},
  title: {...fontStyle.Bold16, color: color.red_main},
  text: {...fontStyle.Medium16, color: color.gray_input},
});
