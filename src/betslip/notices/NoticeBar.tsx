import { Row, type RowProps } from '#/design-system/sportsbook/layout/Row';

/** From edge to edge above what places the bets, with its text in the middle. Its line lies on that of a frame's edge. */
export const NoticeBar = (props: RowProps) => (
  <Row contentPosition="center" marginTop={-1} borderTopWidth={1} borderColor="internal" {...props} />
);
