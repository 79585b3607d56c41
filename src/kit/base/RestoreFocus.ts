import {useEffect, useLayoutEffect, useState} from 'react';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';

/** The element that had the browser's focus when a screen or an overlay opened. */
interface Opener {
  /** A strong reference would keep removed elements in memory, such as the sign-in form with its password. */
  element: WeakRef<HTMLElement>;
  /** Position of the element in the document. Remains valid after the element was removed. */
  position: Range;
  /** The opener of the overlay that contains the element. */
  parent?: Opener;
}

/** The openers of open screens and overlays, the latest last. */
const openers: Opener[] = [];

const isInOverlay = ({startContainer}: Range) => !!(startContainer as Element).closest('[aria-modal]');

function findOpener(): Opener | undefined {
  const element = globalThis.document?.activeElement as HTMLElement | null | undefined;
  if (!element) return undefined;
  const position = new Range();
  position.selectNode(element);
  return {element: new WeakRef(element), position, parent: isInOverlay(position) ? openers.at(-1) : undefined};
}

/**
 * Focuses an element and returns whether that has worked. Doesn't scroll to the element, as the user may have scrolled
 * while a dialog or sheet was closing.
 */
const focusWithoutScrolling = (element: HTMLElement) => {
  HTMLElement.prototype.focus.call(element, {preventScroll: true});
  return document.activeElement === element;
};

/** Focuses a temporary, invisible element at a position, so that the Tab key continues from there. */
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
  // If the overlay that contained the element has closed as well, restores the focus to that overlay's opener.
  if (parent && !isInOverlay(position)) return restoreFocus(parent);
  const target = element.deref();
  if ((target && focusWithoutScrolling(target)) || !hasPhysicalKeyboard()) return;
  // Outside overlays, leaves the focus on an element that already has it. Another screen or dialog may have closed at
  // the same time and restored the focus.
  if (isInOverlay(position) || document.activeElement === document.body) focusPosition(position);
}

/**
 * Restores the browser's focus when a screen or an overlay closes: to the element that had the focus before, or to its
 * position if the element can no longer be focused. The position only matters for the Tab key, so it is only restored
 * on devices with a physical keyboard.
 *
 * An overlay's window also moves the focus when it closes. Render this component inside the window, so that it runs
 * after that.
 */
export function RestoreFocus() {
  // Determined during rendering, before a field of the new screen or overlay takes the focus.
  const [opener] = useState(findOpener);

  // The overlay's window restores the focus too, before the effect below runs. The replaced `focus` function keeps the
  // window from scrolling to the element.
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
