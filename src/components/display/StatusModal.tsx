import {StatusBar} from 'react-native';

/** Darkens the device's status bar while the dialog or sheet that holds it is shown. */
export const StatusModal = () => <StatusBar translucent barStyle="light-content" backgroundColor="rgba(0,0,0,0.7)" />;
