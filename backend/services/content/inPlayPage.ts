import { EventTypeId } from '#/config/sports/eventTypeId';
import { AVB_EVENT } from '#/services/documents/content';
import { CardType } from '#/store/content/cardSelectors';
import type { World } from '../../world/worldTypes.ts';
import { isFilmed } from '../live/media.ts';
import { sportName } from '../wire/attachments.ts';
import { displayEvents, marketIdsOf } from './displays.ts';
import { listCompetitions, listLiveEvents, listSports } from './worldLists.ts';

/** The games of all sports that have a picture. Who may see it where is not this service's business. */
const watchLive = { id: EventTypeId.WATCH_LIVE, title: 'Watch Live' };

/** What is live in one sport: the asked one, or else the first that has any. Tabs come with it where `otherTabs` is given. */
export function createInPlayLayout(
  world: World,
  askedSport: number | undefined,
  otherTabs: readonly { id: number; title: string }[] | undefined,
) {
  const liveSports = listSports(world).filter((eventTypeId) => listLiveEvents(world, eventTypeId).length > 0);
  const eventTypeId = askedSport ?? liveSports[0] ?? 0;
  const isWatchLive = eventTypeId === watchLive.id;
  const filmed = listLiveEvents(world).filter(isFilmed);
  const events = isWatchLive ? filmed : listLiveEvents(world, eventTypeId);
  const competitions = isWatchLive ? [...world.competitions.values()] : listCompetitions(world, eventTypeId);
  const display = competitions.flatMap(({ competitionId }) => {
    const ofCompetition = events.filter((event) => event.competitionId === competitionId);
    return displayEvents(world, ofCompetition).map((entry) => ({ competitionId, ...entry }));
  });
  const card = {
    id: AVB_EVENT,
    type: CardType.IN_PLAY_CARD,
    title: isWatchLive ? watchLive.title : sportName(eventTypeId),
    eventTypeId,
    content: [],
    competitions: display.map(({ competitionId }) => competitionId),
    display,
  };
  const sportTabs = liveSports.map((id) => ({ id, title: sportName(id) }));
  const tabs = [...sportTabs, ...(filmed.length > 0 ? [watchLive] : []), ...(otherTabs ?? [])].map(({ id, title }) => {
    return { id: String(id), title, cards: [{ id: AVB_EVENT }] };
  });
  return {
    layout: {
      cards: { [AVB_EVENT]: card },
      ...(otherTabs && {
        tabs: Object.fromEntries(tabs.map((tab) => [tab.id, tab])),
        tabsDisplayOrder: tabs.map(({ id }) => id),
        defaultTab: tabs[0]?.id,
      }),
    },
    marketIds: marketIdsOf(display),
  };
}
