import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getGameUrl } from '#/config/environment/casinoSites';
import { Touchable } from '#/design-system/talvora';
import type { CasinoZoneItem, ZoneType } from '#/services/documents/casinoGames';
import { findBadgeType } from '../badgeConfig';
import { GamePicture } from '../GamePicture';
import type { OnGameSelected } from '../selectedGame';
import { GridZoneBadge } from './GridZoneBadge';
import { getItemDimensions } from './zoneTiles';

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
