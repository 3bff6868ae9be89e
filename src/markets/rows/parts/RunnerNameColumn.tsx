import { PlayerCardAccessPoints, usePlayerCard } from '#/content-components/players/playerCard';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface RunnerNameProps {
  name: string | undefined;
  color?: TextColor;
  selectionId: number;
  competitionName: string;
  eventId?: number;
  marketId?: string;
  isPlayerSelection?: boolean;
}

/** The name beside a price. A player's opens the player's card. */
export function RunnerNameColumn({ name = '', color = 'copy', isPlayerSelection, ...player }: RunnerNameProps) {
  const card = usePlayerCard({ ...player, playerName: name, accessPoint: PlayerCardAccessPoints.NAME });
  const text = (
    <Text textAlign="left" lineHeight="subtitle" numberOfLines={3} wordBreak="break-word" color={color}>
      {name}
    </Text>
  );
  const hasCard = isPlayerSelection === true && card.enabled;
  return (
    <Column grow shrink contentPosition="center">
      {hasCard ? (
        <Touchable effect="opacity" accessibilityRole="button" onInteraction={card.openPlayerCard}>
          {text}
        </Touchable>
      ) : (
        text
      )}
    </Column>
  );
}
