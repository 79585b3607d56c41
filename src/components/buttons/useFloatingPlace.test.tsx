/*
 * Renders each floating button with a lower inset of 34 and checks that its root is placed
 * absolutely, with the inset added to its usual distance from the bottom.
 */
import {render, screen} from '@testing-library/react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {normalize} from '@/core/scaling';
import {ButtonAdd} from './ButtonAdd';
import {ButtonFilterDate} from './ButtonFilterDate';
import {ButtonLine} from './ButtonLine';

test.each(Object.entries({ButtonAdd, ButtonFilterDate, ButtonLine}))('%s floats above the gesture bar', (_, Button) => {
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 34, left: 0}}>
      <Button />
    </SafeAreaInsetsContext>,
  );
  // Without the added 34, the button would reach into the gesture bar's area.
  expect(screen.root).toHaveStyle({position: 'absolute', bottom: normalize(30) + 34});
});
