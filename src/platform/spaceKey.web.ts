/** What is pressed with the space bar, like a button. */
const PRESSED = ['radio', 'checkbox', 'switch', 'tab', 'menuitem'];

/** The platform's elements take the space bar only as buttons. On others it would scroll the page. */
export const pressWithSpace = () =>
  document.addEventListener('keydown', (event) => {
    const element = event.target as HTMLElement;
    if (event.key !== ' ' || !PRESSED.includes(element.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!event.repeat) element.click();
  });
