/*
 * Shows a form for a motor sale and, below it, the commission that the server returns for the
 * answers. The form's answers are the single shared state: the option lists, the pending
 * commission request, the returned detail and the calculated amounts are all written into them. A
 * change passes through `calComPatch`, and once the answers contain a `commissionRequest`, the
 * second load sends it. `calCom` then turns the response into a patch, and the rows at the bottom
 * are built from the patched answers. The option lists have to load first, as the form isn't
 * rendered without them.
 */
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {AmountGroups} from '@/components/cards/AmountGroups';
import {Blank} from '@/components/display/Blank';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {route} from '@/core/navigation/navigate';
import {GET_CAL_COM, GET_DEFAULT_KEY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {toFailureIfIncomplete} from '@/core/net/response';
import type {CommissionDetail, CommissionRequest} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {ResponseEnvelope} from '@/core/types/records';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_calcom} from '@/forms/motor/motorKey';
import {Spinner} from '@/platform/Spinner';
import {calCom} from './commission';
import {calComLeavePatch, calComListsPatch, calComPatch, initialCalComAnswers} from './commissionForm';
import {commissionFigures, commissionRows, paymentFields} from './commissionRows';

/**
 * Resolves to a success without a result if there is nothing to ask, so that an unfinished form
 * doesn't look like a failed load. Callers must therefore expect `undefined` even on success.
 */
async function fetchCommission(
  request: CommissionRequest | undefined,
): Promise<ResponseEnvelope<CommissionDetail | undefined>> {
  // There is no request while answers are missing or the user has only typed the first digits of the premium.
  if (!request) return {success: true, message: '', result: undefined};
  return toFailureIfIncomplete(await POST(GET_CAL_COM, request));
}

/** The screen for calculating the commission on a motor sale without a quotation. Nothing is saved. */
const CalCom = () => {
  // Both callbacks return a patch that the form merges into its answers. Warnings aren't part of
  // that patch and have to be shown separately.
  const screen = useFormScreen(initialCalComAnswers, {
    onChange(change, values) {
      const {patch, warnings} = calComPatch(change, values);
      showWarnings(warnings);
      return patch;
    },
    // Covers a premium that is too short to be requested while typing: 800 gets its commission
    // when the text box loses focus.
    onLeave: (_, values) => calComLeavePatch(values),
  });
  const {values} = screen;

  // Writes into the form's answers, from which the fields take their options. `lists.result`
  // itself is only used to decide whether the form can be shown.
  const lists = useLoad(() => GET(GET_DEFAULT_KEY), {onLoaded: (defaults) => screen.set(calComListsPatch(defaults))});
  // The request doubles as the `subject`, which ties a response to the answers it was made for.
  // When the premium goes from 15,000 to 150,000, a late response for 15,000 must not overwrite
  // the newer amounts.
  const commission = useLoad(() => fetchCommission(values.commissionRequest), {
    subject: values.commissionRequest,
    onLoaded(commissionDetail) {
      if (!commissionDetail) return;
      // Reads the latest answers instead of `values`, because the user may have changed something
      // that isn't part of the request while it was running.
      const {patch, warnings} = calCom(screen.getLatest(), commissionDetail);
      // Stores the detail together with the amounts derived from it in one update, so that the two
      // can't get out of step.
      screen.set({commissionDetail, ...patch});
      showWarnings(warnings);
    },
  });

  // Also covers a failed load: there is no result then either, and the user can retry from here.
  if (!lists.result)
    return (
      <ContentScrollView>
        <LoadState {...lists} onRetry={lists.load} />
      </ContentScrollView>
    );

  // `values.disabled` hides the payment fields, the figures and the home button together. The
  // failure notice stays outside that condition, so a refused request can be retried even while
  // they are hidden. The spinner also checks `commissionRequest`, because the load runs without a
  // request too, and nothing is being calculated then.
  return (
    <KeyboardComponent>
      <ContentScrollView>
        <CardForm>
          <HeadLine title="ระบุข้อมูล" />
          <FormFields form={form_calcom} screen={screen} />
          {commission.hasFailed && (
            <LoadNotice message={commission.message} onRetry={commission.load} style={styles.failure} />
          )}
          {!values.disabled && <FormFields form={paymentFields(values)} screen={screen} />}
        </CardForm>
        {!values.disabled && (
          <>
            <ContentPinkLight style={styles.figures}>
              <HeadLine
                title="รายละเอียดค่าคอม"
                right={values.commissionRequest && commission.isLoading && <Spinner color={color.red_main} />}
              />
              <Blank height={6} />
              <AmountGroups groups={commissionRows(values)} item={commissionFigures(values)} />
            </ContentPinkLight>
            <ButtonMain title="กลับหน้าหลัก" onPress={() => route('Home')} />
          </>
        )}
      </ContentScrollView>
      <SelectForm {...screen.sheet} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(CalCom);

const styles = StyleSheet.create({
  failure: {marginTop: normalize(12)},
  figures: {marginVertical: normalize(12)},
});
