/*
 * Lays out the players that a card offers as a strip that scrolls sideways. It looks up the name,
 * pictures and median line of each in the meta and reports a tap by the player's id. Which of them
 * are selected is decided by the parent.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { getPlayerMeta } from '../players/playerMeta';
import { PlayerCombosCarouselItem } from './PlayerCombosCarouselItem';

interface PlayerCombosCarouselProps {
  card: BuilderCard;
  meta: ExperienceMeta | undefined;
  selectedIds: readonly string[];
  onPlayerToggle(playerId: string): void;
}

/** All players who can be combined. */
export function PlayerCombosCarousel({ card, meta, selectedIds, onPlayerToggle }: PlayerCombosCarouselProps) {
  // A card without available options gives an empty strip.
  const players = card.availableOptions?.participants ?? [];
  return (
    <ScrollView horizontal style={{ width: '100%' }} showsHorizontalScrollIndicator={false}>
      <Row gap="siblingSpace" paddingX="screenEdge" marginBottom="base">
        {players.map(({ id }, index) => {
          const { player, pictures } = getPlayerMeta(meta?.options.participants, id);
          // A player without a description in the meta is left out, as there would be no name to
          // show. The median line is the one stored under the card's propKey, or 0 if there is
          // none.
          return (
            player && (
              <PlayerCombosCarouselItem
                key={id}
                name={player.description}
                shortName={player.shortName}
                pictures={pictures}
                medianLine={player.medianLines?.[card.propKey ?? ''] ?? 0}
                isSelected={selectedIds.includes(id)}
                onToggle={() => onPlayerToggle(id)}
                position={index + 1}
                total={players.length}
              />
            )
          );
        })}
      </Row>
    </ScrollView>
  );
}
