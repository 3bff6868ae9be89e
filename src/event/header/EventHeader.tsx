import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { fittingNameSize } from '#/content-components/marketDetails/fittingNameSize';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useNavigation } from '#/navigation/router/useNavigation';
import { toggleMenuLogger } from './toggleMenuLogger';
import { useEventToEventRequest } from './useEventToEventRequest';

/** What the header's buttons take of its width. */
const BUTTONS_WIDTH = isIOSDevice ? 110 : 150;

const ICON_SIZE = 17;
const TITLE_SIZE = 16;
/** A title is never smaller than what stands under it. */
const SUBTITLE_SIZE = 12;

/** Of the upright window, however the device is held. */
function useTitleWidth() {
  const { width, height } = useDisplayDimensions();
  return Math.round(Math.min(width, height)) - BUTTONS_WIDTH;
}

function getSubtitle(numberOfEvents: number) {
  const key = numberOfEvents === 1 ? 'event.header.subtitleSingular' : 'event.header.subtitle';
  return QVLocalisedString(key, { numberOfEvents });
}

interface EventHeaderProps {
  eventId: string;
  /** Shown until the service has named the competition. */
  competitionName: string;
}

/** The title of an event's page: its competition, which opens the list of the other events. */
export function EventHeader({ eventId, competitionName }: EventHeaderProps) {
  const competitionId = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.competitionId ?? 0);
  // A page that is opened by a link learns its competition later: that one is asked for at once.
  return <CompetitionMenu key={competitionId} competitionId={competitionId} competitionName={competitionName} />;
}

function CompetitionMenu({ competitionId, competitionName }: { competitionId: number; competitionName: string }) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const width = useTitleWidth();
  const data = useEventToEventRequest({ competitionId });
  if (!data) return null;

  const name = data.competitionName || competitionName;
  const fittingSize = fittingNameSize([name], width - ICON_SIZE, 1, TITLE_SIZE) ?? TITLE_SIZE;
  const title = (
    <Text
      shrink
      fontVariation="bold"
      fontSize={Math.max(fittingSize, SUBTITLE_SIZE)}
      color="copyDarkBackground"
      numberOfLines={fittingSize < SUBTITLE_SIZE ? 2 : 1}
    >
      {name}
    </Text>
  );
  const subtitle = (
    <Text fontSize="subtitle" color="copyDarkBackground" maxWidth={width}>
      {getSubtitle(data.sortedEvents.length)}
    </Text>
  );
  const alignment = isIOSDevice ? 'center' : 'start';
  // Without any game there is no competition to look through. That of a game long over isn't known, nor what it has to offer.
  if (data.sortedEvents.length === 0) {
    return (
      <Column width={width} alignChildren={alignment} accessibilityRole="header">
        {title}
        {competitionId !== 0 && subtitle}
      </Column>
    );
  }

  function showEventToEventModal() {
    toggleMenuLogger(analytics, true);
    navigate(RouteNames.EVENT_TO_EVENT_MODAL, { modalLayoutProps: data });
  }

  return (
    <Column accessibilityRole="header">
      <Touchable effect="opacity" accessibilityRole="button" onInteraction={showEventToEventModal}>
        <Column width={width} alignChildren={alignment}>
          <Row alignChildren="center" maxWidth={width}>
            {title}
            <Icon
              name="triangleDown"
              size={ICON_SIZE}
              fill="copyDarkBackground"
              title={QVLocalisedString('event.eventToEvent.iconTitle', { competitionName: name })}
            />
          </Row>
          {subtitle}
        </Column>
      </Touchable>
    </Column>
  );
}
