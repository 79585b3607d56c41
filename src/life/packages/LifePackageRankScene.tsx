/*
 * Loads the packages of the type given in the route and lists them. The same `type` string is sent
 * to the server as `set_type` and looks up the contents of the header, so it has to be known to
 * both.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {PackageList} from './PackageList';
import {PackageTypeHeader} from './PackageTypeHeader';
import {getPackageType} from './packageTypes';

/** The screen with the life packages of one type. */
const LifePackageRankScene = (props: ScreenProps) => {
  const {type} = getParams<'LifePackageRankScene'>(props);
  const packages = useLoad(() => POST(GET_PACKAGES_SET_LIFE, {set_type: type}));
  return (
    <PackageList packages={packages}>
      <PackageTypeHeader {...getPackageType(type)} />
    </PackageList>
  );
};

export default screenWrapper()(LifePackageRankScene);
