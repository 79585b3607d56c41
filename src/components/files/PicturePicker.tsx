import {type Ref, useImperativeHandle, useRef} from 'react';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickerCamera, onPickerPicture, type PhotoInfo} from '@/core/device/pictures';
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
const tellRejected = (isForbidden: boolean) =>
  warn(isForbidden ? 'กรุณาอนุญาตการเข้าถึง' : 'ใช้ภาพนี้ไม่ได้ กรุณาเลือกไฟล์ JPG หรือ PNG');

/** Attaches a picture to a file field: one from the library as it is, or a photo, which gets the stamp first. */
export function PicturePicker({ref, isStamped = true, small, onPicked}: PicturePickerProps) {
  const sheet = useRef<PicturePickerHandle>(null);
  useImperativeHandle(ref, () => ({open: (field) => sheet.current?.open(field)}));

  const pick = (type: string, field: FormField) => {
    if (type === 'pic') return onPickerPicture(field, (file) => onPicked(file, field), tellRejected, small);
    const stamp = async (photo: PickedFile, info: PhotoInfo<FormField>) => {
      if (!isStamped) return onPicked(photo, field);
      try {
        onPicked({...photo, uri: await onStampWaterMark(photo.uri, info)}, field);
      } catch {
        // Without its stamp a photo proves nothing; the field stays as it was.
        warn('บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
      }
    };
    onPickerCamera(field, stamp, tellRejected, small);
  };
  return <RBSelectPicker ref={sheet} fnCallback={pick} />;
}
