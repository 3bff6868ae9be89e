/*
 * Finds one card of a game by its ids and draws it in a scroll view as a modal. The wrapper has to
 * be outside, since the lookup reads the experience from context.
 */
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { KelvoraModalWrapper } from '../../experience/KelvoraModalWrapper';
import { findCardOrCardGroupCard } from '../../experience/sortedCards';
import { AVAILABLE_CARDS, AVAILABLE_GROUP_CARDS } from './cardRegistry';

interface CardPlace {
  cardId: string;
  cardGroupId?: string;
}

function CardOfGame({ cardId, cardGroupId }: CardPlace) {
  const { content } = useExperienceContext().experience;
  const card = findCardOrCardGroupCard(content, cardId, cardGroupId);
  // The group id picks the registry, because some types have a view only on the page and others
  // only in a group. A missing card leads to an undefined view.
  const Card = (cardGroupId ? AVAILABLE_GROUP_CARDS : AVAILABLE_CARDS)[card?.type ?? ''];
  // Covers both an id that isn't in the content and a type without a view.
  if (!card || !Card) return <CardFullError />;
  return (
    <ScrollView keyboardDismissMode="on-drag">
      <Card card={card} cardGroupId={cardGroupId} renderType="modal" />
    </ScrollView>
  );
}

/** A card with all its sub cards, where the app itself puts their choices together. */
export const ExpandedCard = ({ eventId, ...place }: CardPlace & { eventId: string }) => (
  <KelvoraModalWrapper eventId={eventId}>
    <CardOfGame {...place} />
  </KelvoraModalWrapper>
);
