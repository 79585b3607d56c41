import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, type TextInstance, type TextProps} from 'react-native';
import {size} from '@/core/theme/fonts';
import {Text} from './Text';

const STEP = 0.05;

const widthOf = (part: Element | Range) => part.getBoundingClientRect().width;

function widthOfText(box: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(box);
  return widthOf(text);
}

/** The box's own widths are whole numbers: a text too long by less than a point would lose its end. */
const isTooWide = (box: HTMLElement) => box.scrollWidth > box.clientWidth || widthOfText(box) > widthOf(box) + 0.02;

/** Marks above and below the letters may reach out of the last line; only a further line counts. */
const overflows = (box: HTMLElement, fontSize: number) =>
  isTooWide(box) || box.scrollHeight > box.clientHeight + fontSize / 2;

/**
 * Each try lays the page out anew; but a single line is as wide as its letters are high. What zooms in from nothing has
 * no widths yet.
 */
const stepsToFit = (box: HTMLElement) =>
  Math.max(1, Math.ceil((1 - widthOf(box) / widthOfText(box)) / STEP - 0.01) || 1);

/** The browser can't shrink a text to its box, so this tries smaller sizes until it fits. */
export function FitText({numberOfLines = 1, minimumFontScale = 0.5, style, ...props}: TextProps) {
  const text = useRef<TextInstance>(null);
  const {fontSize = size.s14} = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const box = text.current as unknown as HTMLElement;
    /** Sets a font size that is smaller by some steps. Returns whether the text fits then. */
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
