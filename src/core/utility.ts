// One import point for all calculations and device services. Nothing in the app's own code uses it: a screen imports
// the file that it needs, so that it loads nothing else.
export {delay} from './clock';
export {checkBiometrics} from './device/biometrics';
export {onPickSinglePDF} from './device/documents';
export {saveToCameraRoll} from './device/gallery';
export {checkPermission, checkPermissionCamera, checkPermissionLocation} from './device/permissions';
export {onPickerCamera, onPickerPicture} from './device/pictures';
export {onStampWaterMark} from './device/watermark';
export {editFunction} from './forms/editFunction';
export {isEmpty} from './forms/empty';
export {getRefbyForm, getRefFromObject, getValuebyForm} from './forms/flatForm';
export {onSubmitEditing} from './forms/onSubmitEditing';
export {questinEvent} from './forms/questinEvent';
export {checkRule, getCalInsbyAPIForm, getRefbyAPIForm, getValuebyFormAPI} from './forms/sectionedForm';
export {calInsHome} from './forms/sumInsured';
export {animationSlide} from './lib/animationSlide';
export {findAddon, findBrandKey, objAddressNew} from './lib/answers';
export {afterDay4, calOverWarrantyCovid, calOverWarrantyNew, footerWarranty} from './lib/coverDates';
export {checkTeleSale, getLinkContractIns} from './lib/customerCode';
export {getTime, is2day, isToday, setFormatDateTime} from './lib/dates';
export {checkOverInstall, checkOverTime, getOverTime} from './lib/dueDates';
export {fileType, findTypeFile, isImage, objToformData} from './lib/files';
export {getFlow, getFlowInvert} from './lib/flows';
export {convertFormatToStr, convertStrToFormat, textCheckFormat, to2Digit} from './lib/formats';
export {checkHoliday, textWarning} from './lib/holidayCheck';
export {checkCurrentIns, checkDiffVersion} from './lib/homeChecks';
export {calAmount, calAmountTaxi, calInstallment, calInstallmentSpecial} from './lib/instalments';
export {
  constantDetailFollowIns,
  constantFollowIns,
  constantHistoryCom,
  constantTypeIns,
  IconTypeIns,
} from './lib/insuranceTypes';
export {
  addAmount,
  amountBeforeVat,
  amountNonVat,
  cleanAmount,
  comTop,
  getTypePay,
  getTypePayCredit,
  getTypePayNon,
} from './lib/money';
export {getMonthInChinese, getMonthInEnglish, getMonthInThailand} from './lib/monthNames';
export {getAccPrice, getNonForm} from './lib/nonMotorRows';
export {openEMS, openEmsTracking} from './lib/parcels';
export {getDetailRender, zeroEdit} from './lib/qrText';
export {getLineGroup} from './lib/salesContact';
export {returnStatus, returnStatusCom} from './lib/status';
export {fullname, removeChar, returnStr, uniqueKey} from './lib/text';
export {setFormatTimeline} from './lib/timeline';
export {calWeekNum} from './lib/weeks';
export {winIndex} from './lib/winIndex';
export {normalize, scale, verticalScale} from './scaling';
