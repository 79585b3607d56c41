import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** Elements that each key should press, as it does with buttons. */
const pressed: Readonly<Record<string, string | undefined>> = {
  // The platform's elements only support the space bar on buttons. On these elements, it would scroll the page.
  ' ': '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]',
  // The platform's elements leave Enter on links to the browser, which only opens `<a>` elements.
  Enter: '[role=link]:not(a)',
};

/**
 * Adds key presses that the platform's elements don't support. These elements stop some key events, so this listener
 * has to run before theirs.
 */
export const enableKeyPresses = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const {key, repeat, isComposing} = event;
      // Phone keyboards compose every word. The Enter key completes the word, but a text box would ignore the key.
      if (key === 'Enter' && isComposing && !hasPhysicalKeyboard())
        Object.defineProperty(event, 'isComposing', {value: false});
      const element = event.target as HTMLElement;
      if (!pressed[key] || !element.matches(pressed[key])) return;
      event.preventDefault();
      event.stopPropagation();
      if (!repeat) element.click();
    },
    {capture: true},
  );
