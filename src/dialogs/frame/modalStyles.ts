import {StyleSheet} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

const card = {
  flexShrink: 1,
  width: width * 0.95,
  alignSelf: 'center',
  paddingVertical: normalize(10),
  paddingHorizontal: normalize(16),
  borderRadius: BORDER_RADIUS,
  backgroundColor: '#fff',
} as const;
const success = {...card, minHeight: normalize(370)};
const coloured = {width: '100%', alignSelf: 'center', borderRadius: normalize(15)} as const;
const raised = {
  padding: 20,
  borderRadius: BORDER_RADIUS,
  backgroundColor: '#fff',
  boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
} as const;

/** Card and text styles for dialogs. */
export const styles = StyleSheet.create({
  /** The standard card. */
  content_warning: {...card, minHeight: normalize(300)},
  /** A taller card. */
  content_success: success,
  content_getReward: {...success, height: normalize(400)},
  /** The card that shows who recruited the user. */
  content_getReward2: {
    ...success,
    height: normalize(400),
    paddingHorizontal: 0,
    borderTopLeftRadius: normalize(60),
    borderBottomRightRadius: normalize(60),
  },
  content_commissionModal: coloured,
  content_agentCard: {...coloured, overflow: 'hidden'},
  /** The card that asks users to verify their identity. */
  content_veri: {...card, padding: 10, borderRadius: 20},
  /** The panel of a drawer. */
  content_filter: {
    width: '100%',
    height: '100%',
    paddingTop: normalize(50),
    paddingHorizontal: normalize(16),
    backgroundColor: '#fff',
  },
  containerLoad: {
    padding: normalize(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
  },
  modalView: raised,
  loadView: {...raised, margin: 20},
  centeredView: {flex: 1, alignItems: 'center', justifyContent: 'center', marginTop: 22},
  row: {width: '100%', flexDirection: 'row', justifyContent: 'space-between'},

  /** The text below a dialog's title. */
  text: {marginTop: normalize(4), fontSize: size.s20, color: color.gray_input, textAlign: 'center'},
  text_success: {marginTop: normalize(10), fontFamily: fontType.bold, fontSize: size.s26, textAlign: 'center'},
  text_noti: {fontFamily: fontType.bold, fontSize: normalize(20)},
  text_warning: {fontFamily: fontType.bold, fontSize: size.s26, color: color.gray, textAlign: 'center'},
  text_success_2: {fontFamily: fontType.bold, fontSize: size.s22, color: color.red_main, textAlign: 'center'},
  note: {marginTop: normalize(2), fontSize: size.input, textAlign: 'center'},
  close: {fontSize: size.s28, color: '#fff'},
  textLoad: {fontFamily: fontType.bold, fontSize: size.label, color: color.red_main},
  main_font: {fontFamily: fontType.medium, fontSize: normalize(18), color: color.gray_2},
  red_font: {fontFamily: fontType.medium, fontSize: normalize(18), color: color.red_main},
  textCom: {fontFamily: fontType.bold, fontSize: 50, color: '#fff'},
});
