/*
 * Mounts six sheets for picking and showing pictures, with a button for each sample input. Every
 * sheet has its own ref, and a press passes the sample straight to that sheet's `open`, whose
 * arguments differ from sheet to sheet. Only the picker and the menu report back: their callbacks
 * write the chosen type and the field's `ref` into `told`, shown at the top. The other four just
 * display what they are given.
 */
import {useRef, useState} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentScrollView} from '@/components/layout';
import {RBEditPicture} from '@/components/sheets/RBEditPicture';
import {RBFileCovid, type RBFileCovidHandle} from '@/components/sheets/RBFileCovid';
import {RBPreviewContract, type RBPreviewContractHandle} from '@/components/sheets/RBPreviewContract';
import {RBPreviewFileEdit, type RBPreviewFileEditHandle} from '@/components/sheets/RBPreviewFileEdit';
import {RBPreviewSlipCom, type RBPreviewSlipComHandle} from '@/components/sheets/RBPreviewSlipCom';
import {RBSelectPicker} from '@/components/sheets/RBSelectPicker';
import type {FieldSheetHandle} from '@/components/sheets/TileSheet';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {picture} from '../picture';

/**
 * The long label tests wrapping in the sheets it is passed to. Its `ref` is what the callbacks
 * print, so a choice of type `x` would read `x img_idcard`.
 */
const field = {label: 'สำเนาบัตรประจำตัวประชาชนของผู้เอาประกันภัยพร้อมลายเซ็นรับรองสำเนาถูกต้อง', ref: 'img_idcard'};

/** The sheets that pick and show pictures. */
export default function PictureSheets() {
  // Shared by the picker and the menu, so each choice replaces the previous text, whichever sheet
  // it came from.
  const [told, setTold] = useState('');
  const picker = useRef<FieldSheetHandle>(null);
  const menu = useRef<FieldSheetHandle>(null);
  // Opened with a record and the name of a kind of file; the picture is in the record's
  // `file_bookbank`.
  const contract = useRef<RBPreviewContractHandle>(null);
  const covid = useRef<RBFileCovidHandle>(null);
  // Used by two buttons, one passing a picture and the other an empty text for a slip that doesn't
  // exist.
  const slip = useRef<RBPreviewSlipComHandle>(null);
  // Takes an object with a `uri`, unlike the slip sheet, which takes the address itself. The
  // second button passes a path meant to fail, to show the sheet with a broken picture.
  const file = useRef<RBPreviewFileEditHandle>(null);

  return (
    <ContentScrollView>
      <Text style={fontStyle.Regular18}>เลือก: {told}</Text>
      <ButtonMain title="เลือกที่มาของภาพ" onPress={() => picker.current?.open(field)} />
      <ButtonMain title="เมนูรูปภาพ" onPress={() => menu.current?.open(field)} />
      <ButtonMain
        title="สมุดบัญชี"
        onPress={() =>
          contract.current?.open(
            {title: 'หน้าสมุดบัญชีธนาคาร', file_bookbank: picture('#7aa2d6', 600, 900)},
            'file_contract',
          )
        }
      />
      <ButtonMain title="กรมธรรม์" onPress={() => covid.current?.open(picture('#7aa2d6', 900, 600), 'กรมธรรม์')} />
      <ButtonMain title="สลิป" onPress={() => slip.current?.open(picture('#7aa2d6', 400, 600))} />
      <ButtonMain title="ไม่มีสลิป" onPress={() => slip.current?.open('')} />
      <ButtonMain title="ไฟล์" onPress={() => file.current?.open({uri: picture('#7aa2d6', 900, 700)}, field.label)} />
      <ButtonMain title="ไฟล์เสีย" onPress={() => file.current?.open({uri: '/missing.png'}, field.label)} />
      <RBSelectPicker ref={picker} fnCallback={(type, {ref}) => setTold(`${type} ${ref}`)} />
      <RBEditPicture ref={menu} fnCallback={(type, {ref}) => setTold(`${type} ${ref}`)} />
      <RBPreviewContract ref={contract} />
      <RBFileCovid ref={covid} />
      <RBPreviewSlipCom ref={slip} />
      <RBPreviewFileEdit ref={file} />
    </ContentScrollView>
  );
}
