/*
 * Draws the static layers of a four-reel machine as SVG: the cabinet, the shading over the reels,
 * the button and the frame of a winning row. The cabinet, shading and frame share one coordinate
 * system, so they line up when laid over each other at the same size. `scaled` converts the same
 * units to screen sizes for the views around them, and `LAMP_POSITIONS` gives points in these
 * units. Nothing here moves or handles presses; only the button's colours depend on a prop.
 */
import {memo, useId} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {Defs, Ellipse, LinearGradient, Path, RadialGradient, Rect, Stop} from 'react-native-svg';
import {height, width} from '@/core/scaling';

/** The drawing's coordinate system: 360 × 400 units, scaled to fit the screen. */
export const VIEW_BOX = '0 0 360 400';
/**
 * Screen size of one drawing unit. The smaller ratio wins, so the drawing takes up at most 96% of
 * the width and half of the height. On a 390 × 844 screen, the ratios are 1.04 and 1.055, so a
 * unit is 1.04. It is calculated once, when the module loads.
 */
const UNIT = Math.min((width * 0.96) / 360, (height * 0.5) / 400);
export const scaled = (n: number) => UNIT * n;

/**
 * Maps 0 to 1 onto the upper half of an ellipse, from left to right. As y grows downwards, angles
 * from π to 2π lie above the centre: 0 gives (52, 70), 0.5 gives (180, 18) and 1 gives (308, 70).
 */
const pointOnArch = (part: number) => {
  const angle = Math.PI * (1 + part);
  return [180 + 128 * Math.cos(angle), 70 + 52 * Math.sin(angle)] as const;
};
/**
 * 13 points on the arch, then 8 down each side, from y = 96 to 278. Adding 0.5 centres each arch
 * point in its thirteenth, so the seventh is exactly at the top. The side columns mirror each
 * other around x = 180 and lie on the red border, between x = 7 and 22 on the left.
 */
export const LAMP_POSITIONS = [
  ...Array.from({length: 13}, (_, index) => pointOnArch((index + 0.5) / 13)),
  ...Array.from({length: 8}, (_, index) => [15.5, 96 + index * 26] as const),
  ...Array.from({length: 8}, (_, index) => [344.5, 96 + index * 26] as const),
];

/**
 * Drawn around the origin, so that `translate` sets the star's centre and `scale` enlarges it in
 * place.
 */
const STAR = 'M0-15L4.4-4.6 15.6-3.6 7.1 3.8 9.7 14.8 0 8.9-9.7 14.8-7.1 3.8-15.6-3.6-4.4-4.6Z';

/**
 * Shared by `Body` and `Glass`. It has to be rendered inside the `Defs` of each `Svg` that uses
 * it, under an id that the caller chooses.
 */
const Gold = ({id}: {id: string}) => (
  <LinearGradient id={id} x1="0" y1="0" x2="0.3" y2="1">
    <Stop offset="0" stopColor="#FFF3BC" />
    <Stop offset="0.35" stopColor="#F2AE2A" />
    <Stop offset="0.6" stopColor="#FFE08A" />
    <Stop offset="1" stopColor="#B06805" />
  </LinearGradient>
);

/** The body of the machine, including the background of the reels. */
export const Body = memo(() => {
  // Gradients are referenced by id, and on the web ids apply to the whole page. The suffix keeps
  // the gradients of several instances apart.
  const id = useId();
  const gold = `gold${id}`;
  const red = `red${id}`;
  const dark = `dark${id}`;
  const paper = `paper${id}`;
  const foot = `foot${id}`;
  // Later shapes cover earlier ones, so the order matters. Each gold shape lies under a slightly
  // smaller one and shows only as a rim, 5 units wide around the cabinet. The reels are 75 wide at
  // steps of 76, which leaves dark gaps of 1 unit; the last one ends at 331.5, just inside the
  // window's edge at 333.
  return (
    <Svg viewBox={VIEW_BOX} style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <Gold id={gold} />
        <LinearGradient id={red} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#F5404F" />
          <Stop offset="0.5" stopColor="#D3152B" />
          <Stop offset="1" stopColor="#970A1F" />
        </LinearGradient>
        <RadialGradient id={dark} cx="0.5" cy="0.9" r="0.8">
          <Stop offset="0" stopColor="#C2142B" />
          <Stop offset="1" stopColor="#6E0717" />
        </RadialGradient>
        <LinearGradient id={paper} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#F3E3C8" />
          <Stop offset="0.5" stopColor="#FFFEFA" />
          <Stop offset="1" stopColor="#F3E3C8" />
        </LinearGradient>
        <RadialGradient id={foot}>
          <Stop offset="0.5" stopColor="#4A0010" stopOpacity="0.5" />
          <Stop offset="1" stopColor="#4A0010" stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Ellipse cx={180} cy={386} rx={180} ry={14} fill={`url(#${foot})`} />
      <Path d="M38 84C38 28 96 4 180 4s142 24 142 80z" fill={`url(#${gold})`} />
      <Path d="M44 84C44 34 100 10 180 10s136 24 136 74z" fill={`url(#${dark})`} />
      {[
        [180, 50, 1.35],
        [130, 58, 0.95],
        [230, 58, 0.95],
      ].map(([x, y, scale]) => (
        <Path key={x} d={STAR} transform={`translate(${x} ${y}) scale(${scale})`} fill={`url(#${gold})`} />
      ))}
      <Path d="M22 290H338L356 372a10 10 0 0 1-10 12H14a10 10 0 0 1-10-12z" fill={`url(#${gold})`} />
      <Path d="M28 290H332L349 370a6 6 0 0 1-6 8H17a6 6 0 0 1-6-8z" fill={`url(#${red})`} />
      <Rect x={2} y={76} width={356} height={226} rx={22} fill={`url(#${gold})`} />
      <Rect x={7} y={81} width={346} height={216} rx={18} fill={`url(#${red})`} />
      <Path d="M25 81H335a18 18 0 0 1 18 18v14Q180 92 7 113V99A18 18 0 0 1 25 81z" fill="#FFFFFF" opacity={0.14} />
      <Rect x={22} y={92} width={316} height={194} rx={12} fill={`url(#${gold})`} />
      <Rect x={27} y={97} width={306} height={184} rx={8} fill="#4A0010" />
      {[0, 1, 2, 3].map((reel) => (
        <Rect key={reel} x={28.5 + reel * 76} y={98} width={75} height={182} rx={3} fill={`url(#${paper})`} />
      ))}
    </Svg>
  );
});

/** Shading that makes the reels look round, and marks at both ends of the middle row. */
export const Glass = memo(() => {
  // The shaded area must match the dark window in `Body`. Its centre is y = 97 + 184 / 2 = 189,
  // where the marks point and where `WinFrame` is centred (146 + 86 / 2).
  const id = useId();
  return (
    <Svg viewBox={VIEW_BOX} style={styles.glass} aria-hidden>
      <Defs>
        <LinearGradient id={`shade${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#3B0A00" stopOpacity="0.7" />
          <Stop offset="0.24" stopColor="#3B0A00" stopOpacity="0.06" />
          <Stop offset="0.5" stopColor="#FFFFFF" stopOpacity="0.1" />
          <Stop offset="0.76" stopColor="#3B0A00" stopOpacity="0.06" />
          <Stop offset="1" stopColor="#3B0A00" stopOpacity="0.7" />
        </LinearGradient>
        <Gold id={`mark${id}`} />
      </Defs>
      <Rect x={27} y={97} width={306} height={184} rx={8} fill={`url(#shade${id})`} />
      <Path d="M22 175L40 189 22 203zM338 175L320 189 338 203z" fill={`url(#mark${id})`} stroke="#8A4B02" />
    </Svg>
  );
});

/** The button below the reels, which is dark while it can't be pressed. */
export const Knob = ({isLit}: {isLit: boolean}) => {
  // `isLit` changes only colours and the strength of the highlight, so the button keeps its size
  // and shape in both states.
  const id = useId();
  return (
    <Svg viewBox="0 0 200 64" style={styles.face} aria-hidden>
      <Defs>
        <LinearGradient id={`face${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={isLit ? '#FFE27A' : '#A3192C'} />
          <Stop offset="0.5" stopColor={isLit ? '#FFB81F' : '#8B1024'} />
          <Stop offset="1" stopColor={isLit ? '#E88504' : '#6E0717'} />
        </LinearGradient>
      </Defs>
      <Rect x={2} y={6} width={196} height={56} rx={28} fill="#4A0010" opacity={0.5} />
      <Rect x={2} y={2} width={196} height={56} rx={28} fill={isLit ? '#A85A00' : '#5A0614'} />
      <Rect x={5} y={3} width={190} height={50} rx={25} fill={`url(#face${id})`} />
      <Rect x={22} y={6} width={156} height={16} rx={8} fill="#FFFFFF" opacity={isLit ? 0.4 : 0.08} />
    </Svg>
  );
};

/** The frame around a winning row. */
export const WinFrame = () => (
  <Svg viewBox={VIEW_BOX} style={StyleSheet.absoluteFill} aria-hidden>
    <Rect
      x={30}
      y={146}
      width={300}
      height={86}
      rx={10}
      fill="#FFC400"
      fillOpacity={0.22}
      stroke="#FFB300"
      strokeWidth={5}
    />
  </Svg>
);

/**
 * `glass` lets touches through to whatever lies beneath it. `face` has the proportions of the
 * button's own 200 × 64 view box, so its units are as large as those of `scaled`.
 */
const styles = StyleSheet.create({
  glass: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  face: {position: 'absolute', top: 0, left: 0, width: scaled(200), height: scaled(64)},
});
