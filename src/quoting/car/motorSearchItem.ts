/*
 * Maps the form's answers and the labels of the chosen car, not their ids, to the fields of a
 * price request.
 */
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {MotorCheckItem} from '@/core/records/car';
import type {ChosenCar} from './carChoice';
import {type ConfirmAnswers, NO_TAXI_ADDON} from './carConfirm';

/** Returns the selected car and cover in the format of the price request. */
export function motorSearchItem(car: ChosenCar, answers: ConfirmAnswers): MotorCheckItem {
  // "ชั้น 1 ซ่อมห้าง" becomes type "1" and repair type "ซ่อมห้าง". A class without a space, as for
  // compulsory cover, leaves `repair_type` undefined.
  const [type, repair_type] = answers.type.replace('ชั้น ', '').split(' ');
  return {
    cuscode: answers.cuscode,
    addon: answers.addon === NO_TAXI_ADDON ? NO_TAXI_ADDON.trim() : answers.addon,
    selectprovince_car: answers.carprovince,
    camera: answers.camera,
    brand: car.brand_text,
    year: car.year_text,
    series: car.serie_text,
    subseries: car.subserie_text,
    assured_insurance_capital1: convertFormatToStr(answers.assured_insurance_capital1),
    idcar: answers.no_car,
    type,
    repair_type,
    year_warranty: answers.year_warranty,
    chanel_buy: answers.chanel_buy,
    brand_icon: car.icon,
    includeCustomizeKPI: true,
  };
}
