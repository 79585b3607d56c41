import {ButtonView} from '@/components/buttons/ButtonView';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {firstRoute} from '@/core/session/profile';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * A button to the home screen, for screens that failed to load or render. Opens another screen for users who can't open
 * the home screen yet, such as the sign-in or the consent screen.
 */
export const HomeButton = () => (
  <ButtonView
    title="กลับหน้าหลัก"
    width={normalize(140)}
    onPress={() => dispatch(sessionStore.returnToken ? firstRoute(sessionStore) : 'Login')}
  />
);
