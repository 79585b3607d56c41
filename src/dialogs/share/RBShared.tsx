import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Pending} from '@/components/display/Pending';
import {useBusy} from '@/components/screen/useBusy';
import {SheetTiles} from '@/components/sheets/SheetTiles';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {rb_shared} from '@/constants/menus/sheetChoices';
import {height} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {grown} from '@/kit/base/grown';
import {ModalManuallyCapture, type ModalManuallyCaptureHandle} from '../modals/ModalManuallyCapture';

export interface RBSharedHandle {
  open(): void;
  close(): void;
  /** Shows a document, of which the user saves a picture. */
  openModal(source: string): void;
}

interface RBSharedProps {
  ref?: Ref<RBSharedHandle>;
  /** Gets "pdf" or "jpg", and completes when that is shared. The sheet stays open, for the other format. */
  fnCallback: (type: string) => Promise<void>;
}

/** Asks in which format a document is shared. */
export function RBShared({ref, fnCallback}: RBSharedProps) {
  const [visible, setVisible] = useState(false);
  const picture = useRef<ModalManuallyCaptureHandle>(null);
  const {isBusy, run: share} = useBusy(fnCallback);
  const close = () => setVisible(false);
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
        onCovered={close}
        height={Math.max(height * 0.3, grown(240))}
        title="เลือกรูปแบบไฟล์"
      >
        <Pending isPending={isBusy} style={styles.tiles}>
          <SheetTiles tiles={rb_shared} iconSize={70} fontSize={size.s18} onPress={share} />
        </Pending>
      </TitledSheet>
      <ModalManuallyCapture ref={picture} />
    </>
  );
}

const styles = StyleSheet.create({tiles: {flex: 1}});
