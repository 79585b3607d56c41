/*
 * Shows a submitted job as an editable form and sends the user's corrections. The answers loaded
 * on opening are the baseline: the form starts from them, and saving compares the current answers
 * with them to find what the user has changed. Saving then loads the job again, puts the
 * corrections on top of the fresh data and uploads the result, so changes made elsewhere in the
 * meantime aren't overwritten by old values. Pictures take a side path through the menu, picker
 * and preview sheets, and return to the form under the key of their field.
 */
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
import {toFailureIfIncomplete} from '@/core/net/response';
import type {SubmittedAnswers} from '@/core/records/job';
import type {PickedFile} from '@/core/types/files';
import type {FormField, ValueMap} from '@/core/types/form';
import {type FormCard, FormCards} from '@/forms/fields/FormCards';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {type JobForm, useJobForm} from '@/forms/fields/useJobForm';
import {openLink} from '@/platform/openLink';
import type {EditedJob} from '../formAnswers';
import {remainingParts} from '../remainingParts';
import {warnOfMissingPostcode} from '../step1/addressCard';
import type {LoadedJob} from '../step1/policyHolder';
import {correctionCards} from './correctionCards';
import {correctionParts, type EditedFiles} from './correctionParts';
import {
  correctedAnswers,
  correctionPatch,
  correctionsToSend,
  initialCorrectionAnswers,
  placeListsOfJob,
} from './correctionRules';

/** The settings of the correction form that differ between motor and non-motor jobs. */
export interface EditSettings {
  /** Returns the path for loading the submitted job. */
  getJobPath: (quo_num: string) => Path<SubmittedAnswers>;
  /** The path for saving the corrected job. */
  savePath: Path;
  /** Initial answers for fields that the job lacks. */
  defaultAnswers?: EditedJob;
  /** Returns the cards below the policyholder's card. */
  cards: (answers: EditedJob) => readonly FormCard[];
  /**
   * The keys of the job's files. The group matters: documents are part of the request even if
   * unchanged, whereas a photo is only sent once it is replaced.
   */
  files: EditedFiles;
  isMotor: boolean;
}

interface EditFormProps extends ScreenProps {
  quo_num: string;
  /**
   * The job as loaded when the form opened. Saving reloads only its `detail`, and reuses the rest,
   * such as the table of places.
   */
  job: LoadedJob;
  settings: EditSettings;
  scrollView: RefObject<ScrollViewInstance | null>;
}

/** Returns the request body for saving a corrected job. */
function correctedJobBody({quo_num, settings}: EditFormProps, initialAnswers: ValueMap, corrected: ValueMap) {
  const {cards, files, isMotor} = settings;
  const parts = correctionParts(quo_num, corrected, files, isMotor);
  // The cards are built from the merged answers, not from those on the screen, as another user's
  // correction can change which fields apply.
  const shownCards = correctionCards(initialAnswers, corrected, cards(corrected));
  return partsToFormData([...parts, ...remainingParts(shownCards, corrected, parts)]);
}

/** Returns a function that saves the user's corrections, and then goes back to the tracking screen, which reloads. */
function useSendCorrections(props: EditFormProps, initialAnswers: ValueMap, form: JobForm) {
  const {quo_num, job, settings} = props;
  const {getJobPath, savePath, defaultAnswers} = settings;
  const request = useRequest(props);
  /** The corrections that were last sent. They may have been saved although no response arrived. */
  const lastAttempt = useRef<ValueMap>({});

  /** Saves the corrections. Reloads the job first, as somebody else may have corrected it in the meantime. */
  const upload = async (answers: ValueMap) => {
    // A successful response without a job becomes a failure here, so nothing is merged with empty
    // data.
    const response = toFailureIfIncomplete(await GET(getJobPath(quo_num)));
    if (!response.success) return response;

    // Prepares the fresh job exactly like the initial answers, so that the two can be compared key
    // by key.
    const current = initialCorrectionAnswers({...job, detail: response.result}, defaultAnswers);
    const corrections = correctionsToSend(answers, initialAnswers, current, lastAttempt.current);
    // Must be stored before the upload, as its response may never arrive. If the user then
    // restores the old value, the next attempt can still tell that it has to be sent.
    lastAttempt.current = corrections;
    // The corrections come last and win. If the user typed a new name and somebody else changed
    // the last name, both end up in the request.
    return UPLOAD(savePath, correctedJobBody(props, initialAnswers, {...current, ...corrections}));
  };

  return () => {
    // Taken once per press, so that exactly the answers that were sent are marked as saved, not
    // what is typed while the request is running.
    const answers = form.getLatest();
    const markSaved = () => {
      form.markSavedAs(answers);
      notifyJobCorrected();
    };
    // `onAccepted` also runs if the user has left the form before the response arrives. Otherwise,
    // the saved corrections would reappear the next time.
    return request(
      () => upload(answers),
      () => goBack(),
      {loadingText: 'กำลังทำรายการ', onAccepted: markSaved},
    );
  };
}

export function EditForm(props: EditFormProps) {
  const {quo_num, job, settings, scrollView, openFlashMessage} = props;
  const menu = useRef<FieldSheetHandle>(null);
  const picker = useRef<PicturePickerHandle>(null);
  const preview = useRef<RBPreviewFileEditHandle>(null);

  const onChange = (change: FieldChange, answers: ValueMap) => {
    if (change.ref === 'sendtype') animationSlide();
    return correctionPatch(change, job, answers);
  };
  // Computed once and kept for the life of the form. A baseline that changed between renders would
  // make untouched answers look corrected.
  const [initialAnswers] = useState(() => initialCorrectionAnswers(job, settings.defaultAnswers));
  const form: JobForm = useJobForm('corrections', quo_num, () => initialAnswers, {
    onChange,
    onNoOptions: warnOfMissingPostcode,
    // The field travels from the menu to the picker, whose callback stores the file under the
    // field's `ref`.
    onFile: (field) => menu.current?.open(field),
    updateOutdatedAnswers: (answers) => placeListsOfJob(job.table, answers),
    findChanges: correctedAnswers,
  });
  const send = useSendCorrections(props, initialAnswers, form);

  const openAttachment = ({ref = '', label}: FormField) => {
    // Reads the latest answers, so a picture picked a moment ago opens instead of the job's old
    // one.
    const file: PickedFile | undefined = form.getLatest()[ref];
    if (!file) return openFlashMessage({type: 'warn', header: 'ไม่มีรูปภาพ'});
    // The preview sheet only shows images.
    if (file.type === 'application/pdf') return openLink(file.uri);
    preview.current?.open(file, label);
  };
  // Rebuilt on each render, as the answers decide which cards and required fields are shown.
  const cards = correctionCards(initialAnswers, form.values, settings.cards(form.values));

  return (
    <>
      <FormCards cards={cards} screen={form} scrollView={scrollView} title="บันทึกข้อมูล" onNext={send} />
      <RBEditPicture
        ref={menu}
        fnCallback={(type, field) => (type === 'upload' ? picker.current?.open(field) : openAttachment(field))}
      />
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <RBPreviewFileEdit ref={preview} />
    </>
  );
}
