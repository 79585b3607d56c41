import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {PackageList} from './PackageList';
import {packageType} from './packageTypes';
import {TypeHead} from './TypeHead';

/** The life packages of one type. */
const LifePackageRankScene = (props: ScreenProps) => {
  const {type} = getParams<'LifePackageRankScene'>(props);
  const packages = useLoad(() => POST(GET_PACKAGES_SET_LIFE, {set_type: type}));
  return (
    <PackageList packages={packages}>
      <TypeHead {...packageType(type)} />
    </PackageList>
  );
};

export default screenWrapper()(LifePackageRankScene);
