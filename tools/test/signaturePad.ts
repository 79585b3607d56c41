import {fireEvent, screen} from '@testing-library/react-native';
import {Component} from 'react';

/** The picture that every drawing gives. */
export const PICTURE = 'iVBORw0K';

/** In place of the drawing library: `jest.mock('react-native-svg', () => require('@test/signaturePad').svg)`. */
export const svg = {
  ...jest.requireActual('react-native-svg'),
  __esModule: true,
  default: class extends Component {
    toDataURL = (callback: (base64: string) => void) => callback(PICTURE);
    override render = () => null;
  },
};

/** Draws into the open signature pad. */
export const scrawl = () => {
  const touch = {identifier: 0, locationX: 20, locationY: 20, pageX: 20, pageY: 20};
  const nativeEvent = {...touch, changedTouches: [touch]};
  for (const event of ['responderGrant', 'responderStart'])
    fireEvent(screen.getByLabelText('ลายมือชื่อ'), event, {nativeEvent});
};
