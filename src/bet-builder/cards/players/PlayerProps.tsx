/*
 * Puts together the card of one player: a heading where another player may be chosen, the
 * sub-cards, and a button to expand. Choosing a period or a player goes through changeOptions,
 * which asks the service for the card anew. The loading and error flags come back from the same
 * hook and reach the sub-cards; the frame gets the error flag.
 */
import type { BuilderCardProps } from '../cardProps';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { DynamicLinesSubCards } from '../lines/DynamicLinesSubCards';
import { useCardOptions } from '../options/useCardOptions';
import { PlayerHeading } from './PlayerHeading';
import { selectPlayer } from './playerOptions';

/** All that can be bet on one player. */
export function PlayerProps(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  // Taking changeOptions off leaves the loading and error flags in state, so they can be spread
  // into the sub-cards without it.
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const expand = useExpandCard(props);
  return (
    <CardWithPeriod
      card={card}
      meta={meta}
      renderType={renderType}
      isErrored={state.isCardOptionsErrored}
      onSelectPeriod={(periodId) => changeOptions({ periods: [periodId] })}
    >
      <PlayerHeading
        card={card}
        meta={meta}
        playerId={card.selectedOptions?.participants?.[0]?.id}
        onSelect={(playerId) => changeOptions(selectPlayer('participants', playerId))}
      />
      <DynamicLinesSubCards
        {...state}
        subCards={getShownSubCards(card, renderType)}
        card={card}
        eventId={eventId}
        meta={meta}
      />
      <ExpandButton subCardCount={card.subCardDisplayOrder?.length ?? 0} renderType={renderType} onExpand={expand} />
    </CardWithPeriod>
  );
}
