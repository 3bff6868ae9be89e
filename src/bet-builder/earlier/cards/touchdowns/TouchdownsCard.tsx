/*
 * Draws a grid with a row for each player and a cell for each of his choices. Every row is a sub
 * card with a key of its own, under which its cells find their choices. The rows are shortened for
 * the render type, and those with unnamed choices are left out; the headings come from the first
 * sub card.
 */
import type { GraphSubCard } from '#/services/betBuilder/graphExperience';
import { ExpandButton } from '../../../cards/expansion/ExpandButton';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { CardWithOptions } from '../../../cards/frame/CardWithOptions';
import { getPeriodDescription } from '../../../cards/periods/periodTexts';
import { getPlayerMeta } from '../../../cards/players/playerMeta';
import { PlayerGrid } from '../../../cards/touchdowns/PlayerGrid';
import { useCardError } from '../cardErrors';
import type { GraphCardProps } from '../cardPlace';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { getShownSubCards, useExpandCard } from '../expansion';
import { Period } from '../options/Period';
import { useCardView } from '../players/useCardView';
import { getSubCardKey } from '../subCardPlace';

/** A row has nothing to say of a choice that isn't named. */
const areChoicesNamed = ({ choiceStructure = [] }: GraphSubCard) =>
  choiceStructure.every(({ label, template }) => label !== undefined && template !== undefined);

/** Who scores touchdowns, and how many. The choices of a player don't exclude each other. */
export function TouchdownsCard(props: GraphCardProps) {
  const { card, cardGroupId, renderType = 'card' } = props;
  const view = useCardView(props);
  const error = useCardError(props);
  const expand = useExpandCard(props, card.title, view?.period);
  // The period of the view is needed for the accessibility labels, so a card without a view is
  // treated like one without rows.
  if (!view || !card.subCards?.length) return renderType === 'card' ? null : <CardFullError />;
  const { meta } = view;
  const period = getPeriodDescription(card.type, view.period);
  const shown = getShownSubCards(card.subCards, renderType);
  // Shortening comes first, so a row that is left out still uses up a place and the next one
  // doesn't move up.
  const rows = shown.filter(areChoicesNamed).map((subCard) => {
    // The title of the sub card is the player's name. The pictures are found through the first of
    // the default players, so both must be about the same person.
    const { id, title: player = '', choiceStructure = [], defaultOptions } = subCard;
    return {
      id,
      name: player,
      pictures: getPlayerMeta(meta.options.participants, defaultOptions?.players?.[0]).pictures,
      cells: choiceStructure.map(({ position, label = '' }, index) => (
        <ChoiceSelection
          key={position ?? index}
          card={card}
          cardGroupId={cardGroupId}
          cardKey={getSubCardKey({ subCard, card, cardGroupId })}
          index={index}
          isCompact
          getAccessibilityLabel={(odds) =>
            `${QVLocalisedString('obp.accessibility.leg.touchdowns', { player, label, period })}, ${odds}`
          }
        />
      )),
    };
  });
  // One row of headings serves all the others, so the sub cards should have the same choices in
  // the same order. A single missing label removes every heading: ['First', ''] becomes [].
  const labels = card.subCards[0]?.choiceStructure?.map(({ label = '' }) => label) ?? [];
  return (
    <CardWithOptions
      title={card.title}
      renderType={renderType}
      error={error}
      options={<Period {...props} />}
      paddingX={0}
    >
      <PlayerGrid labels={labels.every(Boolean) ? labels : []} rows={rows} />
      <ExpandButton subCardCount={card.subCards.length} renderType={renderType} onExpand={expand} />
    </CardWithOptions>
  );
}
