import {normalize} from '@/core/scaling';

/**
 * The motion of the game's boxes, as CSS animations: they run beside the app's own work, so that a busy phone shows them
 * smoothly. Each leads to the look that its element has without it.
 */

/** From the tap until a box opens, in milliseconds. */
export const SHAKING = 2200;
const SHAKE = 250;
const SHAKES = 8;
const ANGLES = [0, -10, 0, 10];

const seconds = (milliseconds: number) => `${milliseconds}ms` as const;
const turned = (degrees: number, y = 0) => ({transform: [{translateY: normalize(y)}, {rotate: `${degrees}deg`}]});

/** Eight shakes and a moment's rest, again and again while the result isn't there. */
export const shaking = {
  animationName: {
    ...Object.fromEntries(
      Array.from({length: SHAKES * ANGLES.length + 1}, (_, step) => [
        `${(step * SHAKE * 100) / ANGLES.length / SHAKING}%`,
        turned(ANGLES[step % ANGLES.length], step % 2 ? -6 : 0),
      ]),
    ),
    '100%': turned(0),
  },
  animationDuration: seconds(SHAKING),
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

const sized = (scale: number) => ({transform: [{scale}]});

/** Comes in over its own size, and swings until it rests there. */
const bouncingIn = (duration: number) =>
  ({
    animationName: {
      '0%': {opacity: 0, ...sized(0.3)},
      '20%': sized(1.1),
      '40%': sized(0.9),
      '60%': {opacity: 1, ...sized(1.03)},
      '80%': sized(0.97),
      '100%': {opacity: 1, ...sized(1)},
    },
    animationDuration: seconds(duration),
    animationTimingFunction: 'ease-out',
  }) as const;

/** A box comes back to its place. */
export const returning = bouncingIn(500);
/** It and its result come into the dialog. */
export const appearing = bouncingIn(1000);

/** The dialog's card grows out of the box that was tapped. */
export const growing = {
  animationName: {from: sized(1 / 1.5), to: sized(1)},
  animationDuration: '300ms',
  animationTimingFunction: 'linear',
} as const;

/** A closed box draws the eye. */
export const inviting = {
  animationName: {
    '0%': turned(0),
    '15%': turned(0, 3),
    '35%': turned(-6, -7),
    '50%': turned(6, -7),
    '65%': turned(-4, -2),
    '80%': turned(3, 0),
    '100%': turned(0),
  },
  animationDuration: '900ms',
  animationTimingFunction: 'ease-in-out',
} as const;

const thrown = (x: number, y: number, degrees: number) => ({
  transform: [{translateX: normalize(x)}, {translateY: normalize(y)}, {rotate: `${degrees}deg`}],
});

/** The lid springs off, to the side. */
export const flyingOff = {
  animationName: {
    '0%': {opacity: 1, ...thrown(0, 0, 0)},
    '60%': {opacity: 1, ...thrown(70, -130, 50)},
    '100%': {opacity: 0, ...thrown(130, -90, 110)},
  },
  animationDuration: '800ms',
  animationTimingFunction: 'ease-out',
} as const;

/** The opened box steps back. */
export const settling = {
  animationName: {from: sized(1.46), to: sized(1)},
  animationDuration: '400ms',
  animationTimingFunction: 'ease-out',
} as const;

const lifted = (y: number, scale: number) => ({transform: [{translateY: normalize(y)}, {scale}]});

/** What the box holds comes up out of it. */
export const rising = {
  animationName: {
    '0%': {opacity: 0, ...lifted(110, 0.2)},
    '15%': {opacity: 1, ...lifted(90, 0.35)},
    '50%': lifted(-10, 1.12),
    '70%': lifted(4, 0.95),
    '85%': lifted(-2, 1.03),
    '100%': {opacity: 1, ...lifted(0, 1)},
  },
  animationDuration: '1000ms',
  animationTimingFunction: 'ease-out',
} as const;

export const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: '16s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
