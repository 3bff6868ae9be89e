import type { BuilderCardProps } from '../cardProps';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { useCardOptions } from '../options/useCardOptions';
import { PlayerHeading } from '../players/PlayerHeading';
import { selectPlayer } from '../players/playerOptions';
import { DynamicLinesSubCards } from './DynamicLinesSubCards';

/** Several bets, each with a line of its own: of many players, or all on one, who then stands above them. */
export function DynamicLineCard(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
  const { changeOptions, ...state } = useCardOptions(card, eventId);
  const [player] = card.selectedOptions?.participants ?? [];
  const expand = useExpandCard(props);
  return (
    <CardWithPeriod {...props} isErrored={state.isCardOptionsErrored} changeOptions={changeOptions}>
      {player && (
        <PlayerHeading
          card={card}
          meta={meta}
          playerId={player.id}
          onSelect={(playerId) => changeOptions(selectPlayer('participants', playerId))}
        />
      )}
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
