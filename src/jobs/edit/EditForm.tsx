import {type RefObject, useRef, useState} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {RBEditPicture} from '@/components/sheets/RBEditPicture';
import {RBPreviewFileEdit, type RBPreviewFileEditHandle} from '@/components/sheets/RBPreviewFileEdit';
import type {FieldSheetHandle} from '@/components/sheets/TileSheet';
import {animationSlide} from '@/core/lib/animationSlide';
import {partsToFormData} from '@/core/lib/files';
import {notifyJobCorrected} from '@/core/lib/jobs/corrections';
import {goBack} from '@/core/navigation/navigate';
import type {Path} from '@/core/net/endpoints';
import {GET, UPLOAD} from '@/core/net/request';
import type {SubmittedAnswers} from '@/core/records/job';
import type {PickedFile} from '@/core/types/files';
import type {FormField, ValueMap} from '@/core/types/form';
import {type FormCard, FormCards} from '@/forms/fields/FormCards';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {openLink} from '@/platform/openLink';
import {remainingParts} from '../remainingParts';
import {warnOfMissingPostcode} from '../step1/addressCard';
import type {LoadedJob} from '../step1/policyHolder';
import {correctionCards} from './correctionCards';
import {correctionParts, type EditedFiles} from './correctionParts';
import {correctedAnswers, correctionPatch, initialCorrectionAnswers, placeListsOfJob} from './correctionRules';

/** What differs between motor and non-motor jobs. */
export interface EditSettings {
  /** Path that returns a submitted job. */
  detail: (quo_num: string) => Path<SubmittedAnswers>;
  /** Path that receives the corrected job. */
  save: Path;
  /** Initial answers for fields that the job lacks. */
  start?: ValueMap;
  /** The cards below the policyholder's card. */
  cards: (answers: ValueMap) => readonly FormCard[];
  files: EditedFiles;
  isMotor: boolean;
}

interface EditFormProps extends ScreenProps {
  quo_num: string;
  job: LoadedJob;
  settings: EditSettings;
  page: RefObject<ScrollViewInstance | null>;
}

export function EditForm({quo_num, job, settings, page, ...screen}: EditFormProps) {
  const {detail, save, start, files, isMotor} = settings;
  const request = useRequest(screen);
  const menu = useRef<FieldSheetHandle>(null);
  const picker = useRef<PicturePickerHandle>(null);
  const preview = useRef<RBPreviewFileEditHandle>(null);

  const onChange = (change: FieldChange, answers: ValueMap) => {
    if (change.ref === 'sendtype') animationSlide();
    return correctionPatch(change, job, answers);
  };
  const [initialAnswers] = useState(() => initialCorrectionAnswers(job, start));
  const form = useJobForm('corrections', quo_num, () => initialAnswers, {
    onChange,
    onNoOptions: warnOfMissingPostcode,
    onFile: (field) => menu.current?.open(field),
    updateOutdatedAnswers: (answers) => placeListsOfJob(job.table, answers),
    findChanges: correctedAnswers,
  });

  const openAttachment = ({ref = '', label}: FormField) => {
    const file: PickedFile | undefined = form.getLatest()[ref];
    if (!file) return screen.openFlashMessage({type: 'warn', header: 'ไม่มีรูปภาพ'});
    // The preview sheet only shows images.
    if (file.type === 'application/pdf') return openLink(file.uri);
    preview.current?.open(file, label);
  };
  const getCards = (answers: ValueMap) => correctionCards(initialAnswers, answers, settings.cards(answers));

  /**
   * The corrections that were sent so far. They may have been saved although no response arrived, so these fields are
   * sent again, even if the user has reverted them.
   */
  const sentCorrections = useRef<ValueMap>({});
  /** Applies the user's corrections to the current job on the server, as somebody else may have corrected it since. */
  const mergeCorrections = (detail: SubmittedAnswers, answers: ValueMap): ValueMap => {
    const held = initialCorrectionAnswers({...job, detail}, start);
    sentCorrections.current = {...sentCorrections.current, ...correctedAnswers(answers, initialAnswers, held)};
    return {...held, ...Object.fromEntries(Object.keys(sentCorrections.current).map((key) => [key, answers[key]]))};
  };
  const send = () => {
    const answers = form.getLatest();
    const upload = async () => {
      const held = await GET(detail(quo_num));
      if (!held.success || !held.result) return {...held, success: false};
      const whole = mergeCorrections(held.result, answers);
      const parts = correctionParts(quo_num, whole, files, isMotor);
      return UPLOAD(save, partsToFormData([...parts, ...remainingParts(getCards(whole), whole, parts)]));
    };
    const markSaved = () => {
      form.markSavedAs(answers);
      notifyJobCorrected();
    };
    // Leads back to the tracked job, which reloads.
    return request(upload, () => goBack(), {loadingText: 'กำลังทำรายการ', onAccepted: markSaved});
  };

  return (
    <>
      <FormCards cards={getCards(form.values)} screen={form} page={page} title="บันทึกข้อมูล" onNext={send} />
      <RBEditPicture
        ref={menu}
        fnCallback={(type, field) => (type === 'upload' ? picker.current?.open(field) : openAttachment(field))}
      />
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <RBPreviewFileEdit ref={preview} />
    </>
  );
}
