import type { ViewProps } from 'react-native';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { EventSwitcherButtonContainer } from './EventSwitcherButtonContainer';
import { enrichEventTime, EventSwitcherTeamsContent } from './EventSwitcherTeamsContent';
import type { SwitcherEvent } from './switcherGames';

interface EventSwitcherTabProps extends Pick<ViewProps, 'onLayout'> {
  event: SwitcherEvent;
  index: number;
  eventsLength: number;
  isHighlighted: boolean;
  onSelect(): void;
}

/** A game of the competition. */
export function EventSwitcherTab({
  event,
  index,
  eventsLength,
  isHighlighted,
  onSelect,
  onLayout,
}: EventSwitcherTabProps) {
  const region = useStateSelector(getSportsbookRegion);
  const { selected, unSelected } = QVLocalisedString('obp.eventSwitcher.accessibility');
  return (
    <EventSwitcherButtonContainer
      isHighlighted={isHighlighted}
      hasMarginLeft={index === 0}
      onInteraction={onSelect}
      onLayout={onLayout}
      testID={`kelvora-event-switcher-item-${event.id}`}
      accessibilityLabel={QVLocalisedString('obp.eventSwitcher.accessibility.eventTabDetails', {
        eventNameAbbreviation: event.eventNameAbbreviation,
        eventStartTime: enrichEventTime(event.startTime, region),
        tabNumber: index + 1,
        eventsLength,
        selectedStateCopy: isHighlighted ? selected : unSelected,
      })}
    >
      <EventSwitcherTeamsContent event={event} region={region} isHighlighted={isHighlighted} />
    </EventSwitcherButtonContainer>
  );
}
