/*
 * Binds the shared server form screen to the `home` settings.
 */
import {home} from './lines/home';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(home);
