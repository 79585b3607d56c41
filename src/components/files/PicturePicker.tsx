import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickerCamera, onPickerPicture, type PhotoInfo} from '@/core/device/pictures';
import {beginReading, dropReadings, endReading} from '@/core/device/readingPictures';
import {onStampWaterMark} from '@/core/device/watermark';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';

export interface PicturePickerHandle {
  open: (field: FormField) => void;
}

interface PicturePickerProps {
  ref: Ref<PicturePickerHandle>;
  /** Photos get the broker's name, the time and the logo, unless they prove nothing. */
  isStamped?: boolean;
  /** Keeps photos small; a picture from the library stays as large as it is. */
  small?: boolean;
  onPicked: (file: PickedFile, field: FormField) => void;
}

const warn = (header: string) => openFlashMessage({type: 'warn', header});
export const tellRejected = (isForbidden: boolean) =>
  warn(isForbidden ? 'กรุณาอนุญาตการเข้าถึงในการตั้งค่า' : 'ใช้ภาพนี้ไม่ได้ กรุณาลองใหม่อีกครั้ง หรือเลือกไฟล์ JPG หรือ PNG');

/**
 * Attaches a picture to a file field: one from the library as it is, or a photo, which gets the stamp first. Of several
 * for one field the last that was chosen counts, however long each takes to be read.
 */
export function PicturePicker({ref, isStamped = true, small, onPicked}: PicturePickerProps) {
  const sheet = useRef<PicturePickerHandle>(null);
  useImperativeHandle(ref, () => ({open: (field) => sheet.current?.open(field)}));

  useEffect(() => () => dropReadings(sheet), []);

  const pick = (type: string, field: FormField) => {
    const {ref: name = ''} = field;
    let chosen: ReturnType<typeof beginReading> | undefined;
    const onChosen = () => {
      chosen = beginReading(name, sheet);
    };
    const isLatest = () => !chosen || endReading(name, chosen);
    const take = (file: PickedFile) => isLatest() && onPicked(file, field);
    const reject = (isForbidden: boolean) => isLatest() && tellRejected(isForbidden);

    if (type === 'pic') return onPickerPicture(field, take, reject, small, onChosen);
    const stamp = async (photo: PickedFile, info: PhotoInfo<FormField>) => {
      try {
        take(isStamped ? {...photo, uri: await onStampWaterMark(photo.uri, info)} : photo);
      } catch {
        // Without its stamp a photo proves nothing; the field stays as it was.
        if (isLatest()) warn('บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
      }
    };
    onPickerCamera(field, stamp, reject, small, onChosen);
  };
  return <RBSelectPicker ref={sheet} fnCallback={pick} />;
}
