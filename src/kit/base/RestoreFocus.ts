import {useEffect, useLayoutEffect, useState} from 'react';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';

/** The element that had the browser's focus when a screen or an overlay opened. */
interface Opener {
  /** A weak reference, so that removed elements don't stay in memory, such as the sign-in form with its password. */
  element: WeakRef<HTMLElement>;
  /** Position of the element in the document. Remains valid after the element was removed. */
  position: Range;
  /** If the element is in an overlay: the element that had the focus when that overlay opened. */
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
  // If the element's overlay has closed, too, focuses the element from which that overlay was opened.
  if (parent && !isInOverlay(position)) return restoreFocus(parent);
  const target = element.deref();
  if ((target && focusWithoutScrolling(target)) || !hasPhysicalKeyboard()) return;
  // Outside overlays, only moves the focus if no element has it. Another screen or dialog may have closed at the same
  // time and restored the focus.
  if (isInOverlay(position) || document.activeElement === document.body) focusPosition(position);
}

/**
 * Restores the browser's focus when a screen or an overlay closes. If the previously focused element can't be focused
 * any more, the Tab key continues from its position.
 *
 * In an overlay, render this component inside `OverlayWindow`, which also moves the focus when it closes. This
 * component has to run after that.
 */
export function RestoreFocus() {
  // Determined during rendering, before a field of the new screen or overlay takes the focus.
  const [opener] = useState(findOpener);

  // The overlay's window restores the focus before the effect below runs, and would scroll to the element. So the
  // element's `focus` function is replaced by one that doesn't scroll.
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
