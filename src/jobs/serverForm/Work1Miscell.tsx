/*
 * Binds the shared server form screen to the `miscell` settings.
 */
import {miscell} from './lines/miscell';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(miscell);
