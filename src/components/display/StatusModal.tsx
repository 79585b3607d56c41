import {StatusBar} from 'react-native';

/** Keeps the signs on the device's status bar readable over the dark ground of the dialog or sheet that holds it. */
export const StatusModal = () => <StatusBar barStyle="light-content" />;
