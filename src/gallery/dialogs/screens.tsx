/*
 * Mounts the dialogs of single screens, each inside a `Sample` that hands its child a ref for
 * opening it. A dialog that takes a ref gets it directly. One that is driven by a visibility prop
 * sits in a `ControlledDialog`, which passes the flag and a closing callback to a render function.
 * Importing the module also writes two sample replies into the shared `serverResults` object,
 * before anything here renders.
 */
import {type Ref, useEffect, useImperativeHandle} from 'react';
import {FORM_SEARCH_TRAVEL} from '@/catalogue/search';
import {PictureViewer} from '@/components/display/PictureViewer';
import {AlreadyDoneDialog} from '@/components/screen/AlreadyDoneDialog';
import {LoadingCard} from '@/components/screen/LoadingCard';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {AppTheme} from '@/core/theme/appTheme';
import type {ModalHandle} from '@/dialogs/frame/useDialog';
import {useServerForm} from '@/forms/fields/useServerForm';
import {CalendarModal} from '@/kit/calendar/CalendarModal';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {type AddressConfirm, addressConfirmWrapper} from '@/payment/instalment/addressConfirmWrapper';
import {alreadyPaidNotice} from '@/payment/instalment/recordInstalmentPayment';
import {searchRules} from '@/quoting/nonmotor/priceSearchBody';
import {SearchDialog} from '@/quoting/nonmotor/SearchDialog';
import {BuyerCheckOverlay, LicenceCardOverlay} from '@/shell/home/DataCheckOverlays';
import {picture} from '../picture';
import {ControlledDialog, Sample} from '../Sample';
import {serverResults} from '../serverResults';

/**
 * Merged with `codes` into the single entry of the `address` list, so the texts and the codes have
 * to be changed together to keep describing the same place.
 */
const place = {province: 'กรุงเทพมหานคร', amphoe: 'บางกะปิ', district: 'คลองจั่น', zipcode: '10240'};
const codes = {province_code: '10', amphoe_code: '1006', district_code: '100601'};
// Merges into the shared object instead of replacing it: replies that other modules stored under
// other paths stay, while one already stored under either of these two paths is overwritten.
Object.assign(serverResults, {
  '/covid/getDefault': {address: [{...place, ...codes}]},
  '/system/get_detailhistory_all': [
    {name: 'สมหญิง ใจดี', tel: '0812345678', telnew: '0812345678', address_new: '99/123 หมู่บ้านสวนสุขใจ'},
  ],
});

/**
 * Starting values of the search form. The object lives outside `Search`, so each render passes the
 * same one to `useServerForm`.
 */
const journey = {flow: 'TRAVEL', travel_type: 'ต่างประเทศ', traveler_type: 'เดี่ยว', detail_type: 'รายเที่ยว'};

/** An empty screen, for opening the dialog that `addressConfirmWrapper` adds to it. */
const Contract = screenWrapper()(
  addressConfirmWrapper()(({openModal, handle}: AddressConfirm & {handle?: Ref<ModalHandle>}) => {
    // Without a dependency list the handle is rebuilt after each render, so it calls the current
    // `openModal`. The inner arrow function takes no arguments, so values given by the caller are
    // dropped here.
    useImperativeHandle(handle, () => ({openModal: () => openModal()}));
    return null;
  }),
);

/**
 * A component of its own, because the hooks below need one to belong to. `onBack` also serves as
 * `onSearch`, so starting a search runs the same callback as going back.
 */
function Search({visible, onBack}: {visible: boolean; onBack: () => void}) {
  const form = useServerForm(journey, searchRules('TRAVEL'));
  // Taken out of `form` so that the effect depends on this function alone and not on the whole
  // form object.
  const {load} = form;
  // `void` discards the result of `load`, because React accepts only nothing or a cleanup function
  // from an effect. It runs after the first render, and again if `load` becomes a different
  // function.
  useEffect(() => void load({form: FORM_SEARCH_TRAVEL}, []), [load]);
  return <SearchDialog visible={visible} form={form} onBack={onBack} isSearching={false} onSearch={onBack} />;
}

/** Dialogs of individual screens, and shared overlays such as the loading card. */
export const ScreenDialogs = () => (
  <KuvProvider theme={AppTheme}>
    <Sample name="BuyerCheckOverlay">{(ref) => <BuyerCheckOverlay ref={ref} />}</Sample>
    <Sample name="LicenceCardOverlay">{(ref) => <LicenceCardOverlay ref={ref} />}</Sample>
    <Sample name="AddressDialog">
      {(ref) => <Contract {...({handle: ref, route: {params: {item: {quo_num: 'KV26-1'}}}} as object)} />}
    </Sample>
    <Sample name="DoneBefore" values={[alreadyPaidNotice(() => {})]}>
      {(ref) => <AlreadyDoneDialog ref={ref} />}
    </Sample>
    <Sample name="SearchDialog">
      {(ref) => (
        <ControlledDialog ref={ref}>
          {(visible, onBack) => <Search visible={visible} onBack={onBack} />}
        </ControlledDialog>
      )}
    </Sample>
    <Sample name="PictureViewer">
      {(ref) => (
        <ControlledDialog ref={ref}>
          {(visible, onClose) => <PictureViewer visible={visible} onClose={onClose} uri={picture('#698FF2')} />}
        </ControlledDialog>
      )}
    </Sample>
    <Sample name="CalendarModal">
      {(ref) => (
        <ControlledDialog ref={ref}>
          {(isVisible, close) => (
            <CalendarModal
              isVisible={isVisible}
              mode="single"
              language="th"
              over={{}}
              onConfirm={close}
              onCancel={close}
            />
          )}
        </ControlledDialog>
      )}
    </Sample>
    <Sample name="LoadingCard">
      {(ref) => (
        <ControlledDialog ref={ref}>
          {(visible) => <LoadingCard visible={visible} title="กรุณารอสักครู่" />}
        </ControlledDialog>
      )}
    </Sample>
  </KuvProvider>
);
