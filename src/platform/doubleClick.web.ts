/** What can be pressed, as the keyboard reaches it. */
const BUTTON = 'button, a, [tabindex="0"]';

/**
 * The second press of a double click may meet another screen than the first one, where it would press what nobody has read
 * yet, or select all texts. It counts only for the button, or the text, that the first one met. A third one counts again:
 * the user means it.
 */
export const guardDoubleClicks = () => {
  let pressed: Element | null = null;
  const isStray = ({detail, target}: MouseEvent) => detail === 2 && !pressed?.contains(target as Element);
  const onMouseDown = (event: MouseEvent) => {
    const element = event.target as Element;
    if (event.detail < 2) pressed = element.closest(BUTTON) ?? element;
    if (isStray(event)) event.preventDefault();
  };
  const onClick = (event: MouseEvent) => {
    if (!isStray(event)) return;
    event.preventDefault();
    event.stopPropagation();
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
  document.addEventListener('keydown', onKeyDown, {capture: true});
  document.addEventListener('keyup', onKeyUp, {capture: true});
};
