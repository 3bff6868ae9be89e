/*
 * Polls the layout of one competition, puts it in the store and draws the page from there, so
 * fetching and drawing meet only in the store entry. That entry is keyed by the competition's
 * address name, and writing, reading and contentId must agree on it. The selected tab comes from
 * the entry and decides the footer, the SEO words and whether headers can fold. The featured game
 * is looked up alongside.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { SEOFooter } from '#/design-system/sportsbook';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { withSecondTry } from '#/services/http/withSecondTry';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { FeaturedGame } from '../managed/featuredGame/FeaturedGame';
import { useFeaturedGame } from '../managed/featuredGame/useFeaturedGame';
import { getSelectedTab, ManagedPage } from '../managed/ManagedPage';
import { Placeholders, SEO_PAGE_TYPES } from '../managed/seoVocabulary';
import { CompetitionTab, receiveCompetitionLayout } from '../model/competitionContentSlice';

const COMPETITION_POLLING_INTERVAL = 300_000;

interface PageContentLoaderProps {
  competitionId: number;
  competitionName: string;
  /** As addresses call it: the key of its entry in the store. */
  competitionNameURL: string;
  eventTypeId: number;
  /** The competition's featured game, if there is one. */
  eventId?: number;
}

function useCompetitionPage({ competitionId, competitionNameURL, eventTypeId }: PageContentLoaderProps) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  // Without a tab in the route, tabId is undefined too. A tab 'futures' is requested as 'FUTURES',
  // while receiveCompetitionLayout gets it just as the route has it.
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const { data, error, makeManualRequest } = usePollingAPI(
    () =>
      withSecondTry(() =>
        methods[HostType.SB_API].getCompetitonPageData.fetch({
          _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL),
          eventTypeId,
          competitionId,
          tabId: tab?.toUpperCase(),
        }),
      ),
    COMPETITION_POLLING_INTERVAL,
  );
  // An effect event, so that a new document is stored with the tab and name of the latest render,
  // while a change of tab alone doesn't store the old document again.
  const receive = useEffectEvent((document: NonNullable<typeof data>) => {
    dispatch(receiveCompetitionLayout({ competitionId, competitionName: competitionNameURL }, tab)(document));
  });
  useEffect(() => {
    if (data) receive(data);
  }, [data]);
  return { error, retry: makeManualRequest };
}

/** The schedule is always open; only futures open and close. */
const allOpen = { isHeaderIdExpanded: () => true, toggleHeaderIdExpansion: () => {} };
/**
 * With no tab known yet the answer is allOpen as well, since undefined isn't the futures id.
 */
const getTabSpecificHeaderIdExpansion = (tabId: string | undefined) =>
  tabId === CompetitionTab.FUTURES ? undefined : allOpen;

/** The schedule and futures of one competition. */
export function PageContentLoader(props: PageContentLoaderProps) {
  const { competitionId, competitionName, competitionNameURL, eventTypeId, eventId } = props;
  const { error, retry } = useCompetitionPage(props);
  // Undefined until the first layout is stored; tab is then undefined and tabName empty.
  const entry = useStateSelector(({ cache }) => cache.competitionContent[competitionNameURL]);
  const sportName = useStateSelector((state) => state.static.eventTypes[eventTypeId]?.mappedName ?? '');
  const tab = entry && getSelectedTab(entry).tab;
  const tabName = tab?.title ?? '';
  const page = { eventTypeId, competitionId };
  // An undefined media still lets the event id through to gameId; only an empty list withholds the
  // game.
  const { media } = useFeaturedGame(eventId, page);
  // Kept here rather than inside FeaturedGame, so the choice outlives a remount of the game.
  const [medium, setMedium] = useState<string>();
  return (
    <ManagedPage
      entry={entry}
      contentKey="cache.competitionContent"
      contentId={competitionNameURL}
      analyticsModuleKey={AnalyticsTabsModuleKey.COMPETITION_TAB}
      settings={getTabSpecificHeaderIdExpansion(tab?.id)}
      error={error}
      onRetry={() => void retry()}
      gameId={media?.length === 0 ? undefined : eventId}
      drawGame={(id) => <FeaturedGame eventId={id} page={page} choice={medium} onChoose={setMedium} />}
      footer={
        sportName ? (
          <SEOFooter text={QVLocalisedString('seoFooter.competition.tab', { sportName, competitionName, tabName })} />
        ) : undefined
      }
      seo={{
        pageType: SEO_PAGE_TYPES.COMPETITION,
        placeholders: {
          [Placeholders.SPORT_NAME]: sportName,
          [Placeholders.COMPETITION_NAME]: competitionName,
          [Placeholders.TAB_NAME]: tabName,
        },
      }}
    />
  );
}
