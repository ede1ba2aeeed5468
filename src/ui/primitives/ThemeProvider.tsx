import { createContext, use, type PropsWithChildren } from 'react';

import { theme as appTheme } from '#/ui/tokens/colors';

interface Theme {
  /** What a colour name given to a primitive stands for. */
  colors: Readonly<Record<string, string>>;
}

const ThemeContext = createContext<Theme>(appTheme);

export function ThemeProvider({ theme, children }: PropsWithChildren<{ theme: Theme }>) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  return use(ThemeContext);
}
