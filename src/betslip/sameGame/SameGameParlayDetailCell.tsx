import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { Rewards } from '../rewards/Rewards';
import type { SameGameParlaySummary } from '../screen/sections/betslipItem';
import { getShowSGPMultiples } from '../screen/sections/shownBets';
import { SGPRunnerDetails } from './SGPRunnerDetails';

/** Heads the selections of a same game parlay. Beside a bet on several games it is a bet with rewards of its own. */
export function SameGameParlayDetailCell(summary: SameGameParlaySummary) {
  const isOneOfSeveral = useStateSelector(getShowSGPMultiples);
  return (
    <Column backgroundColor="plain" paddingX="screenEdge" paddingBottom={isOneOfSeveral ? 'siblingSpace' : 0}>
      <SGPRunnerDetails {...summary} />
      {isOneOfSeveral && (
        <Rewards
          betKey={{ id: BetStateId.SAME_GAME, eventId: summary.eventId }}
          runnerDetails={
            <Row>
              <SGPRunnerDetails {...summary} isSteady />
            </Row>
          }
        />
      )}
    </Column>
  );
}
