/*
 * Walks the search results in order and returns the first whose name, put in address form, equals
 * the given one exactly. Results without an id, an attached competition or a name are skipped.
 */
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { CompetitionNameFacetSearchDocument } from '#/services/search/facetDocuments';

type SearchDocument = ReturnType<typeof CompetitionNameFacetSearchDocument.Parser.parse>;

/** The competition that an address names; the search also finds others with the same words. */
export function competitionMatcher(competitionName: string, { allValues, attachments }: SearchDocument) {
  for (const { key } of allValues) {
    const competitionId = key ? key.competitionId : undefined;
    const competition = competitionId ? attachments.competitions?.[competitionId] : undefined;
    if (competitionId && competition?.name && formatStringToSafePathComponent(competition.name) === competitionName) {
      return {
        parsedCompetitionName: competition.name,
        parsedCompetitionId: competitionId,
        parsedCompetitionEventId: competition.eventId,
      };
    }
  }
  // Id 0 marks that nothing matched, so callers must test it before using the other fields.
  return { parsedCompetitionName: '', parsedCompetitionId: 0, parsedCompetitionEventId: 0 };
}
