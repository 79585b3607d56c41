/*
 * These two dialogs collect missing profile data and share one frame, which owns visibility,
 * saving and the final restart prompt. A parent opens a dialog through the handle in its `ref`;
 * each dialog keeps the answers in its own state and passes the frame a reason to block the button
 * and a function that sends them. After a successful save the frame hides itself and then opens
 * the prompt to close the app.
 */
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {LineComponent} from '@/components/display/LineComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {Form} from '@/components/inputs/Form';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {animationSlide} from '@/core/lib/animationSlide';
import {objToformData} from '@/core/lib/files';
import {UPDATE_CARD} from '@/core/net/endpoints';
import {POST, UPLOAD} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {ModalCloseApp, type ModalCloseAppHandle} from '@/dialogs/modals/account/ModalCloseApp';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Text} from '@/platform/Text';
import {form_check_buyer, licenceQuestions} from './dataCheckForms';
import {initialLicenceAnswers, isLicenceComplete, licenceBody, needsPicture} from './licence';

export interface OverlayHandle {
  open: () => void;
}

/**
 * `ref` arrives as an ordinary prop and is passed on to `DataCheck`, which attaches the handle.
 */
interface OverlayProps {
  ref: Ref<OverlayHandle>;
}

/** A dialog that asks whether users buy insurance for themselves or sell it. */
export function BuyerCheckOverlay({ref}: OverlayProps) {
  // While `type_agent` is '', `!answers.type_agent && …` yields the message and blocks the button;
  // after a choice it yields `false`.
  const [answers, setAnswers] = useState<ValueMap>({type_agent: ''});
  return (
    <DataCheck
      ref={ref}
      title="บริษัทคูฟ ขอสอบถามข้อมูลเพิ่มเติม"
      disabledReason={!answers.type_agent && 'กรุณาเลือกคำตอบ'}
      save={() => POST(UPDATE_CARD, answers)}
    >
      {form_check_buyer.map((item) => (
        <Form key={item.id} item={item} value={answers} onChangeText={(name, value) => setAnswers({[name]: value})} />
      ))}
    </DataCheck>
  );
}

/** A dialog that asks which broker licences the user holds, with an image of each licence card. */
export function LicenceCardOverlay({ref}: OverlayProps) {
  // Keyed by the `ref` and `file` names of the licence questions. The state lives outside the
  // frame, so it outlasts hiding and reopening the dialog.
  const [answers, setAnswers] = useState(initialLicenceAnswers);
  // One picker serves all the questions. `onPicked` gets a field along with the picture, and the
  // `ref` of that field names the answer to fill.
  const picker = useRef<PicturePickerHandle>(null);

  return (
    <DataCheck
      ref={ref}
      title="บริษัทคูฟ ขออัพเดทข้อมูลเพิ่มเติม"
      disabledReason={!isLicenceComplete(answers) && 'กรุณาตอบให้ครบ และแนบรูปบัตรที่มี'}
      save={() => UPLOAD(UPDATE_CARD, objToformData(licenceBody(answers)))}
    >
      {licenceQuestions.map(({ref: name, file, question, pictures}) => (
        <View key={name}>
          <Form
            item={question}
            value={answers}
            onChangeText={(_, value) => {
              // Called before the state update, since the new answer may add or remove the picture
              // field below the question.
              animationSlide();
              // Merges into the latest state to keep the other answers. With 'N' the file is
              // emptied too: a user who attaches a picture and then switches to 'N' no longer has
              // that picture among the answers.
              setAnswers((before) => ({...before, [name]: value, ...(value === 'N' ? {[file]: ''} : {})}));
            }}
          />
          {needsPicture(answers[name]) && (
            <Form item={pictures} value={answers} onPress={(field) => picker.current?.open(field)} />
          )}
        </View>
      ))}
      <PicturePicker
        ref={picker}
        onPicked={(picture, field) => setAnswers((before) => ({...before, [field.ref ?? '']: picture}))}
      />
    </DataCheck>
  );
}

interface DataCheckProps extends OverlayProps {
  title: string;
  /**
   * The text explains why the answers can't be sent yet; `false` means that they are complete.
   */
  disabledReason: string | false;
  /**
   * Recreated on each render of the owner, so it sends the answers as they are when the button is
   * pressed.
   */
  save: () => Promise<ResponseEnvelope<unknown>>;
  children: ReactNode;
}

/**
 * A dialog that covers the home screen until the answers are saved. The user then has to restart the app, which loads
 * the new profile.
 */
function DataCheck({ref, title, disabledReason, save, children}: DataCheckProps) {
  // Only a completed save sets this back to `false`; the frame gets no other way to close.
  const [isVisible, setVisible] = useState(false);
  const closeAppDialog = useRef<ModalCloseAppHandle>(null);
  // The empty dependency list is sufficient because the handle only uses a state setter, which
  // React keeps stable.
  useImperativeHandle(ref, () => ({open: () => setVisible(true)}), []);

  const request = useRequest();
  // `send.isBusy` makes the button show that the save is running.
  const send = useBusy(async () => {
    await request(save, async () => {
      setVisible(false);
      // Separates hiding this dialog from opening the next one, as iOS may fail to present a modal
      // while another is still being dismissed.
      await delay(500);
      // This dialog is rendered beside `ModalFrame`, not inside it, so hiding the frame doesn't
      // take it away.
      closeAppDialog.current?.openModal();
    });
  });

  return (
    <>
      <ModalFrame visible={isVisible}>
        <DialogCard
          style={styles.card}
          contentStyle={styles.content}
          foot={<FormButton title="ยืนยัน" disabledReason={disabledReason} isLoading={send.isBusy} onNext={send.run} />}
        >
          <Image source={icon.noti} style={styles.picture} />
          <Text style={styles.title}>{title}</Text>
          <LineComponent lineStyle={styles.line} />
          {children}
        </DialogCard>
      </ModalFrame>
      <ModalCloseApp ref={closeAppDialog} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {width: '100%', minHeight: 0},
  content: {alignItems: 'stretch'},
  picture: {alignSelf: 'center', width: normalize(60), height: normalize(60)},
  line: {alignSelf: 'center'},
  title: {...fontStyle.Bold18, marginVertical: normalize(8), color: color.red_main, textAlign: 'center'},
});
