import {fireEvent, screen} from '@testing-library/react-native';
import {Component} from 'react';

/** The image data that the mocked `Svg` component returns for every signature. */
export const PICTURE = 'iVBORw0K';

/** A mock of the SVG library: `jest.mock('react-native-svg', () => require('@test/signaturePad').svg)`. */
export const svg = {
  ...jest.requireActual('react-native-svg'),
  __esModule: true,
  default: class extends Component {
    toDataURL = (callback: (base64: string) => void) => callback(PICTURE);
    override render = () => null;
  },
};

/**
 * Draws on the open signature pad. Returns whether the pad keeps the touch, so that a list around it doesn't scroll.
 */
export const scrawl = () => {
  const pad = screen.getByLabelText('ลายมือชื่อ');
  const touch = {identifier: 0, locationX: 20, locationY: 20, pageX: 20, pageY: 20};
  const event = {nativeEvent: {...touch, changedTouches: [touch]}};
  const isKept = fireEvent(pad, 'responderGrant', event);
  fireEvent(pad, 'responderStart', event);
  return isKept;
};
