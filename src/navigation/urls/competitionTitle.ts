import { capitalise, sanitizeURLPart } from '#/config/text/displayWords';
import type { RouteParams } from '../router/routerTypes';
import { NextScreenTitleKey } from './routeLink';

/** The title that the link gave, the empty one too, or the words of the competition's address. */
export function getCompetitionTitle(params: RouteParams): string {
  return String(params[NextScreenTitleKey] ?? capitalise(sanitizeURLPart(String(params.competitionName ?? ''))));
}
