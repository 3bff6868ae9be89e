import type { BuilderCardProps } from '../cardProps';
import { ExpandButton } from '../expansion/ExpandButton';
import { getShownSubCards } from '../expansion/getShownSubCards';
import { useExpandCard } from '../expansion/useExpandCard';
import { CardWithPeriod } from '../frame/CardWithPeriod';
import { useCardOptions } from '../options/useCardOptions';
import { DynamicLinesSubCards } from './DynamicLinesSubCards';

/** Several bets, each with a line of its own. */
export function DynamicLineCard(props: BuilderCardProps) {
  const { card, eventId, meta, renderType } = props;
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
