import { Row } from '#/design-system/sportsbook/layout/Row';

/** Below an entry of a half inning; below its last one it runs from edge to edge. */
export const EntryDivider = ({ isLast }: { isLast: boolean }) => (
  <Row
    height={1}
    marginX={isLast ? 0 : 'screenEdge'}
    borderBottomWidth={1}
    borderBottomColor={isLast ? 'default' : 'subtle'}
  />
);
