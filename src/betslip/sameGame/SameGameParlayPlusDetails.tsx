import { PopularBetStatus, ResultIconSize } from '#/content-components/pulse/PopularBetStatus';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { SameGameParlayPlusDetailsItem } from '../screen/sections/betslipItem';
import { DEFAULT_ICON_SIZE } from '../screen/sections/itemFactories';
import { SGPRunnerDetails } from './SGPRunnerDetails';

/** The same inside a bet on several games, joined to the legs around it. */
export const SameGameParlayPlusDetails = ({
  showTopLine,
  showBottomLine,
  ...summary
}: Omit<SameGameParlayPlusDetailsItem, 'type'>) => (
  <Row backgroundColor="plain" paddingRight="screenEdge">
    <Row width={DEFAULT_ICON_SIZE} contentPosition="center">
      <PopularBetStatus isFirstLeg={!showTopLine} isLastLeg={!showBottomLine} iconSize={ResultIconSize.SMALL} />
    </Row>
    <SGPRunnerDetails {...summary} isPartOfSGPPlus />
  </Row>
);
