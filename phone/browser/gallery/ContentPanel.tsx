import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { ComponentThemeProvider, ThemeOptions } from '#/content-components/theme/ComponentThemeProvider';
import { Box } from '#/design-system/talvora';

interface ContentPanelProps {
  /** For sections of a page: as wide as the phone, with margins of their own. */
  isBare?: boolean;
  children: ReactNode;
}

/** The surface that content components stand on, in the mode of the phone. */
export function ContentPanel({ isBare = false, children }: ContentPanelProps) {
  const isDark = useColorScheme() === 'dark';
  return (
    <ComponentThemeProvider theme={isDark ? ThemeOptions.DARK : ThemeOptions.LIGHT}>
      <Box
        bg="backgroundSurface"
        {...(isBare ? { mx: -16 } : { p: 'space4', gap: 'space4' })}
        borderRadius="borderRadius030"
      >
        {children}
      </Box>
    </ComponentThemeProvider>
  );
}
