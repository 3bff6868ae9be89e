/*
 * Draws the bets of a single player, with a heading through which the player can be swapped. The
 * selected player and period come from the store and decide which sub cards remain; those are then
 * shortened for the render type and drawn with their lines. A swap only changes the selected
 * options, and the list follows from them on the next render.
 */
import type { GraphCard, GraphSubCard } from '#/services/betBuilder/graphExperience';
import { ExpandButton } from '../../../cards/expansion/ExpandButton';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { CardWithOptions } from '../../../cards/frame/CardWithOptions';
import { PlayerHeading } from '../../../cards/players/PlayerHeading';
import { useCardError } from '../cardErrors';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { getShownSubCards, useExpandCard } from '../expansion';
import { DynamicLinesSubCards } from '../lines/DynamicLinesSubCards';
import { Period } from '../options/Period';
import { useCardOptions } from '../options/useCardOptions';
import { useCardView } from './useCardView';

/** Not every bet is offered for every player in every part of the game. */
export const getValidSubCardsForOptions = (
  { subCards = [] }: GraphCard,
  selectedPeriod: string,
  selectedPlayer: string,
): GraphSubCard[] =>
  subCards.filter(
    ({ options }) => options?.players?.includes(selectedPlayer) && options.periods?.includes(selectedPeriod),
  );

/** All that can be bet on one player. */
export function PlayerProps(props: GraphCardProps) {
  const { card, cardGroupId, renderType = 'card' } = props;
  const view = useCardView(props);
  const error = useCardError(props);
  const { changeOptions } = useCardOptions({ cardType: card.type, card, cardKey: getCardKey(props), cardGroupId });
  // Hooks have to run before the early return below, so the period may still be undefined here.
  const expand = useExpandCard(props, card.title, view?.period);
  const { players: [playerId] = [], periods: [periodId] = [] } = view?.selected ?? {};
  if (!view || !playerId || !periodId) return renderType === 'card' ? null : <CardFullError />;
  const { meta, period } = view;
  // Filtering comes before shortening, so that no place goes to a bet this player can't have. The
  // button counts these too: of points, assists and blocks, the last for p1 only, p2 has 2.
  const subCards = getValidSubCardsForOptions(card, periodId, playerId);
  return (
    <CardWithOptions title={card.title} renderType={renderType} error={error} options={<Period {...props} />}>
      <PlayerHeading
        card={view.card}
        meta={meta}
        playerId={playerId}
        onSelect={(newId) => changeOptions({ type: 'players', newValue: [newId] })}
      />
      <DynamicLinesSubCards
        subCards={getShownSubCards(subCards, renderType)}
        card={card}
        cardGroupId={cardGroupId}
        meta={meta}
        period={period}
        playerId={playerId}
      />
      <ExpandButton subCardCount={subCards.length} renderType={renderType} onExpand={expand} />
    </CardWithOptions>
  );
}
