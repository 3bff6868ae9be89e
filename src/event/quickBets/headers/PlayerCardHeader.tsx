import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Tag } from '#/design-system/shared/tags/Tag';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import type { QuickBetsStats } from '#/services/documents/live/quickBets';
import { PlayerCardHeaderHeadshot } from './PlayerCardHeaderHeadshot';
import { StatsBar } from './StatsBar';
import { useMLBStatsEnabled } from './useMLBStatsEnabled';

const oneLine = { numberOfLines: 1, ellipsizeMode: 'tail' } as const;

const PlayerCardHeaderDetails = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <Column maxWidth="100%">
    <Text {...oneLine} fontSize="subheading" fontVariation="bold">
      {title}
    </Text>
    {subtitle ? (
      <Text {...oneLine} color="contentSubtle" fontVariation="400">
        {subtitle}
      </Text>
    ) : null}
  </Column>
);

interface PlayerCardHeaderTagsProps {
  showSGPTag: boolean;
  tagTitle?: string;
}

const PlayerCardHeaderTags = ({ showSGPTag, tagTitle }: PlayerCardHeaderTagsProps) => (
  <Row alignChildren="center" gap="smaller">
    {tagTitle ? (
      <Tag title={tagTitle} backgroundColour="flameTagNeutral" textColour="flameTagText" align="center" />
    ) : null}
    {showSGPTag && <SGPTag />}
  </Row>
);

interface PlayerCardHeaderProps extends PlayerCardHeaderTagsProps {
  playerPicture?: string;
  teamLogo?: string;
  title: string;
  subtitle?: string;
  stats?: QuickBetsStats['stats'];
}

/** Who the markets below are about. */
export function PlayerCardHeader({ playerPicture, teamLogo, title, subtitle, stats, ...tags }: PlayerCardHeaderProps) {
  const hasStatsLayout = useMLBStatsEnabled();
  const isShowingStats = hasStatsLayout && Boolean(stats?.length);
  const variant = isShowingStats ? 'full' : hasStatsLayout ? 'compact' : 'default';
  return (
    <Row fill alignChildren="center" gap="siblingSpace">
      <PlayerCardHeaderHeadshot
        key={isShowingStats ? 'stats' : 'plain'}
        playerPicture={playerPicture}
        teamLogo={teamLogo}
        variant={variant}
      />
      <Column fill gap="smaller">
        <Row alignChildren="center" contentDistribution="space-between" gap="smaller" flexWrap="wrap">
          <PlayerCardHeaderDetails title={title} subtitle={subtitle} />
          <PlayerCardHeaderTags {...tags} />
        </Row>
        {isShowingStats && <StatsBar statsBar={{ stats }} />}
      </Column>
    </Row>
  );
}
