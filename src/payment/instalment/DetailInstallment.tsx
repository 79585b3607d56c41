/*
 * Shows one instalment contract, starting from the item in the navigation parameters and replacing
 * it with the server's details once they have loaded. The merged contract feeds the card, whose
 * callbacks lead to the invoice, the printable contract, the page preview, the picture upload or
 * the address dialog. The number of recorded payments ties the screen to the payment flow: when it
 * changes, the loaded details no longer count and the list item is not shown in their place. The
 * address dialog comes from the wrapper in the export, which supplies `openModal`.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {RBPreviewContract, type RBPreviewContractHandle} from '@/components/sheets/RBPreviewContract';
import {withoutNulls} from '@/core/forms/given';
import {getLinkContractIns} from '@/core/lib/account/customerCode';
import {objToformData} from '@/core/lib/files';
import {getParams} from '@/core/navigation/navigate';
import {GEN_BILL_INSTALLMENT, GET_DETAIL_INSTALLMENT, UPLOAD_INS_DOC} from '@/core/net/endpoints';
import {GET, POST, UPLOAD} from '@/core/net/request';
import type {InstallmentContract, InstallmentListItem, InstallmentRow} from '@/core/records/installment';
import {normalize} from '@/core/scaling';
import {countRecordedInstalments} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {AccorInstallment, type ContractRequest} from '@/dialogs/cards/instalment/AccorInstallment';
import {currentFineIfAny} from '@/dialogs/cards/instalment/instalmentRules';
import {prepareExternalPage} from '@/platform/externalPage';
import {openLink} from '@/platform/openLink';
import {type AddressConfirm, addressConfirmWrapper} from './addressConfirmWrapper';

/** Merges an item from the list of contracts with the contract's details from the server, once they are loaded. */
function mergeContract(item: InstallmentListItem, loaded?: InstallmentContract): InstallmentContract {
  // Later spreads win, so the server's values replace the item's, except where the server sent
  // null. With `flow: null` from the server and `flow: 'LIFE'` in the item, the result keeps LIFE.
  // The empty list lets the card render before any instalments are known.
  const contract = {...item, installments: [], ...withoutNulls({...loaded})};
  if (!loaded) return contract;
  const {idcar, carprovince, count, numpay, count_day} = loaded;
  return {
    ...contract,
    // Not taken from `item`, whose overdue days may be those of an instalment that has been paid since.
    count_day,
    number_car: `${idcar ?? ''} ${carprovince ?? ''}`,
    // The delivery address can only be changed after the last instalment.
    isNewAddress: Number(numpay) > 0 && Number(count) === Number(numpay),
  };
}

/** The screen for the instalment contract of a sold policy. */
const DetailInstallment = ({openModal, ...props}: ScreenProps & AddressConfirm) => {
  const {item} = getParams<'DetailInstallment'>(props);
  // Above zero, the list item may be older than a payment, so the card below waits for a loaded
  // contract.
  const recordedCount = countRecordedInstalments(item.quo_num);
  // The count is the subject of the load: after a payment, a result loaded for the old count is
  // dropped instead of staying visible during the reload.
  const {result, load, isLoading, hasFailed, message} = useLoad(() => GET(GET_DETAIL_INSTALLMENT(item.quo_num)), {
    reloadOnFocus: true,
    subject: recordedCount,
    // Throwing turns a successful but empty answer into a failed load, so the user gets a retry
    // button rather than a screen without content.
    onLoaded(loaded) {
      if (!loaded) throw new Error(`No contract for ${item.quo_num}`);
    },
  });
  const contract = mergeContract(item, result);
  const request = useRequest(props);
  const send = useRequest(props, {latestWins: true});
  const preview = useRef<RBPreviewContractHandle>(null);
  const picker = useRef<PicturePickerHandle>(null);

  const openInvoice = async (row: InstallmentRow) => {
    // Prepared before the request, while the press is still being handled. From here each outcome
    // has to end in `open` or `cancel`, or the prepared page would be left pending.
    const page = prepareExternalPage();
    const {number_car, quo_num, numpay} = contract;
    const {amount, date, index} = row;
    // The endpoint uses other names than the row: `amount` becomes `money`, `date` becomes
    // `date_pay` and `index` becomes `current_count`.
    const invoice = {number_car, quo_num, numpay, money: amount, date_pay: date, current_count: index};
    const isOpen = await request(
      () => POST(GEN_BILL_INSTALLMENT, {...invoice, fine: currentFineIfAny(row)}),
      ({url}) => page.open(url),
    );
    if (!isOpen) page.cancel();
  };

  // Handles the card's requests by type. Whatever is neither `load` nor `file` is treated as a
  // preview of the page named by `ref_prev`, so a new type needs its own branch before the last
  // line.
  const onPress = (contractRequest: ContractRequest) => {
    if (contractRequest.type === 'load')
      return openLink(getLinkContractIns(contract.quo_num, sessionStore.cuscode ?? ''));
    // The request travels through the picker and comes back as the second argument of `attach`,
    // which is how the upload learns the page it belongs to.
    if (contractRequest.type === 'file') return picker.current?.open(contractRequest);
    preview.current?.open({...contract, title: 'สัญญาผ่อน'}, contractRequest.ref_prev);
  };

  // `ref` is sent twice, as a value and as the name of the field with the picture. For `ref:
  // 'bill_doc_installment_c'` the form holds `ref=bill_doc_installment_c` and the file under
  // `bill_doc_installment_c`.
  const attach = (picture: PickedFile, {ref = '', file_name}: FormField) =>
    send(
      () => UPLOAD(UPLOAD_INS_DOC, objToformData({quo_num: contract.quo_num, file_name, ref, [ref]: picture})),
      () => {
        // The card takes its page links from the contract, so the new page only shows up after a
        // reload.
        props.openFlashMessage({type: 'success', header: 'แนบสัญญาสำเร็จ'});
        return load();
      },
    );

  return (
    <ContentScrollView contentContainerStyle={styles.content}>
      {result && hasFailed && <LoadNotice message={message} onRetry={load} />}
      {/* Shows the data from the list until the contract has loaded, but not if a payment may have changed it. */}
      {(result || !recordedCount) && contract.chanel_main && (
        <AccorInstallment item={contract} onPress={onPress} onUpdate={() => openModal()} genBill={openInvoice} />
      )}
      {!result && <LoadState isLoading={isLoading} hasFailed message={message} onRetry={load} />}
      <RBPreviewContract ref={preview} />
      <PicturePicker ref={picker} isStamped={false} onPicked={attach} />
    </ContentScrollView>
  );
};

/**
 * The order matters: `screenWrapper` has to be outermost, because the address dialog also uses the
 * screen props it provides, such as `openFlashMessage`.
 */
export default screenWrapper()(addressConfirmWrapper()(DetailInstallment));

const styles = StyleSheet.create({content: {gap: normalize(12)}});
