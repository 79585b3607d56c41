/*
 * Binds the shared server form screen to the `accident` settings.
 */
import {accident} from './lines/accident';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(accident);
