/*
 * Shows a server-defined form in a modal window, with a button to go back and a button to search.
 * The form state belongs to the caller, who also runs the search and decides when the dialog is
 * visible. The scrolling hooks connect that form to the card: one set of refs goes to the scroll
 * view and the form parts, so the dialog can move to an unanswered question.
 */
import {StyleSheet} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {NextButton} from '@/components/buttons/NextButton';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {useScrollToReturnDate} from '@/forms/fields/useScrollToReturnDate';
import {type ServerForm, showWhyNotReady} from '@/forms/fields/useServerForm';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {SectionForm} from '@/kit/forms/SectionForm';

interface SearchDialogProps {
  visible: boolean;
  form: ServerForm;
  isSearching: boolean;
  onSearch: () => void;
  /** Called when the user closes the dialog without searching, to leave the screen. */
  onBack: () => void;
}

/** A dialog with the search form. Stays open until the first search has succeeded. */
export function SearchDialog({visible, form, isSearching, onSearch, onBack}: SearchDialogProps) {
  const scrolling = useScrollToMissing(form);
  const {scrollView, partViews, showMissing} = scrolling;
  // Takes the same scrolling object as the card, so both hooks move the one scroll view.
  useScrollToReturnDate(form, scrolling);
  // Runs when the user presses the search button while the form is not ready. The general
  // explanation is a fallback for when `showMissing` reports that it had no field to show.
  const explain = () => {
    if (!showMissing()) showWhyNotReady(true);
  };
  return (
    <ModalFrame visible={visible} onBackButtonPress={onBack} style={styles.window}>
      <DialogCard
        ref={scrollView}
        style={styles.card}
        contentStyle={styles.questions}
        foot={
          <Row style={styles.buttons}>
            <BunttonClear title="ย้อนกลับ" onPress={onBack} touchStyle={styles.button} />
            <NextButton
              title="ตกลง"
              isComplete={form.isReady}
              isLoading={isSearching}
              onNext={onSearch}
              showMissing={explain}
              style={styles.button}
            />
          </Row>
        }
      >
        <SectionForm {...form.form} partViews={partViews} />
      </DialogCard>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  window: {paddingHorizontal: 0},
  card: {width: '90%', minHeight: 0},
  questions: {alignItems: 'stretch', justifyContent: 'flex-start'},
  buttons: {gap: normalize(10)},
  button: {flex: 1},
});
