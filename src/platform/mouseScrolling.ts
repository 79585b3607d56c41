/** Only needed in browsers, for horizontal scrolling with a mouse. */
export const enableMouseScrolling = () => {};
