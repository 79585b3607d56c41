import {useEffect, useLayoutEffect, useState} from 'react';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';

/** What had the browser's focus when a screen or an overlay opened. */
interface Opener {
  /** Held weakly: the home screen would keep the whole sign-in form, with its password, as long as it's open. */
  element: WeakRef<HTMLElement>;
  /** Stays where the element was when that goes. */
  position: Range;
  /** What opened the overlay in which it stands. */
  parent?: Opener;
}

/** Those of all that is open, the latest last. */
const openers: Opener[] = [];

const isInOverlay = ({startContainer}: Range) => !!(startContainer as Element).closest('[aria-modal]');

function findOpener(): Opener | undefined {
  const element = globalThis.document?.activeElement as HTMLElement | null | undefined;
  if (!element) return undefined;
  const position = new Range();
  position.selectNode(element);
  return {element: new WeakRef(element), position, parent: isInOverlay(position) ? openers.at(-1) : undefined};
}

/** The user may have scrolled on while the overlay left. */
const focusWithoutScrolling = (element: HTMLElement) => {
  HTMLElement.prototype.focus.call(element, {preventScroll: true});
  return document.activeElement === element;
};

/** Lets the Tab key go on from there. */
function focusPosition(position: Range) {
  const mark = document.createElement('span');
  mark.tabIndex = -1;
  mark.style.cssText = 'position: absolute; outline: none';
  mark.onblur = () => mark.remove();
  position.insertNode(mark);
  if (!focusWithoutScrolling(mark)) mark.remove();
}

function restoreFocus(opener: Opener) {
  const {element, position, parent} = opener;
  // The overlay has left, too.
  if (parent && !isInOverlay(position)) return restoreFocus(parent);
  const target = element.deref();
  if ((target && focusWithoutScrolling(target)) || !hasPhysicalKeyboard()) return;
  // When several screens leave together, or a screen with its dialog, the first one has given it back.
  if (isInOverlay(position) || document.activeElement === document.body) focusPosition(position);
}

/**
 * Gives the focus back when a screen or an overlay leaves: to its opener, or where that has gone, to its place. The opener
 * may have left before, with an overlay of its own. It stands inside the overlay's window, which would otherwise move the
 * focus after it.
 */
export function RestoreFocus() {
  // Read while drawing, before a field of what opens takes the focus.
  const [opener] = useState(findOpener);

  // The window gives the focus back, too, and before the effect below does.
  useLayoutEffect(
    () => () => {
      const element = opener?.element.deref();
      if (element) element.focus = () => void focusWithoutScrolling(element);
    },
    [opener],
  );
  useEffect(() => {
    if (!opener) return;
    openers.push(opener);
    return () => {
      openers.splice(openers.indexOf(opener), 1);
      delete (opener.element.deref() as Partial<HTMLElement> | undefined)?.focus;
      restoreFocus(opener);
    };
  }, [opener]);
  return null;
}
