import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** What is pressed with which key, like a button. */
const pressed: Readonly<Record<string, string | undefined>> = {
  // The platform's elements take it only as buttons. On others it would scroll the page.
  ' ': '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]',
  // They leave it to the browser, which opens only what is a link to it, too.
  Enter: '[role=link]:not(a)',
};

/** Makes up for what the platform's elements leave out. They keep some keys to themselves, so this comes before them. */
export const enableKeyPresses = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const {key, repeat, isComposing} = event;
      // The keyboards of phones compose every word. With the Enter key it's complete, but a text box would pass over that.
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
