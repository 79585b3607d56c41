import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, type TextInstance} from 'react-native';
import {size} from '@/core/theme/fonts';
import {type AppTextProps, Text} from './Text';

const STEP = 0.05;

const widthOf = (part: Element | Range) => part.getBoundingClientRect().width;

function widthOfText(box: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(box);
  return widthOf(text);
}

/**
 * Whether the text is wider than its box. `scrollWidth` and `clientWidth` are rounded, so the exact widths are
 * compared, too. Otherwise, text that is too long by less than a pixel would be cut off.
 */
const isTooWide = (box: HTMLElement) => box.scrollWidth > box.clientWidth || widthOfText(box) > widthOf(box) + 0.02;

/**
 * Whether the text is too wide or needs more lines than allowed. Ignores a small excess in height, as Thai characters
 * with tone marks may be taller than their line.
 */
const overflows = (box: HTMLElement, fontSize: number) =>
  isTooWide(box) || box.scrollHeight > box.clientHeight + fontSize / 2;

/**
 * Estimates by how many steps the font size of a single line has to shrink. This saves attempts, each of which triggers
 * a layout. Returns 1 if the text has no width yet, as at the start of a zoom animation.
 */
const stepsToFit = (box: HTMLElement) =>
  Math.max(1, Math.ceil((1 - widthOf(box) / widthOfText(box)) / STEP - 0.01) || 1);

/**
 * Text that shrinks until it fits into its lines. Browsers don't support that, so this component tries smaller and
 * smaller font sizes.
 */
export function FitText({numberOfLines = 1, minimumFontScale = 0.5, style, ...props}: AppTextProps) {
  const text = useRef<TextInstance>(null);
  const {fontSize = size.s14} = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const box = text.current as unknown as HTMLElement;
    /** Sets the font size to a number of steps below the original one. Returns whether the text fits now. */
    const tryFontSize = (steps: number) => {
      const smaller = fontSize * (1 - steps * STEP);
      box.style.fontSize = `${smaller}px`;
      return !overflows(box, smaller);
    };
    const shrink = () => {
      if (tryFontSize(0)) return;
      const last = Math.round((1 - minimumFontScale) / STEP);
      let steps = numberOfLines === 1 ? Math.min(stepsToFit(box), last) : 1;
      while (!tryFontSize(steps) && steps < last) steps++;
    };
    shrink();
    const resized = new ResizeObserver(shrink);
    resized.observe(box.parentElement as HTMLElement);
    document.fonts.addEventListener('loadingdone', shrink);
    return () => {
      resized.disconnect();
      document.fonts.removeEventListener('loadingdone', shrink);
    };
  });

  return <Text ref={text} numberOfLines={numberOfLines} style={[style, {fontSize}]} {...props} />;
}
