import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { MoreToBetOn } from '../otherGames/MoreToBetOn';

const EventBetsTab = lazyPart(async () => (await import('../bets/EventBetsTab')).EventBetsTab);

/** A game that nobody can bet on any longer: what has become of the customer's bets on it, and what comes next. */
export function EventFinishedState({ eventId }: { eventId: number }) {
  const { eventFinishedTitle, eventFinishedSubTitle } = QVLocalisedString('emptyState.eventFinishedState');
  return (
    <>
      <DocHeadInjector>
        <meta name="render:status_code" content="404" />
      </DocHeadInjector>
      <EventBetsTab
        eventId={eventId}
        headerComponent={
          <Column alignChildren="center" gap="siblingSpace" paddingX="screenEdge" paddingTop="large">
            <Text fontSize="title" color="heading" textAlign="center">
              {eventFinishedTitle}
            </Text>
            <Text textAlign="center">{eventFinishedSubTitle}</Text>
          </Column>
        }
        footerComponent={
          <>
            <MoreToBetOn eventId={eventId} />
            <WrapperForResponsibleGamingMessageAndFooterMessage />
          </>
        }
      />
    </>
  );
}
