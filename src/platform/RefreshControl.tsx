export {RefreshControl} from 'react-native';

/** Height of the reload button above a scroll view. Only browsers have this button. */
export const RELOAD_BUTTON_HEIGHT = 0;
