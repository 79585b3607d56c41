import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {CardCarInfo, CardContact, CardInsuranceDetail, CustomerDetailCard} from './policyCards';
import {usePolicy} from './useTrackedJob';

/** The details of a member's policy. */
const DetailMyInsurance = observer((props: ScreenProps) => {
  const {item} = getParams<'DetailMyInsurance'>(props);
  const {job, responses, isLoading, hasFailed, message, load} = usePolicy(item);
  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      {responses && hasFailed && <LoadNotice onRetry={load} message={message} />}
      <CustomerDetailCard item={job.follow} img={sessionStore.profile_img} />
      {responses ? (
        <>
          {job.type_insure === 'ประกันรถ' && <CardCarInfo item={job} />}
          <CardInsuranceDetail item={job} value={[]} flow={job.type_insure ?? ''} />
          {/* Hides the card if the contact details may only be missing because some data failed to load. */}
          {(responses.isComplete || job.tel_company || job.email_company) && <CardContact item={job} />}
        </>
      ) : (
        <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} onRetry={load} />
      )}
      <Blank />
    </ContentScrollView>
  );
});

export default screenWrapper()(DetailMyInsurance);

const styles = StyleSheet.create({page: {gap: normalize(12)}});
