import {toList} from '@/core/forms/given';
import {birthDate} from '@/core/lib/dates/birthDate';
import {sexName} from '@/core/lib/life/sex';
import type {
  IssuedLifeQuotation,
  LifeCover,
  LifePackageChoice,
  LifeQuotationItem,
  LifeQuotationRequest,
  SaveLifePlanRequest,
  SentLifeCover,
} from '@/core/records/life';

/** The insured's name and phone number, with the field names of the quotation. */
export type Assured = Pick<LifeQuotationItem, 'assuredTitle' | 'assuredName' | 'assuredLastname' | 'assuredTel'>;

/** Returns the insured's name and phone number. Trims the names, as phones add a space after suggested words. */
export const parseAssured = ({assuredTitle, assuredName, assuredLastname, assuredTel}: Assured): Assured => ({
  assuredTitle,
  assuredTel,
  assuredName: assuredName.trim(),
  assuredLastname: assuredLastname.trim(),
});

/** Returns the request body that issues a quotation. */
export const lifeQuotationBody = ({DetailObj}: LifePackageChoice, assured: Assured): LifeQuotationRequest => ({
  ...DetailObj,
  name: assured.assuredName,
  lastname: assured.assuredLastname,
  tel: assured.assuredTel,
  title: assured.assuredTitle,
  age: String(DetailObj.age),
});

const savedRider = ({option, name_package, premium}: LifeCover): SentLifeCover => ({
  option,
  name_package,
  premium: String(premium),
});

/**
 * Returns the request body that saves an issued quotation. Omits the insurer's logo, which the server knows, and the
 * total premium, which the server calculates.
 */
function savedPlanBody(quotationBody: LifeQuotationRequest, quo_num: string): SaveLifePlanRequest {
  const {total_premium: _, birth_day, birth_month, birth_year, ...body} = quotationBody;
  const {logo_path: __, company: ___, ...main} = quotationBody.main;
  return {
    ...body,
    quo_num,
    main,
    additional: toList<LifeCover>(quotationBody.additional).map(savedRider),
    birthDate: birthDate({birth_day, birth_month, birth_year}),
  };
}

/** Returns the issued quotation as the following screens expect it. */
export function lifeQuotationItem(
  choice: LifePackageChoice,
  assured: Assured,
  PDFObj: LifeQuotationRequest,
  {url, quo_num, filename}: IssuedLifeQuotation,
): LifeQuotationItem {
  const {age, sex} = choice.DetailObj;
  const fullName = `${assured.assuredName} ${assured.assuredLastname}`;
  return {
    ...choice,
    ...assured,
    // Replaces the name in `choice`, as the user may have corrected it before issuing the quotation.
    fullName,
    assuredNameLastname: fullName,
    gender: sexName(sex),
    age,
    PDFObj,
    quo_url: url,
    quo_num,
    filename,
    name: assured.assuredName,
    SaveOBJ: savedPlanBody(PDFObj, quo_num),
  };
}
