/*
 * Binds the shared server form screen to the `travel` settings.
 */
import {travel} from './lines/travel';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(travel);
