import { AVB_EVENT } from '#/services/documents/content';
import { CardType } from '#/store/content/cardSelectors';
import type { World } from '../../world/worldTypes.ts';
import { sportName } from '../wire/attachments.ts';
import { displayEvents, marketIdsOf } from './displays.ts';
import { listCompetitions, listLiveEvents, listSports } from './worldLists.ts';

/** What is live in one sport: the asked one, or else the first that has any. Tabs come with it where `otherTabs` is given. */
export function createInPlayLayout(
  world: World,
  askedSport: number | undefined,
  otherTabs: readonly { id: number; title: string }[] | undefined,
) {
  const liveSports = listSports(world).filter((eventTypeId) => listLiveEvents(world, eventTypeId).length > 0);
  const eventTypeId = askedSport ?? liveSports[0] ?? 0;
  const events = listLiveEvents(world, eventTypeId);
  const display = listCompetitions(world, eventTypeId).flatMap(({ competitionId }) => {
    const ofCompetition = events.filter((event) => event.competitionId === competitionId);
    return displayEvents(world, ofCompetition).map((entry) => ({ competitionId, ...entry }));
  });
  const card = {
    id: AVB_EVENT,
    type: CardType.IN_PLAY_CARD,
    title: sportName(eventTypeId),
    eventTypeId,
    content: [],
    competitions: display.map(({ competitionId }) => competitionId),
    display,
  };
  const sportTabs = liveSports.map((id) => ({ id, title: sportName(id) }));
  const tabs = [...sportTabs, ...(otherTabs ?? [])].map(({ id, title }) => {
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
      marketBlurbs: { competitions: {}, markets: {} },
    },
    marketIds: marketIdsOf(display),
  };
}
