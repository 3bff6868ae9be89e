import { RouteNames } from '#/config/routes/routeNames';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { getPeriodDescription } from '../../cards/periods/periodTexts';
import { SUBCARD_LIMIT } from '../../model/cards/cardSizes';
import { useExperienceContext } from '../experience/ExperienceContext';
import type { GraphCardProps } from './cardPlace';

/** The first few; on a screen of its own the card shows all. */
export const getShownSubCards = <SubCard>(subCards: readonly SubCard[], renderType: GraphCardProps['renderType']) =>
  renderType === 'modal' ? subCards : subCards.slice(0, SUBCARD_LIMIT);

/** Opens a card on a screen of its own, with all its sub cards. */
export function useExpandCard({ card, cardGroupId }: GraphCardProps, title = '', period?: string) {
  const { navigate } = useNavigation();
  // They tell where the card stands on its page, such as the tab.
  const pageParams = useScreenRouteParams();
  const { sportexEventId: eventId } = useExperienceContext().experience;
  const modalTitle = [title, getPeriodDescription(card.type, period)?.toLowerCase()].filter(Boolean).join(' ');
  const obpExperience = EventContentDisplayTypes.Kelvora;
  return () =>
    navigate(RouteNames.EXPANDABLE_OBP_PLAYER_MODAL, {
      ...pageParams,
      obpExperience,
      cardId: card.id,
      cardGroupId,
      eventId,
      modalTitle,
    });
}
