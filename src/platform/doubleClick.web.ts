/**
 * The second press of a double click may meet another screen than the first one, where it would select all texts. A
 * double click on one element selects its word as ever.
 */
export const keepFromSelecting = () => {
  let pressed: EventTarget | null = null;
  document.addEventListener('mousedown', (event) => {
    if (event.detail > 1 && event.target !== pressed) event.preventDefault();
    pressed = event.target;
  });
};
