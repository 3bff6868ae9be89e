import { Activity, type ReactNode, use, useEffect } from 'react';
import { ReactReduxContext } from 'react-redux';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StyleThemeContext } from '#/config/theme/sportsbook/SportsbookThemeContext';
import { WindowPart } from '../sportsbook/display/displaySize';
import { TalvoraProvider, useTheme } from '../talvora/TalvoraProvider';
import { InSight } from './useLayer';

interface KeptViewProps {
  isShown: boolean;
  children: ReactNode;
}

/**
 * Who comes back to it finds it as it was, down to where it was scrolled to. Out of sight it asks for nothing and runs no
 * effects, so nothing there could close a window: none shows. React also leaves part of it with the contexts of before,
 * unless they are handed in anew: what can change meanwhile belongs here.
 */
export function KeptView({ isShown, children }: KeptViewProps) {
  const theme = use(StyleThemeContext);
  const insets = use(SafeAreaInsetsContext);
  const windowPart = use(WindowPart);
  const isInSight = use(InSight) && isShown;
  const store = use(ReactReduxContext)?.subscription;
  // Who listens to the store again isn't told what has changed since.
  useEffect(() => {
    if (isShown) store?.notifyNestedSubs();
  }, [isShown, store]);
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <InSight value={isInSight}>
        <WindowPart value={windowPart}>
          <SafeAreaInsetsContext value={insets}>
            <TalvoraProvider theme={useTheme()}>
              <StyleThemeContext value={theme}>{children}</StyleThemeContext>
            </TalvoraProvider>
          </SafeAreaInsetsContext>
        </WindowPart>
      </InSight>
    </Activity>
  );
}
