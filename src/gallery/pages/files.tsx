/*
 * Exercises picking, previewing, uploading, sharing and capturing files on one page. A picked
 * image or PDF lands in the same `file` state, which drives the name, the preview and the send
 * button. The share and save buttons get a common set of callbacks, and their messages go to a
 * line at the top. Payment and life plan components follow at the end, with sample data.
 */
import {useRef, useState} from 'react';
import {Image, View, type ViewInstance} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {LifePlanAndSubDetail} from '@/components/cards/LifePlanAndSubDetail';
import {PaySelect} from '@/components/cards/PaySelect';
import {ButtonQRsave} from '@/components/files/ButtonQRsave';
import {ButtonShare} from '@/components/files/ButtonShare';
import {ButtonShareBlue} from '@/components/files/ButtonShareBlue';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {CardForm, ContentScrollView} from '@/components/layout';
import {settings} from '@/core/config';
import {onPickSinglePDF} from '@/core/device/documents';
import {partsToFormData} from '@/core/lib/files';
import {UPDATE_BOOK_IMG} from '@/core/net/endpoints';
import {UPLOAD} from '@/core/net/request';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import type {PickedFile} from '@/core/types/files';
import {useCapture} from '@/dialogs/modals/capture/useCapture';
import {captureView} from '@/platform/captureView';
import {Text} from '@/platform/Text';
import {picture} from '../picture';

const cover = {
  logo_path: picture('#d33', 90, 90),
  company: 'บริษัท เมืองไทยประกันชีวิต จำกัด (มหาชน)',
  name_package: 'เมืองไทย สมาร์ท โพรเทคชั่น 99/20 (มีเงินปันผล)',
  premium: 25400,
  sum_insured: 1000000,
};
/**
 * Keeps the cover's logo, company and insured sum. It is listed twice below, and the total there
 * counts both: 25,400 + 2 × 18,250.50 = 61,901.
 */
const rider = {...cover, name_package: 'อีลิท เฮลท์ พลัส แผนความคุ้มครองสุขภาพแบบเหมาจ่าย', premium: 18250.5, option: 500000};

/** Returns form data that contains the file twice, under the same field name. */
const twice = (file?: PickedFile) => partsToFormData(Array(2).fill(['file', file]));

/** A view that can be saved as an image. */
function Captured() {
  // The ref must sit on a real native view. `collapsable={false}` below keeps Android from
  // flattening the view away, which would leave nothing to capture.
  const area = useRef<ViewInstance>(null);
  // `save` takes the picture only when called, by which time the ref is set. The hook's `notice`
  // has to be rendered as well, or its message would never appear.
  const {save, notice} = useCapture(() => captureView(area), 'บันทึกรูปภาพสำเร็จ');
  return (
    <>
      <View ref={area} collapsable={false}>
        <Image source={image.promotion_car} style={{width: '100%', height: 160}} />
        <Text style={fontStyle.Bold20}>ยินดีด้วย คุณได้รับ 1 สิทธิ์</Text>
      </View>
      <ButtonMain title="useCapture" onPress={save} />
      {notice}
    </>
  );
}

/** Attaching, sharing and saving files, and components of the payment and life screens. */
export default function Files() {
  // Undefined until something is picked, which keeps the send button disabled. A later pick, from
  // either button, replaces the earlier file.
  const [file, setFile] = useState<PickedFile>();
  const [message, setMessage] = useState('');
  const [method, setMethod] = useState('');
  const picker = useRef<PicturePickerHandle>(null);
  const qr = useRef<ViewInstance>(null);
  // Spread into the two share buttons and the QR save button, so they use the same address and
  // message line.
  const remote = {
    // The setting is read when the address is asked for, not when the page renders.
    getUri: () => `${settings.webSite}/manual.pdf`,
    // Takes only the header of a message; any other part of it isn't shown here.
    openFlashMessage: ({header}: {header: string}) => setMessage(header),
  };
  const pickDocument = async () => {
    const document = await onPickSinglePDF();
    // Without a document, the file picked earlier stays. `file` comes after the spread so that
    // 'image' replaces any value the document brings.
    if (document) setFile({...document, file: 'image'});
  };

  // The preview needs a type that starts with `image/`, so a PDF shows only its name and type. The
  // view around the QR text is kept from collapsing for the same reason as the captured one above.
  return (
    <ContentScrollView contentContainerStyle={{gap: 12}}>
      <Text style={fontStyle.Regular18}>
        {file?.name} {file?.type} {message}
      </Text>
      {file?.type.startsWith('image/') && (
        <Image source={{uri: file.uri}} aria-label="ภาพ" resizeMode="contain" style={{width: '100%', height: 200}} />
      )}
      <ButtonMain title="แนบรูป" onPress={() => picker.current?.open({ref: 'img_idcard'})} />
      <ButtonMain title="แนบ PDF" onPress={pickDocument} />
      <ButtonMain
        title="ส่ง"
        disabled={!file}
        onPress={() => UPLOAD(UPDATE_BOOK_IMG, twice(file)).catch(() => setMessage('ส่งแล้ว'))}
      />
      <PicturePicker ref={picker} onPicked={setFile} />
      <CardForm>
        <ButtonShare {...remote} />
        <ButtonShareBlue {...remote} />
      </CardForm>
      <CardForm>
        <View ref={qr} collapsable={false} style={{padding: 20, backgroundColor: color.primary}}>
          <Text style={fontStyle.Bold20}>ชำระเงินด้วยคิวอาร์</Text>
        </View>
        <ButtonQRsave {...remote} capture={() => captureView(qr)} />
      </CardForm>
      <Captured />
      <CardForm>
        <PaySelect type={method} onChange={setMethod} />
      </CardForm>
      <CardForm>
        <LifePlanAndSubDetail
          Data={{
            main: cover,
            additional: [rider, rider],
            total_premium: '61,901',
            total_premium_per_period: 5160,
            pay_period: 'รายเดือน',
          }}
        />
      </CardForm>
    </ContentScrollView>
  );
}
