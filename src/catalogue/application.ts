/**
 * The application and search forms that the mock server serves. The forms for manually entered quotations are in
 * `keyIn.ts`.
 */

export {FORM_PA_ANC, FORM_PA_BKI, FORM_PA_KPI} from './accident/allianzBangkokKrungthai';
export {FORM_PA_AXA, FORM_PA_MSIG} from './accident/axaMsig';
export {FORM_PA_CHUBB} from './accident/chubb';
export {FORM_PA_DEFAULT} from './accident/default';
export {FORM_PA_JP, FORM_PA_SJNK, FORM_PA_TPB} from './accident/jaymartSompoPaiboon';
export {FORM_PA_LMG} from './accident/lmg';
export {FORM_PA_MTI} from './accident/muangThai';
export {FORM_PA_ABI, FORM_PA_TMW} from './accident/thaisriAioi';
export {FORM_PA_SMD, FORM_PA_TIP} from './accident/tokioDhipaya';
export {FORM_PA_VIB_1, FORM_PA_VIB_2} from './accident/viriyah';
export {FORM_HEALTH} from './health/bangkok';
export {FORM_DEFAULT, FORM_HEALTH_DEFAULT} from './health/generic';
export {FORM_HEALTH_LMG} from './health/lmg';
export {FORM_HEALTH_MTI, FORM_HEALTH_MTI3} from './health/muangThai';
export {FORM_HEALTH_NKI} from './health/navakij';
export {FORM_HEALTH_TMW} from './health/thaisri';
export {FORM_HEALTH_VIB} from './health/viriyah';
export {FORM_HOME_ABI, FORM_HOME_ABI_SME} from './home/aioi';
export {FORM_HOME_BKI, FORM_HOME_BKI_SME} from './home/bangkok';
export {FORM_HOME_CHUBB, FORM_HOME_DEV} from './home/chubb';
export {FORM_HOME_DEFAULT} from './home/default';
export {FORM_HOME_MSIG} from './home/msig';
export {FORM_HOME_TMW} from './home/thaisri';
export {
  FORM_SEARCH_HEALTH,
  FORM_SEARCH_HOME,
  FORM_SEARCH_MISCELL,
  FORM_SEARCH_PA,
  FORM_SEARCH_TRAVEL,
} from './search';
export {FORM_DEFAULT_TRANS, FORM_TRANS_BKI, FORM_TRANS_NSI} from './transport';
export {FORM_TRAVEL_AXA, FORM_TRAVEL_AXA_OUTBOUND, FORM_TRAVEL_DEFAULT} from './travel';
