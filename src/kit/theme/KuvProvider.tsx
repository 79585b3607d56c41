import {createContext, type ReactNode, useContext, useMemo} from 'react';
import {type KitTheme, mergeTheme, type ThemeParts} from './theme';

export const ThemeContext = createContext<KitTheme | null>(null);

interface KuvProviderProps {
  theme?: ThemeParts;
  children?: ReactNode;
}

/** Provides the theme for the kit's components: the kit's own theme, overridden by the app's. */
export const KuvProvider = ({theme, children}: KuvProviderProps) => {
  // Memoised, because a new theme re-renders all components that use it.
  const merged = useMemo(() => mergeTheme(theme), [theme]);
  return <ThemeContext value={merged}>{children}</ThemeContext>;
};

/** Returns the theme of the surrounding `KuvProvider`. Without one, components that use the theme crash. */
export const useTheme = () => useContext(ThemeContext) as KitTheme;

const styleSheetsByTheme = new WeakMap<KitTheme, Map<unknown, unknown>>();

/**
 * Returns the style sheet that `createStyles` creates for the current theme. Define `createStyles` outside the
 * component, as each new function creates another style sheet.
 */
export function useStyles<T>(createStyles: (theme: KitTheme) => T): T {
  const theme = useTheme();
  const styleSheets = styleSheetsByTheme.get(theme) ?? new Map<unknown, unknown>();
  styleSheetsByTheme.set(theme, styleSheets);
  if (!styleSheets.has(createStyles)) styleSheets.set(createStyles, createStyles(theme));
  return styleSheets.get(createStyles) as T;
}
