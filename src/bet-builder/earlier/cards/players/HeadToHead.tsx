/*
 * Draws a card with one leg for each entry of the choice structure, where the leg and the selected
 * player with the same index belong together. The selected ids come from the store through
 * `useCardView`, and the names from the descriptions of the experience. Swapping a player writes a
 * whole new list of ids back through `changeOptions`, and the legs are then drawn from that list.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { CardWithOptions } from '../../../cards/frame/CardWithOptions';
import { PlayerLeg } from '../../../cards/players/PlayerLeg';
import { SwappablePlayer } from '../../../cards/players/SwappablePlayer';
import { useCardError } from '../cardErrors';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { Period } from '../options/Period';
import { useCardOptions } from '../options/useCardOptions';
import { useCardView } from './useCardView';

/** Two players against each other: who does more of something. */
export function HeadToHead(props: GraphCardProps) {
  const { card, cardGroupId, renderType = 'card' } = props;
  const cardKey = getCardKey(props);
  const view = useCardView(props);
  const error = useCardError(props);
  const { changeOptions } = useCardOptions({ cardType: card.type, card, cardKey, cardGroupId });
  const { players: playerIds = [] } = view?.selected ?? {};
  // The template is needed too, as it names the bet in the accessibility label. In a list the card
  // just disappears, while the other render types show an error.
  if (!view?.template || !card.choiceStructure || playerIds.length === 0) {
    return renderType === 'card' ? null : <CardFullError />;
  }
  const { name: templateName } = view.template;
  const { players } = view.meta.options.participants;
  // With only p1 chosen out of two legs this is ['Ann', undefined], so the order and the number of
  // the legs are kept.
  const names = card.choiceStructure.map((_leg, index) => players[playerIds[index] ?? '']?.description);
  // A bet needs both sides, so one unknown player takes the index away from all legs, not only
  // from his own.
  const areAllKnown = names.every(Boolean);
  return (
    <CardWithOptions title={card.title} renderType={renderType} error={error} options={<Period {...props} />}>
      <Row gap="smaller" width="100%">
        {card.choiceStructure.map(({ position }, index) => {
          // A player without a description has an empty one in `meta`, and that must lead to the
          // prompt as well.
          const name = names[index] || QVLocalisedString('obp.selectAPlayer');
          return (
            <PlayerLeg
              key={position ?? index}
              picture={
                <SwappablePlayer
                  card={view.card}
                  meta={view.meta}
                  playerId={playerIds[index]}
                  onSelect={(playerId) => {
                    // The opponent may not have been chosen yet.
                    const newIds = [...playerIds.slice(0, index), playerId, ...playerIds.slice(index + 1)];
                    // The list is sent whole, because a place in it decides the leg: choosing p3
                    // at index 1 turns both [p1, p2] and [p1] into [p1, p3].
                    changeOptions({ type: 'players', newValue: newIds });
                  }}
                />
              }
            >
              <ChoiceSelection
                card={card}
                cardGroupId={cardGroupId}
                cardKey={cardKey}
                index={areAllKnown ? index : undefined}
                description={name}
                shouldRemoveOpposingChoices
                accessibilityHint={QVLocalisedString('obp.accessibility.players.hint')}
                getAccessibilityLabel={(odds) =>
                  QVLocalisedString('obp.accessibility.players.label', {
                    template: (renderType === 'card' ? templateName : card.title) ?? '',
                    player: name,
                    otherPlayers: names.filter((_name, other) => other !== index).join(', '),
                    period: view.period,
                    odds,
                  })
                }
              />
            </PlayerLeg>
          );
        })}
      </Row>
    </CardWithOptions>
  );
}
