import {StatusBar} from 'react-native';

/** Makes the icons of the status bar white while a dialog or sheet with a dimmed background is open. */
export const StatusModal = () => <StatusBar barStyle="light-content" />;
