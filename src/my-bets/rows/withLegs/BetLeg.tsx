/*
 * Draws one leg as a row: its status or a delete control on the left, and on the right the
 * selection, the live scoreboard if there is one, and a dead heat button if it applies. Hooks turn
 * the leg into a scoreboard and a link, and these decide what the child views show. Legs of a
 * shared event leave out the event and the divider.
 */
import { use } from 'react';
import { LegConnector } from '#/betslip/betCell/LegConnector';
import { MiddleShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Link } from '#/navigation/links/Link';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { MyBetsSportScoreboard } from '../liveScores/MyBetsSportScoreboard';
import type { BetLegRow } from '../../model/rows/rowTypes';
import { SavedLegRemovalContext } from '../../saved/SavedLegRemoval';
import { BetStatus } from '../outcome/BetStatus';
import { DeadHeatIconButtonModal } from '../outcome/DeadHeatIconButtonModal';
import { MyBetsRunnerDetails } from '../selection/MyBetsRunnerDetails';
import { LegCell } from './LegCell';
import { legDivider } from './legDivider';
import { UnavailableSelections } from '../UnavailableSelections';
import { useEventLink } from '../liveScores/useEventLink';
import { useLiveScoreboard } from '../liveScores/useLiveScoreboard';

/** A leg of a bet: how it stands, what was backed, and the score of its event. */
export function BetLeg({ leg }: { leg: BetLegRow }) {
  // Undefined until there is a score to show. The event's name and time then stand in the
  // selection's details, unless the leg is of a shared event.
  const scoreboard = useLiveScoreboard(leg.scoreboard, leg);
  // Used for both the selection and the scoreboard, so the two lead to the same place or both
  // nowhere.
  const link = useEventLink(leg);
  // With a removal in context and an id on the leg, the delete control takes the place of the
  // status icon. Without a legId there is nothing to tell removeSavedLeg, so the icon stays.
  const removal = use(SavedLegRemovalContext);
  const { betId, legId } = leg;
  // The selections of one game stand together, below what tells of it.
  const isOfSharedEvent = leg.kind === 'SGPBetLegRow';
  // Only the first leg can bring the notice, so a bet shows it once at most.
  const isFirstUnavailable = leg.isFirstLeg && leg.result === MyBetResult.UNAVAILABLE;
  // The scoreboard's link and the dead heat button have keys because the row renderer gives legs
  // none: a view used again for another leg would otherwise keep the last one's state, such as an
  // open sheet. Selection ids of graded bets are turned into numbers before the strict comparison,
  // so that "42" matches 42.
  return (
    <>
      {isFirstUnavailable && (
        <MiddleShadowCell marginX="screenEdgeHalf">
          <UnavailableSelections />
        </MiddleShadowCell>
      )}
      <LegCell betId={betId} direction="row">
        {removal && legId ? (
          <LegConnector
            accessibilityLabel={QVLocalisedString('betSlipContainer.savedBets.removeSavedLeg', {
              selectionName: leg.runnerName,
            })}
            onDelete={() => removal.removeSavedLeg(betId, legId)}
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
          // The warning is a border itself.
          {...(!isOfSharedEvent && !isFirstUnavailable && legDivider)}
        >
          <MyBetsRunnerDetails runner={leg} link={link} hideEvent={isOfSharedEvent || scoreboard !== undefined} />
          {scoreboard && (
            <Link key={scoreboard.eventId} {...link} direction="column" accessible={false}>
              <MyBetsSportScoreboard {...scoreboard} />
            </Link>
          )}
          {leg.deadHeatGradedBets.some(({ selectionId }) => Number(selectionId) === leg.selectionId) && (
            <DeadHeatIconButtonModal key={leg.key} />
          )}
        </Column>
      </LegCell>
    </>
  );
}
