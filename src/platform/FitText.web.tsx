import {useLayoutEffect, useRef} from 'react';
import {type Text as PlatformText, StyleSheet, type TextProps} from 'react-native';
import {size} from '@/core/theme/fonts';
import {Text} from './Text';

const SMALLEST = 0.5;
const STEP = 0.05;

const widthOf = (part: Element | Range) => part.getBoundingClientRect().width;

/** The box's own widths are whole numbers: a text too long by less than a point would lose its end. */
function isTooWide(box: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(box);
  return box.scrollWidth > box.clientWidth || widthOf(text) > widthOf(box) + 0.02;
}

/** Marks above and below the letters may reach out of the last line; only a further line counts. */
const overflows = (box: HTMLElement, fontSize: number) =>
  isTooWide(box) || box.scrollHeight > box.clientHeight + fontSize / 2;

/** The browser can't shrink a text to its box, so this tries smaller sizes until it fits. */
export function FitText({numberOfLines = 1, style, ...props}: TextProps) {
  const text = useRef<PlatformText>(null);
  const {fontSize = size.s14} = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const box = text.current as unknown as HTMLElement;
    const shrink = () => {
      let share = 1;
      do {
        box.style.fontSize = `${fontSize * share}px`;
        share -= STEP;
      } while (share >= SMALLEST && overflows(box, fontSize * share));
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
