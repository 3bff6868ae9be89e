/*
 * Puts together the two teams of a scoreboard. A team that the page's document gives is used as it
 * stands; otherwise it is built from the event's name and the runners of the primary market, which
 * lend the logo.
 */
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import type { LiveTeam } from '#/services/documents/live/teams';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import {
  type BoardTeams,
  getTeamsBySide,
  isAmericanEventFormat,
} from '#/content-components/scoreboards/gamePage/scores/boardTeams';
import { useEventScreenContext } from '../screen/EventScreenContext';

/** The teams as the page's document describes them; until it has come, as the event's name does. */
export function useBoardTeams(eventId: number): BoardTeams {
  const { data } = useEventScreenContext();
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const runners = useStateSelector((state) => getMarket(state, event?.primaryMarketId ?? '')?.runners);
  const competitors = getCompetitorsByEventName(event?.name);
  function describe(side: 'HOME' | 'AWAY'): LiveTeam {
    const name = competitors.find(({ homeOrAway }) => homeOrAway === side)?.name;
    return { name, logo: runners?.find(({ result }) => result?.type === side)?.logo };
  }
  // The defaults work for each side separately and apply on undefined: a document with just a
  // homeTeam keeps it, and the away team is still described from the event's name.
  const { homeTeam = describe('HOME'), awayTeam = describe('AWAY') } = data?.content ?? {};
  return getTeamsBySide(homeTeam, awayTeam, isAmericanEventFormat(event?.name));
}
