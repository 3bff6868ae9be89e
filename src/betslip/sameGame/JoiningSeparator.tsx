import { RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { JoiningSeparatorItem } from '../screen/sections/betslipItem';

/** Between two parts of one bet: the line that joins them runs on at the left. */
export const JoiningSeparator = ({
  showJoiningLine,
  iconWidth,
}: Pick<JoiningSeparatorItem, 'showJoiningLine' | 'iconWidth'>) => (
  <Row backgroundColor="plain">
    <Column width={iconWidth} alignChildren="center" alignSelf="stretch">
      {showJoiningLine && <Row fill width={1} borderLeftWidth={1} borderLeftColor="internal" />}
    </Column>
    <Column fill>
      <RowDivider fullWidth />
    </Column>
  </Row>
);
