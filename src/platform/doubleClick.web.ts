/** What can be pressed, as the keyboard reaches it. */
const BUTTON = 'button, a, [tabindex="0"]';
/** What is chosen by a press. */
const CHOICE = '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]';

/**
 * Ignores the second press of a double click on another screen than the first one, where it would press what nobody has
 * read yet, or select all texts. It only counts for the button, or the text, that the first press met. As long as that is
 * still in its place, a press beside it counts as another first one: phones take two quick taps on neighbours for a double
 * tap. A third press counts again, as the user means it.
 */
function ignoreStrayClicks() {
  let first: {element: Element; x: number; y: number} | undefined;
  let count = 0;
  let isStray = false;
  const hasMet = (element: Element | null) => Boolean(first?.element.contains(element));

  const onMouseDown = (event: MouseEvent) => {
    const {detail, clientX: x, clientY: y} = event;
    const element = event.target as Element;
    count = detail < 2 ? 1 : count + 1;
    isStray = count === 2 && !hasMet(element);
    if (isStray && first && hasMet(document.elementFromPoint(first.x, first.y))) {
      isStray = false;
      count = 1;
    }
    if (count === 1) first = {element: element.closest(BUTTON) ?? element, x, y};
    if (isStray) event.preventDefault();
  };
  const onClick = (event: MouseEvent) => {
    // The keyboard clicks without a mouse.
    if (!isStray || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // A press that selects text is dropped, also where the mouse only slips on a label. Of a double click on an option, the
  // second press has to be dropped: it would undo the choice.
  const onSelectStart = (event: Event) => {
    const {target} = event;
    const element = target instanceof Element ? target : (target as Node).parentElement;
    if (count > 1 || !element?.closest(CHOICE)) return;
    event.preventDefault();
    // As long as another text is selected, a double click selects none.
    getSelection()?.removeAllRanges();
  };
  document.addEventListener('mousedown', onMouseDown, {capture: true});
  document.addEventListener('click', onClick, {capture: true});
  document.addEventListener('selectstart', onSelectStart, {capture: true});
}

/**
 * Ignores the repeated presses of Enter while it is held down, once the focus has moved: the first press may have given it
 * back to another button.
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

/** Keeps a quick second press from acting on a screen that the first one has just opened. */
export const guardDoubleClicks = () => {
  ignoreStrayClicks();
  ignoreHeldEnter();
};
