import {normalize} from '@/core/scaling';

/** The corner radius of buttons, cards, list rows, sheets and dialogs. */
export const BORDER_RADIUS = normalize(5);
