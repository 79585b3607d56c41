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
export const scrawl = () =>
  fireEvent(screen.getByLabelText('ลายมือชื่อ'), 'responderGrant', {nativeEvent: {locationX: 20, locationY: 20}});
