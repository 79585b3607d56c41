import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickerCamera, onPickerPicture, type PhotoInfo} from '@/core/device/pictures';
import {beginReading, cancelReading, cancelReadingsOf, endReading} from '@/core/device/readingPictures';
import {onStampWaterMark} from '@/core/device/watermark';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {pickPdfOrWarn} from './pickPdfOrWarn';

export interface PicturePickerHandle {
  open: (field: FormField) => void;
}

interface PicturePickerProps {
  ref: Ref<PicturePickerHandle>;
  /** Stamps new photos with the time and the broker's name and logo. Default: `true`. */
  isStamped?: boolean;
  /** Reduces new photos more than usual, but images from the photo library not at all. */
  small?: boolean;
  onPicked: (file: PickedFile, field: FormField) => void;
}

const warn = (header: string) => openFlashMessage({type: 'warn', header});
export const warnOfRejectedImage = (isForbidden: boolean) =>
  warn(
    isForbidden ? 'กรุณาไปที่การตั้งค่า แล้วอนุญาตให้เข้าถึงกล้องและรูปภาพ' : 'ใช้ภาพนี้ไม่ได้ กรุณาลองใหม่อีกครั้ง หรือเลือกไฟล์ JPG หรือ PNG',
  );

/**
 * Returns functions that track whether a field's file is still loading. `begin` is passed as `onChosen` to the camera,
 * the photo library and the PDF picker.
 */
function trackReading(field: string, reader: object) {
  let picture: ReturnType<typeof beginReading> | undefined;
  return {
    begin() {
      picture = beginReading(field, reader);
    },
    /**
     * Marks the file as loaded or failed. Resolves to `false` if the file or the error should be ignored, e.g. because
     * a file that was picked later has replaced it.
     */
    end: async (hasFailed: boolean) => !picture || endReading(picture, hasFailed),
    /** Stops waiting for a file that will never load, e.g. because the user has closed the photo library. */
    drop() {
      if (picture) cancelReading(picture);
    },
  };
}

/**
 * Lets the user take a photo or pick an image for a field, or pick a PDF if the field has `select: 'pdf'`. If the user
 * picks another image before the first one has loaded, the field gets the later one, unless it fails to load.
 */
export function PicturePicker({ref, isStamped = true, small, onPicked}: PicturePickerProps) {
  const sheet = useRef<PicturePickerHandle>(null);
  useImperativeHandle(ref, () => ({
    open(field) {
      if (field.select === 'pdf') void pick('pdf', field);
      else sheet.current?.open(field);
    },
  }));

  useEffect(() => () => cancelReadingsOf(sheet), []);

  const pick = async (type: string, field: FormField) => {
    const reading = trackReading(field.ref ?? '', sheet);
    const attach = async (file: PickedFile) => {
      if (await reading.end(false)) onPicked(file, field);
    };
    const reject = async (isForbidden: boolean) => {
      if (await reading.end(true)) warnOfRejectedImage(isForbidden);
    };
    const attachPhoto = async (photo: PickedFile, info: PhotoInfo<FormField>) => {
      try {
        await attach(isStamped ? {...photo, uri: await onStampWaterMark(photo.uri, info)} : photo);
      } catch {
        // Doesn't attach the photo, as it would prove nothing without the stamp.
        if (await reading.end(true)) warn('บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
      }
    };

    if (type === 'pdf') {
      const document = await pickPdfOrWarn(reading.begin);
      if (document) await attach({...document, file: 'image'});
    } else if (type === 'pic') {
      await onPickerPicture(field, attach, reject, small, reading.begin);
    } else {
      await onPickerCamera(field, attachPhoto, reject, small, reading.begin);
    }
    reading.drop();
  };
  return <RBSelectPicker ref={sheet} fnCallback={pick} />;
}
