import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type GestureResponderEvent, Platform, StyleSheet, View, type ViewInstance, type ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {WhiteGround} from '@/components/display/WhiteGround';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {PickedFile} from '@/core/types/files';
import {writePng} from '@/platform/pngFile';

/** A signature as a PNG file, ready to be uploaded. */
export interface SignatureFile extends PickedFile {
  base64: string;
}

export interface SignatureHandle {
  clear(): void;
  /** Saves the drawing as "signature_" with the signer's code; nothing when nothing is drawn. */
  save(signer: string): Promise<SignatureFile | undefined>;
}

interface SignatureBoxProps {
  ref?: Ref<SignatureHandle>;
  /** Called with each stroke, and with false when the box is cleared. */
  onDrawn?: (isDrawn: boolean) => void;
}

/** A framed area in which the user signs with a finger. */
export function SignatureBox({ref, onDrawn}: SignatureBoxProps) {
  const [strokes, setStrokes] = useState<readonly string[]>([]);
  const drawing = useRef<Svg>(null);
  const last = useRef({x: 0, y: 0});

  const begin = ({nativeEvent: {locationX: x, locationY: y}}: GestureResponderEvent) => {
    last.current = {x, y};
    // A touch without a movement leaves a dot.
    setStrokes((drawn) => [...drawn, `M${x} ${y}l0 0.1`]);
    onDrawn?.(true);
    // Android's scroll views otherwise take the touch over.
    return true;
  };
  const draw = ({nativeEvent: {locationX: x, locationY: y}}: GestureResponderEvent) => {
    // Curves through the middles between the touched points leave no corners.
    const {x: lastX, y: lastY} = last.current;
    const curve = `Q${lastX} ${lastY} ${(lastX + x) / 2} ${(lastY + y) / 2}`;
    last.current = {x, y};
    setStrokes((drawn) => [...drawn.slice(0, -1), drawn.at(-1) + curve]);
  };

  useImperativeHandle(ref, () => ({
    clear() {
      setStrokes([]);
      onDrawn?.(false);
    },
    async save(signer) {
      if (!strokes.length) return;
      const base64 = await new Promise<string>((resolve) => drawing.current?.toDataURL(resolve));
      const name = `signature_${signer}.png`;
      return {file: 'image', name, type: 'image/png', uri: await writePng(name, base64), base64};
    },
  }));

  return (
    <View
      accessible
      role="img"
      aria-label="ลายมือชื่อ"
      ref={keepStrokes}
      style={[styles.box, still]}
      onStartShouldSetResponder={() => true}
      // The dialog around the box may scroll; a stroke goes on all the same.
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={draw}
    >
      <WhiteGround />
      <View style={styles.line} />
      <View style={styles.drawing}>
        <Svg ref={drawing} width="100%" height="100%">
          {strokes.map((path, index) => (
            <Path
              // biome-ignore lint/suspicious/noArrayIndexKey: strokes are only ever added at the end
              key={index}
              d={path}
              stroke="#000"
              strokeWidth={normalize(4)}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          ))}
        </Svg>
      </View>
    </View>
  );
}

// A browser would scroll the page or select its text instead.
const still = Platform.OS === 'web' && ({touchAction: 'none', userSelect: 'none'} as ViewStyle);

/** Chrome swallows the tap after a quick stroke, as if it ended a scroll, unless the page has dealt with the stroke. */
function keepStrokes(box: ViewInstance | null) {
  if (Platform.OS !== 'web') return;
  (box as HTMLElement | null)?.addEventListener('touchmove', (move) => move.preventDefault(), {passive: false});
}

const styles = StyleSheet.create({
  box: {width: '100%', height: normalize(200), borderWidth: 2, borderColor: color.place},
  line: {
    position: 'absolute',
    right: normalize(20),
    bottom: normalize(45),
    left: normalize(20),
    height: 1,
    backgroundColor: color.place,
    pointerEvents: 'none',
  },
  drawing: {flex: 1, pointerEvents: 'none'},
});
