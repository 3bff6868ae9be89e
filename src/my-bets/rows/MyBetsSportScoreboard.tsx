import { GameClock } from '#/content-components/live/GameClock';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getSportDetails } from '#/live/model/scoreRecord';
import { generateCompetitorScores } from '#/markets/model/scoreboards/competitorRows';
import { useStateSelector } from '#/store/useStateSelector';
import type { MyBetsScoreboard } from '../model/rows/rowTypes';

/** The score of a bet's event, line by line as its name has the sides. Without a score nothing is drawn. */
export function MyBetsSportScoreboard({ eventId, competitors, inPlay, isInPostInplayPeriod }: MyBetsScoreboard) {
  const details = useStateSelector((state) => getSportDetails(state, { eventId }));
  if (!details) return null;
  return (
    <Column gap="smaller" marginTop="siblingSpace" testID="my-bets-scoreboard">
      <Row alignChildren="center" gap="siblingSpace">
        {inPlay && <LiveTag />}
        <GameClock eventId={eventId} isInPostInplayPeriod={isInPostInplayPeriod} />
      </Row>
      {competitors.map(({ name, homeOrAway }) => (
        <Row key={homeOrAway} contentDistribution="space-between" gap="siblingSpace" accessible>
          <Text shrink fontSize="smallcopy" color="copy" numberOfLines={1}>
            {name}
          </Text>
          <Text fontSize="smallcopy" fontVariation="bold" color="copy">
            {generateCompetitorScores(details, homeOrAway).join('  ')}
          </Text>
        </Row>
      ))}
    </Column>
  );
}
