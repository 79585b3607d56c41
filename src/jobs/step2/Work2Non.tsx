/*
 * Lays out the second step of a non-motor job and submits it. Two requests run side by side: one
 * tells which insurers need no signature, the other whether an application form is required. Their
 * results and the form's answers determine what is still missing, which in turn controls the
 * notice, the button and the scrolling. On submission the latest answers are combined with the job
 * and the first step's form, and success opens a dialog through a ref.
 */
import {type ComponentProps, useMemo, useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {RenewalDocument} from '@/components/cards/RenewalDocument';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {WhiteBackground} from '@/components/display/WhiteBackground';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {isSet, toList} from '@/core/forms/given';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {GET_REQ_COVER, GET_REQ_PHOTO, SAVE_TASK_NONMOTOR_FINAL} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {AccorPaymentNon} from '@/dialogs/cards/payment/AccorPayment';
import {ModalSuccess, type ModalSuccessHandle} from '@/dialogs/modals/jobs/ModalSuccess';
import type {SignatureFile} from '@/dialogs/modals/signature/SignatureBox';
import {useJobForm} from '@/forms/fields/useJobForm';
import {type MissingAnswer, useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {DocumentCard} from '@/forms/jobs/DocumentCard';
import {form_remark} from '@/forms/jobs/job';
import {useSubmitJobOnce} from '@/forms/jobs/useSubmitJobOnce';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import {holderNameWithoutTitle} from '../holderName';
import {CardSelectSignNonmotor} from './CardSelectSignNonmotor';
import {findMissingNonMotorDocument, needsNoDocumentsOrSignature, nonMotorDocumentTiles} from './nonMotorDocuments';
import {nonMotorParts} from './nonMotorParts';

/** The premium in baht above which a non-motor job qualifies for a play in the reward games. */
const LUCKY_PLAY_PREMIUM = 2000;

/**
 * Used as the card's headline, as the warning's header and as the card's key in `partViews`. The
 * key must equal `missingSignature.card`, or the screen couldn't scroll to the signature card.
 */
const SIGNATURE = 'กรุณาแนบลายมือชื่อผู้เอาประกันภัย';
const missingSignature: MissingAnswer = {card: SIGNATURE, why: {type: 'warn', header: SIGNATURE}};

const Notice = ({text}: {text: string}) => (
  <ContentPinkLight>
    <Text style={styles.notice}>{text}</Text>
  </ContentPinkLight>
);

/**
 * `signature` is undefined until the user has signed, and the card then shows just the tile.
 * `onSign` borrows its type from the tile, so the two can't drift apart.
 */
interface SignatureCardProps {
  signature?: SignatureFile;
  partViews: PartViews;
  onSign: ComponentProps<typeof CardSelectSignNonmotor>['setSign'];
}

/** A card with the policyholder's signature and a tile that opens the signature pad. */
const SignatureCard = ({signature, partViews, onSign}: SignatureCardProps) => (
  <CardForm {...trackPartView(partViews, SIGNATURE)} viewStyle={styles.signing}>
    <HeadLine title={SIGNATURE} />
    {signature && (
      <View style={styles.signature}>
        <WhiteBackground />
        <Image
          source={{uri: `data:image/png;base64,${signature.base64}`}}
          role="img"
          aria-label="ลายมือชื่อผู้เอาประกันภัย"
          resizeMode="contain"
          style={styles.drawing}
        />
      </View>
    )}
    <CardSelectSignNonmotor setSign={onSign} />
  </CardForm>
);

/**
 * The answers of the second step. The attached documents aren't declared. They are keyed by the `ref` of their tile.
 */
interface SecondStepAnswers {
  remark_send: string;
  /**
   * Must be named `sign_` plus the signer's code. The tile opens the pad for `beneficiary`, and
   * `onSign` below builds the key `sign_beneficiary` from it.
   */
  sign_beneficiary?: SignatureFile;
}

/** The second step of a non-motor job: the user attaches documents and a signature, and submits the job. */
const Work2Non = (props: ScreenProps) => {
  const {item, flow, state: job, formOBJ} = getParams<'Work2Non'>(props);
  const {quo_num, company = '', plan, type_insure, bill_exp} = job;
  // Loaded apart from `cover` so that one can fail and be retried without the other.
  const rules = useLoad(() => GET(GET_REQ_PHOTO(quo_num)));
  const cover = useLoad(() => POST(GET_REQ_COVER, {type_insure, company, plan}));
  // `isSent` disables the button, whereas `wasSent` waives the attachments for a job that was sent
  // before, so the user can finish it without attaching them again.
  const {submit, isSent, wasSent} = useSubmitJobOnce(props, job);
  const picker = useRef<PicturePickerHandle>(null);
  const success = useRef<ModalSuccessHandle>(null);

  // A pressed file tile opens the picker with its field, and the picked file is stored under that
  // field's `ref`.
  const form = useJobForm<SecondStepAnswers>(2, quo_num, () => ({remark_send: ''}), {
    onFile: (field) => picker.current?.open(field),
  });
  const {sign_beneficiary: signature} = form.values;

  // The server may send a flag such as `'0'` or `true`, so plain truthiness would be wrong: `'0'`
  // is a truthy string but means that no cover is required. Without a result, the extra document
  // isn't asked for.
  const isReqCover = isSet(cover.result?.isReqCover);
  // Memoized so that the list stays the same object across renders, such as those after an answer
  // changes. It is rebuilt when `isReqCover` changes, which can add a required tile after the
  // screen has opened.
  const tiles = useMemo(() => nonMotorDocumentTiles(flow, job, isReqCover), [flow, job, isReqCover]);
  const needsNoAttachments = wasSent || needsNoDocumentsOrSignature(flow, job, sessionStore.isKVX);
  // The list names the insurers that do without a signature. With `['B']`, insurer `A` needs one
  // and `B` doesn't. While the request is pending the card stays hidden, and after a failure a
  // signature is required, since no list exempts the insurer.
  const needsSignature = Boolean(rules.result || rules.hasFailed) && !toList(rules.result?.signature).includes(company);
  // Checks in the order of the cards: documents first, then the signature. The user is thus led to
  // the upper gap first.
  const findMissing = () => {
    if (needsNoAttachments) return undefined;
    const document = findMissingNonMotorDocument(flow, form.values, tiles, isReqCover);
    // Also returns undefined when no document is missing and the signature is either present or
    // not needed. Only a needed but absent signature gets past this line.
    if (document || !needsSignature || signature) return document;
    return missingSignature;
  };
  // Evaluated on each render, so an attached file or a late requirement changes the button at
  // once.
  const missing = findMissing();
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  /** Whether the insurer's requirements are still loading. They may include more documents. */
  const isLoadingRules = !needsNoAttachments && (rules.isLoading || cover.isLoading);

  // Repeats only the requests that failed and keeps the result of the other one. The inner `load`
  // is that of the request, not this function.
  const load = () => Promise.all([rules, cover].filter(({hasFailed}) => hasFailed).map(({load}) => load()));
  // Reads the answers through `getLatest` at the moment of the press. The premium is text with
  // separators, so it is converted before the comparison: `2,000.01` earns a game, `2,000.00`
  // doesn't.
  const send = () =>
    submit({
      path: SAVE_TASK_NONMOTOR_FINAL,
      parts: nonMotorParts({flow, job, formOBJ, answers: form.getLatest()}),
      earnsPoint: Number(convertFormatToStr(job.amount_inc)) > LUCKY_PLAY_PREMIUM,
      // Runs once the job counts as sent. The dialog receives the game, if one was earned, and the
      // target of its button, the `FollowScene` screen.
      onSent: (luckyPoint) => success.current?.openModal(luckyPoint, flow, 'FollowScene', 'ติดตามงาน', quo_num),
    });

  // The requirements matter only while attachments are needed, so the retry notice, the documents
  // and the signature card appear and disappear together. The remark stays available in either
  // case. The button shows loading only if nothing is missing, which lets a press on an incomplete
  // form lead to the gap even before the requirements have arrived.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <AccorCustomerNonMotor
          item={{...job, name: holderNameWithoutTitle(job)}}
          flow={flow}
          type_insure={item.type_insure}
          value={[]}
        />
        <AccorPaymentNon item={job} value={bill_exp ? [0] : []} />
        {bill_exp ? <RenewalDocument url={bill_exp} /> : null}
        {!needsNoAttachments && (
          <>
            {(rules.hasFailed || cover.hasFailed) && <LoadNotice onRetry={load} />}
            <Notice text="กรุณาเซ็นสำเนาถูกต้องบัตรประชาชน (กรณีผ่อน)" />
            <DocumentCard title="กรุณาแนบเอกสาร" tiles={tiles} screen={form} partViews={partViews} />
            {needsSignature && (
              <SignatureCard
                signature={signature}
                partViews={partViews}
                onSign={(signer, file) => form.field.onChangeText?.(`sign_${signer}`, file, {type: 'FILE'})}
              />
            )}
          </>
        )}
        <DocumentCard title="ข้อความถึงประกัน" tiles={form_remark} screen={form} />
        {missing && <Notice text="กรุณาแนบเอกสารที่มีเครื่องหมาย * ให้ครบถ้วน" />}
        <NextButton
          title="ยืนยันแจ้งงาน"
          isComplete={!missing}
          isLoading={!missing && isLoadingRules}
          disabled={isSent}
          onNext={send}
          showMissing={showMissing}
        />
      </ContentScrollView>
      <PicturePicker ref={picker} small onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <ModalSuccess ref={success} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(Work2Non);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  notice: {...fontStyle.Medium16, color: color.red_main},
  signing: {gap: normalize(12)},
  signature: {
    width: '100%',
    height: normalize(100),
    borderWidth: 1,
    borderColor: color.place,
    borderRadius: BORDER_RADIUS,
    overflow: 'hidden',
  },
  drawing: {flex: 1},
});
