// Helper functions and device services, listed in one module. Import them from their own files, as this module loads
// all of them.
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
export {checkTeleSale, getLinkContractIns} from './lib/account/customerCode';
export {checkCurrentIns, checkDiffVersion} from './lib/account/homeChecks';
export {getLineGroup} from './lib/account/salesContact';
export {animationSlide} from './lib/animationSlide';
export {afterDay4, calOverWarrantyCovid, calOverWarrantyNew, footerWarranty} from './lib/dates/coverDates';
export {getTime, is2day, isToday, setFormatDateTime} from './lib/dates/dates';
export {checkOverInstall, checkOverTime, getOverTime} from './lib/dates/dueDates';
export {checkHoliday, textWarning} from './lib/dates/holidayCheck';
export {getMonthInChinese, getMonthInEnglish, getMonthInThailand} from './lib/dates/monthNames';
export {calWeekNum} from './lib/dates/weeks';
export {fileType, findTypeFile, isImage, objToformData} from './lib/files';
export {getFlow, getFlowInvert} from './lib/jobs/flows';
export {
  constantDetailFollowIns,
  constantFollowIns,
  constantHistoryCom,
  constantTypeIns,
  IconTypeIns,
} from './lib/jobs/insuranceTypes';
export {getAccPrice, getNonForm} from './lib/jobs/nonMotorRows';
export {openEMS, openEmsTracking} from './lib/jobs/parcels';
export {returnStatus, returnStatusCom} from './lib/jobs/status';
export {setFormatTimeline} from './lib/jobs/timeline';
export {findAddon, findBrandKey, objAddressNew} from './lib/motor/answers';
export {calAmount, calAmountTaxi, calInstallment, calInstallmentSpecial} from './lib/payment/instalments';
export {
  addAmount,
  amountBeforeVat,
  amountNonVat,
  cleanAmount,
  comTop,
  getTypePay,
  getTypePayCredit,
  getTypePayNon,
} from './lib/payment/money';
export {getDetailRender, zeroEdit} from './lib/payment/qrText';
export {winIndex} from './lib/sales/winIndex';
export {convertFormatToStr, convertStrToFormat, textCheckFormat, to2Digit} from './lib/text/formats';
export {fullname, removeChar, returnStr, uniqueKey} from './lib/text/text';
export {normalize, scale, verticalScale} from './scaling';
