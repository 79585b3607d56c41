import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type GestureResponderEvent, Platform, StyleSheet, View, type ViewInstance, type ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {WhiteBackground} from '@/components/display/WhiteBackground';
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
  /** Saves the drawing as `signature_${signer}.png`. Resolves to `undefined` if nothing was drawn. */
  save(signer: string): Promise<SignatureFile | undefined>;
}

interface SignatureBoxProps {
  ref?: Ref<SignatureHandle>;
  /** Called with `true` on each stroke, and with `false` when the box is cleared. */
  onDrawn?: (isDrawn: boolean) => void;
}

/** The position of a touch within the box. */
interface TouchPosition {
  /** Identifier of the touch; `undefined` after the touch has ended, as a later touch can get the same identifier. */
  touchId?: number;
  x: number;
  y: number;
}

/** The path that a touch has drawn, with the last position of the touch. */
interface Stroke extends TouchPosition {
  path: string;
}

/** A framed area in which a person signs. A hand that rests on the screen doesn't interrupt a stroke. */
export function SignatureBox({ref, onDrawn}: SignatureBoxProps) {
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);
  const drawing = useRef<Svg>(null);
  const boxOrigin = useRef({x: 0, y: 0});

  const storeBoxOrigin = ({nativeEvent: {pageX, pageY, locationX, locationY}}: GestureResponderEvent) => {
    // Has to run when a touch starts. On Android, the `locationX` and `locationY` of later events can be relative to
    // another view.
    boxOrigin.current = {x: pageX - locationX, y: pageY - locationY};
    return false;
  };
  const getTouchPositions = ({nativeEvent: {changedTouches}}: GestureResponderEvent): TouchPosition[] =>
    changedTouches.map(({identifier, pageX, pageY}) => ({
      touchId: identifier,
      x: pageX - boxOrigin.current.x,
      y: pageY - boxOrigin.current.y,
    }));

  /** Updates the strokes that belong to the touches of an event. */
  const updateStrokes = (
    event: GestureResponderEvent,
    updateStroke: (stroke: Stroke, position: TouchPosition) => Stroke,
  ) => {
    const positions = getTouchPositions(event);
    setStrokes((drawn) =>
      drawn.map((stroke) => {
        const position = positions.find(({touchId}) => touchId === stroke.touchId);
        return position ? updateStroke(stroke, position) : stroke;
      }),
    );
  };
  const endStroke = (event: GestureResponderEvent) =>
    updateStrokes(event, (stroke) => ({...stroke, touchId: undefined}));
  const beginStroke = (event: GestureResponderEvent) => {
    // Ends an earlier stroke with the same touch identifier, as the new touch would extend it. The box can miss the end
    // of a touch that began outside the box.
    endStroke(event);
    // A touch without movement leaves a dot.
    const dots = getTouchPositions(event).map((position) => ({
      ...position,
      path: `M${position.x} ${position.y}l0 0.1`,
    }));
    setStrokes((drawn) => [...drawn, ...dots]);
    onDrawn?.(true);
  };
  const extendStroke = (event: GestureResponderEvent) =>
    updateStrokes(event, (stroke, position) => {
      const {path, x, y} = stroke;
      // Ignores touches that haven't moved, as Android reports these, too.
      if (x === position.x && y === position.y) return stroke;
      // Draws a curve to the midpoint between the last two positions, as straight lines would form corners.
      return {...position, path: `${path}Q${x} ${y} ${(x + position.x) / 2} ${(y + position.y) / 2}`};
    });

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
      ref={preventBrowserGestures}
      style={[styles.box, noScrollStyle]}
      onStartShouldSetResponderCapture={storeBoxOrigin}
      onStartShouldSetResponder={() => true}
      // When an iPad cancels the touch of a resting hand, the box also loses the pencil's touch. Responding to moves
      // gets it back.
      onMoveShouldSetResponder={() => Platform.OS === 'ios'}
      // Keeps the dialog's scroll view from interrupting a stroke.
      onResponderTerminationRequest={() => false}
      // Keeps Android's scroll views from taking over the touch.
      onResponderGrant={() => true}
      onResponderStart={beginStroke}
      onResponderMove={extendStroke}
      onResponderEnd={endStroke}
    >
      <WhiteBackground />
      <View style={styles.line} />
      <View style={styles.drawing}>
        <Svg ref={drawing} width="100%" height="100%">
          {strokes.map(({path}, index) => (
            <Path
              // biome-ignore lint/suspicious/noArrayIndexKey: strokes are added at the end and never reordered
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

// Keeps browsers from scrolling the page or selecting its text while the user signs.
const noScrollStyle = Platform.OS === 'web' && ({touchAction: 'none', userSelect: 'none'} as ViewStyle);

/** Keeps the browser's own touch handling from interrupting a stroke. */
function preventBrowserGestures(view: ViewInstance | null) {
  if (Platform.OS !== 'web') return;
  const box = view as HTMLElement | null;
  // Without `preventDefault`, Chrome takes a quick stroke for a scroll, and ignores the next tap.
  box?.addEventListener('touchmove', (move) => move.preventDefault(), {passive: false});
  // If the user's hand rests on an element next to the box, that element would also receive the touch of the signing
  // finger. The `blur` event ends the press on that element.
  box?.addEventListener('touchstart', () => window.dispatchEvent(new Event('blur')));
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
