import { MyBetsSportScoreboard } from '../liveScores/MyBetsSportScoreboard';
import type { SGPBetRow } from '../../model/rows/rowTypes';
import { GenericBetWithLegs } from './GenericBetWithLegs';
import { RunnerDetailsInfo } from '../selection/RunnerDetailsInfo';
import { useLiveScoreboard } from '../liveScores/useLiveScoreboard';

/** A same game parlay: its event stands once, above the legs. */
export function SGPBet({ row, renderAsLeg = false }: { row: SGPBetRow; renderAsLeg?: boolean }) {
  const { betHeader, betLegs, isFirstMultiLeg, eventId, links, comp } = row;
  const scoreboard = useLiveScoreboard(row.betScoreboard, row);
  const roomBelowGame = renderAsLeg ? 'smaller' : 'small';
  return (
    <GenericBetWithLegs
      header={betHeader}
      legs={betLegs}
      isOfSharedEvent
      renderAsLeg={renderAsLeg}
      isFirstMultiLeg={isFirstMultiLeg}
      showLiveEventLinks={!renderAsLeg}
      eventId={eventId}
      links={links}
      comp={comp}
      paddingBottom={scoreboard ? 0 : roomBelowGame}
    >
      {scoreboard ? (
        <MyBetsSportScoreboard {...scoreboard} />
      ) : (
        <RunnerDetailsInfo {...betHeader} lastRowMargin={renderAsLeg ? 0 : 'smaller'} />
      )}
    </GenericBetWithLegs>
  );
}
