import type { SGPBetRow } from '../../model/rows/rowTypes';
import { MyBetsSportScoreboard } from '../liveScores/MyBetsSportScoreboard';
import { useLiveScoreboard } from '../liveScores/useLiveScoreboard';
import { RunnerDetailsInfo } from '../selection/RunnerDetailsInfo';
import { MultiLegBetContainer } from './MultiLegBetContainer';

/** A same game parlay: its event stands once, above the legs. */
export function SGPBet({ row }: { row: SGPBetRow }) {
  const { betHeader, isFirstMultiLeg, eventId, links, comp } = row;
  const scoreboard = useLiveScoreboard(row.betScoreboard, row);
  const renderAsLeg = isFirstMultiLeg !== undefined;
  const roomBelowGame = renderAsLeg ? 'smaller' : 'small';
  return (
    <MultiLegBetContainer
      header={betHeader}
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
    </MultiLegBetContainer>
  );
}
