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

const BANGKOK = 'กรุงเทพมหานคร';

export const needsSignature = ({need_form_agent, signature}: AgentForm) => Boolean(need_form_agent && !signature);

export const needsProvince = ({province_cur}: AgentForm) => !province_cur;

export const needsDistrict = (form: AgentForm, {province}: AgentAnswers) =>
  Boolean(form.need_khet && !form.khet_cur) || (needsProvince(form) && province === BANGKOK);

/** Only Bangkok has districts to choose from. */
export const chooseProvince = (answers: AgentAnswers, province: string): AgentAnswers => ({
  ...answers,
  province,
  district: province === BANGKOK ? answers.district : '',
});

/** Whether the answers can be sent. */
export function isComplete(form: AgentForm, {province, district, isDrawn}: AgentAnswers) {
  if (needsProvince(form)) {
    const isPlaceKnown = province === BANGKOK ? district !== '' : province !== '';
    return isPlaceKnown && (isDrawn || !needsSignature(form));
  }
  if (needsSignature(form)) return isDrawn;
  return Boolean(form.need_form_agent || form.khet_cur || !form.need_khet || district);
}

/** The parts of the profile that were asked for. */
export const placeAnswers = (form: AgentForm, {province, district}: AgentAnswers) => ({
  province_cur: province || undefined,
  area_cur: form.need_khet || province === BANGKOK ? district || undefined : undefined,
});
