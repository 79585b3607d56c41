import {ButtonView} from '@/components/buttons/ButtonView';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {firstRoute} from '@/core/session/profile';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * A button for screens that failed to load or render. Opens the home screen, or the sign-in or consent screen if the
 * user has to complete it first.
 */
export const HomeButton = () => (
  <ButtonView
    title="กลับหน้าหลัก"
    width={normalize(140)}
    onPress={() => dispatch(sessionStore.returnToken ? firstRoute(sessionStore) : 'Login')}
  />
);
