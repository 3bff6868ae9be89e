import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { Text } from '#/design-system/sportsbook/text/Text';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { MoreToBetOn } from '../otherGames/MoreToBetOn';

const EventBetsTab = lazyPart(async () => (await import('../bets/EventBetsTab')).EventBetsTab);

/** A game that nobody can bet on any longer: what has become of the customer's bets on it, and what comes next. */
export const EventFinishedState = ({ eventId }: { eventId: number }) => (
  <>
    <DocHeadInjector>
      <meta name="render:status_code" content="404" />
    </DocHeadInjector>
    <EventBetsTab
      eventId={eventId}
      headerComponent={
        <Text
          fontSize="title"
          color="heading"
          textAlign="center"
          paddingX="screenEdge"
          paddingTop="large"
          paddingBottom="siblingSpace"
        >
          {QVLocalisedString('emptyState.eventFinishedState.eventFinishedTitle')}
        </Text>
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
