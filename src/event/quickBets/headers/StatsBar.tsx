import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { QuickBetsStats } from '#/services/documents/live/quickBets';

const PICTURE_SIZE = 32;
const SPACE_AFTER_PICTURE = 12;
const pictureStyle = { width: PICTURE_SIZE, height: PICTURE_SIZE };

export const Separator = () => (
  <Box width={1} height={33} marginX="large" borderLeftWidth={1} borderLeftColor="liveSubtle" />
);

const StatsItem = ({ label, value, isLast }: { label: string; value: string | number; isLast: boolean }) => (
  <Column alignChildren="center" marginRight={isLast ? 0 : 'base'}>
    <Text fontVariation="bold">{value}</Text>
    <Text fontSize="subtitle" fontVariation="condensed" textTransform="uppercase" color="marketStatsContent">
      {label}
    </Text>
  </Column>
);

/** What a player or a market has come to so far, in groups. */
export function StatsBar({ statsBar }: { statsBar: QuickBetsStats | undefined }) {
  const { stats, logo, sportIcon } = statsBar ?? {};
  if (!stats) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <Row alignChildren="center">
        {logo ? (
          <Box marginRight={SPACE_AFTER_PICTURE}>
            <Image src={logo} resizeMode="contain" style={pictureStyle} />
          </Box>
        ) : (
          sportIcon && (
            <Box marginRight={SPACE_AFTER_PICTURE}>
              {/* A name that the app doesn't know draws nothing. */}
              <Icon name={sportIcon as IconName} size={PICTURE_SIZE} fill="copy" />
            </Box>
          )
        )}
        {stats.map((group, groupIndex) => (
          <Row key={`${group.length}-${groupIndex}`} alignChildren="center">
            {group.map(({ label, value }, index) => (
              <StatsItem
                key={`${label}-${value}-${index}`}
                label={label}
                value={value}
                isLast={index === group.length - 1}
              />
            ))}
            {group.length > 0 && groupIndex < stats.length - 1 && <Separator />}
          </Row>
        ))}
      </Row>
    </ScrollView>
  );
}
