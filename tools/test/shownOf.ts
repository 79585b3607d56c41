import {screen} from '@testing-library/react-native';

type Text = string | RegExp;

/** Those of some texts that are on show, in the order asked for. One that stands there twice is given twice. */
export const shownOf = (...texts: Text[]): Text[] =>
  texts.flatMap((text) => screen.queryAllByText(text).map(() => text));
