import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getGameUrl } from '#/config/environment/casinoSites';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BaseLinearGradient } from '#/design-system/sportsbook/layout/BaseLinearGradient';
import { Text, Touchable } from '#/design-system/talvora';
import type { CasinoZoneItem, ZoneType } from '#/services/documents/casinoGames';
import { type CasinoGameBadgeType, findBadgeType, getBadgeConfig } from '../badgeConfig';
import { GamePicture } from '../GamePicture';
import type { OnGameSelected } from '../selectedGame';
import { getItemDimensions, GRID_BADGE_FONT_SIZE } from './zoneTiles';

/** In the corner of a game's tile. */
function GridZoneBadge({ type }: { type: CasinoGameBadgeType }) {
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

interface GridZoneItemProps {
  item: CasinoZoneItem;
  zoneType: ZoneType;
  index: number;
  totalItems: number;
  onGameSelected: OnGameSelected;
}

export function GridZoneItem({ item, zoneType, index, totalItems, onGameSelected }: GridZoneItemProps) {
  const place = useDependencies();
  const { id, ganId = '', name, label, backgroundImageUrl, logoUrl } = item;
  const badgeType = findBadgeType(label);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={badgeType ? `${name}, ${QVLocalisedString(`casinoGames.badge.${badgeType}`)}` : name}
      onPress={() =>
        onGameSelected(getGameUrl(place, id), { gameId: String(ganId), gameName: name, position: index + 1 })
      }
    >
      <GamePicture
        {...getItemDimensions(zoneType, index, totalItems)}
        name={name}
        backgroundImageUrl={backgroundImageUrl}
        logoUrl={logoUrl}
      />
      {badgeType && <GridZoneBadge type={badgeType} />}
    </Touchable>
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
