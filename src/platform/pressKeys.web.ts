import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** CSS selectors by key: the elements that the key should press, but doesn't in React Native Web. */
const pressed: Readonly<Record<string, string | undefined>> = {
  // React Native Web only lets the space bar press buttons. On these elements, it would scroll the page.
  ' ': '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]',
  // React Native Web leaves Enter on links to the browser, which only supports `<a>` elements.
  Enter: '[role=link]:not(a)',
};

/**
 * Lets the space bar and the Enter key press elements on which React Native Web doesn't support them. React Native
 * Web's elements stop some key events, so this listener has to run before theirs.
 */
export const enableKeyPresses = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const {key, repeat, isComposing} = event;
      // Lets text boxes handle Enter on phones. Some phone keyboards treat each word as a composition, during which
      // React Native Web ignores the key.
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
