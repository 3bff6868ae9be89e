import { Column } from '../../sportsbook/layout/Column';
import { ProgressView } from './ProgressView';

/** Stands in for a screen while its first data load. */
export function FullScreenProgressView() {
  return (
    <Column fill alignChildren="center" contentPosition="center" backgroundColor="screen">
      <ProgressView />
    </Column>
  );
}
