/*
 * Adds a dialog to a screen in which the delivery address is completed and sent, if need be after
 * the slip of a last instalment. The wrapper renders the screen and the dialog side by side and
 * links them through a ref, so the screen calls `openModal` without holding any dialog state.
 * Opening stores the payment and triggers loading of the postcode table and the job, which
 * together fill the form. Confirming sends the slip first and then the address. How the dialog
 * ends depends on the stored payment: a paid instalment leads to the contract, a plain address
 * change goes back one screen.
 */
import {type ComponentType, type Ref, useCallback, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {Touchable} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {LoadingCard} from '@/components/screen/LoadingCard';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {listOf} from '@/core/forms/given';
import {missingIn} from '@/core/forms/missing';
import {askApplicationLists} from '@/core/lib/jobs/applicationLists';
import {getParams, goBack} from '@/core/navigation/navigate';
import {EDIT_ADDRESS_SEND, GET_DETAIL_HISTORY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {ModalWarnPayment, type ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';
import {addressChange, addressLists, type PostalTable} from '@/forms/fields/address';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Glyph} from '@/platform/Glyph';
import {tellSlip} from '../channel/tellSlip';
import {addressRequest, noRecipient, recipientForm, recipientOf} from './addressConfirmAnswers';
import {type PaidBy, paidBefore, recordingOf, sendRecord, useWayToContract} from './attachRecord';

/** What a screen gets to have the delivery address of its policy confirmed. */
export interface AddressConfirm {
  /**
   * Shows the dialog. After the payment of the last instalment it leads to the contract; the record of a payment by
   * slip is sent before the address.
   */
  openModal: (formdata?: FormData, from?: PaidBy) => void;
  /**
   * Only hides the dialog. The form lives in the dialog component, which stays mounted, so typed
   * answers are still there when it opens again.
   */
  closeModal: () => void;
}

/**
 * What one load found out. Either part may be missing: the table is empty if it couldn't be
 * loaded, and `job` is undefined if no history was ever received.
 */
interface Known {
  table: PostalTable;
  /** The job as its history tells it. */
  job?: OpenRecord;
}

const NO_TABLE = 'โหลดรายการรหัสไปรษณีย์ไม่สำเร็จ';

/** Without the table no address can be completed. One that isn't known can be typed, and one with all its places sent. */
async function askForAddress(quo_num: string, before?: OpenRecord): Promise<ResponseEnvelope<Known>> {
  // Both requests run at once and each catches its own failure, so losing one doesn't discard the
  // other. The failure of the lists is kept as an envelope because its message is shown to the
  // user; that of the history is reduced to undefined.
  const [lists, history] = await Promise.all([
    askApplicationLists().catch((failure: ResponseEnvelope<CovidDefaults>) => failure),
    GET(GET_DETAIL_HISTORY(quo_num)).catch(() => undefined),
  ]);
  const table = listOf(lists.success ? lists.result?.address : []);
  // The default applies when the history is empty or failed. A retry that gets the table but loses
  // the history therefore keeps the job known from the load before.
  const [job = before] = listOf(history?.success ? history.result : []);
  // Without the table the four places can't be chosen, so a job is only usable if it has all of
  // them. One that lacks just the postcode makes the load fail when the table is empty.
  const hasPlaces = job?.zipcode_new && job.amphoe_new && job.district_new && job.province_new;
  return {success: table.length > 0 || Boolean(hasPlaces), message: lists.message, result: {table, job}};
}

/**
 * Stands in for a load until the dialog is wanted: successful, without a result and without any
 * request.
 */
const none: ResponseEnvelope<Known | undefined> = {success: true, result: undefined, message: ''};

/** The contract that a screen is about, and the instalment that is paid there. */
function openedFor(props: ScreenProps) {
  // A screen gives either an `item` or the plain parameters of an instalment. Without `index` and
  // `numpay`, the comparison that decides on early loading is `NaN === NaN`, which is false, so
  // nothing loads until the dialog opens.
  const {item, quo_num, index, numpay} = getParams(props);
  return {quo_num: String(item ? item.quo_num : quo_num), index, numpay};
}

function AddressDialog({ref, ...props}: ScreenProps & {ref: Ref<AddressConfirm>}) {
  const {openFlashMessage, showAlreadyDone} = props;
  const {quo_num, index, numpay} = openedFor(props);

  // These callbacks use `result` and `hasTable`, which are declared further down. That works
  // because they run on user input, after the render has set both.
  const form = useFormScreen(noRecipient, {
    onChange: (change, answers) => addressChange(result?.table ?? [], change, answers),
    onNoOptions: () => openFlashMessage({type: 'warn', header: hasTable ? 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน' : NO_TABLE}),
  });
  // Most contracts are opened without it. The last instalment always leads here.
  const [isWanted, setWanted] = useState(Number(index) === Number(numpay));
  // Passes the job already known into the next load, so that a failed history can't erase it. A
  // change of `isWanted` changes the subject and thereby starts the real load.
  const {result, isLoading, hasFailed, message, load} = useLoad(
    async (): Promise<typeof none> => (isWanted ? askForAddress(quo_num, result?.job) : none),
    {
      subject: isWanted,
      // Answers typed by the user take priority over the job, for instance when a retry finishes
      // after the name was entered. In that case only the choices are rebuilt from the new table;
      // an untouched form is filled from the job.
      onLoaded(known) {
        if (!known) return;
        const {job, table} = known;
        const answers = form.getLatest();
        const isTyped = Object.keys(noRecipient).some((key) => answers[key]);
        form.set(job && !isTyped ? recipientOf(job, table) : addressLists(table, answers));
      },
    },
  );

  const hasTable = Boolean(result?.table.length);

  const [isOpen, setOpen] = useState(false);
  /** The payment can arrive another way while its slip is being sent. */
  const payment = useRef<{formdata?: FormData; from?: PaidBy}>({});
  const closeModal = () => setOpen(false);
  // The first opening starts the load through `isWanted`. A later one loads again only if the job
  // or the table is still missing and no load is running, so complete data isn't requested twice.
  const openModal: AddressConfirm['openModal'] = (formdata, from) => {
    payment.current = {formdata, from};
    setOpen(true);
    if (!isWanted) setWanted(true);
    else if (!isLoading && !(result?.job && hasTable)) void load();
  };
  // Has no dependency list, so the handle is renewed with each render and `openModal` sees the
  // current `isLoading`, `result` and `isWanted`.
  useImperativeHandle(ref, () => ({openModal, closeModal}));

  // The initializer runs once per mounted dialog, so `send`, `showFailure` and `leave` look at the
  // same recording object.
  const [sending] = useState(() => recordingOf(quo_num, index));
  /** Sends what the server hasn't taken yet. The address follows a payment: with a slip that is refused it stays. */
  const send = async () => {
    const {formdata, from} = payment.current;
    if (from === 'slip' && formdata) {
      const answer = await sendRecord(sending, formdata, quo_num, index);
      // Reads the payment again after waiting. If `openModal` was called with `qrcode` in the
      // meantime, the instalment is paid anyway, and a refused slip no longer holds back the
      // address.
      if (!answer.success && payment.current.from === from) return answer;
    }
    return POST(EDIT_ADDRESS_SEND, addressRequest(quo_num, form.getLatest()));
  };
  const openContract = useWayToContract();
  // Runs once the address is accepted. `from` is set only after a payment; without it the user
  // came just to change the address and returns to the previous screen.
  const goOn = () => {
    if (payment.current.from) return openContract();
    closeModal();
    openFlashMessage({type: 'success', header: 'บันทึกที่อยู่จัดส่งเรียบร้อยแล้ว'});
    goBack();
  };

  const refusal = useRef<ModalWarnPaymentHandle>(null);
  const request = useRequest();
  // A slip counts as refused only if it is neither sent nor uncertain. Then the dialog closes so
  // that another slip can be attached, and if the recording says a payment is already there, the
  // user is led to the contract instead of seeing the message. Any other failure, such as a
  // refused address, leaves the dialog open for another try.
  const showFailure = (message: string) => {
    const isSlipRefused = payment.current.from === 'slip' && !sending.isSent && !sending.isUncertain;
    // Another slip is attached behind the dialog, which keeps the address.
    if (isSlipRefused) closeModal();
    if (!isSlipRefused || !sending.isThere) return tellSlip(message, refusal);
    showAlreadyDone(paidBefore(openContract, 'สลิปและที่อยู่ที่ส่ง'));
  };
  const {isBusy, run: confirm} = useBusy(() => request(send, goOn, {showFailure}));
  /** What is paid is paid, also without the address. */
  const {run: leave} = useBusy(async () => {
    // Closing sends nothing. The contract is opened only if the instalment is paid by QR code or
    // its slip has been recorded; otherwise the user stays on the screen behind the dialog.
    closeModal();
    if (payment.current.from === 'qrcode' || sending.isSent) await openContract();
  });

  const fields = recipientForm(result?.job);
  // Decides whether the confirm button is complete, and supplies the reason shown when it is
  // pressed too early.
  const missing = missingIn(fields, form.values);
  return (
    <>
      <ModalFrame visible={isOpen}>
        <DialogCard
          style={styles.card}
          contentStyle={styles.content}
          foot={
            result && (
              <NextButton
                title="ยืนยัน"
                isComplete={!missing}
                onNext={confirm}
                showMissing={() => missing && openFlashMessage(missing.why)}
              />
            )
          }
        >
          <HeadLine
            title="กรุณายืนยันที่อยู่"
            right={
              <Touchable aria-label="ปิด" onPress={leave} style={styles.close}>
                <Glyph set="AntDesign" name="close" size={normalize(22)} color={color.gray} />
              </Touchable>
            }
          />
          {result ? (
            <>
              {!(result.job && hasTable) && (
                <LoadNotice message={hasTable ? 'โหลดที่อยู่เดิมไม่สำเร็จ' : NO_TABLE} onRetry={load} />
              )}
              <FormFields form={fields} screen={form} />
            </>
          ) : (
            <LoadState {...{isLoading, hasFailed, message}} onRetry={load} />
          )}
        </DialogCard>
      </ModalFrame>
      <SelectForm {...form.sheet} />
      <LoadingCard visible={isBusy} title="กรุณารอสักครู่" />
      <ModalWarnPayment ref={refusal} />
    </>
  );
}

/**
 * Gives a screen about an instalment contract the dialog in which the customer's delivery address is confirmed. Goes
 * inside `screenWrapper`.
 */
export const addressConfirmWrapper = () => (Screen: ComponentType<ScreenProps & AddressConfirm>) =>
  function AddressConfirmed(props: ScreenProps) {
    const dialog = useRef<AddressConfirm>(null);
    // The callbacks keep their identity between renders and look up the dialog only when called.
    // Before the dialog is mounted, the optional call does nothing.
    const openModal = useCallback<AddressConfirm['openModal']>((...given) => dialog.current?.openModal(...given), []);
    const closeModal = useCallback(() => dialog.current?.closeModal(), []);
    return (
      <>
        <Screen {...props} {...{openModal, closeModal}} />
        <AddressDialog ref={dialog} {...props} />
      </>
    );
  };

const styles = StyleSheet.create({
  card: {width: width * 0.9},
  content: {alignItems: 'stretch', justifyContent: 'flex-start', gap: normalize(8)},
  close: {paddingVertical: 0, paddingLeft: normalize(12)},
});
