import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { SGPMultiTag } from './SGPMultiTag';
import type { BetCellVariant } from './parlayCellVariant';

interface BetTitleProps {
  variant: BetCellVariant;
  legCount: number;
  /** False while the number is about to change. */
  showsLegCount: boolean;
}

const titles = {
  parlay: 'title',
  sgp: 'sgpTitle',
  sgp_with_leg_count: 'sgpTitleWithLegs',
  sgp_conflict: 'sgpTitleWithLegs',
  sgp_plus: 'sgpMultiTitle',
} as const;

/** The number keeps its place, so the words stay where they are. */
const invisible = { color: 'transparent' } as const;

/** "3 leg parlay": what a bet on several selections is called. */
export function BetTitle({ variant, legCount, showsLegCount }: BetTitleProps) {
  const title = variant === 'sgp_plus' && legCount === 0 ? 'sgpMultiNoLegTitle' : titles[variant];
  return (
    <Row shrink alignChildren="start" accessible accessibilityRole="header">
      {variant !== 'parlay' && (
        <Box marginTop="smallest" marginRight="smaller">
          {variant === 'sgp_plus' ? <SGPMultiTag /> : <SGPTag isBet />}
        </Box>
      )}
      <Text shrink fontVariation="bold" fontSize="subheading" numberOfLines={3}>
        {variant !== 'sgp' && legCount > 0 && <Text style={!showsLegCount && invisible}>{`${legCount}\u00A0`}</Text>}
        {QVLocalisedString(`betSlipContainer.parlayCell.${title}`)}
      </Text>
    </Row>
  );
}
