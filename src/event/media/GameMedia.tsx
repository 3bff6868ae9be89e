import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { getCompetitionName, getSportName } from '#/store/content/contentNames';
import { onDisplayValues } from '../analytics/useLogEventContentLoaded';
import { type GameShown, LiveMedium } from './LiveMedium';
import { MediaTabs } from './MediaTabs';
import { MediaToggle } from './MediaToggle';

/** These have screens of their own. */
export const screensOfMedia: Readonly<Partial<Record<string, RouteName>>> = {
  [MediaTypes.BOX_SCORE]: RouteNames.BOX_SCORE,
  [MediaTypes.PLAY_BY_PLAY]: RouteNames.PLAY_BY_PLAY,
};

interface GameMediaProps extends GameShown {
  /** Its place is kept until that is known. */
  media: readonly MediaTypeEntry[] | undefined;
  /** The media type that the customer has chosen last. */
  choice: string | undefined;
  /** Without it the page has a switch of its own. */
  onChoose?(mediaType: string): void;
  /** Only video and tracker take turns; what else there is has its place elsewhere. */
  hasToggle?: boolean;
}

/** A game as video, tracker or statistics: one of them always shows. */
export function GameMedia({ media, choice, onChoose, hasToggle = false, ...game }: GameMediaProps) {
  const { analytics, store } = useDependencies();
  const { navigate } = useNavigation();
  const shownHere = media?.filter(({ mediaType }) => !screensOfMedia[mediaType]);
  const selected = shownHere?.find(({ mediaType }) => mediaType === choice) ?? shownHere?.[0];
  if (!media) return <LiveMedium {...game} contentType={undefined} />;
  if (!selected) return null;

  function choose({ mediaType }: MediaTypeEntry) {
    const screen = screensOfMedia[mediaType];
    if (screen) navigate(screen, { eventId: game.eventId });
    else onChoose?.(mediaType);
    analytics.log(EventNames.DATA_VIZ_STREAMING_TOGGLED, () => ({
      eventCategory: EventCategories.SPORTSBOOK,
      itemSelected: onDisplayValues[mediaType],
      eventLabel: mediaType,
      Competition: getCompetitionName(store.getState(), game.competitionId) ?? '',
      sport: getSportName(store.getState(), game.eventTypeId) ?? '',
      eventId: game.eventId,
      module: ModuleNames.EVENT_DISPLAY,
    }));
  }
  const Switch = hasToggle ? MediaToggle : MediaTabs;
  return (
    <Column backgroundColor="primaryAccent" shadow={{ orientation: 'down', blur: 4 }} testID="dataVizWrapper">
      {onChoose && <Switch media={media} selected={selected} onChoose={choose} />}
      <KeptViews
        selectedId={selected.mediaType}
        draw={(shown) => (
          <LiveMedium
            {...game}
            contentType={media.find(({ mediaType }) => mediaType === shown)?.contentType}
            isTracker={shown === MediaTypes.VISUALIZATION}
          />
        )}
      />
    </Column>
  );
}
