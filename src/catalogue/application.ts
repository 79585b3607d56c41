/** The application and search forms. The stand-in serves them; it has no window whose size the key-in forms ask for. */
export {FORM_HEALTH} from './health/bangkok';
export {FORM_DEFAULT, FORM_HEALTH_DEFAULT} from './health/generic';
export {FORM_HEALTH_LMG} from './health/lmg';
export {FORM_HEALTH_MTI, FORM_HEALTH_MTI3} from './health/muangThai';
export {FORM_HEALTH_NKI} from './health/navakij';
export {FORM_HEALTH_TMW} from './health/thaisri';
export {FORM_HEALTH_VIB} from './health/viriyah';
