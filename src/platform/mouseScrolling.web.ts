/** Number of pixels that the pointer may move before a press becomes a drag. */
const DRAG_DISTANCE = 6;
/** Minimum pause between two separate scroll movements with the mouse wheel, in milliseconds. */
const PAUSE = 500;
/** Pixels per line, for browsers that report the movement of the wheel in lines. */
const LINE = 40;

/**
 * Returns the innermost scrollable element around a target if it only scrolls horizontally. Otherwise returns
 * `undefined`, as the browser handles vertical scrolling itself. Also returns `undefined` for text boxes.
 */
function findHorizontalScroller(target: EventTarget | null) {
  if (!(target instanceof Element) || target.closest('input, textarea')) return undefined;
  for (let element: Element | null = target; element; element = element.parentElement) {
    const {overflowX, overflowY} = getComputedStyle(element);
    if (/auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight) return undefined;
    if (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth) return element as HTMLElement;
  }
}

function enableDragging() {
  let drag: {strip: HTMLElement; from: number; userSelect: string} | undefined;
  let isDragged = false;
  const endDrag = () => {
    if (drag) drag.strip.style.userSelect = drag.userSelect;
    drag = undefined;
  };
  const onCapture = <Name extends keyof DocumentEventMap>(
    name: Name,
    listen: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, listen, {capture: true});

  onCapture('pointerdown', ({target, pointerType, button, clientX}) => {
    endDrag();
    isDragged = false;
    const strip = pointerType === 'mouse' && button === 0 ? findHorizontalScroller(target) : undefined;
    if (!strip) return;
    drag = {strip, from: strip.scrollLeft + clientX, userSelect: strip.style.userSelect};
    // Otherwise, Firefox scrolls back as soon as the pointer leaves the app, as if the user was selecting text.
    strip.style.userSelect = 'none';
  });
  onCapture('pointermove', ({clientX, buttons}) => {
    // Ends the drag if the mouse button was released outside the window.
    if (!buttons) endDrag();
    if (!drag) return;
    const left = drag.from - clientX;
    isDragged ||= Math.abs(left - drag.strip.scrollLeft) > DRAG_DISTANCE;
    if (isDragged) drag.strip.scrollLeft = left;
  });
  onCapture('pointerup', endDrag);
  // Ignores the click at the end of a drag, but not clicks that are triggered by the keyboard, whose `detail` is 0.
  onCapture('click', (event) => isDragged && event.detail > 0 && event.stopPropagation());
  // Keeps the browser from dragging images or selecting text while the user drags horizontally scrollable content.
  for (const name of ['dragstart', 'selectstart'] as const) onCapture(name, (event) => drag && event.preventDefault());
}

function enableWheel() {
  let strip: Element | undefined;
  let goal = 0;
  let last = Number.NEGATIVE_INFINITY;
  const onWheel = (event: WheelEvent) => {
    const {target, deltaX, deltaY, deltaMode, ctrlKey, timeStamp} = event;
    if (timeStamp - last > PAUSE) {
      strip = findHorizontalScroller(target);
      goal = strip?.scrollLeft ?? 0;
    }
    last = timeStamp;
    // Leaves horizontal scrolling with a touchpad (`deltaX`) and zooming (`ctrlKey`) to the browser.
    if (!strip || deltaX || ctrlKey || !event.cancelable) return;
    const end = strip.scrollWidth - strip.clientWidth;
    const next = Math.min(Math.max(goal + deltaY * (deltaMode ? LINE : 1), 0), end);
    // Once the content has been scrolled to either end, the wheel scrolls the page again.
    if (Math.abs(next - goal) < 1) strip = undefined;
    else {
      event.preventDefault();
      goal = next;
      // Not `scrollTo`, which React Native Web's scroll views replace by a method of their own.
      strip.scroll({left: goal, behavior: 'smooth'});
    }
  };
  document.addEventListener('wheel', onWheel, {passive: false});
}

/** Lets the user scroll horizontally with a mouse, by dragging the content or turning the wheel. */
export function enableMouseScrolling() {
  enableDragging();
  enableWheel();
}
