import {screen} from '@testing-library/react-native';

type Text = string | RegExp;

/**
 * Returns which of the given texts are displayed, in the given order. A text that is displayed twice is returned twice.
 */
export const shownOf = (...texts: Text[]): Text[] =>
  texts.flatMap((text) => screen.queryAllByText(text).map(() => text));
