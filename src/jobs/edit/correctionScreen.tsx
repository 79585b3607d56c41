import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {toList} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {GET_DEFAULT_WORK1, GET_PROVINCE, type Path} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {SubmittedAnswers} from '@/core/records/job';
import {JobPage} from '../step1/JobPage';
import {joinJobResponses} from '../step1/policyHolder';
import {EditForm, type EditSettings} from './EditForm';

async function fetchSubmittedJob(jobPath: Path<SubmittedAnswers>) {
  const responses = await Promise.all([GET(jobPath), getShared(GET_PROVINCE), getShared(GET_DEFAULT_WORK1())]);
  const [job, places, defaults] = responses;
  const table = toList(places.result?.provinces);
  const loaded = joinJobResponses(responses, {detail: job.result ?? {}, table, lists: defaults.result ?? {}});
  // A response without the job counts as a failure, as the form would be empty.
  return {...loaded, success: loaded.success && Boolean(job.result)};
}

/** Creates a screen for correcting a submitted job. Jobs can be corrected until the staff have checked them. */
export const correctionScreen = (settings: EditSettings) =>
  screenWrapper()((props: ScreenProps) => {
    const {quo_num} = getParams<'EditDetail'>(props);
    return (
      <JobPage quo_num={quo_num} fetchJob={() => fetchSubmittedJob(settings.getJobPath(quo_num))}>
        {(job, scrollView) => (
          <EditForm key={quo_num} {...props} quo_num={quo_num} job={job} settings={settings} scrollView={scrollView} />
        )}
      </JobPage>
    );
  });
