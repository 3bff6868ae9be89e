import { use } from 'react';
import { MyBetsSportScoreboard } from './MyBetsSportScoreboard';
import type { SGPBetRow } from '../model/rows/rowTypes';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { GenericBetWithLegs } from './GenericBetWithLegs';
import { IsOtherStateContext, SelectedTabContext } from './myBetsContexts';
import { RunnerDetailsInfo } from './runner/RunnerDetailsInfo';
import { useLiveScoreboard } from './useLiveScoreboard';

/** A same game parlay: its event stands once, above the legs. */
export function SGPBet({ row, renderAsLeg = false }: { row: SGPBetRow; renderAsLeg?: boolean }) {
  const { betHeader, betLegs, isFirstMultiLeg, eventId, links, comp } = row;
  const tab = use(SelectedTabContext);
  const isOtherState = use(IsOtherStateContext);
  const scoreboard = useLiveScoreboard(row.betScoreboard, row);
  const canFollow = tab !== MyBetsTab.SAVED && !isOtherState && !renderAsLeg;
  return (
    <GenericBetWithLegs
      header={betHeader}
      legs={betLegs}
      isOfSharedEvent
      renderAsLeg={renderAsLeg}
      isFirstMultiLeg={isFirstMultiLeg}
      showLiveEventLinks={canFollow}
      eventId={eventId}
      links={links}
      comp={comp}
      paddingBottom="siblingSpace"
    >
      {scoreboard ? (
        <MyBetsSportScoreboard {...scoreboard} />
      ) : (
        <RunnerDetailsInfo {...betHeader} lastRowMargin={renderAsLeg ? 0 : 'smaller'} />
      )}
    </GenericBetWithLegs>
  );
}
