import {StyleSheet, View} from 'react-native';
import Animated, {Easing, LayoutAnimationConfig, SlideInRight, SlideOutLeft} from 'react-native-reanimated';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ButtonLifeChangeTypeProps {
  /** The selected option: 1 (left) or 2 (right). */
  active?: number | string;
  /** Labels the options "bestselling" and "recommended" instead of "main plan" and "riders". */
  suggestPage?: boolean;
  onPress?: (half: 1 | 2) => void;
}

const easing = Easing.bezier(0.42, 0, 0.58, 1);

/** Two buttons for switching between the views of a life insurance screen. */
export const ButtonLifeChangeType = ({active, suggestPage = false, onPress}: ButtonLifeChangeTypeProps) => (
  <LayoutAnimationConfig skipEntering>
    <View style={styles.box} role="radiogroup">
      <Animated.View
        key={active}
        style={styles.halves}
        entering={SlideInRight.duration(500).easing(easing)}
        exiting={SlideOutLeft.duration(200).easing(easing)}
      >
        {(suggestPage ? ['ขายดี', 'แนะนำ'] : ['แนบประกันหลัก', 'สัญญาเพิ่มเติม']).map((title, index) => {
          const half = index === 0 ? 1 : 2;
          const isActive = Number(active) === half;
          return (
            <Touchable
              key={title}
              role="radio"
              aria-checked={isActive}
              onPress={() => onPress?.(half)}
              style={[styles.half, isActive && styles.active]}
            >
              <Text style={[styles.label, isActive && styles.activeLabel]}>{title}</Text>
            </Touchable>
          );
        })}
      </Animated.View>
    </View>
  </LayoutAnimationConfig>
);

const HEIGHT = normalize(40);

const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#DCDCDC',
    borderRadius: normalize(4),
    backgroundColor: '#fff',
  },
  // Absolute, so that the new buttons can take the place of the old ones while these are still sliding out.
  halves: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, flexDirection: 'row'},
  half: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff'},
  active: {backgroundColor: color.red_main},
  label: {fontFamily: fontType.medium, fontSize: size.s20, color: '#000'},
  activeLabel: {color: '#fff'},
});
