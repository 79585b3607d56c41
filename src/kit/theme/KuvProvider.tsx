import {createContext, type ReactNode, useContext, useMemo} from 'react';
import {type KitTheme, mergeTheme, type ThemeParts} from './theme';

export const ThemeContext = createContext<KitTheme | null>(null);

interface KuvProviderProps {
  theme?: ThemeParts;
  children?: ReactNode;
}

/** Hands the app's theme, laid over the kit's own, to the kit's components. It stands above the whole app. */
export const KuvProvider = ({theme, children}: KuvProviderProps) => {
  // A new theme redraws every component.
  const merged = useMemo(() => mergeTheme(theme), [theme]);
  return <ThemeContext value={merged}>{children}</ThemeContext>;
};

/** The theme of the provider above. The kit's components are drawn only below one; elsewhere it is null. */
export const useTheme = () => useContext(ThemeContext) as KitTheme;

const sheets = new WeakMap<KitTheme, Map<unknown, unknown>>();

/**
 * A component's style sheet for the current theme, made by a function that stands outside the component. All
 * components with the same function share one sheet.
 */
export function useStyles<T>(make: (theme: KitTheme) => T): T {
  const theme = useTheme();
  const made = sheets.get(theme) ?? new Map<unknown, unknown>();
  sheets.set(theme, made);
  if (!made.has(make)) made.set(make, make(theme));
  return made.get(make) as T;
}
