import type { ReactNode } from 'react';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { TeamPlayerLogo } from '#/content-components/players/TeamPlayerLogo';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { getBOSortedTeamLiveryDataForEvent } from '#/services/opportunities/eventTeams';
import type { EventIdGroup, TeamLivery } from '#/services/opportunities/opportunityDocuments';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** "KC Chiefs", or "KC Kansas City Chiefs" where the service has only the letters. */
function Competitor({ name = '', shortName = '', logo }: TeamLivery) {
  const [letters = '', nickname = name] = shortName.split(' ');
  const isInName = nickname === name && name.includes(letters);
  return (
    <TeamPlayerLogo name={name} logo={logo} size={20}>
      <BodyText strong={isInName} color="contentDefault" numberOfLines={2} flexShrink={1}>
        {!isInName && <BodyText strong color="contentDefault">{`${letters} `}</BodyText>}
        {nickname}
      </BodyText>
    </TeamPlayerLogo>
  );
}

interface BettingOpportunitiesEventGroupProps extends Pick<EventIdGroup, 'eventId' | 'homeTeam' | 'awayTeam'> {
  numberOfCards: number;
  /** The cards themselves. */
  children: ReactNode;
}

/** A game that is about to start, with the parlays on it. */
export function BettingOpportunitiesEventGroup({
  eventId,
  homeTeam,
  awayTeam,
  numberOfCards,
  children,
}: BettingOpportunitiesEventGroupProps) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const region = useStateSelector(getSportsbookRegion);
  const [first, , second] = getBOSortedTeamLiveryDataForEvent(event?.name ?? '', homeTeam, awayTeam);
  return (
    <Box bg="backgroundSurface" mb="space3">
      <Flex align="center" justify="space-between" gap="space3" px="space4" pt="space4">
        <Box flex={1} gap="space1">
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
        </Box>
        <Box maxWidth={170}>
          <BodyText size="sm" fontFamily="metadataMedium" color="contentSubtle" textAlign="right">
            {numberOfCards === 1
              ? QVLocalisedString('parlayHub.eventIdGroups.oneParlay')
              : QVLocalisedString('parlayHub.eventIdGroups.numberOfParlays', { count: numberOfCards })}
          </BodyText>
          {event?.openDate && (
            <BodyText size="sm" fontFamily="metadataMedium" color="contentSubtle" textAlign="right">
              {formatAbsoluteDatesAbbreviated(event.openDate, region)}
            </BodyText>
          )}
        </Box>
      </Flex>
      {children}
    </Box>
  );
}
