import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Pending} from '@/components/display/Pending';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {SheetTiles} from '@/components/sheets/SheetTiles';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {rb_shared} from '@/constants/menus/sheetChoices';
import {height} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {useWaitForFocus} from '@/kit/base/useInView';
import {ModalManuallyCapture, type ModalManuallyCaptureHandle} from '../modals/ModalManuallyCapture';
import {shareQuotation} from './shareQuotation';

/** The file of a quotation: its format, its path, and the customer's name. */
export type QuotationFile = Parameters<typeof shareQuotation>;

export interface RBSharedHandle {
  open(): void;
  close(): void;
  /** Shows a document that the user can save as an image. */
  openModal(source: string): void;
}

interface RBSharedProps {
  ref?: Ref<RBSharedHandle>;
  /** Called with the format, "pdf" or "jpg". Resolves to the file to share, or to `undefined` to share nothing. */
  fnCallback: (type: string) => Promise<QuotationFile | undefined>;
}

/** Sheet in which the user selects the format for sharing a document. */
export function RBShared({ref, fnCallback}: RBSharedProps) {
  const [visible, setVisible] = useState(false);
  const picture = useRef<ModalManuallyCaptureHandle>(null);
  const [isBusy, setBusy] = useState(false);
  const startRequest = useLatestRequest();
  const waitForFocus = useWaitForFocus();
  const hide = () => setVisible(false);
  /** Closes the sheet, and discards a file that is still being fetched. */
  const close = () => {
    startRequest();
    setBusy(false);
    hide();
  };

  const share = async (type: string) => {
    const isLatest = startRequest();
    setBusy(true);
    const file = await fnCallback(type);
    await waitForFocus();
    if (file && isLatest()) await shareQuotation(...file);
    if (isLatest()) setBusy(false);
  };
  useImperativeHandle(ref, () => ({
    open: () => setVisible(true),
    close,
    openModal: (source) => picture.current?.open(source),
  }));

  return (
    <>
      <TitledSheet
        visible={visible}
        onClose={close}
        onCovered={hide}
        height={Math.max(height * 0.3, normalizeUp(240))}
        title="เลือกรูปแบบไฟล์"
      >
        <Pending isPending={isBusy} isFilling>
          <SheetTiles tiles={rb_shared} iconSize={70} fontSize={size.s18} onPress={share} />
        </Pending>
      </TitledSheet>
      <ModalManuallyCapture ref={picture} />
    </>
  );
}
