import {normalize} from '@/core/scaling';

/** The default corner radius, used by buttons, inputs, cards, dialogs and others. */
export const BORDER_RADIUS = normalize(5);
