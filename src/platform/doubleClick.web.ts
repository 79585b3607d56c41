/** CSS selector for elements that can be pressed. */
const BUTTON = 'button, a, [tabindex="0"]';
/** CSS selector for elements that are selected or toggled by a press. */
const CHOICE = '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]';

interface FirstPress {
  /** The pressed button, or the innermost pressed element if it isn't inside a button. */
  element: Element;
  x: number;
  y: number;
}

type PressKind = 'first' | 'repeated' | 'stray';

/**
 * Returns the kind of a press:
 * - `first`: a single press, or the first press of a double click. Also the second of two quick taps on adjacent
 *   elements, which phones report as a double tap, if the first element is still in its place.
 * - `stray`: the second press of a double click whose first press has changed the screen.
 * - `repeated`: another quick press on the same element, or a quick press after a `stray` or `repeated` one.
 */
function classifyPress({detail, target}: MouseEvent, previous: PressKind, first?: FirstPress): PressKind {
  if (detail < 2 || !first) return 'first';
  if (previous !== 'first' || first.element.contains(target as Element)) return 'repeated';
  const isStillInPlace = first.element.contains(document.elementFromPoint(first.x, first.y));
  return isStillInPlace ? 'first' : 'stray';
}

/**
 * Ignores the second press of a double click if the first one has changed the screen. The second press would otherwise
 * activate something that the user hasn't read yet, or select text.
 */
function ignoreStrayClicks() {
  let first: FirstPress | undefined;
  let latest: PressKind = 'first';

  const onMouseDown = (event: MouseEvent) => {
    latest = classifyPress(event, latest, first);
    if (latest === 'stray') event.preventDefault();
    if (latest !== 'first') return;
    const element = event.target as Element;
    first = {element: element.closest(BUTTON) ?? element, x: event.clientX, y: event.clientY};
  };
  const onClick = (event: MouseEvent) => {
    // Clicks that are triggered by the keyboard have a `detail` of 0, and are never ignored.
    if (latest !== 'stray' || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // React Native Web ignores presses that select text, so the first press on an option must not select any. The second
  // press of a double click may, as it should be ignored: it would undo the choice.
  const onSelectStart = (event: Event) => {
    const {target} = event;
    const element = target instanceof Element ? target : (target as Node).parentElement;
    if (latest !== 'first' || !element?.closest(CHOICE)) return;
    event.preventDefault();
    // Deselects any other text. Otherwise, the second press of a double click wouldn't select text, so React Native Web
    // wouldn't ignore it.
    getSelection()?.removeAllRanges();
  };
  document.addEventListener('mousedown', onMouseDown, {capture: true});
  document.addEventListener('click', onClick, {capture: true});
  document.addEventListener('selectstart', onSelectStart, {capture: true});
}

/**
 * Ignores the repeated events of a held Enter key once the focus has moved. They would press the button that has the
 * focus now.
 */
function ignoreHeldEnter() {
  let pressedOn: EventTarget | null = null;
  const onKeyDown = (event: KeyboardEvent) => {
    if (!event.repeat) pressedOn = event.target;
    if (event.key !== 'Enter' || event.target === pressedOn) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const onKeyUp = () => {
    pressedOn = null;
  };
  document.addEventListener('keydown', onKeyDown, {capture: true});
  document.addEventListener('keyup', onKeyUp, {capture: true});
}

/** Keeps a double click or a held Enter key from affecting a screen that the first press has just opened. */
export const guardDoubleClicks = () => {
  ignoreStrayClicks();
  ignoreHeldEnter();
};
