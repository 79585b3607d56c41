import {useRef} from 'react';
import {Content} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {checkPermissionLocation} from '@/core/device/permissions';
import {GET_PLACE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {ModalMap, type ModalMapHandle} from '@/dialogs/modals/ModalMap';
import {readPosition} from '@/platform/location';
import {RenderPlaces} from './RenderPlaces';

const failedResponse = (message: string) => ({success: false, message, result: []});

/** Hospitals, police stations and other places near the user, grouped by type. */
const NearbyLocationScene = ({openFlashMessage}: ScreenProps) => {
  const card = useRef<ModalMapHandle>(null);
  const {
    result = [],
    load,
    ...state
  } = useLoad(async () => {
    const isAllowed = await checkPermissionLocation(openFlashMessage);
    if (isAllowed === false) return failedResponse('กรุณาไปที่การตั้งค่า แล้วอนุญาตให้เข้าถึงตำแหน่งของคุณ');
    const position = await readPosition().catch(() => null);
    if (!position) return failedResponse('ระบุตำแหน่งของคุณไม่ได้ กรุณาเปิด GPS');
    return POST(GET_PLACE, {location: `${position.latitude},${position.longitude}`});
  });

  return (
    <Content>
      <WorkList
        rows={result}
        getKey={({type, type_th}) => `${type} ${type_th}`}
        renderRow={(group) => <RenderPlaces item={group} onPress={(place) => card.current?.open(place)} />}
        emptyLabel="ไม่พบสถานที่ใกล้เคียง"
        {...state}
        onRefresh={load}
      />
      <ModalMap ref={card} />
    </Content>
  );
};

export default screenWrapper()(NearbyLocationScene);
