import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BaseLinearGradient } from '#/design-system/sportsbook/layout/BaseLinearGradient';
import { Text } from '#/design-system/talvora';
import { type CasinoGameBadgeType, getBadgeConfig } from '../badgeConfig';
import { GRID_BADGE_FONT_SIZE } from './zoneTiles';

/** In the corner of a game's tile. */
export function GridZoneBadge({ type }: { type: CasinoGameBadgeType }) {
  const { colors, hasShield } = getBadgeConfig(type, useDependencies().region);
  return (
    <BaseLinearGradient colors={colors} useAngle angle={180} angleCenter={{ x: 0.45, y: 0.3 }} style={styles.badge}>
      {hasShield && <Icon name="quorvelLogo" size={14} fill="copyDarkBackground" />}
      <Text color="coreWhite" fontSize={GRID_BADGE_FONT_SIZE} lineHeight={20} fontWeight="700">
        {QVLocalisedString(`casinoGames.badge.${type}`)}
      </Text>
    </BaseLinearGradient>
  );
}

const styles = {
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
} as const;
