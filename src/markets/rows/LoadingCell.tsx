import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { DEFAULT_ROW_HEIGHT } from '../model/layout/layoutKinds';
import { possibleBottomBorder } from './parts/borders';

/** Holds the place of markets that are on their way. */
export const LoadingCell = ({ showTopBorder = false, height = DEFAULT_ROW_HEIGHT }) => (
  <Column
    height={height}
    backgroundColor="plain"
    contentPosition="center"
    alignChildren="center"
    borderTopColor="internal"
    borderTopWidth={showTopBorder ? 1 : 0}
    {...possibleBottomBorder()}
  >
    <ProgressView />
  </Column>
);
