import type { ReactNode } from 'react';
import { Touchable } from '#/design-system/talvora';

interface PopularCardLinkProps {
  onPressLink?: () => void;
  testID: string;
  flex?: number;
  children: ReactNode;
}

/** Makes a part of a card a link, where it leads somewhere. */
export function PopularCardLink({ onPressLink, testID, flex, children }: PopularCardLinkProps) {
  if (!onPressLink) return children;
  return (
    <Touchable accessibilityRole="link" flex={flex} testID={testID} onPress={onPressLink}>
      {children}
    </Touchable>
  );
}
