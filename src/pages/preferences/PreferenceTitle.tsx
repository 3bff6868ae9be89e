/*
 * Gives the sections of the preferences one look for their titles and marks them as headers for
 * accessibility tools.
 */
import type { ReactNode } from 'react';
import { Text } from '#/design-system/sportsbook/text/Text';

export const PreferenceTitle = ({ children }: { children: ReactNode }) => (
  <Text fontVariation="bold" fontSize="subheading" color="heading" accessibilityRole="header">
    {children}
  </Text>
);
