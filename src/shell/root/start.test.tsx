import {render, screen} from '@testing-library/react-native';
import {registerRootComponent} from 'expo';
import type {ComponentType} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {useAppFonts} from '@/platform/fonts';
import {start} from './start';

jest.mock('expo', () => ({registerRootComponent: jest.fn()}));
jest.mock('@/core/session/facilities', () => ({onStoredSessionChange: jest.fn()}));
jest.mock('@/platform/fonts', () => ({useAppFonts: jest.fn()}));
jest.mock('./Root', () => ({Root: () => null}));

test('the splash screen contains no text until the fonts have loaded', () => {
  jest.spyOn(sessionStore, 'initial').mockResolvedValue(undefined);
  start();
  const App = jest.mocked(registerRootComponent).mock.calls[0][0] as ComponentType;
  jest.mocked(useAppFonts).mockReturnValue(false);
  render(<App />);
  expect(screen.queryByText(/\S/)).toBeNull();
});
