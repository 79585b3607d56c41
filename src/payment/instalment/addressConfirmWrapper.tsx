import {type ComponentType, type Ref, useCallback, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {Touchable} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {LoadingCard} from '@/components/screen/LoadingCard';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingAnswer} from '@/core/forms/missing';
import {getParams} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {ModalWarnPayment} from '@/dialogs/modals/payment/ModalWarnPayment';
import {FormFields} from '@/forms/fields/FormFields';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Glyph} from '@/platform/Glyph';
import {recipientForm} from './recipientForm';
import type {PaidBy} from './recordInstalmentPayment';
import {type LastPayment, useAddressSending} from './useAddressSending';
import {useRecipient} from './useRecipient';

/** Props with which a screen opens and closes the dialog for confirming the delivery address of a policy. */
export interface AddressConfirm {
  /**
   * Opens the dialog.
   * @param formdata data of a slip for the last instalment, which is recorded before the address is sent
   * @param from how the last instalment was paid; missing if the user only changes the address
   */
  openModal: (formdata?: FormData, from?: PaidBy) => void;
  closeModal: () => void;
}

/** Parameters of the screens with this dialog: `Attach` has those of an instalment, `DetailInstallment` an `item`. */
type ContractParams = Partial<Routes['Attach'] & Routes['DetailInstallment']>;

/**
 * Returns the quotation number of the contract on the screen. On the screen for paying an instalment, also returns
 * which instalment it is (`index`, otherwise 0) and how many there are (`numpay`).
 */
function getShownInstalment(props: ScreenProps) {
  const {item, quo_num = '', index = 0, numpay} = getParams<ContractParams>(props);
  return {quo_num: item?.quo_num ?? quo_num, index, numpay};
}

function AddressDialog({ref, ...props}: ScreenProps & {ref: Ref<AddressConfirm>}) {
  const {quo_num, index, numpay} = getShownInstalment(props);
  // The data of this dialog is loaded when the dialog is first opened. For the last instalment, it is loaded
  // immediately, as the payment always leads to the dialog.
  const [shouldLoad, setShouldLoad] = useState(Number(index) === Number(numpay));
  const recipient = useRecipient(quo_num, shouldLoad);
  const {form, job, isLoaded, isLoading, incompleteMessage, load} = recipient;

  const [isOpen, setOpen] = useState(false);
  const payment = useRef<LastPayment>({});
  const closeModal = () => setOpen(false);
  const openModal: AddressConfirm['openModal'] = (formdata, from) => {
    payment.current = {formdata, from};
    setOpen(true);
    if (!shouldLoad) setShouldLoad(true);
    else if (!isLoading && incompleteMessage) void load();
  };
  useImperativeHandle(ref, () => ({openModal, closeModal}));

  const {isBusy, confirm, leave, refusalDialog} = useAddressSending(props, {
    quo_num,
    index,
    payment,
    getAnswers: form.getLatest,
    closeModal,
  });

  const fields = recipientForm(job);
  const missing = findMissingAnswer(fields, form.values);
  const confirmButton = (
    <NextButton
      title="ยืนยัน"
      isComplete={!missing}
      onNext={confirm}
      showMissing={() => missing && props.openFlashMessage(missing.why)}
    />
  );
  return (
    <>
      <ModalFrame visible={isOpen}>
        <DialogCard style={styles.card} contentStyle={styles.content} foot={isLoaded && confirmButton}>
          <HeadLine
            title="กรุณายืนยันที่อยู่"
            right={
              <Touchable aria-label="ปิด" onPress={leave} style={styles.close}>
                <Glyph set="AntDesign" name="close" size={normalize(22)} color={color.gray} />
              </Touchable>
            }
          />
          {isLoaded ? (
            <>
              {incompleteMessage && <LoadNotice message={incompleteMessage} onRetry={load} />}
              <FormFields form={fields} screen={form} />
            </>
          ) : (
            <LoadState
              isLoading={isLoading}
              hasFailed={recipient.hasFailed}
              message={recipient.message}
              onRetry={load}
            />
          )}
        </DialogCard>
      </ModalFrame>
      <SelectForm {...form.sheet} />
      <LoadingCard visible={isBusy} title="กรุณารอสักครู่" />
      <ModalWarnPayment ref={refusalDialog} />
    </>
  );
}

/**
 * Adds the dialog for confirming the customer's delivery address to a screen about an instalment contract. To be used
 * inside `screenWrapper`.
 */
export const addressConfirmWrapper = () => (Screen: ComponentType<ScreenProps & AddressConfirm>) =>
  function AddressConfirmed(props: ScreenProps) {
    const dialog = useRef<AddressConfirm>(null);
    const openModal = useCallback<AddressConfirm['openModal']>((...args) => dialog.current?.openModal(...args), []);
    const closeModal = useCallback(() => dialog.current?.closeModal(), []);
    return (
      <>
        <Screen {...props} openModal={openModal} closeModal={closeModal} />
        <AddressDialog ref={dialog} {...props} />
      </>
    );
  };

const styles = StyleSheet.create({
  card: {width: width * 0.9},
  content: {alignItems: 'stretch', justifyContent: 'flex-start', gap: normalize(8)},
  close: {paddingVertical: 0, paddingLeft: normalize(12)},
});
