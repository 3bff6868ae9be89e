import { useEffect, useState } from 'react';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** A sign that only flashes makes a fast screen look slow. */
const QUIET_TIME_IN_MS = 200;

export function ScreenLoading() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), QUIET_TIME_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Column fill alignChildren="center" contentPosition="center">
      {isSlow && <ProgressView />}
    </Column>
  );
}
