import {normalize} from '@/core/scaling';

// Animations of the boxes. Each ends with the element's normal appearance, so that the element doesn't jump afterwards.

/** Returns a transform that moves an element by `x` and `y`, rotates it and scales it. */
const moved = (x: number, y: number, degrees = 0, scale = 1) => ({
  transform: [{translateX: normalize(x)}, {translateY: normalize(y)}, {rotate: `${degrees}deg`}, {scale}],
});
const scaled = (scale: number) => moved(0, 0, 0, scale);
const inPlace = moved(0, 0);

/** Duration of one round of shaking, in milliseconds. The box opens after one round at the earliest. */
export const SHAKE_CYCLE = 2200;
const SHAKE_DURATION = 250;
const SHAKES = 8;
const SHAKE_STEPS = [inPlace, moved(0, -6, -10), inPlace, moved(0, -6, 10)];

/** Eight shakes and a short rest, repeated until the result is known. */
export const shaking = {
  animationName: {
    ...Object.fromEntries(
      Array.from({length: SHAKES * SHAKE_STEPS.length + 1}, (_, step) => [
        `${(step * SHAKE_DURATION * 100) / SHAKE_STEPS.length / SHAKE_CYCLE}%`,
        SHAKE_STEPS[step % SHAKE_STEPS.length],
      ]),
    ),
    '100%': inPlace,
  },
  animationDuration: SHAKE_CYCLE,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

/** Returns an animation in which an element fades in and bounces to its full size. */
const bouncingIn = (animationDuration: number) => ({
  animationName: {
    '0%': {opacity: 0, ...scaled(0.3)},
    '20%': scaled(1.1),
    '40%': scaled(0.9),
    '60%': {opacity: 1, ...scaled(1.03)},
    '80%': scaled(0.97),
    '100%': {opacity: 1, ...inPlace},
  },
  animationDuration,
  animationTimingFunction: 'ease-out',
});

/** Animation of a closed box that appears among the others. */
export const returning = bouncingIn(500);
/** Animation of the tapped box that appears in the dialog, and of the text about its content. */
export const appearing = bouncingIn(1000);

/** Animation of the dialog, which grows to its full size. */
export const growing = {
  animationName: {from: scaled(1 / 1.5), to: inPlace},
  animationDuration: 300,
  animationTimingFunction: 'linear',
};

/** Animation of a closed box that wobbles, to invite the user to tap it. */
export const inviting = {
  animationName: {
    '0%': inPlace,
    '15%': moved(0, 3),
    '35%': moved(0, -7, -6),
    '50%': moved(0, -7, 6),
    '65%': moved(0, -2, -4),
    '80%': moved(0, 0, 3),
    '100%': inPlace,
  },
  animationDuration: 900,
  animationTimingFunction: 'ease-in-out',
};

/** Animation of the lid, which flies off to the side. */
export const flyingOff = {
  animationName: {
    '0%': {opacity: 1, ...inPlace},
    '60%': {opacity: 1, ...moved(70, -130, 50)},
    '100%': {opacity: 0, ...moved(130, -90, 110)},
  },
  animationDuration: 800,
  animationTimingFunction: 'ease-out',
};

/** Animation of the opened box, which shrinks to make room for its content. */
export const settling = {
  animationName: {from: scaled(1.46), to: inPlace},
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
};

/** Animation of the box's content, which rises out of the box. */
export const rising = {
  animationName: {
    '0%': {opacity: 0, ...moved(0, 110, 0, 0.2)},
    '15%': {opacity: 1, ...moved(0, 90, 0, 0.35)},
    '50%': moved(0, -10, 0, 1.12),
    '70%': moved(0, 4, 0, 0.95),
    '85%': moved(0, -2, 0, 1.03),
    '100%': {opacity: 1, ...inPlace},
  },
  animationDuration: 1000,
  animationTimingFunction: 'ease-out',
};
