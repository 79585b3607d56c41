/** A browser takes `aria-selected` from tabs and the options of a list box only. */
export const ariaPresent = (isPresent?: boolean) => ({'aria-current': isPresent});
