import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { AppDomain } from '#/account/unifiedModules/theme/appDomain';
import { getProductTheme } from '#/account/unifiedModules/theme/productTheme';
import { setUpDarkModeListeners } from '#/account/unifiedModules/theme/setUpDarkModeListeners';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import type { DesignTheme } from '#/config/theme/tokens/themeTypes';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';
import { type CoreConfig, Keys } from '#/shell/coreModules/CoreConfig';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';

export { THEMES } from '#/config/theme/tokens/themes';

interface ThemeContextValue {
  theme: DesignTheme;
  /** Holds until the product or the device's mode changes. */
  changeTheme(theme: DesignTheme): void;
  /** Without a domain, that of the core configuration. */
  updateStyleDomain(appDomain?: AppDomain): void;
}

const ThemeContext = createContext<ThemeContextValue | undefined>(undefined);

/** Asks the browser; a phone answers by its listeners. */
function isDarkModeOn(): boolean | undefined {
  try {
    return globalThis.matchMedia?.('(prefers-color-scheme: dark)').matches;
  } catch {
    return false;
  }
}

function readAppDomain(onRead: (appDomain: AppDomain) => void) {
  CoreIoC.resolve<typeof CoreConfig>(Keys.ICoreConfig)
    ?.config()
    .then((configuration) => configuration?.appDomain && onRead(configuration.appDomain))
    .catch(() => console.error('The core configuration could not be read'));
}

/** For core modules that bring screens of their own: the look of their product, in the device's mode. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [appDomain, setAppDomain] = useState<AppDomain>();
  const [darkModeEnabled, setDarkModeEnabled] = useState(isDarkModeOn);
  const productTheme = getProductTheme({ appDomain, darkModeEnabled });
  const [chosen, setChosen] = useState({ theme: productTheme, over: productTheme });
  const theme = chosen.over === productTheme ? chosen.theme : productTheme;

  useEffect(() => {
    readAppDomain(setAppDomain);
    const listeners = setUpDarkModeListeners({ onChange: ({ matches }) => setDarkModeEnabled(matches) });
    return () => listeners.remove();
  }, []);

  const value: ThemeContextValue = {
    theme,
    changeTheme: (newTheme) => setChosen({ theme: newTheme, over: productTheme }),
    updateStyleDomain: (domain) => (domain ? setAppDomain(domain) : readAppDomain(setAppDomain)),
  };
  return (
    <ThemeContext value={value}>
      <TalvoraProvider theme={applyNativeThemeTransforms(theme)}>{children}</TalvoraProvider>
    </ThemeContext>
  );
}

export function useTheme(): ThemeContextValue {
  const value = useContext(ThemeContext);
  if (!value) throw new Error('useTheme() hook must be used within a ThemeProvider');
  return value;
}
