import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { AVB_EVENT } from '#/services/documents/content';
import { getBOSortedTeamLiveryDataForEvent } from '#/services/opportunities/eventTeams';
import type { EventIdGroup, TeamLivery } from '#/services/opportunities/opportunityDocuments';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { drawCardUnderEvent } from '../cards/drawCardInRow';
import { CardRow } from '../popular/CardRow';
import { useOpenEvent } from '../popular/usePopularBet';

const HEADER_HEIGHT = 61;
const LOGO_SIZE = 20;

/** "KC Chiefs", or "KC Kansas City Chiefs" where the service has only the letters. */
function Competitor({ name = '', shortName = '', logo }: TeamLivery) {
  const [letters = '', nickname = name] = shortName.split(' ');
  const isInName = nickname === name && name.includes(letters);
  return (
    <Flex align="center">
      {logo && (
        <Image
          src={logo}
          alt={name ? `${name} Logo` : 'Logo'}
          resizeMode="contain"
          style={{ width: LOGO_SIZE, height: LOGO_SIZE, marginRight: 4 }}
        />
      )}
      <BodyText strong={isInName && letters !== ''} color="contentDefault" numberOfLines={2} flexShrink={1}>
        {!isInName && <BodyText strong color="contentDefault">{`${letters} `}</BodyText>}
        {nickname}
      </BodyText>
    </Flex>
  );
}

interface BettingOpportunitiesEventGroupProps extends Pick<EventIdGroup, 'eventId' | 'homeTeam' | 'awayTeam'> {
  cards: readonly BettingOpportunity[];
  /** Analytics hears of a card's place among all of the tab. */
  indexInTab(card: BettingOpportunity): number;
}

/** A game that is about to start, whose page a press opens, with the parlays on it. */
export function BettingOpportunitiesEventGroup({
  eventId,
  homeTeam,
  awayTeam,
  cards,
  indexInTab,
}: BettingOpportunitiesEventGroupProps) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const region = useStateSelector(getSportsbookRegion);
  const openEvent = useOpenEvent();
  const [first, , second] = getBOSortedTeamLiveryDataForEvent(event?.name ?? '', homeTeam, awayTeam);
  return (
    <Box bg="backgroundSurface" mb="space3" borderTopWidth={1} borderBottomWidth={1} borderColor="borderSubtle">
      <Flex align="center" justify="space-between" gap="space3" px="space4" minHeight={HEADER_HEIGHT}>
        <Touchable
          fill
          minHeight={44}
          gap="smaller"
          contentPosition="center"
          effect="opacity"
          accessibilityRole="link"
          accessibilityLabel={event?.name}
          onInteraction={() => openEvent({ eventId, marketLevel: AVB_EVENT }, 'card_header')}
        >
          {first.name && second.name ? (
            <>
              <Competitor {...first} />
              <Competitor {...second} />
            </>
          ) : (
            <BodyText strong color="contentDefault" numberOfLines={2}>
              {event?.name}
            </BodyText>
          )}
        </Touchable>
        <Box maxWidth={170}>
          <BodyText size="sm" color="contentSubtle" textAlign="right">
            {cards.length === 1
              ? QVLocalisedString('parlayHub.eventIdGroups.oneParlay')
              : QVLocalisedString('parlayHub.eventIdGroups.numberOfParlays', { count: cards.length })}
          </BodyText>
          {event?.openDate && (
            <BodyText size="sm" fontFamily="metadataMedium" case="uppercase" color="contentSubtle" textAlign="right">
              {formatAbsoluteDatesAbbreviated(event.openDate, region)}
            </BodyText>
          )}
        </Box>
      </Flex>
      <CardRow cards={cards} draw={(card, _index, isAlone) => drawCardUnderEvent(card, indexInTab(card), isAlone)} />
    </Box>
  );
}
