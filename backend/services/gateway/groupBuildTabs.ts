import type { World } from '../../world/worldTypes.ts';
import { listCompetitions, listEvents, listSports } from '../content/worldLists.ts';
import { isIn, playerProps } from './competitionTabs.ts';
import { joinContent, layOutEvents } from './marketItems.ts';
import type { PageTab } from './tabAnswers.ts';

/** The legs that friends have gathered, then the games from which they add more. */
export function groupBuildTabs(world: World): PageTab[] {
  const legs = {
    id: 'group-build',
    label: 'Group Build',
    create: () => ({ items: [{ component: 'PassTheLegSlip' }], marketIds: [] }),
  };
  const games = listSports(world)
    .flatMap((eventTypeId) => listCompetitions(world, eventTypeId))
    .flatMap((competition) => {
      const events = listEvents(world, isIn(competition));
      const { competitionId, name } = competition;
      const create = () => joinContent([layOutEvents(world, events), playerProps(world, events)]);
      const tab = { id: `group-build-${competitionId}`, label: name, competitionIds: [competitionId], create };
      return events.length > 0 ? [tab] : [];
    });
  return [legs, ...games];
}
