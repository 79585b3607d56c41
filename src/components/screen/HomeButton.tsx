import {ButtonView} from '@/components/buttons/ButtonView';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {firstRoute} from '@/core/session/profile';
import {sessionStore} from '@/core/session/sessionStore';

/** The way out of a screen that can't be shown. Whoever still has to consent gets no further than there. */
export const HomeButton = () => (
  <ButtonView
    title="กลับหน้าหลัก"
    width={normalize(140)}
    onPress={() => dispatch(sessionStore.returnToken ? firstRoute(sessionStore) : 'Login')}
  />
);
