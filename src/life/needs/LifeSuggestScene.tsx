import {screenWrapper} from '@/components/screen/screenWrapper';
import {SuggestedPackages} from './SuggestedPackages';

/** Suggests packages after the questions about the customer's needs. The broker has chosen none yet. */
const LifeSuggestScene = () => <SuggestedPackages packages={[[], []]} />;

export default screenWrapper()(LifeSuggestScene);
