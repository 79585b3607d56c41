import type {KeyboardEvent} from 'react';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** What can be pressed, and the search box. */
const REACHABLE = '[tabindex="0"], [role=searchbox]';

/**
 * The first of several parts of the page that lies above or below another one, in its column if there is one. Of a long list
 * only some choices are drawn: one far away isn't the next.
 */
function findNextInColumn(parts: readonly HTMLElement[], from: HTMLElement, isBelow: boolean) {
  const {top, bottom, left, right} = from.getBoundingClientRect();
  const middle = (left + right) / 2;
  const distance = (box: DOMRect) => (isBelow ? box.top - bottom : top - box.bottom);
  const beyond = parts
    .map((part) => ({part, box: part.getBoundingClientRect()}))
    // Neighbours may overlap by a part of a pixel.
    .filter(({box}) => distance(box) > -1);
  const next = beyond.find(({box}) => box.left <= middle && middle <= box.right) ?? beyond[0];
  return next && distance(next.box) < innerHeight / 2 ? next.part : undefined;
}

function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const {key, currentTarget, altKey, ctrlKey, metaKey, shiftKey, nativeEvent} = event;
  if (!key.startsWith('Arrow') || !hasPhysicalKeyboard()) return;
  if (altKey || ctrlKey || metaKey || shiftKey || nativeEvent.isComposing) return;
  const from = event.target as HTMLElement;
  const isSideways = key === 'ArrowLeft' || key === 'ArrowRight';
  // There they move the caret.
  if (isSideways && from.matches('input')) return;

  const parts = [...currentTarget.querySelectorAll<HTMLElement>(REACHABLE)].filter((part) => !part.closest('[inert]'));
  const place = parts.indexOf(from);
  if (place < 0) return;
  // Where nothing follows, the page stays, too: a list drops a choice that has been scrolled away, and the focus with it.
  event.preventDefault();
  const isOnwards = key === 'ArrowDown' || key === 'ArrowRight';
  const others = isOnwards ? parts.slice(place + 1) : parts.slice(0, place).reverse();
  const next = isSideways ? others[0] : findNextInColumn(others, from, isOnwards);
  next?.focus();
}

/**
 * Goes to a part of the page with choices or days. There the arrow keys lead from each, from a button and from the search
 * box to the next one in their direction. From anything else they scroll.
 */
export const arrowKeyProps: object = {onKeyDownCapture: moveFocus};
