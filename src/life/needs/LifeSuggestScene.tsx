import {screenWrapper} from '@/components/screen/screenWrapper';
import {SuggestedPackages} from './SuggestedPackages';
import {suggestedPackages} from './suggestedPackages';

/** Suggests packages after the questions about the customer's needs. */
const LifeSuggestScene = () => <SuggestedPackages packages={suggestedPackages} />;

export default screenWrapper()(LifeSuggestScene);
