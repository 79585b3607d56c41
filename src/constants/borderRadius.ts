import {normalize} from '@/core/scaling';

/** The default corner radius, for example of buttons, inputs, cards and dialogs. */
export const BORDER_RADIUS = normalize(5);
