import { type ReactElement, Suspense } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Loader } from '#/design-system/talvora/layout/Loader';

export function ScreenLoading() {
  return (
    <Column fill alignChildren="center" contentPosition="center">
      <Loader />
    </Column>
  );
}

/** For navigators: a screen's code loads when it first opens. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
);
