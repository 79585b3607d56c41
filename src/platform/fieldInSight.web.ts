import type {ScrollViewInstance} from 'react-native';
import {seenPart} from './seenPart';

/** A browser does so with the whole page. */
export const keepFieldInSight = () => () => {};

/** The user has moved the page since they came to the field, and the keyboard got its height: they look for another one. */
let isPassedBy = false;
const beginAnew = () => {
  isPassedBy = false;
};
document.addEventListener('touchmove', () => (isPassedBy = true), {capture: true, passive: true});
document.addEventListener('focusin', beginAnew);
seenPart()?.addEventListener('resize', beginAnew);

/** It leaves to the app what scrolls within the page. */
export function showTypedField(page: ScrollViewInstance) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as unknown as HTMLElement;
  if (!isPassedBy && field?.matches('input, textarea') && part.contains(field)) field.scrollIntoView({block: 'center'});
}
