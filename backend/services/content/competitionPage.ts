import { CardType } from '#/store/content/cardSelectors';
import type { Competition, World } from '../../world/worldTypes.ts';
import { displayAlone, displayEvents, marketIdsOf } from './displays.ts';
import { listEvents, listFutures } from './worldLists.ts';

/** Everything comes at once, whichever tab is asked for. */
export function createCompetitionLayout(world: World, { competitionId }: Competition) {
  const events = listEvents(world, (event) => event.competitionId === competitionId);
  const all = [
    { id: 'SCHEDULE', title: 'Schedule', type: CardType.COMPETITION_AVB, display: displayEvents(world, events) },
    {
      id: 'FUTURES',
      title: 'Futures',
      type: CardType.OUTRIGHT_EVENT,
      display: listFutures(world, competitionId).map(displayAlone),
    },
  ];
  const filled = all.filter(({ display }) => display.length > 0);
  const sections = filled.length > 0 ? filled : all;
  return {
    layout: {
      defaultTab: sections[0]?.id ?? '',
      tabsDisplayOrder: sections.map(({ id }) => id),
      tabs: Object.fromEntries(sections.map(({ id, title }) => [id, { id, title, cards: [{ id }] }])),
      cards: Object.fromEntries(
        sections.map((section) => [
          section.id,
          { ...section, attachmentsDependent: true, attachmentsFullyLoaded: true },
        ]),
      ),
    },
    marketIds: sections.flatMap(({ display }) => marketIdsOf(display)),
  };
}
