import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type EditedBet, parlayHubActions } from '../model/parlayHubSlice';

type EditableCard = Exclude<BettingOpportunity, { type: 'SGP_PLUS' }>;

/** A bet of several same game parlays is taken as it is. */
export const canBeEdited = (card: BettingOpportunity): card is EditableCard =>
  card.type !== 'SGP_PLUS' && card.isEditable && card.selections.some(({ isSelectionEditable }) => isSelectionEditable);

const toEditedBet = (card: EditableCard): EditedBet => ({
  offered: card.selections,
  kind: card.type,
  ...(card.type === 'SGP' && { eventId: card.eventId }),
  selections: card.selections,
});

/** Lets the customer change a ready-made bet before it goes on the betslip. */
export function useOpenEditor() {
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  return (card: BettingOpportunity) => {
    if (!canBeEdited(card)) return;
    dispatch(parlayHubActions.setIsEditableModalOpen(toEditedBet(card)));
    navigate(RouteNames.EDITABLE_BETTING_OPPORTUNITIES);
  };
}
