/** What the server lacks in an agent's profile, and the lists to choose from. */
export interface AgentForm {
  province_data: readonly {province: string}[];
  /** The districts of Bangkok. */
  amphoe_data: readonly {amphoe: string}[];
  province_cur?: string;
  khet_cur?: string;
  signature?: string;
  need_form_agent?: boolean;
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

// Nobody could answer what there is nothing to choose for.
export const needsProvince = ({province_cur, province_data}: AgentForm) => !province_cur && province_data.length > 0;

export const needsDistrict = (form: AgentForm, {province}: AgentAnswers) =>
  form.amphoe_data.length > 0 &&
  (Boolean(form.need_khet && !form.khet_cur) || (needsProvince(form) && province === BANGKOK));

/** Only Bangkok has districts to choose from. */
export const provinceAnswers = (answers: AgentAnswers, province: string): AgentAnswers => ({
  ...answers,
  province,
  district: province === BANGKOK ? answers.district : '',
});

/** Whether all that is asked for is answered. */
export const isComplete = (form: AgentForm, answers: AgentAnswers) =>
  (answers.isDrawn || !needsSignature(form)) &&
  (answers.province !== '' || !needsProvince(form)) &&
  (answers.district !== '' || !needsDistrict(form, answers));

/** The parts of the profile that were asked for. */
export const placeAnswers = (form: AgentForm, {province, district}: AgentAnswers) => ({
  province_cur: province || undefined,
  area_cur: form.need_khet || province === BANGKOK ? district || undefined : undefined,
});
