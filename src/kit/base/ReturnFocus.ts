import {useEffect, useLayoutEffect, useState} from 'react';
import {hasKeyboard} from '@/platform/hasKeyboard';

/** What had the browser's focus when a screen or an overlay opened. */
interface Opener {
  /** Held weakly: the home screen would keep the whole sign-in form, with its password, as long as it's open. */
  element: WeakRef<HTMLElement>;
  /** Stays where the element was when that goes. */
  place: Range;
  /** What opened the overlay in which it stands. */
  before?: Opener;
}

/** Those of all that is open, the latest last. */
const openers: Opener[] = [];

const isInOverlay = ({startContainer}: Range) => !!(startContainer as Element).closest('[aria-modal]');

function findOpener(): Opener | undefined {
  const element = globalThis.document?.activeElement as HTMLElement | null | undefined;
  if (!element) return undefined;
  const place = new Range();
  place.selectNode(element);
  return {element: new WeakRef(element), place, before: isInOverlay(place) ? openers.at(-1) : undefined};
}

/** The user may have scrolled on while the overlay left. */
const focusInPlace = (element: HTMLElement) => {
  HTMLElement.prototype.focus.call(element, {preventScroll: true});
  return document.activeElement === element;
};

/** Lets the Tab key go on from there. */
function focusPlace(place: Range) {
  const mark = document.createElement('span');
  mark.tabIndex = -1;
  mark.style.cssText = 'position: absolute; outline: none';
  mark.onblur = () => mark.remove();
  place.insertNode(mark);
  if (!focusInPlace(mark)) mark.remove();
}

function giveBack(opener: Opener) {
  const {element, place, before} = opener;
  // The overlay has left, too.
  if (before && !isInOverlay(place)) return giveBack(before);
  const target = element.deref();
  if ((target && focusInPlace(target)) || !hasKeyboard()) return;
  // When several screens leave together, or a screen with its dialog, the first one has given it back.
  if (isInOverlay(place) || document.activeElement === document.body) focusPlace(place);
}

/**
 * Gives the focus back when a screen or an overlay leaves: to its opener, or where that has gone, to its place. The opener
 * may have left before, with an overlay of its own. It stands inside the overlay's window, which would otherwise move the
 * focus after it.
 */
export function ReturnFocus() {
  // Read while drawing, before a field of what opens takes the focus.
  const [opener] = useState(findOpener);

  // The window gives the focus back, too, and before the effect below does.
  useLayoutEffect(
    () => () => {
      const element = opener?.element.deref();
      if (element) element.focus = () => void focusInPlace(element);
    },
    [opener],
  );
  useEffect(() => {
    if (!opener) return;
    openers.push(opener);
    return () => {
      openers.splice(openers.indexOf(opener), 1);
      delete (opener.element.deref() as Partial<HTMLElement> | undefined)?.focus;
      giveBack(opener);
    };
  }, [opener]);
  return null;
}
