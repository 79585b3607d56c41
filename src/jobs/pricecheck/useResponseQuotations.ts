import {useCallback, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useOnNotification} from '@/components/screen/useOnNotification';
import {useRequest} from '@/components/screen/useRequest';
import {findMissingKey} from '@/core/forms/missing';
import {getParams, route} from '@/core/navigation/navigate';
import type {PriceCheckFlow} from '@/core/records/priceCheck';
import {getBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {getChangedAnswers, useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {chanel} from '@/forms/jobs/smallForms';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {btn_prb_detail_code} from '@/forms/motor/quotation';
import {tooHighDiscountMessage} from '@/forms/motor/tooHighDiscountMessage';
import {useOfferForm} from '@/forms/motor/useOfferForm';
import {HIDDEN_INSTALMENTS, instalmentFields} from '@/forms/payment/useInstalmentTable';
import {fetchInsurerAnswers, type InsurerAnswers, isOffer, issueQuotations} from './answers';

// The class of cover determines which instalment plans are available.
const CHOOSE_CLASS = 'กรุณาเลือกประเภทประกันภัยก่อน จึงจะเลือกงวดผ่อนได้';
const UNKNOWN_CLASS = 'ไม่ทราบประเภทประกันภัย จึงแสดงงวดผ่อนไม่ได้ กรุณาติดต่อเจ้าหน้าที่คูฟ';

/** Whether the form lets the user change the class of cover. */
export const hasClassField = (flow: PriceCheckFlow) => flow !== 'NEW';

/**
 * Returns what changes in the form when the insurers' responses are loaded. A class of cover that the user has selected
 * stays while an insurer still offers the class that it replaced. A class for which instalments are shown stays while
 * an insurer still offers it.
 */
function responsePatch({answers, lists}: InsurerAnswers, form: ValueMap): ValueMap {
  const [{type_ins, nocar}] = answers;
  const offeredClasses = answers.filter(isOffer).map((offer) => offer.type_ins || '');
  // The selection is dropped if the staff have corrected the class that it replaced, as the price may have changed,
  // too.
  const keepsSelection = form.isClassChosen && offeredClasses.includes(form.answeredClass);
  const keepsClass = keepsSelection || (form.show_ins === 'yes' && offeredClasses.includes(form.type_ins));
  const coverClass = keepsClass ? form.type_ins : type_ins || '';
  const needsOtherInstalments = coverClass !== form.type_ins || nocar !== form.nocar;
  return {
    ...(!keepsSelection && {answeredClass: coverClass, type_ins: coverClass, isClassChosen: false}),
    ...(needsOtherInstalments && HIDDEN_INSTALMENTS),
    nocar,
    data_type_company: lists.type,
    data_channel: lists.channel_buy,
  };
}

/** Loads the insurers' responses to a price check, and runs the form that turns their offers into quotations. */
export function useResponseQuotations(props: ScreenProps) {
  const {item, flow} = getParams<'DetailCode'>(props);
  const {isKVX, cuscode} = sessionStore;
  const {forms} = getBegunJob(item.order_run);

  const screen = useOfferForm(
    props,
    {cuscode, chanel_buy: '', type_ins: '', isClassChosen: false, ...forms.quotation},
    {
      getCar: ({type_ins, nocar}) => ({type: parseCoverClass(type_ins).type, no_car: nocar}),
      offerKey: ({type_ins}) => type_ins,
      onChange({ref, value}, {type_ins}) {
        if (ref === 'type_ins') return {isClassChosen: true};
        if (ref !== 'show_ins' || value !== 'yes' || parseCoverClass(type_ins).type) return undefined;
        props.openFlashMessage({type: 'warn', header: hasClassField(flow) ? CHOOSE_CLASS : UNKNOWN_CLASS});
        return false;
      },
    },
  );
  const {values, getLatest} = screen;

  /** The compulsory cover of the first response. Not stored with the user's answers, as the staff may correct it. */
  const prefilled = useRef<ValueMap>({});
  const {result, load, ...loading} = useLoad(() => fetchInsurerAnswers(item.order_run), {
    onLoaded(responses) {
      // Once there are offers, the user's selection stays when further insurers respond.
      if (!offers.length) {
        prefilled.current = {prb: responses.answers[0].prb || 'yes'};
        screen.set({prb: forms.quotation?.prb ?? prefilled.current.prb});
      }
      screen.set(responsePatch(responses, getLatest()));
    },
  });
  useOnNotification(load);
  const offers = (result?.answers ?? []).filter(isOffer);

  const keep = useCallback(
    (answers: ValueMap) => {
      forms.quotation = getChangedAnswers(answers, prefilled.current);
    },
    [forms],
  );
  useSaveOnLeave(getLatest, keep);

  const needed = [
    ...(values.show_ins === 'yes' ? ['condition_install'] : []),
    ...(isKVX ? ['chanel_buy'] : []),
    ...(isKVX && flow === 'CODE' ? ['type_ins'] : []),
  ];
  const missing = findMissingKey(needed, [...chanel, ...btn_prb_detail_code, ...instalmentFields(values)], values);
  const whyNot = missing?.why ?? tooHighDiscountMessage(values.discount, ...offers.map(({price_inc}) => price_inc));

  const request = useRequest(props);
  const issueAll = () =>
    request(
      () => issueQuotations(offers, getLatest(), flow),
      ({quotations, refusal}) => {
        const [first] = quotations;
        if (refusal) props.openFlashMessage({type: 'warn', ...refusal});
        if (!first) return;
        const files = quotations.map(({quo_url}) => quo_url);
        route('Quotation', {header: '', item: first, all_quo: quotations, files});
      },
    );

  return {result, loading, load, offers, screen, whyNot, issue: issueAll};
}
