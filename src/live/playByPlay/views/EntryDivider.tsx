import { Row } from '#/design-system/sportsbook/layout/Row';

interface EntryDividerProps {
  /** Nothing else of the half inning follows. */
  isLast: boolean;
  isFullWidth?: boolean;
}

/** Below an entry of a half inning; below its last one it runs from edge to edge. */
export const EntryDivider = ({ isLast, isFullWidth = isLast }: EntryDividerProps) => (
  <Row
    height={1}
    marginX={isFullWidth ? 0 : 'screenEdge'}
    borderBottomWidth={1}
    borderBottomColor={isLast ? 'default' : 'subtle'}
  />
);
