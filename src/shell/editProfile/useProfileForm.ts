import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {useRequest} from '@/components/screen/useRequest';
import {biometricRecord} from '@/core/device/biometricRecord';
import {objToformData} from '@/core/lib/files';
import {getParams, goBack} from '@/core/navigation/navigate';
import {EDIT_PROFILE, GET_PROFILE, GET_PROVINCE, UPDATE_PROFILE_AX} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET, POST, UPLOADOtherAPI} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {addressPatch, type PostalTable} from '@/forms/fields/address';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {biometrics} from '@/platform/biometrics';
import {
  answersToSave,
  initialProfileAnswers,
  loadedProfilePatch,
  type ProfileAnswers,
  profileBodies,
  unchangedAnswers,
} from './profileAnswers';

const COPY_FAILED = {success: false, message: 'บันทึกข้อมูลแล้ว แต่ยังส่งถึงเจ้าหน้าที่ไม่สำเร็จ\nกรุณากดบันทึกอีกครั้ง'};

async function fetchProfileAndPlaces() {
  const [profile, places] = await Promise.all([GET(GET_PROFILE), getShared(GET_PROVINCE)]);
  return {
    ...profile,
    success: profile.success && places.success,
    result: {profile: profile.result, places: places.result},
  };
}

/**
 * Returns what the user decided about sign-in by fingerprint or face; `null` if they haven't decided yet, if the device
 * has no sensor, or if the setting can't be read.
 */
async function readBiometricSetting() {
  try {
    const hasSensor = await biometrics.sensorAvailable();
    return hasSensor ? await biometricRecord.read(sessionStore) : null;
  } catch {
    return null;
  }
}

/** Sends the profile to the main API, and then a copy to the back office. */
async function sendProfile(answers: ProfileAnswers) {
  const {profile, backOffice} = profileBodies(answers, sessionStore.cuscode);
  const response = await POST(EDIT_PROFILE, profile);
  if (!response.success) return response;
  await sessionStore.updateProfile();
  await UPLOADOtherAPI(UPDATE_PROFILE_AX, objToformData(backOffice)).catch(() => {
    throw COPY_FAILED;
  });
  return response;
}

interface LoadedProfile {
  /** The loaded answers. `saveAnswers` removes those that the user has changed. */
  answers: Partial<ProfileAnswers>;
  provinces: PostalTable;
}

/** Loads and saves the answers of the profile form. Also returns the setting for sign-in by fingerprint or face. */
export function useProfileForm(props: ScreenProps) {
  const [hasFailed, setFailed] = useState(false);
  const [biometric, setBiometric] = useState<string | null>(null);
  const loaded = useRef<LoadedProfile>({answers: {}, provinces: []});
  const request = useRequest(props);
  const form = useFormScreen(() => initialProfileAnswers(sessionStore), {
    onChange: (change, answers) => addressPatch(loaded.current.provinces, change, answers),
  });

  const load = async () => {
    const isLoaded = await request(
      fetchProfileAndPlaces,
      async ({profile, places}) => {
        const initial = initialProfileAnswers(sessionStore);
        const answers = {...initial, ...loadedProfilePatch(initial, sessionStore, profile, places)};
        loaded.current = {answers, provinces: places.provinces};
        form.set(loadedProfilePatch(form.getLatest(), sessionStore, profile, places));
        setBiometric(await readBiometricSetting());
      },
      // Shows no messages, as the screen itself reports the failure, with a button to retry.
      {refusedMessage: '', failedMessage: ''},
    );
    setFailed(!isLoaded);
  };
  useOnMount(load);

  const saveAnswers = async () => {
    const answers = form.getLatest();
    const current = await GET(GET_PROFILE);
    if (!current.success) return current;

    const {provinces, answers: unchanged} = loaded.current;
    const merged = answersToSave(current.result, {provinces, bank: []}, answers, unchanged);
    // If this attempt fails, the next one sends the changed fields again, even if the user has restored their old
    // values, as the server may have saved the changes.
    loaded.current = {provinces, answers: unchangedAnswers(unchanged, answers)};
    return sendProfile(merged);
  };
  const save = () =>
    request(saveAnswers, () => {
      form.markSent();
      goBack();
      getParams<'EditProfile'>(props).onRefresh?.();
    });

  return {form, biometric, setBiometric, hasFailed, load, save};
}
