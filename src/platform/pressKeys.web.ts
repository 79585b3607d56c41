import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** CSS selectors of the elements that each key should press, in addition to those that React Native Web supports. */
const pressed: Readonly<Record<string, string | undefined>> = {
  // React Native Web only supports the space bar on buttons. On these elements, it would scroll the page.
  ' ': '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]',
  // For Enter on links, React Native Web relies on the browser, which only supports `<a>` elements.
  Enter: '[role=link]:not(a)',
};

/**
 * Adds key presses that React Native Web doesn't support. Its elements stop some key events, so this listener has to
 * run before theirs.
 */
export const enableKeyPresses = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const {key, repeat, isComposing} = event;
      // Some phone keyboards treat each word as a composition. React Native Web's text boxes ignore Enter during a
      // composition, so `isComposing` is overridden.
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
