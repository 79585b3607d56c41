/** Data for the dialog that asks the user for missing profile data. */
export interface AgentForm {
  province_data: readonly {province: string}[];
  /** The districts of Bangkok. */
  amphoe_data: readonly {amphoe: string}[];
  /** The province in which the user works. */
  province_cur?: string;
  /** The district in which the user works. */
  khet_cur?: string;
  signature?: string;
  /** Whether a signature is required. */
  need_form_agent?: boolean;
  /** Whether the user works in Bangkok, but the district is unknown. */
  need_khet?: boolean;
}

export interface AgentAnswers {
  province: string;
  district: string;
  isDrawn: boolean;
}

export const noAnswers: AgentAnswers = {province: '', district: '', isDrawn: false};

const BANGKOK = 'กรุงเทพมหานคร';

export const needsSignature = ({need_form_agent, signature}: AgentForm) => Boolean(need_form_agent && !signature);

// A field without options isn't required, as the user couldn't fill it in.
export const needsProvince = ({province_cur, province_data}: AgentForm) => !province_cur && province_data.length > 0;

export const needsDistrict = (form: AgentForm, {province}: AgentAnswers) =>
  form.amphoe_data.length > 0 &&
  (Boolean(form.need_khet && !form.khet_cur) || (needsProvince(form) && province === BANGKOK));

/**
 * Returns the answers after the user has selected a province. Clears the district unless the province is Bangkok, as
 * only the districts of Bangkok can be selected.
 */
export const provinceAnswers = (answers: AgentAnswers, province: string): AgentAnswers => ({
  ...answers,
  province,
  district: province === BANGKOK ? answers.district : '',
});

/** Whether all required answers have been given. */
export const isAgentFormComplete = (form: AgentForm, answers: AgentAnswers) =>
  (answers.isDrawn || !needsSignature(form)) &&
  (answers.province !== '' || !needsProvince(form)) &&
  (answers.district !== '' || !needsDistrict(form, answers));

/** Returns the selected province and district as fields of the request that saves them. */
export const placeBody = (form: AgentForm, {province, district}: AgentAnswers) => ({
  province_cur: province || undefined,
  area_cur: form.need_khet || province === BANGKOK ? district || undefined : undefined,
});
