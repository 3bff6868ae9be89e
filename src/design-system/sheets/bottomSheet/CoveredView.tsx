import type { ReactNode } from 'react';
import { View } from 'react-native';

interface CoveredViewProps {
  /** Screen readers then pass the content by. */
  isCovered: boolean;
  children: ReactNode;
}

/** What lies behind the sheets. */
export const CoveredView = ({ isCovered, children }: CoveredViewProps) => (
  <View style={{ flex: 1 }} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}>
    {children}
  </View>
);
