/** What can be pressed, as the keyboard reaches it. */
const BUTTON = 'button, a, [tabindex="0"]';
/** What is chosen by a press. */
const CHOICE = '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]';

/**
 * The second press of a double click may meet another screen than the first one, where it would press what nobody has read
 * yet, or select all texts. It counts only for the button, or the text, that the first one met. As long as that is still in
 * its place, a press beside it is another first one: phones count two quick taps on neighbours as a double one. A third one
 * counts again: the user means it.
 */
export const guardDoubleClicks = () => {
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
  // A press that marks text is dropped, also where the mouse only slips on a label. Of a double click on one choice the
  // second press has to be: it would take the choice back.
  const onSelectStart = (event: Event) => {
    const {target} = event;
    const element = target instanceof Element ? target : (target as Node).parentElement;
    if (count > 1 || !element?.closest(CHOICE)) return;
    event.preventDefault();
    // As long as another text is marked, a double click marks none.
    getSelection()?.removeAllRanges();
  };
  // Enter goes on pressing while it is held down, maybe on the button that got the focus back by the first press.
  let entered: EventTarget | null = null;
  const onKeyDown = (event: KeyboardEvent) => {
    if (!event.repeat) entered = event.target;
    if (event.key !== 'Enter' || event.target === entered) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const onKeyUp = () => {
    entered = null;
  };
  document.addEventListener('mousedown', onMouseDown, {capture: true});
  document.addEventListener('click', onClick, {capture: true});
  document.addEventListener('selectstart', onSelectStart, {capture: true});
  document.addEventListener('keydown', onKeyDown, {capture: true});
  document.addEventListener('keyup', onKeyUp, {capture: true});
};
