/*
 * Asks the user for the signature, province and district that a given form lacks, and saves them
 * in up to two requests. The caller passes the form to `openModal`, the rules in `formAgent`
 * decide which fields appear and whether the user can save, and the input collects in `answers`.
 * Saving uploads the answers first and then, if a signature was needed, requests the PDF.
 * `isStored` remembers that the first step is done, so a retry after a failed PDF request goes
 * straight to the second.
 */
import {type Ref, type RefObject, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {FormButton} from '@/components/buttons/NextButton';
import {DropdownCustomNoFlex} from '@/components/inputs/DropdownCustom';
import {useBusy} from '@/components/screen/useBusy';
import {SelectForm} from '@/components/sheets/SelectForm';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {objToformData} from '@/core/lib/files';
import {GEN_FA_PDF, UPDATE_FORM_AGENT} from '@/core/net/endpoints';
import {POST, UPLOAD} from '@/core/net/request';
import {unwrapResponse} from '@/core/net/response';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {SignatureBox, type SignatureHandle} from '@/dialogs/modals/signature/SignatureBox';
import {Glyph} from '@/platform/Glyph';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';
import {
  type AgentForm,
  isAgentFormComplete,
  needsDistrict,
  needsProvince,
  needsSignature,
  noAnswers,
  placeBody,
  provinceAnswers,
} from './formAgent';

export type ModalFormAgentHandle = ModalHandle<[form: AgentForm]>;

interface ModalFormAgentProps {
  ref?: Ref<ModalFormAgentHandle>;
  openLoading?: () => void;
  closeLoading?: () => void;
  openFlashMessage?: (message: FlashMessage) => void;
}

const dropdownField = (ref: string, label: string): FormField => ({ref, label, placeholder: label, type: 'DROPDOWN'});
/**
 * This object and `district` are created once, outside the component, because `selectPlace`
 * recognises the field by comparing object identity. A field built anew on each render would no
 * longer match.
 */
const province = dropdownField('province', 'เลือกจังหวัดที่ทำงานอยู่ปัจจุบัน');
const district = dropdownField('district', 'เลือกเขตที่ทำงานอยู่ปัจจุบัน');
const toOptions = (labels: readonly string[]): FieldOption[] => labels.map((label) => ({label}));

/**
 * Stands in until `openModal` has supplied a form. It has no options and no flags, so no field is
 * needed and the form counts as complete.
 */
const noForm: AgentForm = {province_data: [], amphoe_data: []};

interface SignatureFieldProps {
  signatureBox: RefObject<SignatureHandle | null>;
  /** Whether the form is being saved. A loading message then covers the signature. */
  isSaving: boolean;
  onDrawn: (isDrawn: boolean) => void;
}

/**
 * The waiting message is laid over the signature box instead of replacing it. The box has to stay
 * mounted while saving, as `uploadAnswers` reads the drawing through `signatureBox`. Clearing is
 * disabled for the same period, so the drawing can't be emptied in the middle of a save.
 */
const SignatureField = ({signatureBox, isSaving, onDrawn}: SignatureFieldProps) => (
  <View>
    <Text style={[styles.text, look.reason]}>กรุณาลงลายมือชื่อ เพื่อใช้เป็นหลักฐานยืนยันตัวตน</Text>
    <View>
      <SignatureBox ref={signatureBox} onDrawn={onDrawn} />
      {isSaving && (
        <View style={look.waiting}>
          <Spinner size="large" color={color.red_main} />
          <Text style={styles.text}>กรุณารอสักครู่</Text>
        </View>
      )}
    </View>
    <BunttonClear
      title="ล้างลายมือชื่อ"
      glyph={<Glyph set="AntDesign" name="delete" size={normalize(18)} color={color.red_main} />}
      disabled={isSaving}
      btnStyle={{minHeight: normalize(36)}}
      textStyle={fontStyle.Bold16}
      onPress={() => signatureBox.current?.clear()}
    />
  </View>
);

/** Dialog that asks the user for missing profile data. It can't be closed before the data has been saved. */
export function ModalFormAgent({ref, openLoading, closeLoading, openFlashMessage}: ModalFormAgentProps) {
  const dialog = useDialog('ModalFormAgent', ref);
  // The default applies while `dialog.values` has no first element.
  const [form = noForm] = dialog.values;
  const [answers, setAnswers] = useState(noAnswers);
  /** Whether the server has stored the answers. Saving again then only creates the PDF of the agent's application. */
  const [isStored, setStored] = useState(false);
  const signatureBox = useRef<SignatureHandle>(null);
  const sheet = useRef<SheetHandle>(null);

  // The state belongs to this component and not to the dialog's content, so closing alone wouldn't
  // empty it. Without the reset, the next form would start with the old answers, and a leftover
  // `isStored` would make it skip its upload.
  const closeAndReset = () => {
    dialog.close();
    setAnswers(noAnswers);
    setStored(false);
  };
  // Sends just what was asked for. If the form already has a signature, or needs none, `signature`
  // is undefined and the drawing isn't read. A rejected upload passes on to the `catch` in `save`,
  // which leaves `isStored` false, so the next attempt uploads everything again.
  const uploadAnswers = async (cuscode: string) => {
    const signature = needsSignature(form) ? await signatureBox.current?.save(cuscode) : undefined;
    const body = objToformData({cuscode, ...placeBody(form, answers), signature});
    await unwrapResponse(UPLOAD(UPDATE_FORM_AGENT, body));
  };
  // Runs upload, PDF request, success message and reset in that order, and any failure skips the
  // rest. The answers are kept on failure, so the user can press the button again without filling
  // in the form anew.
  const save = useBusy(async () => {
    const cuscode = sessionStore.cuscode ?? '';
    openLoading?.();
    try {
      if (!isStored) await uploadAnswers(cuscode);
      // Has to come after the upload and before the PDF request. If the PDF request then fails,
      // the next run finds `isStored` true and skips the upload, and the close button appears once
      // the save has ended.
      setStored(true);
      // `form` is still the one passed to `openModal`, so this remains true on a retry although
      // the signature has been uploaded by then.
      if (needsSignature(form)) await unwrapResponse(POST(GEN_FA_PDF, {cuscode}));
      openFlashMessage?.({type: 'success', header: 'อัพเดทฟอร์มสำเร็จ'});
      closeAndReset();
    } catch {
      openFlashMessage?.({type: 'warn', header: 'กรุณาลองอีกครั้ง'});
    } finally {
      // Runs after success and after failure, and in both cases after the message, so the loading
      // state can't be left open.
      closeLoading?.();
    }
  });

  // Uses the updater form, so the change builds on the latest answers. Selecting a province can
  // also change the district: going from Bangkok with a district to another province leaves the
  // district empty.
  const selectPlace = (field: FormField, {label = ''}: FieldOption) =>
    setAnswers((given) => (field === province ? provinceAnswers(given, label) : {...given, district: label}));

  // Explains why saving is disabled, and is used just while the form is incomplete. If both the
  // signature and a place are missing, the signature is named first. Once it is drawn, the message
  // changes to the one about the place.
  const missingAnswerMessage =
    needsSignature(form) && !answers.isDrawn ? 'กรุณาลงลายมือชื่อ' : 'กรุณาเลือกจังหวัดและเขตที่ทำงานอยู่';
  return (
    <>
      <DialogFrame dialog={dialog}>
        <DialogCard
          contentStyle={look.content}
          foot={
            <>
              <FormButton
                title="บันทึกข้อมูล"
                disabledReason={!isAgentFormComplete(form, answers) && missingAnswerMessage}
                isLoading={save.isBusy}
                onNext={save.run}
                style={look.save}
              />
              {isStored && !save.isBusy && <DialogButton title="ปิด" onPress={closeAndReset} />}
            </>
          }
        >
          <Text style={styles.text_success}>โปรดอัพเดทข้อมูลเพิ่มเติม</Text>
          {needsSignature(form) && (
            <SignatureField
              signatureBox={signatureBox}
              isSaving={save.isBusy}
              onDrawn={(isDrawn) => setAnswers((given) => ({...given, isDrawn}))}
            />
          )}
          {needsProvince(form) && (
            <DropdownCustomNoFlex
              item={province}
              value={answers.province}
              onPress={() => sheet.current?.open(province, toOptions(form.province_data.map((row) => row.province)))}
            />
          )}
          {needsDistrict(form, answers) && (
            <DropdownCustomNoFlex
              item={district}
              value={answers.district}
              onPress={() => sheet.current?.open(district, toOptions(form.amphoe_data.map((row) => row.amphoe)))}
            />
          )}
        </DialogCard>
      </DialogFrame>
      <SelectForm ref={sheet} answers={answers} fnCallback={selectPlace} />
    </>
  );
}

/**
 * `waiting` fills the view around the signature box, and its opaque background hides the drawing
 * while the form is being saved.
 */
const look = StyleSheet.create({
  content: {alignItems: 'stretch', gap: normalize(10)},
  save: {marginTop: normalize(10)},
  reason: {marginBottom: normalize(10)},
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: color.place,
    backgroundColor: '#fff',
  },
});
