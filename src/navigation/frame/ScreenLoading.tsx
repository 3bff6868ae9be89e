import { type ReactElement, Suspense } from 'react';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';

export function ScreenLoading() {
  return (
    <Column fill alignChildren="center" contentPosition="center">
      <ProgressView />
    </Column>
  );
}

/** For navigators: a screen's code loads when it first opens. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
);
