/*
 * Binds the shared server form screen to the `health` settings.
 */
import {health} from './lines/health';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(health);
