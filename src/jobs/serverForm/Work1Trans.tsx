/*
 * Binds the shared server form screen to the `trans` settings.
 */
import {trans} from './lines/trans';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(trans);
