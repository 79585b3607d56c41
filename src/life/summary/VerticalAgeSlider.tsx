import {useRef, useState} from 'react';
import {
  type AccessibilityActionEvent,
  type DimensionValue,
  type GestureResponderEvent,
  Platform,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {TextInput} from '@/platform/TextInput';
import {type AgeRange, canBecomeNumber, clampAge, getValue, parseAge, positionOnBar} from './ageSlider';

interface VerticalAgeSliderProps extends AgeRange {
  /** Height of the bar, including the dots at its ends. */
  height: DimensionValue;
  onAgeChange: (age: number) => void;
}

/** A vertical slider for selecting an age, with a field for typing it. */
export function VerticalAgeSlider({min, max, height, onAgeChange}: VerticalAgeSliderProps) {
  // The selected age before rounding, so that each drag continues where the last one ended.
  const [value, setValue] = useState(min);
  const [textValue, setText] = useState(String(min));
  const [barHeight, setBarHeight] = useState(0);
  const grip = useRef({pageY: 0, value});
  const range = {min, max};
  const age = Math.round(value);

  const choose = (next: number) => {
    const capped = clampAge(next, range);
    setValue(capped);
    setText(String(Math.round(capped)));
    onAgeChange(Math.round(capped));
  };
  const onGrant = ({nativeEvent: {pageY}}: GestureResponderEvent) => {
    grip.current = {pageY, value};
    // Keeps Android's scroll views from taking over the touch.
    return true;
  };
  const onMove = ({nativeEvent: {pageY}}: GestureResponderEvent) =>
    choose(grip.current.value + getValue(pageY - grip.current.pageY, barHeight, range));
  const onChange = (text: string) => {
    if (!canBecomeNumber(text)) return;
    setText(text);
    const typed = parseAge(text, range);
    if (typed === undefined) return;
    setValue(typed);
    onAgeChange(typed);
  };

  return (
    <View style={styles.column}>
      <Text style={styles.label}>อายุ</Text>
      <TextInput
        aria-label="อายุ"
        value={textValue}
        onChangeText={onChange}
        // Replaces an invalid age with the last valid one.
        onBlur={() => setText(String(age))}
        keyboardType="number-pad"
        returnKeyType="done"
        selectTextOnFocus
        style={styles.input}
      />
      <View style={styles.room}>
        <View
          style={[styles.area, {height}]}
          onLayout={({nativeEvent}) => setBarHeight(nativeEvent.layout.height - 2 * DOT)}
        >
          <View style={styles.dot} />
          <View style={styles.bar} />
          <View style={styles.dot} />
          <View
            accessible
            role="slider"
            aria-label="เลือกอายุ"
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={age}
            {...stepProps((by) => choose(age + by))}
            onStartShouldSetResponder={() => true}
            // Keeps a surrounding scroll view from interrupting the drag.
            onResponderTerminationRequest={() => false}
            onResponderGrant={onGrant}
            onResponderMove={onMove}
            style={[styles.grip, dragStyle, {transform: [{translateY: positionOnBar(value, barHeight, range)}]}]}
          >
            <View style={styles.handle} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Returns props for changing the age by one year: with the arrow keys in browsers, and with a screen reader on Android
 * and iOS.
 */
const stepProps = (go: (by: number) => void): ViewProps =>
  Platform.OS === 'web'
    ? {
        tabIndex: 0,
        onKeyDown: (event) => {
          const by = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1}[event.nativeEvent.key];
          if (!by) return;
          event.preventDefault();
          go(by);
        },
      }
    : {
        accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
        onAccessibilityAction: ({nativeEvent}: AccessibilityActionEvent) =>
          go(nativeEvent.actionName === 'increment' ? 1 : -1),
      };

// Keeps browsers from scrolling the page or selecting its text during a drag.
const dragStyle =
  Platform.OS === 'web' && ({touchAction: 'none', userSelect: 'none', cursor: 'grab'} as unknown as ViewStyle);

const DOT = 6;
const HANDLE = normalize(isTablet ? 12 : 18);
/** Size of the handle's touch area. The handle itself is too small for a finger. */
const GRIP = 44;

const styles = StyleSheet.create({
  column: {flex: 1, alignItems: 'center'},
  label: {fontFamily: fontType.bold, fontSize: isTablet ? size.s16 : size.s26, color: color.red_main},
  input: {
    width: normalize(isTablet ? 30 : 40),
    height: normalize(isTablet ? 20 : 25),
    // Leaves room for the vowel below the last letter of the label.
    marginTop: normalize(3),
    marginBottom: normalize(8),
    padding: 0,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: normalize(3),
    fontFamily: fontType.medium,
    fontSize: isTablet ? size.s14 : size.s22,
    color: color.red_main,
    textAlign: 'center',
    backgroundColor: '#fff',
  },
  room: {flexGrow: 1, flexBasis: 'auto', minHeight: 0},
  area: {alignItems: 'center'},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: color.red_main},
  bar: {flex: 1, width: 2, backgroundColor: color.red_main},
  grip: {
    position: 'absolute',
    top: DOT - GRIP / 2,
    width: GRIP,
    height: GRIP,
    borderRadius: GRIP / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  handle: {
    width: HANDLE,
    height: HANDLE,
    borderWidth: 2,
    borderColor: color.red_main,
    borderRadius: HANDLE / 2,
    backgroundColor: '#fff',
  },
});
