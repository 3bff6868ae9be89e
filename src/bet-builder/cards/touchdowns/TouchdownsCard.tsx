/*
 * Turns the shown sub-cards, one per player, into rows of PlayerGrid: a name, pictures and a
 * compact box for each leg. The flags of useCardOptions go to the boxes, while the frame gets
 * changeOptions and the error flag.
 */
import type { BuilderCardProps } from '../cardProps';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { getPlayerIdOf, getPlayerMeta } from '../players/playerMeta';
import { useCardOptions } from '../options/useCardOptions';
import { PlayerGrid } from './PlayerGrid';

/** Who scores touchdowns, and how many. The choices of a player don't exclude each other. */
export function TouchdownsCard(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const expand = useExpandCard(props);
  // The player's id is cut out of the sub-card's: "card:7:p9" gives "p9". A leg without a spoken
  // label gets one from title and label, so "Player" and "2+" at +150 become "Player, 2+, +150".
  const rows = getShownSubCards(card, renderType).map(({ id, title = '', legs = [] }) => ({
    id,
    name: title,
    pictures: getPlayerMeta(meta?.options.participants, getPlayerIdOf(id)).pictures,
    cells: legs.map(({ choiceId, label, accessibilityLabel = `${title}, ${label}` }, index) => (
      <ChoiceSelection
        key={index}
        {...state}
        choiceId={choiceId}
        cardId={card.id}
        isCompact
        getAccessibilityLabel={(odds) => `${accessibilityLabel}, ${odds}`}
      />
    )),
  }));
  // The frame's side padding is set to zero because PlayerGrid brings its own and lets its cells
  // scroll up to the edge.
  return (
    <CardWithPeriod {...props} isErrored={state.isCardOptionsErrored} changeOptions={changeOptions} paddingX={0}>
      <PlayerGrid labels={card.subCardLegHeadings ?? []} rows={rows} />
      <ExpandButton subCardCount={card.subCardDisplayOrder?.length ?? 0} renderType={renderType} onExpand={expand} />
    </CardWithPeriod>
  );
}
