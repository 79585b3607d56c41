/*
 * Lists videos from a single GET request, which useLoad runs and whose state drives the list. The
 * list's refresh calls the same `load` again. Until there is a result, the rows are an empty
 * array.
 */
import {WorkList} from '@/components/lists/WorkList';
import {RenderVideoList} from '@/components/rows/RenderVideoList';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_VIDEO} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';

/** The videos of the user manual. */
const Download = () => {
  const {result, load, isLoading, hasFailed, message} = useLoad(() => GET(GET_VIDEO));
  return (
    <WorkList
      rows={result ?? []}
      getKey={({video_id}) => String(video_id)}
      renderRow={(item) => <RenderVideoList item={item} />}
      emptyLabel="ไม่มีคู่มือใช้งานในตอนนี้"
      isLoading={isLoading}
      hasFailed={hasFailed}
      message={message}
      onRefresh={load}
    />
  );
};

export default screenWrapper()(Download);
