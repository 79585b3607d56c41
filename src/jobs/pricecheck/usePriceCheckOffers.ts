import {useState} from 'react';
import type {DisabledReason} from '@/components/buttons/NextButton';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useOnReopened} from '@/components/screen/useOnReopened';
import {useRequest} from '@/components/screen/useRequest';
import {findMissingByKeys} from '@/core/forms/missing';
import {getParams, route} from '@/core/navigation/navigate';
import type {PriceCheckAnswer, PriceCheckFlow} from '@/core/records/priceCheck';
import {sessionStore} from '@/core/session/sessionStore';
import {FormDraft} from '@/forms/fields/FormDraft';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {getChangedAnswers, useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {chanel} from '@/forms/jobs/smallForms';
import {ONLY_COMPULSORY_CLASS, parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {btn_prb_detail_code} from '@/forms/motor/quotation';
import {tooHighDiscountMessage} from '@/forms/motor/tooHighDiscountMessage';
import {useQuotationOptionsForm} from '@/forms/motor/useQuotationOptionsForm';
import {HIDDEN_INSTALMENTS, instalmentFields} from '@/forms/payment/useInstalmentTable';
import {
  fetchInsurerResponsesAndOptions,
  hasOfferedPrice,
  type InsurerResponses,
  issueQuotations,
} from './insurerResponses';
import type {OfferChoices} from './offerChoices';

/** Whether the form for the quotations lets the user change the class of cover. */
export const hasClassField = (flow: PriceCheckFlow) => flow !== 'NEW';

/** Returns why a class of cover has no instalment plans, or `undefined` if it has some. */
function noInstalmentsMessage(type_ins: string | undefined, flow: PriceCheckFlow) {
  if (parseCoverClass(type_ins).type) return undefined;
  if (type_ins === ONLY_COMPULSORY_CLASS) return `${ONLY_COMPULSORY_CLASS}ผ่อนชำระไม่ได้`;
  return hasClassField(flow)
    ? 'กรุณาเลือกประเภทประกันภัยก่อน จึงจะเลือกงวดผ่อนได้'
    : 'ไม่ทราบประเภทประกันภัย จึงแสดงงวดผ่อนไม่ได้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
}

/**
 * Returns the class of cover to select when the insurers' responses are loaded: that of the first response. A class
 * that the user has selected, or whose instalment plans are shown, is kept if the offers still allow it.
 */
function coverClassPatch(responses: readonly PriceCheckAnswer[], form: OfferChoices): OfferChoices {
  const isOffered = (coverClass?: string) =>
    responses.some((response) => hasOfferedPrice(response) && (response.type_ins || '') === coverClass);
  // Keeps the user's selection as long as an insurer still offers the class that was prefilled before
  // (`answeredClass`). If none does, the price may have changed, too.
  if (form.isClassChosen && isOffered(form.answeredClass)) return {};
  const keepsClass = form.show_ins === 'yes' && isOffered(form.type_ins);
  const type_ins = keepsClass ? form.type_ins : responses[0].type_ins || '';
  return {answeredClass: type_ins, type_ins, isClassChosen: false};
}

/**
 * When the first offers are loaded, preselects whether to add compulsory cover. Later offers don't change the
 * selection.
 * @param storedPrb what the user selected on an earlier visit to the screen
 */
function compulsoryCoverPatch(
  [first]: readonly PriceCheckAnswer[],
  form: OfferChoices,
  storedPrb?: string,
): OfferChoices {
  if (form.offers?.length) return {};
  const prefilledPrb = first.prb || 'yes';
  return {prefilledPrb, prb: storedPrb ?? prefilledPrb};
}

/** Returns what changes in the form when the insurers' responses are loaded. */
function responsePatch({responses, lists}: InsurerResponses, form: OfferChoices, storedPrb?: string): OfferChoices {
  const [{nocar}] = responses;
  const classPatch = coverClassPatch(responses, form);
  const {type_ins} = {...form, ...classPatch};
  const needsOtherInstalments = type_ins !== form.type_ins || nocar !== form.nocar;
  return {
    ...compulsoryCoverPatch(responses, form, storedPrb),
    ...classPatch,
    ...(needsOtherInstalments && HIDDEN_INSTALMENTS),
    nocar,
    offers: responses.filter(hasOfferedPrice),
    data_type_company: lists.type,
    data_channel: lists.channel_buy,
  };
}

/**
 * Returns the answers to restore when the user reopens the screen. Leaves out the compulsory cover if the user hasn't
 * changed it, as the staff may correct the prefilled answer in the meantime.
 */
const answersToStore = ({offers, prefilledPrb, ...answers}: OfferChoices) =>
  getChangedAnswers(answers, {prb: prefilledPrb});

/** Returns why no quotations can be issued yet, or `undefined` if they can be issued. */
function issueDisabledReason(form: OfferChoices, flow: PriceCheckFlow, isKVX: boolean): DisabledReason {
  const needed: string[] = [];
  if (form.show_ins === 'yes') needed.push('condition_install');
  if (isKVX) needed.push('chanel_buy');
  if (isKVX && hasClassField(flow)) needed.push('type_ins');

  const missing = findMissingByKeys(needed, [...chanel, ...btn_prb_detail_code, ...instalmentFields(form)], form);
  const premiums = form.offers?.map(({price_inc}) => price_inc) ?? [];
  return missing?.why ?? tooHighDiscountMessage(form.discount, ...premiums);
}

/** Returns a function that issues a quotation for each offer, and opens the quotations. */
function useIssueQuotations(props: ScreenProps, flow: PriceCheckFlow) {
  const request = useRequest(props);
  return (offers: readonly PriceCheckAnswer[], answers: OfferChoices) =>
    request(
      () => issueQuotations(offers, answers, flow),
      ({quotations, refusal}) => {
        const [first] = quotations;
        if (refusal) props.openFlashMessage({type: 'warn', ...refusal});
        if (!first) return;
        const files = quotations.map(({quo_url}) => quo_url);
        route('Quotation', {header: '', item: first, all_quo: quotations, files});
      },
    );
}

/** Loads the insurers' responses to a price check, and manages the form for issuing quotations from their offers. */
export function usePriceCheckOffers(props: ScreenProps) {
  const {item, flow} = getParams<'DetailCode'>(props);
  const {isKVX, cuscode} = sessionStore;
  const [draft] = useState(() => new FormDraft('quotation', item.order_run, {}, answersToStore));

  const screen: FormScreen<OfferChoices> = useQuotationOptionsForm(
    props,
    {cuscode, chanel_buy: '', type_ins: '', isClassChosen: false, ...draft.changes, offers: []},
    {
      getCar: ({type_ins, nocar}: OfferChoices) => ({type: parseCoverClass(type_ins).type, no_car: nocar}),
      offerKey: ({type_ins = ''}: OfferChoices) => type_ins,
      onChange({ref, value}, {type_ins}: OfferChoices) {
        if (ref === 'type_ins') return {isClassChosen: true};
        const showsInstalments = ref === 'show_ins' && value === 'yes';
        const refusal = showsInstalments ? noInstalmentsMessage(type_ins, flow) : undefined;
        if (!refusal) return undefined;
        props.openFlashMessage({type: 'warn', header: refusal});
        return false;
      },
    },
  );
  const {values, getLatest} = screen;

  const {result, load, ...loading} = useLoad(() => fetchInsurerResponsesAndOptions(item.order_run), {
    onLoaded: (responses) => screen.set(responsePatch(responses, getLatest(), draft.changes.prb)),
  });
  useOnReopened(load);

  useSaveOnLeave(getLatest, draft.store);

  const {offers = []} = values;
  const issue = useIssueQuotations(props, flow);
  return {
    result,
    loading,
    load,
    offers,
    screen,
    disabledReason: issueDisabledReason(values, flow, isKVX),
    issue: () => issue(offers, getLatest()),
  };
}
