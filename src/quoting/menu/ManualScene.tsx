import {useRef} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {checkPermissionSave} from '@/components/files/checkPermissionSave';
import {ContentScrollView} from '@/components/layout';
import {settings} from '@/core/config';
import {normalize} from '@/core/scaling';
import {PdfView} from '@/platform/PdfView';
import type {PdfViewHandle} from '@/platform/pdfTypes';

/** The screen with the PDF from `settings.manualFile`, which the user can save as an image. */
export default function ManualScene() {
  const manual = useRef<PdfViewHandle>(null);
  const save = async () => {
    try {
      const image = await manual.current?.capture(1);
      if (image) await checkPermissionSave(image);
    } catch {
      // Nothing is saved if the manual can't be captured, for example because some pages haven't been rendered yet.
    }
  };
  return (
    <ContentScrollView contentContainerStyle={{gap: normalize(12)}}>
      <PdfView ref={manual} source={settings.manualFile} />
      <ButtonMain title="ดาวน์โหลดรูปภาพ" onPress={save} />
    </ContentScrollView>
  );
}
