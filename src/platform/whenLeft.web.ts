/** Browsers end no page that is in use. */
export const whenLeft = (_listener: () => unknown) => {};
