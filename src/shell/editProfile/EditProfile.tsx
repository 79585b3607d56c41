import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {Pending} from '@/components/display/Pending';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {useRequest} from '@/components/screen/useRequest';
import {RBPreviewContract, type RBPreviewContractHandle} from '@/components/sheets/RBPreviewContract';
import {BIOMETRIC_REFUSED, biometricRecord} from '@/core/device/biometricRecord';
import {objToformData} from '@/core/lib/files';
import {getParams, goBack, route} from '@/core/navigation/navigate';
import {
  EDIT_PROFILE,
  GET_PROFILE,
  GET_PROVINCE,
  UPDATE_BOOK_IMG,
  UPDATE_PROFILE_AX,
  UPDATE_PROFILE_IMG,
} from '@/core/net/endpoints';
import {GET, POST, UPLOADOtherAPI} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import type {PickedFile} from '@/core/types/files';
import type {ValueMap} from '@/core/types/form';
import {ModalBiometrics, type ModalBiometricsHandle} from '@/dialogs/modals/account/ModalBiometrics';
import {form_edit_bank, form_edit_profile} from '@/forms/account/person';
import {addressChange, type PostalTable} from '@/forms/fields/address';
import {copyForm} from '@/forms/fields/copyForm';
import {FormCards} from '@/forms/fields/FormCards';
import {required} from '@/forms/fields/fields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {changesIn} from '@/forms/fields/useKeeping';
import {biometrics} from '@/platform/biometrics';
import {Glyph} from '@/platform/Glyph';
import {BankBookRow} from './BankBookRow';
import {ProfilePicture} from './ProfilePicture';
import {laidOver, loadedAnswers, savedProfile, startOfProfile} from './profileAnswers';
import {SettingRow} from './SettingRow';
import {useUpload} from './useUpload';

/** Nobody is known without all of it. */
const cards = [form_edit_bank, form_edit_profile].map((form) => ({form: copyForm(form).map(required)}));

const COPY_FAILED = {success: false, message: 'บันทึกข้อมูลแล้ว แต่ยังส่งถึงเจ้าหน้าที่ไม่สำเร็จ\nกรุณากดบันทึกอีกครั้ง'};

const PORTRAIT = 'img_profile';
const BANK_BOOK = 'file_bookbank';

/** Signed-in users keep their contact data, their bank account and their permissions up to date. */
const EditProfile = observer((props: ScreenProps) => {
  const [hasFailed, setFailed] = useState(false);
  const [biometric, setBiometric] = useState<string | null>(null);
  const [picked, setPicked] = useState<PickedFile>();
  /** The picture of the bank book that is on its way. */
  const [sentBook, setSentBook] = useState<PickedFile>();
  const page = useRef<ScrollViewInstance>(null);
  const table = useRef<PostalTable>([]);
  /** What the user has left alone is as it stands here. */
  const loaded = useRef<ValueMap>({}).current;
  const portrait = useRef<PicturePickerHandle>(null);
  const bankBook = useRef<PicturePickerHandle>(null);
  const preview = useRef<RBPreviewContractHandle>(null);
  const switching = useRef<ModalBiometricsHandle>(null);
  const upload = useUpload(props);
  const ask = useRequest(props);

  const form = useFormScreen(() => startOfProfile(sessionStore), {
    onChange: (change, answers) => addressChange(table.current, change, answers),
  });

  const sendBook = async (file_bookbank: PickedFile) => {
    setSentBook(file_bookbank);
    await upload(UPDATE_BOOK_IMG, {file_bookbank});
    setSentBook((now) => (now === file_bookbank ? undefined : now));
  };

  const load = async () => {
    let isLoaded = false;
    const both = async () => {
      const [profile, places] = await Promise.all([GET(GET_PROFILE), GET(GET_PROVINCE)]);
      return {
        ...profile,
        success: profile.success && places.success,
        result: {profile: profile.result, places: places.result},
      };
    };
    await ask(
      both,
      async ({profile, places}) => {
        const start = startOfProfile(sessionStore);
        Object.assign(loaded, start, loadedAnswers(start, sessionStore, profile, places));
        form.set(loadedAnswers(form.getLatest(), sessionStore, profile, places));
        table.current = places.provinces;
        isLoaded = true;
        if (await biometrics.sensorAvailable()) setBiometric(await biometricRecord.read(sessionStore));
      },
      {refusedMessage: '', failedMessage: ''},
    );
    setFailed(!isLoaded);
  };
  useOnMount(load);

  const save = () => {
    const answers = form.getLatest();
    const send = async () => {
      const held = await GET(GET_PROFILE);
      if (!held.success) return held;
      const places = {provinces: table.current, bank: []};
      const whole = laidOver(held.result, places, answers, loaded);
      const {profile, backOffice} = savedProfile(whole, sessionStore.cuscode);
      // It may arrive without an answer. So it goes out again, also when the user takes it back.
      for (const key of Object.keys(changesIn(answers, loaded))) delete loaded[key];
      const answer = await POST(EDIT_PROFILE, profile);
      if (!answer.success) return answer;
      await sessionStore.updateProfile();
      await UPLOADOtherAPI(UPDATE_PROFILE_AX, objToformData(backOffice)).catch(() => {
        throw COPY_FAILED;
      });
      return answer;
    };
    const leave = () => {
      form.markSent();
      goBack();
      getParams<'EditProfile'>(props).onRefresh?.();
    };
    return ask(send, leave);
  };

  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        <HeadLine title="แก้ไขข้อมูลส่วนตัว" />
        <ProfilePicture
          uri={picked?.uri ?? sessionStore.profile_img}
          field={PORTRAIT}
          onPress={() => portrait.current?.open({ref: PORTRAIT})}
        />
        <CardForm padding={0}>
          <Pending isPending={!!sentBook}>
            <BankBookRow
              hasPicture={Boolean(sessionStore.file_bookbank)}
              onView={() =>
                preview.current?.open({title: 'หน้าสมุดบัญชีธนาคาร', file_bookbank: sessionStore.file_bookbank})
              }
              field={BANK_BOOK}
              onChoose={() => bankBook.current?.open({ref: BANK_BOOK})}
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
              onPress={() => switching.current?.openModal()}
            />
          )}
        </CardForm>
        {hasFailed && <LoadNotice onRetry={load} />}
        <FormCards cards={cards} screen={form} page={page} title="บันทึก" onNext={save} />
      </ContentScrollView>
      <PicturePicker
        ref={portrait}
        isStamped={false}
        onPicked={(img_profile) => {
          setPicked(img_profile);
          const restore = () => setPicked((now) => (now === img_profile ? undefined : now));
          upload(UPDATE_PROFILE_IMG, {img_profile}, restore);
        }}
      />
      <PicturePicker ref={bankBook} onPicked={sendBook} />
      <RBPreviewContract ref={preview} />
      <ModalBiometrics ref={switching} page="EditProfile" biometric={biometric} onChange={setBiometric} />
    </KeyboardComponent>
  );
});

export default screenWrapper()(EditProfile);

const styles = StyleSheet.create({
  page: {gap: normalize(12), paddingBottom: normalize(40)},
});
