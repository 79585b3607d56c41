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
  /** Saves the drawing as "signature_" with the signer's code; nothing when nothing is drawn. */
  save(signer: string): Promise<SignatureFile | undefined>;
}

interface SignatureBoxProps {
  ref?: Ref<SignatureHandle>;
  /** Called with each stroke, and with false when the box is cleared. */
  onDrawn?: (isDrawn: boolean) => void;
}

/** A touch, and where it is in the box. */
interface Place {
  /** Its number, which another touch gets once it has ended. */
  touch?: number;
  x: number;
  y: number;
}

/** What a touch has drawn, up to its last place. */
interface Stroke extends Place {
  path: string;
}

/** A framed area in which the user signs with a finger. Their hand may rest on the screen. */
export function SignatureBox({ref, onDrawn}: SignatureBoxProps) {
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);
  const drawing = useRef<Svg>(null);
  const corner = useRef({x: 0, y: 0});

  const measure = ({nativeEvent: {pageX, pageY, locationX, locationY}}: GestureResponderEvent) => {
    // Later on, phones count a touch's place from whatever lies under it.
    corner.current = {x: pageX - locationX, y: pageY - locationY};
    return false;
  };
  const placesIn = ({nativeEvent: {changedTouches}}: GestureResponderEvent): Place[] =>
    changedTouches.map(({identifier, pageX, pageY}) => ({
      touch: identifier,
      x: pageX - corner.current.x,
      y: pageY - corner.current.y,
    }));

  /** Changes the strokes whose touches have moved or ended. */
  const updateStrokes = (event: GestureResponderEvent, changed: (stroke: Stroke, place: Place) => Stroke) => {
    const places = placesIn(event);
    setStrokes((drawn) =>
      drawn.map((stroke) => {
        const place = places.find(({touch}) => touch === stroke.touch);
        return place ? changed(stroke, place) : stroke;
      }),
    );
  };
  const endStroke = (event: GestureResponderEvent) => updateStrokes(event, (stroke) => ({...stroke, touch: undefined}));
  const beginStroke = (event: GestureResponderEvent) => {
    // Of a touch beside the box the end may be missed.
    endStroke(event);
    // A touch without a movement leaves a dot.
    const dots = placesIn(event).map((place) => ({...place, path: `M${place.x} ${place.y}l0 0.1`}));
    setStrokes((drawn) => [...drawn, ...dots]);
    onDrawn?.(true);
  };
  const extendStroke = (event: GestureResponderEvent) =>
    updateStrokes(event, (stroke, to) => {
      const {path, x, y} = stroke;
      // Phones also tell of the touches that rest, and of each move once for every touch.
      if (x === to.x && y === to.y) return stroke;
      // Curves through the middles between the touched points leave no corners.
      return {...to, path: `${path}Q${x} ${y} ${(x + to.x) / 2} ${(y + to.y) / 2}`};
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
      ref={keepStrokes}
      style={[styles.box, noScrollStyle]}
      onStartShouldSetResponderCapture={measure}
      onStartShouldSetResponder={() => true}
      // iPads take back the touch of a hand once they know it for one, and the pencil's would end with it.
      onMoveShouldSetResponder={() => Platform.OS === 'ios'}
      // The dialog around the box may scroll; a stroke goes on all the same.
      onResponderTerminationRequest={() => false}
      // Android's scroll views otherwise take the touch over.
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
const noScrollStyle = Platform.OS === 'web' && ({touchAction: 'none', userSelect: 'none'} as ViewStyle);

/** Keeps what browsers make of touches from getting between the finger and its stroke. */
function keepStrokes(view: ViewInstance | null) {
  if (Platform.OS !== 'web') return;
  const box = view as HTMLElement | null;
  // Chrome swallows the tap after a quick stroke, as if it ended a scroll, unless the page has dealt with the stroke.
  box?.addEventListener('touchmove', (move) => move.preventDefault(), {passive: false});
  // What the hand presses beside the box would get the finger's touch, too. A press ends when the window is left.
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
