import type { ComponentProps } from 'react';
import { PlayerCardAccessPoints, usePlayerCard } from '#/content-components/players/playerCard';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { RowName } from './RowName';

interface RunnerNameProps extends Pick<ComponentProps<typeof RowName>, 'room'> {
  name: string | undefined;
  color?: TextColor;
  selectionId: number;
  competitionName: string;
  eventId?: number;
  marketId?: string;
  isPlayerSelection?: boolean;
}

/** The name beside a price. A player's opens the player's card. */
export function RunnerNameColumn({ name = '', color = 'copy', room, isPlayerSelection, ...player }: RunnerNameProps) {
  const card = usePlayerCard({ ...player, playerName: name, accessPoint: PlayerCardAccessPoints.NAME });
  const text = <RowName name={name} color={color} room={room} />;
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
