/*
 * Frames a list of bets under one title and one choice of period. The view from useCardView
 * supplies the template, meta and period, while DynamicLinesSubCards draws the bets and lets their
 * lines move. The expand button opens the same card as a modal, where the list is no longer cut.
 */
import { ExpandButton } from '../../../cards/expansion/ExpandButton';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { CardWithOptions } from '../../../cards/frame/CardWithOptions';
import { useCardError } from '../cardErrors';
import type { GraphCardProps } from '../cardPlace';
import { getShownSubCards, useExpandCard } from '../expansion';
import { Period } from '../options/Period';
import { useCardView } from '../players/useCardView';
import { DynamicLinesSubCards } from './DynamicLinesSubCards';

/** Several bets, each with a line of its own. */
export function DynamicLinesCard(props: GraphCardProps) {
  const { card, cardGroupId, renderType = 'card' } = props;
  const view = useCardView(props);
  const error = useCardError(props);
  // On the page the new screen is named after the template; inside a group or modal the card's own
  // title is used. The hook has to run before the early return below, so the view may still be
  // undefined here.
  const expand = useExpandCard(props, renderType === 'card' ? view?.template?.name : card.title, view?.period);
  // On the page a card without a template name or sub cards leaves no trace. In a group or modal
  // its place is already on screen, so an error fills it.
  if (!view?.template?.name || !card.subCards) return renderType === 'card' ? null : <CardFullError />;
  return (
    <CardWithOptions title={card.title} renderType={renderType} error={error} options={<Period {...props} />}>
      <DynamicLinesSubCards
        subCards={getShownSubCards(card.subCards, renderType)}
        card={card}
        cardGroupId={cardGroupId}
        meta={view.meta}
        period={view.period}
      />
      <ExpandButton subCardCount={card.subCards.length} renderType={renderType} onExpand={expand} />
    </CardWithOptions>
  );
}
