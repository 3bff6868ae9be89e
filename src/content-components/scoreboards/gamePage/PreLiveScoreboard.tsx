/*
 * Draws the scoreboard of a game that has no score to show yet: a team on each side, and the date
 * above the time between them. PreLiveScoreboard takes the region from the store, has the opening
 * date formatted for it, and hands each team to PreLiveTeam. Which team stands on the left is
 * settled before, in the BoardTeams it receives, so nothing here asks who is at home.
 */
import { formatTimeAndDate } from '#/config/dates/dateFormats';
import { isWeb } from '#/config/platform/platformChecks';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import type { BoardTeam, BoardTeams } from './scores/boardTeams';
import { TeamBadge } from './TeamBadge';

interface PreLiveTeamProps {
  team: BoardTeam;
  isFlipped?: boolean;
  testID: string;
}

function PreLiveTeam({ team: { name, logo, abbrName }, isFlipped, testID }: PreLiveTeamProps) {
  // Has to ask the same as TeamBadge, which draws nothing unless logo and abbreviation are both
  // there. A team with a logo but no abbreviation thus gets its name in regular weight and no
  // badge.
  const hasBadge = Boolean(logo && abbrName);
  return (
    <Column width={108} shrink alignChildren="center" gap="smaller">
      <TeamBadge logo={logo} abbrName={abbrName} isFlipped={isFlipped} testID={`${testID}-logo`} />
      <Text
        color="contentOnDark"
        fontVariation={hasBadge ? '700' : '400'}
        textAlign="center"
        numberOfLines={2}
        accessibilityLabel={name}
        testID={`${testID}-abbr`}
      >
        {hasBadge ? abbrName : name}
      </Text>
    </Column>
  );
}

interface PreLiveScoreboardProps extends BoardTeams {
  openDate: string | undefined;
  /**
   * Mirrors the right team's logo only, so that two pictures drawn facing one way turn opposite
   * ways.
   */
  hasHelmets: boolean;
}

/** Who will play, and when. */
export function PreLiveScoreboard({ openDate, leftTeam, rightTeam, hasHelmets }: PreLiveScoreboardProps) {
  const region = useStateSelector(getSportsbookRegion);
  // An undefined openDate is passed on as it is; the formatter decides what then stands here.
  const { date, time } = formatTimeAndDate(openDate, region);
  return (
    <Row
      alignChildren="center"
      contentPosition="center"
      gap={isWeb ? 64 : 'base'}
      paddingX="screenEdge"
      // The same for every sport.
      testID="scoreboard-pre-live-american-football"
    >
      <PreLiveTeam team={leftTeam} testID="left-team" />
      <Column width={roomForText(96)} alignChildren="center" contentPosition="center">
        <Text color="contentOnDark" fontVariation="700" textAlign="center" testID="event-date">
          {date}
        </Text>
        <Text
          color="disabledContentScoreboard"
          fontSize="subtitle"
          textTransform="uppercase"
          letterSpacing={1}
          textAlign="center"
          testID="event-time"
        >
          {time}
        </Text>
      </Column>
      <PreLiveTeam team={rightTeam} isFlipped={hasHelmets} testID="right-team" />
    </Row>
  );
}
