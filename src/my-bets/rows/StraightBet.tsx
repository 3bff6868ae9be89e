import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Link } from '#/navigation/links/Link';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { MyBetsSportScoreboard } from './liveScores/MyBetsSportScoreboard';
import type { StraightBetRow } from '../model/rows/rowTypes';
import { UnavailableSelections } from './UnavailableSelections';
import { BetCell } from './BetCell';
import { DeadHeatIconButtonModal } from './outcome/DeadHeatIconButtonModal';
import { GenerosityTagWrapper } from './GenerosityTagWrapper';
import { LiveEventLinksContainer } from './liveScores/LiveEventLinksContainer';
import { LiveScoringConsistencyAnalytics } from './liveScores/LiveScoringConsistencyAnalytics';
import { NoSweatTokenInformationPanel } from './outcome/NoSweatTokenInformationPanel';
import { MyBetsRunnerDetails } from './selection/MyBetsRunnerDetails';
import { useEventLink } from './liveScores/useEventLink';
import { useLiveScoreboard } from './liveScores/useLiveScoreboard';

/** A bet on one selection. */
export function StraightBet({ row }: { row: StraightBetRow }) {
  const { result, bonusAmount, appliedReward, eventId, links, comp, inPlay, marketId, selectionId } = row;
  const scoreboard = useLiveScoreboard(row.scoreboard, row);
  const link = useEventLink(row);
  return (
    <BetCell isBelowBanner={row.isGain}>
      {result === MyBetResult.UNAVAILABLE && <UnavailableSelections />}
      <Column paddingX="screenEdge" paddingY="small" gap="smaller">
        <MyBetsRunnerDetails runner={row} link={link} hideEvent={scoreboard !== undefined} />
        {scoreboard && (
          <>
            <LiveScoringConsistencyAnalytics
              enabled={inPlay === true && scoreboard.isScoreSupported}
              eventId={scoreboard.eventId}
              context={{ inPlay, marketId, selectionId }}
            />
            <Link {...link} direction="column" accessible={false}>
              <MyBetsSportScoreboard {...scoreboard} />
            </Link>
          </>
        )}
        <GenerosityTagWrapper bonusAmount={bonusAmount} appliedReward={appliedReward} />
      </Column>
      <LiveEventLinksContainer eventId={eventId} links={links} comp={comp} />
      {(row.deadHeatGradedBets.length > 0 || row.hasNoSweatTokenInfoPanel) && (
        <Box paddingX="screenEdge" paddingBottom="small">
          {row.deadHeatGradedBets.length > 0 && <DeadHeatIconButtonModal />}
          {row.hasNoSweatTokenInfoPanel && <NoSweatTokenInformationPanel result={result} />}
        </Box>
      )}
    </BetCell>
  );
}
