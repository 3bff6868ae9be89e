import { Activity, type ReactNode, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StyleThemeContext } from '#/config/theme/sportsbook/SportsbookThemeContext';
import { InSight } from './useLayer';

interface KeptViewProps {
  isShown: boolean;
  children: ReactNode;
}

/**
 * Who comes back to it finds it as it was, down to where it was scrolled to. Out of sight it asks for nothing and runs no
 * effects, so nothing there could close a window: none shows. React also leaves part of it with the contexts of before,
 * unless they are handed in anew: what a customer can change meanwhile belongs here.
 */
export function KeptView({ isShown, children }: KeptViewProps) {
  const theme = use(StyleThemeContext);
  const insets = use(SafeAreaInsetsContext);
  const isInSight = use(InSight) && isShown;
  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <InSight value={isInSight}>
        <SafeAreaInsetsContext value={insets}>
          <StyleThemeContext value={theme}>{children}</StyleThemeContext>
        </SafeAreaInsetsContext>
      </InSight>
    </Activity>
  );
}
