import { getEventName } from '#/store/content/contentNames';
import { useStateSelector } from '#/store/useStateSelector';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { ScoreBox } from './ScoreBox';

interface SideScoreProps {
  eventId: number | undefined;
  /** As the event's name has it; another runner has no score. */
  name: string;
}

/** How a side of a live event stands, beside its name. */
export function SideScore({ eventId, name }: SideScoreProps) {
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const competitors = getCompetitorsByEventName(eventName);
  const side = competitors.length === 2 && competitors.find((competitor) => competitor.name === name);
  if (!side || eventId === undefined) return null;
  return <ScoreBox eventId={eventId} homeOrAway={side.homeOrAway} noMargins />;
}
