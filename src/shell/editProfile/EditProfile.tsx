/*
 * Lays out the edit screen and connects its parts, while two hooks hold the logic: one loads and
 * saves the form, the other uploads the pictures. A picked image is uploaded at once and doesn't
 * wait for the save button, which sends only the form's answers. Pickers, preview and dialog are
 * opened through refs and report back through callbacks. Stored pictures and the terms permission
 * are read from `sessionStore` during rendering, so the observer redraws them when the session
 * changes.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {Pending} from '@/components/display/Pending';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {RBPreviewContract, type RBPreviewContractHandle} from '@/components/sheets/RBPreviewContract';
import {BIOMETRIC_REFUSED} from '@/core/device/biometricRecord';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {ModalBiometrics, type ModalBiometricsHandle} from '@/dialogs/modals/account/ModalBiometrics';
import {form_edit_bank, form_edit_profile} from '@/forms/account/person';
import {copyForm} from '@/forms/fields/copyForm';
import {FormCards} from '@/forms/fields/FormCards';
import {required} from '@/forms/fields/fields';
import {Glyph} from '@/platform/Glyph';
import {BankBookRow} from './BankBookRow';
import {ProfilePicture} from './ProfilePicture';
import {SettingRow} from './SettingRow';
import {useProfileForm} from './useProfileForm';
import {useProfileImages} from './useProfileImages';

/** The cards of the profile form. All their fields are required. */
const cards = [form_edit_bank, form_edit_profile].map((form) => ({form: copyForm(form).map(required)}));

/**
 * These names go to the picker as `ref` and to the overlay as `field`. They also equal the keys
 * under which `useProfileImages` uploads the images, so change them together.
 */
const PORTRAIT = 'img_profile';
const BANK_BOOK = 'file_bookbank';

/** The screen on which users edit their picture, contact data, bank account and permissions. */
const EditProfile = observer((props: ScreenProps) => {
  const scrollView = useRef<ScrollViewInstance>(null);
  // Each image has its own picker, because the picker's `onPicked` decides which upload the file
  // goes to.
  const portraitPicker = useRef<PicturePickerHandle>(null);
  const bankBookPicker = useRef<PicturePickerHandle>(null);
  const preview = useRef<RBPreviewContractHandle>(null);
  const biometricsDialog = useRef<ModalBiometricsHandle>(null);
  // `biometric` stays `null` until the profile has loaded, and also if there is no sensor, no
  // decision or a read error. `setBiometric` lets the dialog update the row without another load.
  const {form, biometric, setBiometric, hasFailed, load, save} = useProfileForm(props);
  // `portrait` is set as soon as a picture is picked and becomes undefined again if its upload
  // fails. The screen then falls back to `sessionStore.profile_img`.
  const {portrait, uploadPortrait, isBankBookPending, uploadBankBook} = useProfileImages(props);

  // Reads the stored picture at the time of the press, so a newly uploaded page is the one that
  // opens. `BankBookRow` calls this only if `file_bookbank` is set; otherwise its button opens the
  // picker.
  const showBankBook = () =>
    preview.current?.open({title: 'หน้าสมุดบัญชีธนาคาร', file_bookbank: sessionStore.file_bookbank});

  // A `null` setting hides the biometric row, and `BIOMETRIC_REFUSED` shows it as not allowed. Any
  // other non-empty string counts as allowed, for example `[{}]`. If loading fails, the notice
  // appears above the form, and its button runs the same `load` as on mount.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <HeadLine title="แก้ไขข้อมูลส่วนตัว" />
        <ProfilePicture
          uri={portrait?.uri ?? sessionStore.profile_img}
          field={PORTRAIT}
          onPress={() => portraitPicker.current?.open({ref: PORTRAIT})}
        />
        <CardForm padding={0}>
          <Pending isPending={isBankBookPending}>
            <BankBookRow
              hasPicture={Boolean(sessionStore.file_bookbank)}
              onView={showBankBook}
              field={BANK_BOOK}
              onPick={() => bankBookPicker.current?.open({ref: BANK_BOOK})}
            />
          </Pending>
          <SettingRow
            glyph={<Glyph set="Ionicons" name="document-text-outline" size={normalize(22)} color={color.gray} />}
            title="ข้อกำหนดและเงื่อนไข"
            isAllowed={sessionStore.pdpa}
            onPress={() => route('PolicyProfile')}
          />
          {biometric && (
            <SettingRow
              glyph={<Glyph set="Ionicons" name="finger-print" size={normalize(22)} color={color.gray} />}
              title="เข้าใช้งานด้วยลายนิ้วมือ/ใบหน้า"
              isAllowed={biometric !== BIOMETRIC_REFUSED}
              onPress={() => biometricsDialog.current?.openModal()}
            />
          )}
        </CardForm>
        {hasFailed && <LoadNotice onRetry={load} />}
        <FormCards cards={cards} screen={form} scrollView={scrollView} title="บันทึก" onNext={save} />
      </ContentScrollView>
      <PicturePicker ref={portraitPicker} isStamped={false} onPicked={uploadPortrait} />
      <PicturePicker ref={bankBookPicker} onPicked={uploadBankBook} />
      <RBPreviewContract ref={preview} />
      <ModalBiometrics ref={biometricsDialog} page="EditProfile" biometric={biometric} onChange={setBiometric} />
    </KeyboardComponent>
  );
});

/**
 * Both hooks need the `ScreenProps` that the wrapped component receives. The image uploads, for
 * example, report their result through `openFlashMessage`.
 */
export default screenWrapper()(EditProfile);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
});
