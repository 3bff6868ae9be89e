import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';
import type { FeatureRow, SearchLinkRow } from '#/markets/model/rows/contentRows';
import { Link } from '#/navigation/links/Link';
import { customPageURLCreator, getCustomPageURLParams } from '#/navigation/urls/customPageLinks';
import { useEventURLNamesCreator } from '#/navigation/urls/urlCreatorHooks';
import { AVB_EVENT, EventContentDisplayTypes } from '#/services/documents/content';
import type { SearchResultDocument } from '#/services/search/searchDocuments';
import { BIG_6_MATCHERS, COMPETITION } from '../model/leagueLinks';

/** Where a result leads: to a game's page, or to that of its competition. */
function useSearchLinkCreator({ resultId = '', title, sport, eventCategory, competition }: SearchResultDocument) {
  const isCompetition = eventCategory === COMPETITION || Object.hasOwn(BIG_6_MATCHERS, title);
  const marketLevel = isCompetition ? 'COMPETITION' : AVB_EVENT;
  const link = useEventURLNamesCreator(resultId, sport.id ?? '', title, competition.name ?? '', marketLevel);
  const customPage = competition.name ? getCustomPageURLParams(competition.name) : undefined;
  return isCompetition && customPage ? customPageURLCreator(customPage) : link;
}

const row = {
  direction: 'row',
  height: DEFAULT_ROW_HEIGHT,
  alignChildren: 'center',
  paddingX: 'screenEdge',
  backgroundColor: 'content',
} as const;

/** A result without markets leads to its page. */
const SearchCompetitionLink = ({ result }: SearchLinkRow) => (
  <Link
    {...useSearchLinkCreator(result)}
    {...row}
    contentDistribution="space-between"
    marginBottom="siblingSpace"
    accessibilityRole="link"
  >
    <Text fontVariation="bold" fontSize="subheading" numberOfLines={1} shrink>
      {result.title}
    </Text>
    <LinkArrow />
  </Link>
);

/** Below the first games of a competition: the way to all of them. */
const SearchCompetitionSublink = ({ result }: SearchLinkRow) => (
  <Link {...useSearchLinkCreator(result)} {...row} contentPosition="center" gap="smaller" accessibilityRole="link">
    <Text color="link">{QVLocalisedString('search.competitionLink.viewAll')}</Text>
    <LinkArrow />
  </Link>
);

export function drawSearchRow(item: FeatureRow) {
  if (item.type === EventContentDisplayTypes.SearchCompetitionLink) return <SearchCompetitionLink {...item} />;
  return item.type === EventContentDisplayTypes.SearchCompetitionSublink ? (
    <SearchCompetitionSublink {...item} />
  ) : null;
}
