import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView as NativeScrollView } from 'react-native';
import { OBP_EVENTS } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPModal } from '../../cards/sheet/OBPModal';
import { EventSwitcherCompetitionButton } from './EventSwitcherCompetitionButton';
import { EventSwitcherModalContent } from './EventSwitcherModalContent';
import { EventSwitcherTab } from './EventSwitcherTab';
import {
  type RememberedSelection,
  sortAndEnrichEventSwitcherEvents,
  type SwitcherCompetition,
  type SwitcherEvent,
  type SwitcherGames,
} from './switcherGames';

/** The games of each competition stand again where the customer left them, at first with the open one in sight. */
function useCompetitionScrollMemo(competitionId: string) {
  const list = useRef<NativeScrollView>(null);
  const offsets = useRef<Record<string, number>>({});
  const shownCompetition = useRef('');
  return {
    list,
    handleOnScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Until the list has found its place, it still stands where the last competition's did.
      if (shownCompetition.current === competitionId) offsets.current[competitionId] = nativeEvent.contentOffset.x;
    },
    findPlace(openGame: number) {
      if (shownCompetition.current === competitionId) return;
      shownCompetition.current = competitionId;
      list.current?.scrollTo({ x: offsets.current[competitionId] ?? openGame, animated: false });
    },
  };
}

interface EventSwitcherProps {
  games: SwitcherGames;
  /** The game with which the page was opened. */
  launchedFrom?: string;
  selectedEvent?: string;
  setSelectedEvent(eventId: string): void;
}

type Selections = Readonly<Partial<Record<string, RememberedSelection>>>;

const remember = (selectedEventDetail: SwitcherEvent, indexForSelectedEvent: number): Selections => ({
  [selectedEventDetail.competitionId]: { selectedEventDetail, indexForSelectedEvent },
});

/** Changes to another game of the competition, or to another competition. */
export function EventSwitcher({ games, launchedFrom, selectedEvent = '', setSelectedEvent }: EventSwitcherProps) {
  const { analytics } = useDependencies();
  const { competitions, events } = games;
  const [selections, setSelections] = useState<Selections>(() => {
    const event = events[selectedEvent];
    return event ? remember(event, competitions[event.competitionId]?.eventIds.indexOf(event.id) ?? 0) : {};
  });
  // A game that isn't offered is known from the page that the customer came from.
  const knownCompetition = useStateSelector(({ cache }) => cache.cmsContent.events[selectedEvent]?.competitionId);
  const sheet = useRef<BottomSheetHandle>(null);

  const remembered = Object.values(selections).find((selection) => selection?.selectedEventDetail.id === selectedEvent);
  const competitionId =
    (events[selectedEvent] ?? remembered?.selectedEventDetail)?.competitionId ?? String(knownCompetition);
  const availableCompetitions = Object.values(competitions);
  const competition = competitions[competitionId] ?? availableCompetitions[0];
  const { list, handleOnScroll, findPlace } = useCompetitionScrollMemo(competition?.competitionId ?? '');
  if (!competition) return null;

  const tabs = sortAndEnrichEventSwitcherEvents({
    eventIds: competition.eventIds,
    events,
    remembered: selections[competition.competitionId],
    launchedFrom,
  });

  function select(event: SwitcherEvent, index: number) {
    if (event.id === selectedEvent) return;
    setSelections((known) => ({ ...known, ...remember(event, index) }));
    setSelectedEvent(event.id);
    analytics.log(OBP_EVENTS.KELVORA_EVENT_SELECTED, () => ({
      'Event ID': event.id,
      'Event Name': event.eventName || event.eventNameAbbreviation || 'UNKNOWN',
      Competition: competitions[event.competitionId]?.competitionName,
    }));
  }
  function selectCompetition({ competitionId: id, firstEvent = '' }: SwitcherCompetition) {
    const event = selections[id]?.selectedEventDetail ?? events[firstEvent];
    if (event) select(event, selections[id]?.indexForSelectedEvent ?? 0);
    sheet.current?.close();
  }

  return (
    <Column backgroundColor="content">
      <Row alignChildren="center" paddingY="siblingSpace">
        <EventSwitcherCompetitionButton {...competition} showOBPModal={() => sheet.current?.present()} />
        <ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={100}
          onScroll={handleOnScroll}
        >
          {tabs.map((event, index) => (
            <EventSwitcherTab
              key={event.id}
              event={event}
              index={index}
              eventsLength={tabs.length}
              isHighlighted={event.id === selectedEvent}
              onSelect={() => select(event, index)}
              onLayout={({ nativeEvent }) => event.id === selectedEvent && findPlace(index && nativeEvent.layout.x)}
            />
          ))}
        </ScrollView>
      </Row>
      <RowDivider fullWidth />
      <OBPModal type="eventSwitcher" obpModalRef={sheet} hideOBPModal={() => sheet.current?.close()}>
        <EventSwitcherModalContent
          availableCompetitions={availableCompetitions}
          selectedCompetitionId={competition.competitionId}
          onSelect={selectCompetition}
        />
      </OBPModal>
    </Column>
  );
}
