/** Searches while the user types. */
export {SearchBox as InputSearchRB} from '@/kit/base/options/SearchBox';
