/*
 * Draws the offered players as one column per team, under its logo and name, and marks the
 * selected one. A press reports a new choice first and then closes the list. Nothing is kept here:
 * the mark follows selectedPlayerId from above.
 */
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { hapticFeedback } from '#/shell/device/haptics';
import type { getPlayerOptionsByTeam } from './playerOptions';
import { PlayerOption } from './PlayerOption';

interface PlayerSelectorProps {
  optionsByTeam: ReturnType<typeof getPlayerOptionsByTeam>;
  /**
   * Undefined marks nobody, so a press on a player then counts as a change.
   */
  selectedPlayerId: string | undefined;
  onSelect(player: { id: string; name: string }): void;
  onClose(): void;
}

const logo = { width: 32, height: 32 };

/** The players of both teams, side by side. */
export const PlayerSelector = ({ optionsByTeam, selectedPlayerId, onSelect, onClose }: PlayerSelectorProps) => (
  <Row paddingX="screenEdge" paddingTop="base" gap="screenEdge" alignChildren="start">
    {optionsByTeam.map(({ team, players }) => (
      <Column
        key={team.id}
        fill
        alignChildren="center"
        accessibilityRole="radiogroup"
        accessibilityLabel={team.description}
      >
        <Image src={team.logo} style={logo} resizeMode="contain" />
        <Text fontVariation="bold" textAlign="center" marginTop="smallest">
          {team.description}
        </Text>
        {players.map(({ id, name, pictures }) => (
          <PlayerOption
            key={id}
            name={name}
            pictures={pictures}
            isSelected={id === selectedPlayerId}
            onSelect={() => {
              // A press on the current player just closes the list: without this check it would
              // give haptic feedback and report a choice that changes nothing.
              if (id !== selectedPlayerId) {
                hapticFeedback('impactLight');
                onSelect({ id, name });
              }
              onClose();
            }}
          />
        ))}
      </Column>
    ))}
  </Row>
);
