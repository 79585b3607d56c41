import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickerCamera, onPickerPicture, type PhotoInfo} from '@/core/device/pictures';
import {beginReading, dropReading, dropReadings, endReading} from '@/core/device/readingPictures';
import {onStampWaterMark} from '@/core/device/watermark';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {pickDocument} from './pickDocument';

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
  warn(
    isForbidden ? 'กรุณาไปที่การตั้งค่า แล้วอนุญาตให้เข้าถึงกล้องและรูปภาพ' : 'ใช้ภาพนี้ไม่ได้ กรุณาลองใหม่อีกครั้ง หรือเลือกไฟล์ JPG หรือ PNG',
  );

/**
 * Attaches a picture to a file field: one from the library as it is, or a photo, which gets the stamp first. Some fields
 * take a PDF in its place. Of several for one field the last that was chosen counts, however long each takes to be read.
 */
export function PicturePicker({ref, isStamped = true, small, onPicked}: PicturePickerProps) {
  const sheet = useRef<PicturePickerHandle>(null);
  useImperativeHandle(ref, () => ({
    open: (field) => (field.select === 'pdf' ? void pick('pdf', field) : sheet.current?.open(field)),
  }));

  useEffect(() => () => dropReadings(sheet), []);

  const pick = async (type: string, field: FormField) => {
    let chosen: ReturnType<typeof beginReading> | undefined;
    const onChosen = () => {
      chosen = beginReading(field.ref ?? '', sheet);
    };
    const counts = async (hasFailed: boolean) => !chosen || endReading(chosen, hasFailed);
    const take = async (file: PickedFile) => {
      if (await counts(false)) onPicked(file, field);
    };
    const reject = async (isForbidden: boolean) => {
      if (await counts(true)) tellRejected(isForbidden);
    };
    const stamp = async (photo: PickedFile, info: PhotoInfo<FormField>) => {
      try {
        await take(isStamped ? {...photo, uri: await onStampWaterMark(photo.uri, info)} : photo);
      } catch {
        // Without its stamp a photo proves nothing; the field stays as it was.
        if (await counts(true)) warn('บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
      }
    };
    // What came of a picture has ended its reading. A library that was closed without a choice tells nothing else.
    const close = () => chosen && dropReading(chosen);

    if (type === 'pdf') {
      const document = await pickDocument(onChosen);
      if (document) await take({...document, file: 'image'});
    } else if (type === 'pic') await onPickerPicture(field, take, reject, small, onChosen);
    else await onPickerCamera(field, stamp, reject, small, onChosen);
    close();
  };
  return <RBSelectPicker ref={sheet} fnCallback={pick} />;
}
