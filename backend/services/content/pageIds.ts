import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { Competition, World } from '../../world/worldTypes.ts';
import { leagueCodeOf } from '../live/leagues.ts';

/** Each competition has a page of its own. */
export const pageIdOf = ({ name }: Competition) => formatStringToSafePathComponent(name);

/** The client knows the pages of the great leagues by their short names. */
export const findCompetitionByPage = (world: World, pageId: string): Competition | undefined =>
  [...world.competitions.values()].find(
    (competition) => pageIdOf(competition) === pageId || leagueCodeOf(competition)?.toLowerCase() === pageId,
  );
