/*
 * Works out the design theme for the screens below and hands it down twice: as it is through the
 * context, and with the native transforms through TalvoraProvider. One state object holds the
 * product's domain, the device's mode and a theme chosen by hand; the theme is derived from them
 * on each render. The domain arrives only after mounting, from the core configuration, so the
 * first render shows the default theme.
 */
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

interface Look {
  appDomain?: AppDomain;
  darkModeEnabled?: boolean;
  chosenTheme?: DesignTheme;
}

const ThemeContext = createContext<ThemeContextValue | undefined>(undefined);

/** Asks the browser; a phone answers by its listeners. */
function isDarkModeOn(): boolean | undefined {
  try {
    // Undefined where matchMedia is missing, which getProductTheme treats as light.
    return globalThis.matchMedia?.('(prefers-color-scheme: dark)').matches;
  } catch {
    return false;
  }
}

/**
 * Calls back later, and only if the configuration has a domain; otherwise, or after a failed read,
 * the look stays as it is.
 */
function readAppDomain(onRead: (appDomain: AppDomain) => void) {
  CoreIoC.resolve<typeof CoreConfig>(Keys.ICoreConfig)
    ?.config()
    .then((configuration) => configuration?.appDomain && onRead(configuration.appDomain))
    .catch(() => console.error('The core configuration could not be read'));
}

/** For core modules that bring screens of their own: the look of their product, in the device's mode. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [{ appDomain, darkModeEnabled, chosenTheme }, setLook] = useState<Look>(() => ({
    darkModeEnabled: isDarkModeOn(),
  }));
  // A chosen theme wins over both product and mode while it is set.
  const theme = chosenTheme ?? getProductTheme({ appDomain, darkModeEnabled });

  // Drops the chosen theme in the same update, since it would otherwise hide the new product's
  // look.
  const followDomain = (domain: AppDomain) =>
    setLook((look) => ({ ...look, appDomain: domain, chosenTheme: undefined }));

  // Set up once for each mount. The state is updated by functions of the latest look, so these
  // long-lived callbacks don't bring back an old one.
  useEffect(() => {
    readAppDomain(followDomain);
    const listeners = setUpDarkModeListeners({
      onChange: ({ matches }) => setLook((look) => ({ ...look, darkModeEnabled: matches, chosenTheme: undefined })),
    });
    return () => listeners.remove();
  }, []);

  const value: ThemeContextValue = {
    theme,
    changeTheme: (newTheme) => setLook((look) => ({ ...look, chosenTheme: newTheme })),
    updateStyleDomain: (domain) => (domain ? followDomain(domain) : readAppDomain(followDomain)),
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
