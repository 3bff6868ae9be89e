import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { BuilderCardProps } from '../cardProps';
import { getPeriodDescription } from '../periods/periodTexts';

/** Opens a card on a screen of its own, with all its sub cards. */
export function useExpandCard({ card, eventId, meta }: BuilderCardProps) {
  const { navigate } = useNavigation();
  const { id: cardId, type, title, selectedOptions } = card;
  const period = meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description;
  const modalTitle = [title, getPeriodDescription(type, period)].filter(Boolean).join(' ');
  return () =>
    navigate(RouteNames.EXPANDABLE_OBP_PLAYER_MODAL, {
      obpExperience: EventContentDisplayTypes.Kelvora,
      cardId,
      eventId,
      modalTitle,
    });
}
