/** How far the pointer may slip in a press. */
const SLIP = 6;
/** A movement of the wheel ends with a pause, in milliseconds. */
const PAUSE = 500;
/** Some browsers count the wheel in lines. */
const LINE = 40;

/** The part around an element that runs sideways. What lies in it and runs up and down moves by itself. */
function findHorizontalScroller(target: EventTarget | null) {
  if (!(target instanceof Element) || target.closest('input, textarea')) return undefined;
  for (let element: Element | null = target; element; element = element.parentElement) {
    const {overflowX, overflowY} = getComputedStyle(element);
    if (/auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight) return undefined;
    if (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth) return element;
  }
}

function enableDragging() {
  let held: {strip: Element; from: number} | undefined;
  let isDragged = false;
  const onCapture = <Name extends keyof DocumentEventMap>(
    name: Name,
    listen: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, listen, {capture: true});

  onCapture('pointerdown', ({target, pointerType, button, clientX}) => {
    const strip = pointerType === 'mouse' && button === 0 ? findHorizontalScroller(target) : undefined;
    held = strip && {strip, from: strip.scrollLeft + clientX};
    isDragged = false;
  });
  onCapture('pointermove', ({clientX, buttons}) => {
    // The button may have been released outside the window.
    if (!buttons) held = undefined;
    if (!held) return;
    const left = held.from - clientX;
    isDragged ||= Math.abs(left - held.strip.scrollLeft) > SLIP;
    if (isDragged) held.strip.scrollLeft = left;
  });
  onCapture('pointerup', () => {
    held = undefined;
  });
  // The keyboard clicks without a pointer.
  onCapture('click', (event) => isDragged && event.detail > 0 && event.stopPropagation());
  // The browser would drag the picture or mark the text instead.
  for (const name of ['dragstart', 'selectstart'] as const) onCapture(name, (event) => held && event.preventDefault());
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
    // Touchpads move it themselves.
    if (!strip || deltaX || ctrlKey || !event.cancelable) return;
    const end = strip.scrollWidth - strip.clientWidth;
    const next = Math.min(Math.max(goal + deltaY * (deltaMode ? LINE : 1), 0), end);
    // From its end on, the movement belongs to the page.
    if (Math.abs(next - goal) < 1) strip = undefined;
    else {
      event.preventDefault();
      goal = next;
      // The platform's scroll views have a `scrollTo` of their own.
      strip.scroll({left: goal, behavior: 'smooth'});
    }
  };
  document.addEventListener('wheel', onWheel, {passive: false});
}

/** Lets a plain mouse move what runs sideways as a finger does, and its wheel, too. */
export function enableMouseScrolling() {
  enableDragging();
  enableWheel();
}
