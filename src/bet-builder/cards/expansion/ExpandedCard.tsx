import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useStateSelector } from '#/store/useStateSelector';
import { getChapiExperience } from '../../model/selectors/eventSelectors';
import { CardFullError } from '../frame/CardFullError';
import { AVAILABLE_CHAPI_CARDS } from '../list/cardRegistry';

interface ExpandedCardProps {
  eventId: string;
  cardId: string;
}

/** A card with all its sub cards. It may leave its game's list while it is looked at. */
export function ExpandedCard({ eventId, cardId }: ExpandedCardProps) {
  const { content, metaData } = useStateSelector((state) => getChapiExperience(state, eventId)) ?? {};
  const card = content?.cards?.[cardId];
  const Card = AVAILABLE_CHAPI_CARDS[card?.type ?? ''];
  if (!card || !Card) return <CardFullError />;
  return (
    <ScrollView keyboardDismissMode="on-drag">
      <Card card={card} eventId={eventId} meta={metaData} renderType="modal" />
    </ScrollView>
  );
}
