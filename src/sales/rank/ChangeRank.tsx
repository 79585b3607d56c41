/*
 * Lets a user ask for a higher rank. `ChangeRank` loads what the user may request and shows a
 * loading or retry state until there is a result, then hands it to `RankForm`. In each render, the
 * form derives a request and a `state` from the answers, and these decide which fields and
 * warnings appear and whether the button is enabled. Images and sending states are stored by
 * request type, so switching the type doesn't mix them up.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type DisabledReason, FormButton} from '@/components/buttons/NextButton';
import {AttachmentBox} from '@/components/files/AttachmentBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, ContentFoot, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {change_rank_card, change_rank_sale} from '@/constants/sales/userCards';
import {findMissingAnswer} from '@/core/forms/missing';
import {animationSlide} from '@/core/lib/animationSlide';
import {dispatch, getParams} from '@/core/navigation/navigate';
import {newSending, type Sending} from '@/core/net/sendOnce';
import type {RankRequest} from '@/core/records/ranking';
import {normalize} from '@/core/scaling';
import type {PickedFile} from '@/core/types/files';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_change_rank, form_type_card} from '@/forms/jobs/smallForms';
import {CardWarningRank} from './CardWarningRank';
import {fetchRankCheck, sendRankRequest} from './rankCheck';
import {
  BY_CARD,
  BY_SALES,
  canSendRankRequest,
  createRankRequest,
  getRankWarnings,
  needsCardDetails,
  type RankAnswers,
  type RankState,
} from './rankRequest';

/**
 * Follows what `fetchRankCheck` returns, so the form's `holder` and `check` props change with it.
 */
type RankCheckResult = Awaited<ReturnType<typeof fetchRankCheck>>['result'];

/** Returns why the request can't be sent yet; `undefined` if it can. */
function getDisabledReason(request: RankRequest, state: RankState, answers: RankAnswers): DisabledReason {
  if (canSendRankRequest(request, state)) return undefined;
  // A warning goes before the generic reasons below, as it names the actual obstacle. If there are
  // several, the button gives the first.
  const [warning] = getRankWarnings(state);
  if (warning) return warning;
  // Unknown sales cause no warning, so they need a message of their own.
  if (state.type !== BY_CARD) return 'ไม่พบยอดสะสมของคุณ กรุณาลองใหม่อีกครั้ง';
  // Names the first unanswered question about the card. If all are answered, the picture is what's
  // missing.
  return findMissingAnswer(form_type_card, answers)?.why ?? 'กรุณาแนบบัตรนายหน้า';
}

/** The form for a rank request. Each type of request (by sales or by card) has its own image and upload state. */
function RankForm({holder, check, ...props}: ScreenProps & RankCheckResult) {
  const form = useFormScreen<RankAnswers>({type: BY_SALES}, {onChange: () => void animationSlide()});
  const {type, type_card, type_insure} = form.values;
  const isByCard = type === BY_CARD;
  // By request type. An image attached for one type is neither shown nor sent with the other.
  const [images, setImages] = useState<Record<string, PickedFile>>({});
  // Has to last between presses of the button: after a lost response, `sendRankRequest` needs the
  // same `Sending` to ask the server before it sends again. There is one for each type, as a sales
  // request in doubt says nothing about a card request.
  const [sendings] = useState<Record<string, Sending>>(() => ({[BY_SALES]: newSending(), [BY_CARD]: newSending()}));
  const send = useRequest(props);

  // Built from the current answers in every render, so the button's state and `submit` refer to
  // the same request.
  const request = createRankRequest(holder, {type, type_card, type_insure, filecheck: images[type]});
  // An empty `holder.sale` means that the sales are unknown, not that there are none.
  const hasNoSales = !request.amount_sale && (holder.sale ?? '') !== '';
  // The warnings, the card fields and the button all depend on this one object, so they can't
  // contradict each other.
  const state = {type, ...check, hasNoSales};

  // The success callback also runs if a response was lost but the server then reports the request
  // as pending.
  const submit = () =>
    send(
      () => sendRankRequest(sendings[type], request),
      () => {
        props.openFlashMessage({type: 'success', header: 'ส่งคำขอสำเร็จ'});
        dispatch('Profile', {}, true);
      },
      {loadingText: 'กำลังทำรายการ'},
    );

  return (
    <View style={styles.screen}>
      <ContentScrollView contentContainerStyle={styles.cards}>
        <CardForm>
          <HeadLine title="ประเภทการขอขึ้นระดับ" />
          <FormFields form={form_change_rank} screen={form} />
          {needsCardDetails(state) && <FormFields form={form_type_card} screen={form} />}
        </CardForm>
        <CardWarningRank state={state} />
        <CardForm viewStyle={styles.details}>
          <HeadLine title="ข้อมูลที่เกี่ยวข้อง" />
          <View style={styles.rows}>
            <LabelRows rows={isByCard ? change_rank_card : change_rank_sale} item={holder} />
          </View>
          <AttachmentBox
            label={isByCard ? 'กรุณาแนบบัตรนายหน้า*' : 'เอกสารเพิ่มเติม (ถ้ามี)'}
            file={images[type]}
            onPicked={(image) => setImages((before) => ({...before, [type]: image}))}
          />
        </CardForm>
      </ContentScrollView>
      <ContentFoot>
        <FormButton title="ส่งคำขอ" disabledReason={getDisabledReason(request, state, form.values)} onNext={submit} />
      </ContentFoot>
    </View>
  );
}

/** The screen for requesting a higher rank, based on sales or on a licence card. */
const ChangeRank = (props: ScreenProps) => {
  const {item} = getParams<'ChangeRank'>(props);
  // `item` may be missing if the previous screen passed nothing on; `fetchRankCheck` then fetches
  // the sales itself.
  const {result, ...loading} = useLoad(() => fetchRankCheck(item));
  // The form is mounted only with a result, so it can rely on `holder` and `check` from its first
  // render.
  if (result) return <RankForm {...props} {...result} />;
  return (
    <ContentScrollView>
      <LoadState {...loading} onRetry={loading.load} />
    </ContentScrollView>
  );
};

export default screenWrapper()(ChangeRank);

const styles = StyleSheet.create({
  screen: {flex: 1},
  cards: {gap: normalize(12)},
  details: {gap: normalize(12)},
  rows: {gap: normalize(4)},
});
