/*
 * Fits the statistics views to the props that a pill's content receives. A shared hook finds the
 * sport's name and adds the display settings. The box score and the play-by-play take its whole
 * result, while the combined pill takes only the sport and adds the features worked out from the
 * event's status.
 */
import { isNative } from '#/config/platform/platformChecks';
import { BoxScore } from '#/live/boxScore/BoxScore';
import { PlayByPlayContent } from '#/live/playByPlay/PlayByPlayContent';
import { getLiveBettingFeatures } from '#/live/model/liveBettingFeatures';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { PbpBoxScoreWrapper } from '#/live/statsTabs/PbpBoxScoreWrapper';
import { getSportName } from '#/store/content/contentNames';
import { getEventTypeId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { PillContentProps } from '../screen/pillContents';

/** The page has the score above, and on the web a foot of its own. */
function useStatsProps({ eventId }: PillContentProps) {
  // The event id leads to the event type, and that to the sport's name.
  const sport = useStateSelector((state) => getSportName(state, getEventTypeId(state, { eventId })));
  return { eventId, sport, hideScoreboard: true, showRegulatoryFooter: isNative };
}

/** Both, as tabs: for a page whose pills stand for media. */
export function StatsPill({ eventId }: PillContentProps) {
  const { sport } = useStatsProps({ eventId });
  const { data } = useGetEventStatus(eventId);
  return <PbpBoxScoreWrapper eventId={eventId} sport={sport} {...getLiveBettingFeatures(data)} />;
}

/**
 * The hook picks out `eventId`, so other pill props do not reach the view.
 */
export const BoxScorePill = (props: PillContentProps) => <BoxScore {...useStatsProps(props)} />;
export const PlayByPlayPill = (props: PillContentProps) => <PlayByPlayContent {...useStatsProps(props)} />;
