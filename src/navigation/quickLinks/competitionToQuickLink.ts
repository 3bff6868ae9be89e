import type { CompetitionRecord } from '#/store/content/contentRecords';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';

/** The link to a competition's page, under the competition's name. */
export const competitionToQuickLink = ({ competitionId, name }: CompetitionRecord): LinkDetails => ({
  id: competitionId,
  linkType: SupportedLinkTypes.NAV_NODE,
  linkIdentifier: { competitionId, options: { title: name } },
});
