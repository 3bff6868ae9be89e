import { use } from 'react';
import { LegConnector } from '#/betslip/betCell/LegConnector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Link } from '#/navigation/links/Link';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { MyBetsSportScoreboard } from '../liveScores/MyBetsSportScoreboard';
import type { BetLegRow } from '../../model/rows/rowTypes';
import { SavedLegRemovalContext } from '../../saved/SavedLegRemoval';
import { BetStatus } from '../outcome/BetStatus';
import { DeadHeatIconButtonModal } from '../outcome/DeadHeatIconButtonModal';
import { MyBetsRunnerDetails } from '../selection/MyBetsRunnerDetails';
import { legDivider } from './legDivider';
import { useEventLink } from '../liveScores/useEventLink';
import { useLiveScoreboard } from '../liveScores/useLiveScoreboard';

interface BetLegProps {
  leg: BetLegRow;
  /** The bet tells of the event that all its legs share. */
  isOfSharedEvent?: boolean;
}

/** A leg of a bet: how it stands, what was backed, and the score of its event. */
export function BetLeg({ leg, isOfSharedEvent = false }: BetLegProps) {
  const scoreboard = useLiveScoreboard(leg.scoreboard, leg);
  const link = useEventLink(leg);
  const removal = use(SavedLegRemovalContext);
  const { legId } = leg;
  // The selections of one game stand together, and the warning above those that are gone is a border itself.
  const hasDivider = !isOfSharedEvent && !(leg.isFirstLeg && leg.result === MyBetResult.UNAVAILABLE);
  return (
    <Row>
      {removal && legId ? (
        <LegConnector
          accessibilityLabel={QVLocalisedString('betSlipContainer.savedBets.removeSavedLeg')}
          onDelete={() => removal.removeSavedLeg(leg.betId, legId)}
          showTopJoiningLine={!leg.isFirstLeg}
          showBottomJoiningLine={!leg.isLastLeg}
        />
      ) : (
        <BetStatus isFirstLeg={leg.isFirstLeg} isLastLeg={leg.isLastLeg} result={leg.result} />
      )}
      <Column
        fill
        paddingX="siblingSpace"
        paddingRight="screenEdge"
        paddingY="siblingSpace"
        gap="smaller"
        {...(hasDivider && legDivider)}
      >
        <MyBetsRunnerDetails runner={leg} link={link} hideEvent={isOfSharedEvent || scoreboard !== undefined} />
        {scoreboard && (
          <Link {...link} direction="column" accessible={false}>
            <MyBetsSportScoreboard {...scoreboard} />
          </Link>
        )}
        {leg.deadHeatGradedBets.some(({ selectionId }) => Number(selectionId) === leg.selectionId) && (
          <DeadHeatIconButtonModal />
        )}
      </Column>
    </Row>
  );
}
