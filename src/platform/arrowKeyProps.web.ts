import type {KeyboardEvent} from 'react';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** CSS selector for the elements that the arrow keys can reach: everything that can be pressed, and search boxes. */
const REACHABLE = '[tabindex="0"], [role=searchbox]';

/**
 * Returns the next element above or below `from`, preferably in the same column. Returns `undefined` if it is more than
 * half a screen away, as a long list may not have rendered the options in between.
 */
function findNextInColumn(parts: readonly HTMLElement[], from: HTMLElement, isBelow: boolean) {
  const {top, bottom, left, right} = from.getBoundingClientRect();
  const middle = (left + right) / 2;
  const distance = (box: DOMRect) => (isBelow ? box.top - bottom : top - box.bottom);
  const beyond = parts
    .map((part) => ({part, box: part.getBoundingClientRect()}))
    // Not `>= 0`, as adjacent elements may overlap by a fraction of a pixel.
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
  // In a text box, the left and right arrow keys move the caret.
  if (isSideways && from.matches('input')) return;

  const parts = [...currentTarget.querySelectorAll<HTMLElement>(REACHABLE)].filter((part) => !part.closest('[inert]'));
  const index = parts.indexOf(from);
  if (index < 0) return;
  // Keeps the arrow keys from scrolling. Lists remove options that are out of view, so the focus would be lost.
  event.preventDefault();
  const isOnwards = key === 'ArrowDown' || key === 'ArrowRight';
  const others = isOnwards ? parts.slice(index + 1) : parts.slice(0, index).reverse();
  const next = isSideways ? others[0] : findNextInColumn(others, from, isOnwards);
  next?.focus();
}

/** Props that let the arrow keys move the focus within a sheet or calendar, for example between options or days. */
export const arrowKeyProps: object = {onKeyDownCapture: moveFocus};
