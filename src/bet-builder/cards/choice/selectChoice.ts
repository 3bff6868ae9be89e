import { AlertOnLimitCopyKind, buildDialog } from '#/markets/selections/selectionDialogs';
import { alertActions } from '#/navigation/model/alertSlice';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getStoreKey } from '../../model/bets/betIds';
import { getObpBetslipRoute } from '../../betslip/obpBetslipRoute';
import { getChapiExperience, getIsInPlay } from '../../model/selectors/eventSelectors';
import { getCombinationQuoteThunk } from '../../quotes/getCombinationQuote';
import { type ChoicePress, pressChoice } from './pressChoice';

const storeKey = getStoreKey('', true);

export const getChapiCard = (state: RootState, eventId: string, cardId: string) =>
  getChapiExperience(state, eventId)?.content?.cards?.[cardId];

/** From 1, as the customer counts. */
export function getChapiCardPosition(state: RootState, eventId: string, cardId: string): number | undefined {
  const index = getChapiExperience(state, eventId)?.content?.layout?.displayOrder.indexOf(cardId) ?? -1;
  return index < 0 ? undefined : index + 1;
}

export interface SelectRequest extends ChoicePress {
  cardId: string;
  opposingChoiceIds?: readonly string[];
}

/** A press on a choice of a card that the content service has laid out. */
export const addChoiceToBetslipThunk =
  ({ cardId, opposingChoiceIds, ...press }: SelectRequest): AppThunk =>
  (dispatch) =>
    dispatch(
      pressChoice(press, {
        storeKey,
        opposingChoiceIds,
        describeCard(state, { sportexEventId }) {
          const eventId = String(sportexEventId);
          return {
            position: getChapiCardPosition(state, eventId, cardId),
            cardType: getChapiCard(state, eventId, cardId)?.type,
            inPlay: getIsInPlay(state, eventId),
          };
        },
        onRefused(selectionsLimit) {
          const dialog = buildDialog(selectionsLimit, AlertOnLimitCopyKind.DEFAULT, getObpBetslipRoute());
          dispatch(alertActions.showAlert(dialog));
        },
        onChanged: () => void dispatch(getCombinationQuoteThunk()),
      }),
    );
