import {useTheme} from '../theme/KuvProvider';

/**
 * Returns a function that asks the server whether cover can start on a day ("YYYY-MM-DD"). The theme supplies the
 * request function and the path.
 */
export function useCoverStartCheck() {
  const {POST, CHECK_HOLIDAY} = useTheme().fnc;
  return async (full_day: string) => {
    if (!POST || !CHECK_HOLIDAY) throw new Error('The theme has no holiday check.');
    return POST(CHECK_HOLIDAY, {full_day});
  };
}
