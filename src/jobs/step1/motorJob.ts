import {sexOption} from '@/constants/options';
import {toList} from '@/core/forms/given';
import {scannedAddressKeys, scannedAnswersPatch, scannedPersonKeys} from '@/core/forms/scannedAnswersPatch';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {ScannedDocument} from '@/core/records/account';
import type {NamedDriver} from '@/core/records/job';
import {addressLists, addressPatch} from '@/forms/fields/address';
import {filterPersonTitles, juristicPerson} from '@/forms/fields/holderTypes';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {anotherAddress, deliveryPatchFromProfileIfEmpty} from '../address/deliveryAddress';
import type {Step1Answers} from '../formAnswers';
import {allowedBirthYears} from './namedDrivers';
import {holderPatchForNewType, initialHolderAnswers, type PaidJob, rememberDataBeforeIdCardScan} from './policyHolder';

/** A paid motor job, with the drivers that its plan names. */
export interface PaidMotorJob extends PaidJob {
  drivers: readonly NamedDriver[];
}

/** Returns the initial answers of the form for motor jobs. */
export function initialMotorJobAnswers(job: PaidMotorJob): Step1Answers {
  const {record, drivers, lists} = job;
  const years = toList(lists.data_year);
  return {
    ...initialHolderAnswers(job),
    carprovince: record.carprovince ?? '',
    // `undefined` makes the engine number optional, but an empty string doesn't.
    id_motor1: record.id_motor1 ?? undefined,
    id_motor2: record.id_motor2 ?? undefined,
    drivers,
    data_person_title: filterPersonTitles(lists.data_title),
    data_sex: sexOption,
    ...Object.fromEntries(drivers.map((driver) => [`data_driver${driver.idx}_year`, allowedBirthYears(driver, years)])),
  };
}

/** Returns how a new answer changes the form. For example, a new postcode also changes the district. */
export function motorJobPatch(change: FieldChange, job: PaidMotorJob, answers: Step1Answers): Step1Answers | undefined {
  const {ref, value} = change;
  switch (ref) {
    case 'type_holder':
      return holderPatchForNewType(value, job, answers);
    case 'id_motor1':
    case 'id_motor2':
      // Keeps a single dash, which the registration book of a trailer contains instead of an engine number.
      return {[ref]: value === '-' ? value : convertFormatToStr(value).toUpperCase()};
    case 'sendtype':
      return value === anotherAddress ? deliveryPatchFromProfileIfEmpty('address_new', answers, job.table) : undefined;
    default:
      return addressPatch(job.table, change, answers);
  }
}

const places = ['province', 'amphoe', 'district', 'zipcode'] as const;

/** Returns the answers that change when a document has been scanned. */
export function scannedDocumentPatch(scanned: ScannedDocument, {table}: PaidJob, answers: Step1Answers): Step1Answers {
  if (answers.type_holder === juristicPerson) {
    // The ID card belongs to the person who signs for the company, so its data is ignored.
    const ignoredKeys: readonly string[] = [...scannedPersonKeys, ...scannedAddressKeys];
    const carData = Object.entries(scanned).filter(([key]) => !ignoredKeys.includes(key));
    return scannedAnswersPatch(Object.fromEntries(carData), answers);
  }
  const change = scannedAnswersPatch(scanned, answers);

  // Fills in a missing postcode or place if the rest of the address leaves only one possibility. ID cards show no
  // postcode.
  const changedAnswers = {...answers, ...change};
  const matchingRows = table.filter((row) =>
    places.every((key) => !changedAnswers[key] || String(row[key]) === String(changedAnswers[key])),
  );
  for (const key of places)
    if (!changedAnswers[key] && uniqueKey(key, matchingRows).length === 1) change[key] = String(matchingRows[0][key]);
  return rememberDataBeforeIdCardScan({...change, ...addressLists(table, {...answers, ...change})}, answers);
}
