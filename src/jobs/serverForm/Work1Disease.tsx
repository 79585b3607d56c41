/*
 * Binds the shared server form screen to the `disease` settings.
 */
import {disease} from './lines/disease';
import {serverFormScreen} from './ServerFormScreen';

export default serverFormScreen(disease);
