/**
 * Hides from the app that a field loses the focus when the user switches to another window, and regains it when they
 * return. Otherwise, a half-typed amount would be selected on their return, and the next digit would replace it.
 */
export function keepFocusAcrossWindows() {
  /** The field that had the focus when the user left the window. */
  let activeField: EventTarget | null = null;
  const onFocusOut = (event: FocusEvent) => {
    if (document.activeElement !== event.target) return;
    activeField = event.target;
    event.stopPropagation();
  };
  const onFocusIn = (event: FocusEvent) => {
    if (activeField === event.target) event.stopPropagation();
    activeField = null;
  };
  // Sends the hidden event after all if the app has moved the focus in the meantime, for example to a dialog. Browsers
  // send `focus` to the window before they send `focusin`, so `activeField` is still set.
  const onReturn = () => {
    const field = activeField;
    if (!field || field === document.activeElement) return;
    activeField = null;
    field.dispatchEvent(new FocusEvent('focusout', {bubbles: true}));
  };
  window.addEventListener('focusout', onFocusOut, {capture: true});
  window.addEventListener('focusin', onFocusIn, {capture: true});
  window.addEventListener('focus', onReturn);
}
