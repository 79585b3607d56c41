import {frozen} from '@/core/frozen';

export interface DialogSettings {
  /** Delay before the dialog opens, in milliseconds. Opens at once by default. */
  delay?: number;
  /** Whether the user can close the dialog by pressing outside it. */
  closesOnOutsidePress?: boolean;
  /** Whether the user can close the dialog with the back button, or with Escape in a browser. */
  closesOnBack?: boolean;
  /** Opening animation, see `ModalFrame`. Fades in by default. */
  animation?: 'late' | 'right';
  /**
   * Renders the dialog without `StatusModal`. This makes no visible difference, as `Overlay` also turns the icons of the
   * status bar white.
   */
  untinted?: boolean;
}

const dismissable = {closesOnOutsidePress: true, closesOnBack: true} as const;
const quietSettings = {animation: 'late', closesOnOutsidePress: true, untinted: true} as const;

/** How each dialog opens, and whether users can close it with the back button or by pressing outside it. */
export const dialogSettings = frozen({
  ModalAlert: dismissable,
  ModalCloseApp: {},
  ModalPreview: {untinted: true},
  ModalViewImage: {closesOnOutsidePress: true, untinted: true},
  ModalwarningSubMit: dismissable,
  ModalCheckPrice: dismissable,
  ModalEventDetail: dismissable,
  ModalManuallyCapture: quietSettings,
  ModalMap: quietSettings,
  ModalgetReward: {},
  Modalwarning: {},
  ModalTutorial: {delay: 500},
  ModalForceLogin: {},
  ModalBacklist: {},
  ModalBiometrics: {delay: 500},
  ModalFormAgent: {},
  ModalUpdate: {},
  ModalWelcome: {delay: 500},
  ModalGuideline: {delay: 500},
  ModalB2C: {delay: 500, ...dismissable},
  ModalBoardcast: {},
  ModalCoupon: {},
  ModalwarningIns: {},
  ModalVerifyIdentify: {delay: 500},
  ModalPolicy: {delay: 200},
  ModalListContact: {animation: 'late', closesOnOutsidePress: true},
  ModalLineContact: {},
  ModalContact: {},
  ModalContactLife: {animation: 'late', closesOnOutsidePress: true},
  ModalContactStaff: {animation: 'late', closesOnOutsidePress: true},
  ModalSuccess: {delay: 500},
  ModalPromotion: {delay: 500, closesOnOutsidePress: true},
  ModalPromotionCar: {delay: 100, closesOnOutsidePress: true},
  ModalConfirmIns: dismissable,
  ModalConfirmCoupon: {},
  ModalWarnPayment: {},
  ModalDiscount: dismissable,
  ModalQuestions: {closesOnOutsidePress: true, untinted: true},
  ShowDiscountModal: {closesOnOutsidePress: true, untinted: true},
  FilterModal: {...dismissable, animation: 'right', untinted: true},
  FilterNonmotorAutoModal: {...dismissable, animation: 'right'},
  ModalLifeCompanyFilter: quietSettings,
  ModalLifeTypeFilter: quietSettings,
  ModalLifeDetail: quietSettings,
  ModalInsuranceSum: {...quietSettings, closesOnBack: true},
  ModalLifeSign: {...quietSettings, closesOnBack: true},
  ModalNonSign: {...quietSettings, closesOnBack: true},
  ModalForm: quietSettings,
  ModalInvite: dismissable,
  ModalCommission: dismissable,
  ModalAgent: dismissable,
  ModalPromotionCarInfo: {delay: 100, closesOnOutsidePress: true},
  ModalSharedLink: dismissable,
} satisfies Record<string, DialogSettings>);

export type DialogName = keyof typeof dialogSettings;
