/** Elements that can be pressed. */
const BUTTON = 'button, a, [tabindex="0"]';
/** Elements that are selected or toggled by a press. */
const CHOICE = '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]';

interface FirstPress {
  /** The pressed button, or the innermost pressed element if it isn't inside a button. */
  element: Element;
  x: number;
  y: number;
}

type PressKind = 'first' | 'repeated' | 'stray';

/**
 * Returns whether a press is the first one on an element, a repeated one, or a stray one: the second press of a double
 * click whose first press has changed the screen.
 *
 * A second press on another element is stray if the first element is no longer visible in its place. Otherwise, it is
 * treated as a new first press: phones report two quick taps on adjacent elements as a double tap. The press after a
 * repeated or stray one always takes effect, as a third press is intentional.
 */
function classifyPress({detail, target}: MouseEvent, previous: PressKind, first?: FirstPress): PressKind {
  if (detail < 2 || !first) return 'first';
  if (previous !== 'first' || first.element.contains(target as Element)) return 'repeated';
  const isStillInPlace = first.element.contains(document.elementFromPoint(first.x, first.y));
  return isStillInPlace ? 'first' : 'stray';
}

/** Ignores stray presses. They would otherwise activate something that the user hasn't read yet, or select text. */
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
    // `detail` is 0 for clicks that are triggered by the keyboard.
    if (latest !== 'stray' || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // React Native Web ignores a press that selects text, even if the mouse has only moved slightly on a label. So the
  // first press on an option must not select text. The second press of a double click may: it has to be ignored, as it
  // would undo the choice.
  const onSelectStart = (event: Event) => {
    const {target} = event;
    const element = target instanceof Element ? target : (target as Node).parentElement;
    if (latest !== 'first' || !element?.closest(CHOICE)) return;
    event.preventDefault();
    // Clears the selection: while other text is selected, a double click selects nothing, so its second press wouldn't
    // be ignored.
    getSelection()?.removeAllRanges();
  };
  document.addEventListener('mousedown', onMouseDown, {capture: true});
  document.addEventListener('click', onClick, {capture: true});
  document.addEventListener('selectstart', onSelectStart, {capture: true});
}

/**
 * Ignores the repeated key presses of a held Enter key once the focus has moved: the first press may have returned the
 * focus to another button, which would be pressed as well.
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

/** Keeps a quick second press from affecting a screen that the first one has just opened. */
export const guardDoubleClicks = () => {
  ignoreStrayClicks();
  ignoreHeldEnter();
};
