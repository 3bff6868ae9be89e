/*
 * Draws two players side by side, each with a picture that can be swapped and a choice to bet on.
 * The players come from the selected options and the choices from the card's legs, and the two are
 * matched by position. Swapping a player changes the options of the whole card through
 * useCardOptions, so the loading and error states apply to both choices.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BuilderCardProps } from '../cardProps';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { getOpposingChoiceIds } from '../choice/opposingChoices';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { useCardOptions } from '../options/useCardOptions';
import { PlayerLeg } from './PlayerLeg';
import { getPlayerMeta } from './playerMeta';
import { type PlayerSide, selectPlayer } from './playerOptions';
import { SwappablePlayer } from './SwappablePlayer';

/**
 * The order counts: the first side is drawn on the left in a left-to-right layout and takes
 * legs[0], the second takes legs[1].
 */
const sides: readonly PlayerSide[] = ['participants', 'participantsVersus'];

/** Two players against each other: who does more of something. */
export function HeadToHead(props: BuilderCardProps) {
  const { card, eventId, meta } = props;
  const { id, title = '', legs = [], selectedOptions } = card;
  // A swap passes no line here, so changeOptions drops the current one and leaves it to the
  // service to choose another for the new pair.
  const { changeOptions, isCardOptionsLoading, isCardOptionsErrored } = useCardOptions(card, eventId);
  const period = meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description ?? '';
  const players = sides.map((side) => {
    // Just the first player of a side is used, even if the options list more.
    const playerId = selectedOptions?.[side]?.[0]?.id;
    const name = getPlayerMeta(meta?.options.participants, playerId).player?.description;
    // The placeholder serves when no player is selected and also when the meta doesn't know the
    // selected one.
    return { side, playerId, name: name ?? QVLocalisedString('obp.selectAPlayer') };
  });
  // Inside, players[1 - index] is the opponent: 1 for index 0, and 0 for index 1. A leg that is
  // absent leaves its choiceId undefined, but the player is still drawn and can be swapped.
  return (
    <CardWithPeriod {...props} isErrored={isCardOptionsErrored} changeOptions={changeOptions}>
      <Row gap="smaller" width="100%">
        {players.map(({ side, playerId, name }, index) => (
          <PlayerLeg
            key={side}
            picture={
              <SwappablePlayer
                card={card}
                meta={meta}
                playerId={playerId}
                onSelect={(newId) => changeOptions(selectPlayer(side, newId))}
              />
            }
          >
            <ChoiceSelection
              choiceId={legs[index]?.choiceId}
              cardId={id}
              description={name}
              opposingChoiceIds={getOpposingChoiceIds(legs, legs[index]?.choiceId)}
              getAccessibilityLabel={(odds) =>
                QVLocalisedString('obp.accessibility.players.label', {
                  template: title,
                  player: name,
                  otherPlayers: players[1 - index]?.name ?? '',
                  period,
                  odds,
                })
              }
              accessibilityHint={QVLocalisedString('obp.accessibility.players.hint')}
              isCardOptionsLoading={isCardOptionsLoading}
              isCardOptionsErrored={isCardOptionsErrored}
            />
          </PlayerLeg>
        ))}
      </Row>
    </CardWithPeriod>
  );
}
