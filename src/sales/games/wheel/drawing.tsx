/*
 * Draws the parts of the prize wheel as SVG layers and native views. Apart from the dome and the
 * pointer, which have their own view boxes, the shapes use one system of 360 × 360 units around
 * `MIDDLE`. `scaled` converts these units for native views, so that names and images stay aligned
 * with the shapes. `Disc` gives each reward an angle and a colour, then draws the segments and,
 * above them, their content. Segments and the gap in `Shade` are designed at the top of the wheel
 * and rotated into place.
 */
import {memo, useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle, Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Stop} from 'react-native-svg';
import {ImageComponent} from '@/components/display/ImageComponent';
import {ImageWithFallback} from '@/components/display/ImageWithFallback';
import type {RewardItem} from '@/core/records/reward';
import {height, width} from '@/core/scaling';
import {fontType} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

/** The drawing's coordinate system: 360 × 360 units, scaled to fit the screen. */
export const VIEW_BOX = '0 0 360 360';
/**
 * Limited by the width or the height of the screen, whichever is tighter: 400 × 800 gives min(380,
 * 384) = 380. `scaled(36)` is then 38.
 */
export const SIZE = Math.min(width * 0.95, height * 0.48);
export const scaled = (n: number) => (SIZE / 360) * n;
export const MIDDLE = 180;
/**
 * In drawing units. The ring is 6 units wider than the dome, which leaves a golden border visible
 * around it.
 */
export const radius = {rim: 166, disc: 150, ring: 52, dome: 46};

/** Returns the coordinates of a point: `distance` from the centre, at `angle` degrees clockwise from the top. */
const pointAt = (angle: number, distance: number) => {
  const radians = (angle * Math.PI) / 180;
  // The y axis points down in SVG, hence the minus: `pointAt(0, 150)` is (180, 30), at the top,
  // and `pointAt(90, 150)` is (330, 180), on the right.
  return [MIDDLE + distance * Math.sin(radians), MIDDLE - distance * Math.cos(radians)] as const;
};
/**
 * The 24 lamps are 15° apart. Starting at 7.5° leaves a gap at the top, where the pointer is.
 */
export const LAMP_POSITIONS = Array.from({length: 24}, (_, index) =>
  pointAt(7.5 + index * 15, (radius.rim + radius.disc) / 2),
);

/** Returns the outer corners of the segment at the top. */
const segmentCorners = (count: number) =>
  [pointAt(-180 / count, radius.disc), pointAt(180 / count, radius.disc)] as const;

/** Colours of the segments, at the centre of the wheel and at its rim. */
const looks = {
  gold: {inner: '#FFB800', outer: '#FFDE6B'},
  cream: {inner: '#FFE9C7', outer: '#FFFDF6'},
  red: {inner: '#B80F26', outer: '#F0394A'},
};
type Look = keyof typeof looks;

/** Returns the colours of a segment. Adjacent segments have different colours, including the last and the first. */
function pickLook(index: number, count: number): Look {
  // Every second segment is cream, so gold and red only meet where the circle closes on an odd
  // count. There, the last segment has to be red because the first is gold: of 9 segments, the one
  // with index 8 would be gold without the second condition.
  if (index % 2) return 'cream';
  return index % 4 === 0 && index !== count - 1 ? 'gold' : 'red';
}

/**
 * `angle` also serves as the React key. It's different for each segment, whereas a reward occurs
 * several times if a short list was repeated.
 */
interface Segment {
  reward: RewardItem;
  /** Angle of the segment's centre clockwise from the top, in degrees. */
  angle: number;
  look: Look;
}

/** The coloured segments, with pegs between them. */
function SegmentShapes({segments}: {segments: readonly Segment[]}) {
  // Part of the gradient ids. On the web, ids are shared by the whole page, so another SVG with
  // the same ids could supply the wrong gradient.
  const id = useId();
  const count = segments.length;
  // Both corners are at the same height, so one `top` is enough. With 6 segments they're at ±30°:
  // left 105, right 255, top about 50.
  const [[left, top], [right]] = segmentCorners(count);
  return (
    <Svg viewBox={VIEW_BOX} style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        {Object.entries(looks).map(([look, {inner, outer}]) => (
          <RadialGradient
            key={look}
            id={`${look}${id}`}
            cx={MIDDLE}
            cy={MIDDLE}
            r={radius.disc}
            gradientUnits="userSpaceOnUse"
          >
            <Stop offset="0.3" stopColor={inner} />
            <Stop offset="1" stopColor={outer} />
          </RadialGradient>
        ))}
      </Defs>
      {segments.map(({angle, look}) => (
        <G key={angle} transform={`rotate(${angle} ${MIDDLE} ${MIDDLE})`}>
          <Path
            d={`M${MIDDLE} ${MIDDLE}L${left} ${top}A${radius.disc} ${radius.disc} 0 0 1 ${right} ${top}Z`}
            fill={`url(#${look}${id})`}
            stroke="#E9A21B"
            strokeWidth={1.5}
          />
        </G>
      ))}
      {segments.map(({angle}) => {
        // Half a segment further is the border with the next one: 30° for the first of 6.
        // `pointerAngle` relies on the pegs being there. With a radius of 4, a peg touches the
        // disc's edge from inside.
        const [x, y] = pointAt(angle + 180 / count, radius.disc - 4);
        return <Circle key={angle} cx={x} cy={y} r={4} fill="#FFE9A8" stroke="#A45F04" />;
      })}
    </Svg>
  );
}

/** Minimum width for the name of a reward. Narrower segments only show its image. */
const MIN_NAME_WIDTH = scaled(20);

/** Returns the sizes of the name and the image in a segment, which depend on the number of segments. */
function contentSizes(count: number) {
  // Length of a straight line across the segment at this distance from the centre. At 128 units,
  // it's 128 with 6 segments and about 66 with 12.
  const widthAt = (distance: number) => 2 * distance * Math.sin(Math.PI / count);
  const nameWidth = scaled(widthAt(128) - 8);
  // Both sides are scaled alike, so the screen size doesn't matter: names are shown for up to 28
  // segments.
  const hasName = nameWidth > MIN_NAME_WIDTH;
  // `nameWidth` is already scaled, so a fifth of it isn't scaled again. Without a name, the image
  // moves outwards, so its width is measured at 128 instead of 90. The limit of 50 units makes the
  // largest image below a name end 59 units from the centre, clear of the ring at 52.
  return {
    hasName,
    nameWidth,
    fontSize: Math.min(scaled(14), Math.max(scaled(10), nameWidth / 5)),
    imageSize: scaled(Math.min(50, widthAt(hasName ? 90 : 128) * 0.86)),
  };
}

/** The name and the image of the reward in a segment. */
function SegmentContent({segment, sizes}: {segment: Segment; sizes: ReturnType<typeof contentSizes>}) {
  const {reward, angle, look} = segment;
  const {hasName, nameWidth, fontSize, imageSize} = sizes;
  // This view covers the whole wheel and rotates around its centre. Content laid out below its top
  // edge therefore lands in the segment, turned along with it.
  return (
    <View style={[styles.segment, {transform: [{rotate: `${angle}deg`}]}]}>
      {hasName && (
        <View style={[styles.name, {width: nameWidth}]}>
          <Text numberOfLines={2} style={[styles.nameText, {fontSize}, look === 'red' && styles.onRed]}>
            {reward.r_name}
          </Text>
        </View>
      )}
      <View style={[styles.plate, {width: imageSize, height: imageSize, borderRadius: imageSize / 2}]}>
        <ImageWithFallback uri={reward.uri} style={{width: imageSize * 0.8, height: imageSize * 0.8}}>
          <ImageComponent source={reward.type === 'empty' ? icon.sad : icon.reward} style={styles.placeholder} />
        </ImageWithFallback>
      </View>
    </View>
  );
}

/** The rotating part of the wheel, with a segment for each reward. */
export const Disc = memo(({rewards}: {rewards: readonly RewardItem[]}) => {
  const count = rewards.length;
  const sizes = contentSizes(count);
  // At rotation 0, the first reward is centred at the top and the others follow clockwise, as
  // `stopAngle` assumes. With 8 rewards, the one with index 3 is at 135°.
  const segments = rewards.map(
    (reward, index): Segment => ({
      reward,
      angle: (index * 360) / count,
      look: pickLook(index, count),
    }),
  );
  return (
    <>
      <SegmentShapes segments={segments} />
      {segments.map((segment) => (
        <SegmentContent key={segment.angle} segment={segment} sizes={sizes} />
      ))}
    </>
  );
});

/** A dark layer over all segments except the winning one. */
export const Shade = ({segment, count}: {segment: number; count: number}) => {
  // The path goes clockwise from the right corner to the left one, the long way round, hence the
  // large-arc flag of 1. This leaves out the segment at the top, and the rotation moves the gap:
  // by 120° for segment 2 of 6.
  const [[left, top], [right]] = segmentCorners(count);
  return (
    <Svg viewBox={VIEW_BOX} style={StyleSheet.absoluteFill} aria-hidden>
      <Path
        d={`M${MIDDLE} ${MIDDLE}L${right} ${top}A${radius.disc} ${radius.disc} 0 1 1 ${left} ${top}Z`}
        transform={`rotate(${(segment * 360) / count} ${MIDDLE} ${MIDDLE})`}
        fill="#3B0010"
        fillOpacity={0.55}
      />
    </Svg>
  );
};

/** The rim behind the disc. */
export const Rim = memo(() => {
  // The order of the circles matters, as each covers the middle of the one before. What remains is
  // a gold band from 171 to 166 units, a red one down to 152 and a thin gold line around the disc.
  const id = useId();
  return (
    <Svg viewBox={VIEW_BOX} style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <LinearGradient id={`gold${id}`} x1="0.2" y1="0" x2="0.8" y2="1">
          <Stop offset="0" stopColor="#FFF0B0" />
          <Stop offset="0.35" stopColor="#F2AE2A" />
          <Stop offset="0.6" stopColor="#FFE08A" />
          <Stop offset="1" stopColor="#B96F07" />
        </LinearGradient>
        <RadialGradient id={`shade${id}`}>
          <Stop offset="0.82" stopColor="#5A0010" stopOpacity="0.55" />
          <Stop offset="1" stopColor="#5A0010" stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Ellipse cx={MIDDLE} cy={MIDDLE + 8} rx={180} ry={172} fill={`url(#shade${id})`} />
      <Circle cx={MIDDLE} cy={MIDDLE} r={radius.rim + 5} fill={`url(#gold${id})`} />
      <Circle cx={MIDDLE} cy={MIDDLE} r={radius.rim} fill="#8E0C20" />
      <Circle cx={MIDDLE} cy={MIDDLE} r={radius.disc + 2} fill={`url(#gold${id})`} />
    </Svg>
  );
});

/** The light on the disc, and the ring around the centre. Neither rotates with the disc. */
export const Light = memo(() => {
  // The ring comes last, to cover its shadow: a dark circle that is 4 units larger and 4 units
  // lower, so it only shows at the sides and below. `styles.light` lets touches pass through this
  // layer.
  const id = useId();
  return (
    <Svg viewBox={VIEW_BOX} style={styles.light} aria-hidden>
      <Defs>
        <RadialGradient id={`edge${id}`}>
          <Stop offset="0.9" stopColor="#7A3000" stopOpacity="0" />
          <Stop offset="1" stopColor="#7A3000" stopOpacity="0.4" />
        </RadialGradient>
        <LinearGradient id={`gloss${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.22" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0" />
        </LinearGradient>
        <LinearGradient id={`ring${id}`} x1="0.2" y1="0" x2="0.8" y2="1">
          <Stop offset="0" stopColor="#FFF6C9" />
          <Stop offset="0.5" stopColor="#F0A721" />
          <Stop offset="1" stopColor="#A85E04" />
        </LinearGradient>
      </Defs>
      <Circle cx={MIDDLE} cy={MIDDLE} r={radius.disc} fill={`url(#edge${id})`} />
      <Ellipse cx={MIDDLE} cy={MIDDLE - 74} rx={122} ry={70} fill={`url(#gloss${id})`} />
      <Circle cx={MIDDLE} cy={MIDDLE + 4} r={radius.ring + 4} fill="#4A0A00" opacity={0.3} />
      <Circle cx={MIDDLE} cy={MIDDLE} r={radius.ring} fill={`url(#ring${id})`} />
    </Svg>
  );
});

/**
 * The red centre of the wheel. It fills its parent, so its size comes from `styles.dome` in
 * `PrizeWheel`, not from its view box.
 */
export const Dome = memo(() => {
  const id = useId();
  return (
    <Svg viewBox="0 0 100 100" style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <RadialGradient id={`dome${id}`} cx="0.5" cy="0.3" r="0.75">
          <Stop offset="0" stopColor="#FF6B6F" />
          <Stop offset="0.55" stopColor="#E31E33" />
          <Stop offset="1" stopColor="#9C0B20" />
        </RadialGradient>
        <LinearGradient id={`gloss${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.35" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Circle cx={50} cy={50} r={50} fill={`url(#dome${id})`} />
      <Ellipse cx={50} cy={23} rx={35} ry={19} fill={`url(#gloss${id})`} />
    </Svg>
  );
});

/**
 * The view box has to match the 40 × 54 units of `styles.pointer` in `PrizeWheel`, whose transform
 * origin of 33% is the pin drawn at y = 18. As that style starts at -12, the tip at y = 52 ends at
 * 40 on the wheel: 10 units inside the disc's edge, just past the pegs.
 */
export const Pointer = memo(() => {
  const id = useId();
  return (
    <Svg viewBox="0 0 40 54" style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0.6">
          <Stop offset="0" stopColor="#FFF3B8" />
          <Stop offset="0.5" stopColor="#F7B32B" />
          <Stop offset="1" stopColor="#A85E04" />
        </LinearGradient>
      </Defs>
      <Path d="M20 52C15 38 3 31 3 18a17 17 0 0 1 34 0c0 13-12 20-17 34z" fill={`url(#${id})`} stroke="#8A4B02" />
      <Circle cx={20} cy={18} r={8.5} fill="#D3152B" stroke="#8A4B02" />
      <Circle cx={17.5} cy={15} r={2.6} fill="#FFFFFF" opacity={0.7} />
    </Svg>
  );
});

/**
 * The padding of a segment starts its content 141 units from the centre, just inside the pegs,
 * which reach inwards to 142.
 */
const styles = StyleSheet.create({
  segment: {...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: scaled(MIDDLE - radius.disc + 9)},
  name: {height: scaled(30), alignItems: 'center', justifyContent: 'center'},
  nameText: {fontFamily: fontType.bold, color: '#9C0B20', textAlign: 'center'},
  onRed: {color: '#fff'},
  placeholder: {width: '80%', height: '80%'},
  plate: {
    marginTop: scaled(2),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  light: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
