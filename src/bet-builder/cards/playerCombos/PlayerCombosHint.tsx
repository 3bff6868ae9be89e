/*
 * Draws a centred sentence with a bold middle part that tells how many more players to choose.
 */
import { Text } from '#/design-system/sportsbook/text/Text';

/** What is missing before there is something to bet on. */
export function PlayerCombosHint({ selectedCount }: { selectedCount: number }) {
  // Only 0 gets the first text; every other count is asked for one more.
  const hint = selectedCount === 0 ? 'choose_two_or_more_players' : 'choose_at_least_one_more_player';
  const read = (part: 'prefix' | 'highlight' | 'suffix') =>
    QVLocalisedString(`obp.cards.playerCombos.hint.${hint}.${part}`);
  return (
    <Text width="100%" textAlign="center" marginBottom="base">
      {read('prefix')} <Text fontVariation="bold">{read('highlight')}</Text> {read('suffix')}
    </Text>
  );
}
